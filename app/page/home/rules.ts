import { Common } from '@/core/stores/Common';
import type { CouponRecord, GiftCourseCard } from '@/core/types';

import type { HomeFeed, HomeTab, HomeUser } from './records';

const FIRST_WEEK = 7;
const KNOWN_PAGES = ['home', 'senior_vip', 'course_vip', 'additional_pay'];

/**
 * The top tabs that this version can show. The feed is always among them: links, notifications and
 * the way back after sign-in depend on it.
 */
export function topTabs(navigation?: HomeTab[] | null): HomeTab[] {
  const known = (navigation ?? []).filter(({ redirect }) => KNOWN_PAGES.includes(redirect));
  const hasFeed = known.some(({ redirect }) => redirect === 'home');
  return hasFeed ? known : [...known, { name: '首页', redirect: 'home' }];
}

export type SectionName =
  | 'HomeBanner'
  | 'HomeCate'
  | 'HomeGift'
  | 'HomeVipRenew'
  | 'HomeLive'
  | 'HomeDay'
  | 'HomeHotCourse'
  | 'HomeCourseBag'
  | 'HomeAdBar'
  | 'HomeFreeCourse'
  | 'HomeSpecialCourse'
  | 'HomeFaceLive'
  | 'HomeRaise'
  | 'ParentingTips'
  | 'HomeParentGroup';

/**
 * The feed from top to bottom. In their first week newcomers get a gift where others are invited to
 * the membership; members have the free courses for that week only.
 */
export function sectionOrder({ is_vip, res_day }: HomeUser): SectionName[] {
  const isFirstWeek = res_day <= FIRST_WEEK;
  return [
    'HomeBanner',
    'HomeCate',
    !is_vip && isFirstWeek ? 'HomeGift' : 'HomeVipRenew',
    'HomeLive',
    'HomeDay',
    'HomeHotCourse',
    'HomeCourseBag',
    'HomeAdBar',
    ...(is_vip && !isFirstWeek ? [] : (['HomeFreeCourse'] as const)),
    'HomeSpecialCourse',
    'HomeFaceLive',
    'HomeRaise',
    'ParentingTips',
    'HomeParentGroup',
  ];
}

export const TURNS = 4;
const COURSES_A_TURN = 4;

/** The courses that are shown at a turn, from 1 to 4; the last turn shows all that are left. */
export function coursesOfTurn<Course>(courses: Course[], turn: number): Course[] {
  const start = (turn - 1) * COURSES_A_TURN;
  return courses.slice(start, turn < TURNS ? start + COURSES_A_TURN : undefined);
}

/**
 * Whether a scroll from one height to another brings the course watched last into view: on the way back
 * up, until the user reads on. Near the top only a swift move down hides it.
 */
export function lastWatchedAfter(from: number, to: number): 'shown' | 'hidden' | undefined {
  if (from - to > 5) return 'shown';
  return to - from > (to < 150 ? 40 : 1) ? 'hidden' : undefined;
}

/** How long newcomers can still join their campaign; `res_day` counts the days since registration. */
export function giftDeadline(res_day: number, isVisitor: boolean): string {
  if (isVisitor) return '活动即将结束';
  return res_day > FIRST_WEEK ? '活动已结束' : `活动还剩 ${FIRST_WEEK + 1 - res_day} 天结束`;
}

/** What Home may raise after a drawing, in this order; `vipRenewed` only prepares the next reminder. */
export type Reminder = 'activity' | 'coupon' | 'newCoupon' | 'course' | 'vipExpire' | 'vipRenewed';

/** What the phone remembers of earlier reminders. */
export type Reminded = {
  /** The coupon that was offered last. */
  coupon: CouponRecord | null;
  /** One coupon a day is enough. */
  hadCouponToday: boolean;
  /** Granted at sign-in and not announced yet. */
  course: GiftCourseCard | null;
  /** The end of this membership was announced. */
  hadExpiry: boolean;
};

/** While the feed carries a campaign window, everything else waits. */
export function remindersDue(
  { user_info, window, coupon_window: coupon }: HomeFeed,
  reminded: Reminded,
): Reminder[] {
  if (window?.is_show) return ['activity'];
  const due: Reminder[] = [];
  if (coupon && !reminded.hadCouponToday) {
    if (Common.checkExpire(coupon.expire_at)) due.push('coupon');
    else if (coupon.id !== reminded.coupon?.id) due.push('newCoupon');
  }
  if (reminded.course) due.push('course');
  const isEnding = Boolean(user_info.vip_exp_rem);
  if (user_info.is_vip && isEnding !== reminded.hadExpiry) {
    due.push(isEnding ? 'vipExpire' : 'vipRenewed');
  }
  return due;
}
