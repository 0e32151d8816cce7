import type { RouteName } from './routes';

export type Params = Record<string, unknown>;

/** A user's membership, as `vip` in the records of users. */
export const MembershipLevel = { none: 10000, camp: 10001, course: 10002 } as const;
export type MembershipLevel = (typeof MembershipLevel)[keyof typeof MembershipLevel];

/** A coupon as a reply announces it; amounts in thousandths of a yuan. */
export type CouponRecord = {
  id: number | string;
  name: string;
  price: number;
  deduction_price?: number;
  deduction_condition: number;
  /** Unix seconds. */
  expire_at: number;
  /** In the user's own list: 0 usable, -1 expired, anything else used. */
  status?: number;
};

/** A course that was given away at sign-in. */
export type GiftCourseCard = {
  course_id: number;
  name: string;
  thumb: string;
  /** Texts joined by ",". */
  desc: string;
  time_desc: string;
  age_group_new: string;
};

export type ReplyResult = { error: number; msg?: string };

/** Every reply of the service. */
export type ResponseEnvelope<Data = unknown> = {
  result: ReplyResult;
  data?: Data;
  ext?: {
    red_spot?: Record<string, boolean>;
    coupon?: CouponRecord;
    course?: GiftCourseCard;
  };
};

/** The route to open after sign-in. */
export type LoginNaviRoute = { routeName: RouteName; params?: Params };
