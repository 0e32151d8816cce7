/*
 * Puts together the home screen: its tabs, the course categories and one large feed. The feed
 * draws on the account, the bank and the other features, and for the smaller sections on
 * homeSections. Two things steer most choices in it: the age group, reduced here to 1 or 2, and
 * whether the account is a member.
 */
import type { CouponRecord } from '@/core/types';
import type { HomeFeed, HomeFrame, HomeMenuEntry } from '@/page/home/records';

import { type Account, dayOf, webTokenOf } from '../accounts';
import { endOf, isMember, purseOf, vipOf } from '../bank';
import { COURSES, isFree } from '../content/courses';
import type { Call, Replies } from '../frame';
import { courseEntry } from './course';
import { hotPacks } from './courseHome';
import { homeSections } from './homeSections';
import { previewLectures } from './lectures';
import { hasNews } from './messages';

/**
 * Wraps a web page in a link that opens inside the app. Encoding keeps the page's own parameters,
 * as in ?id=3&hideshare=1, from being read as parameters of the outer link.
 */
const page = (call: Call, path: string) =>
  `orlesk://Browser?url=${encodeURIComponent(call.address(path))}`;

/**
 * Position decides both id and picture: the third action gets id 3 and banner/3.png. Moving an
 * action therefore gives it another picture.
 */
const banner = (call: Call) =>
  [
    'orlesk://LearnDetail?courseID=1',
    page(call, '/wap/article?id=5'),
    'orlesk://LiveHome',
    page(call, '/wap/article?id=3&hideshare=1'),
  ].map((action, index) => ({
    id: index + 1,
    url: call.address(`/media/banner/${index + 1}.png`),
    action,
  }));

/**
 * Each row holds the label, the target in the app and the icon's file name; the order of the rows
 * becomes the sort number, from 1.
 */
const menus = (call: Call): HomeMenuEntry[] =>
  [
    ['全部课程', 'CourseBag', 'course'],
    ['直播讲座', 'LiveHome', 'live'],
    ['学习计划', 'AllYearStudyPlan', 'plan'],
    ['育儿锦囊', 'ParentingTip', 'kit'],
    ['专项课', 'SpecialCourse', 'special'],
  ].map(([name, redirect, icon], index) => ({
    name: name!,
    redirect: redirect!,
    icon: call.address(`/media/menu/${icon}.png`),
    sort: index + 1,
  }));

/** The coupon that Home announces. */
function announcedCoupon(account: Account): CouponRecord | null {
  // An account of a kind with couponEndsIn must have the coupon of this name in its purse, since
  // the lookup below counts on finding it.
  if (!account.kind.couponEndsIn) return null;
  const coupon = purseOf(account).coupons.find(({ name }) => name === '学习优惠券')!;
  // Only a coupon with status 0 is announced.
  return coupon.status ? null : coupon;
}

function feed(call: Call): HomeFeed {
  const { account } = call;
  const { kind, phone } = account;
  // The stored choice of ages: "0-6", "6-12", "12p" or "6p".
  const age = call.text('age_group') === '0-6' ? 1 : 2;
  // Sorts a copy, because COURSES is shared by all requests. Nothing is dropped: courses for the
  // chosen age move to the front, and within both halves the order stays, as the sort is stable.
  const forAge = [...COURSES].sort(
    (one, other) => Number(other.age === age) - Number(one.age === age),
  );
  // Holds for days 0 to 6 and ends on day 7, or at once with membership.
  const isInFirstWeek = !isMember(account) && kind.days < 7;
  // Without a phone number the day count is 0. The tip on membership goes to non-members and to
  // members whose endOf is above 0. The sections from homeSections are spread last, so a field
  // that they share with the feed would replace the one set here.
  return {
    user_info: {
      user_nick: account.nick,
      vip: vipOf(account),
      is_vip: isMember(account),
      res_day: phone ? dayOf(account) : 0,
      has_msg: hasNews(call),
      wap_us: webTokenOf(account),
      vip_exp_rem: endOf(account),
    },
    banner: banner(call),
    menus: menus(call),
    new_user_gift: { is_show: isInFirstWeek },
    vip_tip: {
      is_show: !isMember(account) || endOf(account) > 0,
      status: isMember(account) ? 2 : 1,
    },
    ac_ad_op: [],
    preview_live: previewLectures(call),
    hot_course: forAge.slice(0, 16).map((course) => courseEntry(call, course)),
    hot_coursePack: hotPacks(call),
    free_course: forAge.filter(isFree).map((course) => courseEntry(call, course)),
    window: {
      is_show: !!kind.campaign,
      app_link: page(call, '/wap/article?id=5'),
      window_pic: call.address('/media/window/1.png'),
      name: '亲子共读季',
    },
    coupon_window: announcedCoupon(account),
    ...homeSections(call, age),
  };
}

/**
 * Category ids are given by first appearance in COURSES, starting from 1. Reordering the courses
 * can thus change the id of a category.
 */
export const replies: Replies = {
  '/home/v2/frame?methodGet=get': (): HomeFrame => ({
    navigation: [
      { name: '推荐', redirect: 'home' },
      { name: '家庭教育陪跑营', redirect: 'senior_vip' },
      { name: '课程会员', redirect: 'course_vip' },
      { name: '专项课', redirect: 'additional_pay' },
    ],
  }),

  '/home/v2/home?methodGet=get': feed,

  '/course/v1/ccate': () => ({
    list: [...new Set(COURSES.map(({ category }) => category))].map((name, index) => ({
      id: index + 1,
      name,
    })),
  }),
};
