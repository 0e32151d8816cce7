// Amounts are in thousandths of a yuan unless said otherwise; one unit of benefit value is one yuan.

/** What a year of membership can be exchanged for. */
export const ExchangeType = { senior: 1, course: 2 } as const;
export type ExchangeType = (typeof ExchangeType)[keyof typeof ExchangeType];

/** What the user has earned, and what is to be had for it. */
export type BlueRights = {
  /** All that was ever earned. */
  income?: number;
  /** What is left of it. */
  value?: number;
  /** Enough for a withdrawal. */
  tx_cash?: boolean;
  vip_price?: number;
  /** Enough for a year as a senior member. */
  ex_vip_year?: boolean;
  course_vip_price?: number;
  /** Enough for a year as a course member. */
  ex_course_vip_year?: boolean;
};

/** What an exchange will take, and when, in Unix seconds. */
export type ExchangeOffer = { value: number; a_time: number };

/** What a withdrawal starts from. */
export type BluePayInfo = {
  balance: number;
  /** The least that may be taken out. */
  cash_limit: number;
  /** Where the last withdrawal went. */
  alipay_no?: string;
  alipay_name?: string;
  /** Gets the SMS code. */
  phone: string;
};

/** A withdrawal or an exchange. */
export type BluePayRecord = {
  id: number;
  /** 2 for an exchange; anything else is a withdrawal. */
  type: number;
  /** 0: done. -1 or 2: under way. Anything else: failed. */
  status: number;
  amount: number;
  /** Unix seconds. */
  time_check: number;
  /** Why it failed. */
  remark?: string;
};
