import type { RouteName } from './routes';

export type Params = Record<string, unknown>;

/** What every screen takes, by its route name. `app/root/routeTable.ts` adds what their classes declare. */
export interface ScreenParams {
  Main: { screen?: RouteName; params?: Params };
}

/** What a screen takes: anything when only the running app knows which one it is, as with a link. */
export type ParamsOf<Screen> = RouteName extends Screen
  ? Params
  : Screen extends keyof ScreenParams
    ? ScreenParams[Screen]
    : Params;

/** A screen with its parameters, which may be left out where it can do without. */
export type Opening<Screen> = RouteName extends Screen
  ? Target | [screen: Screen, params?: Params]
  : Partial<ParamsOf<Screen>> extends ParamsOf<Screen>
    ? [screen: Screen, params?: ParamsOf<Screen>]
    : [screen: Screen, params: ParamsOf<Screen>];

/** What a rule answers that chooses a screen: `naviTo(...target)` opens it. */
export type Target = { [Name in RouteName]: Opening<Name> }[RouteName];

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
