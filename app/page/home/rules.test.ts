/*
 * Checks the decisions behind Home with plain data: which tabs and sections show, how courses are
 * dealt out, when the course watched last appears and which reminders are due. Small builders fill
 * in facts that a case does not name, so that a table row holds little more than what decides its
 * result. The reminder cases also depend on the clock, since their coupons expire relative to now.
 */
import type { CouponRecord, GiftCourseCard } from '@/core/types';

import type { HomeFeed, HomeUser } from './records';
import {
  coursesOfTurn,
  giftDeadline,
  lastWatchedAfter,
  remindersDue,
  sectionOrder,
  topTabs,
  type Reminded,
} from './rules';

const tab = (redirect: string) => ({ name: redirect, redirect });

test.each([
  ['tabs of later versions are left out', ['home', 'radio', 'course_vip'], ['home', 'course_vip']],
  ['the feed is there even when the service names none', ['senior_vip'], ['senior_vip', 'home']],
  ['nothing at all', null, ['home']],
])('top tabs: %s', (_case, named, shown) => {
  expect(topTabs(named?.map(tab)).map(({ redirect }) => redirect)).toEqual(shown);
});

/**
 * No member and past the first week, unless the case says otherwise.
 */
const user = (facts: Partial<HomeUser>) => ({ is_vip: false, res_day: 30, ...facts }) as HomeUser;

// The gift needs a non-member up to day 7, while the free courses are missing only for members
// after day 7.
test.each([
  ['a member of three days', { is_vip: true, res_day: 3 }, 'HomeVipRenew', 'HomeFreeCourse'],
  ['a member of ten days', { is_vip: true, res_day: 10 }, 'HomeVipRenew', 'HomeSpecialCourse'],
  ['a parent on the seventh day', { res_day: 7 }, 'HomeGift', 'HomeFreeCourse'],
  ['a parent on the eighth day', { res_day: 8 }, 'HomeVipRenew', 'HomeFreeCourse'],
])('%s', (_who, facts, third, afterAdvertisement) => {
  const order = sectionOrder(user(facts));
  expect(order.slice(0, 4)).toEqual(['HomeBanner', 'HomeCate', third, 'HomeLive']);
  expect(order[order.indexOf('HomeAdBar') + 1]).toBe(afterAdvertisement);
});

// The turns start at 0, 4, 8 and 12. The last has no end, so of 20 courses it takes the remaining
// 8.
test.each([
  [20, [4, 4, 4, 8]],
  [5, [4, 1, 0, 0]],
])('%d popular courses in four turns', (count, shown) => {
  const courses = Array.from({ length: count }, (_none, index) => index);
  const turns = [1, 2, 3, 4].map((turn) => coursesOfTurn(courses, turn));
  expect(turns.map(({ length }) => length)).toEqual(shown);
  expect(turns.flat()).toEqual(courses);
});

// Upwards it takes more than 5. Downwards it takes more than 40 if the scroll ends under 150, else
// more than 1: 100 to 141 is 41 and hides, 149 to 150 is 1 and does not.
test.each([
  [300, 294, 'shown'],
  [300, 295, undefined],
  [100, 130, undefined],
  [100, 141, 'hidden'],
  [149, 150, undefined],
  [149, 151, 'hidden'],
])('a scroll from %d to %d leaves the course watched last %s', (from, to, state) => {
  expect(lastWatchedAfter(from, to)).toBe(state);
});

test.each([
  [0, true, '活动即将结束'],
  [1, false, '活动还剩 7 天结束'],
  [7, false, '活动还剩 1 天结束'],
  [8, false, '活动已结束'],
])('on day %d the campaign says how long it lasts', (day, isVisitor, text) => {
  expect(giftDeadline(day, isVisitor)).toBe(text);
});

/**
 * The half day keeps a case off the edge of a whole day, as some time passes between building the
 * table and running it.
 */
const coupon = (id: number, days: number) =>
  ({ id, expire_at: Date.now() / 1000 + (days + 0.5) * 86_400 }) as CouponRecord;
const nothing: Reminded = { coupon: null, hadCouponToday: false, course: null, hadExpiry: false };
const course = { course_id: 1 } as GiftCourseCard;
const window = { is_show: true };

// A coupon close to its end is due even when known, and is then not told as new as well.
test.each<[string, Partial<HomeFeed>, Partial<Reminded>, string[]]>([
  ['a new coupon', { coupon_window: coupon(1, 10) }, {}, ['newCoupon']],
  ['a known coupon', { coupon_window: coupon(1, 10) }, { coupon: coupon(1, 10) }, []],
  ['another coupon', { coupon_window: coupon(2, 10) }, { coupon: coupon(1, 10) }, ['newCoupon']],
  ['five days left', { coupon_window: coupon(1, 5) }, { coupon: coupon(1, 5) }, ['coupon']],
  ['a new one, soon over', { coupon_window: coupon(1, 3) }, {}, ['coupon']],
  ['over since yesterday', { coupon_window: coupon(1, -2) }, {}, ['coupon']],
  ['a second one that day', { coupon_window: coupon(2, 3) }, { hadCouponToday: true }, []],
  ['a campaign', { window, coupon_window: coupon(1, 3) }, { course }, ['activity']],
  ['a campaign that is over', { window: { is_show: false } }, { course }, ['course']],
  [
    'the end of a membership',
    { user_info: user({ is_vip: true, vip_exp_rem: 9 }) },
    {},
    ['vipExpire'],
  ],
  [
    'an end told before',
    { user_info: user({ is_vip: true, vip_exp_rem: 9 }) },
    { hadExpiry: true },
    [],
  ],
  [
    'a renewed membership',
    { user_info: user({ is_vip: true }) },
    { hadExpiry: true },
    ['vipRenewed'],
  ],
  ['an end without a membership', { user_info: user({ vip_exp_rem: 9 }) }, {}, []],
  [
    'everything together',
    { coupon_window: coupon(1, 3), user_info: user({ is_vip: true, vip_exp_rem: 9 }) },
    { course },
    ['coupon', 'course', 'vipExpire'],
  ],
])('reminders: %s', (_case, feed, reminded, due) => {
  // A feed with its own `user_info` replaces the default user as a whole.
  expect(remindersDue({ user_info: user({}), ...feed }, { ...nothing, ...reminded })).toEqual(due);
});
