/** What an SMS code is asked for. */
export const SmsUseType = {
  register: 1,
  signIn: 2,
  resetPassword: 3,
  withdraw: 4,
  bindPhone: 5,
  cancelAccount: 6,
} as const;
export type SmsUseType = (typeof SmsUseType)[keyof typeof SmsUseType];

/** The data of a successful sign-in. */
export type LoginResult = {
  user_id: number | string;
  login_token: string;
  /** The token that the service's web pages take. */
  wap_us: string;
  /** First sign-in: the guide opens instead of Main. */
  welcome?: boolean;
  /** WeChat only: the account has no phone yet, so binding follows. */
  need_phone?: boolean;
  union_id?: string;
  m_open_id?: string;
};

/** The reply of "/account/home". */
export type AccountHomeInfo = {
  /** The whole number. */
  phone?: string;
  /** A WeChat account is bound. */
  wx_bind?: boolean;
};
