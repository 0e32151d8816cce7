/*
 * Puts together what two pages that sell memberships show: payInfo answers the path below,
 * newVipInfo is exported for the single-tier page. Both look up the membership, purse and coupons
 * of the account and treat a positive blue_phone as a referral. They only describe the offers and
 * place no order.
 */
import { MembershipLevel } from '@/core/types';
import type { MembershipPayInfo } from '@/page/vip/records';
import type { NewVipInfo } from '@/page/vip/single/records';

import { inDays, webTokenOf } from '../accounts';
import { couponsFor, membershipOf, purseOf } from '../bank';
import { COURSES } from '../content/courses';
import { MEMBERSHIPS } from '../content/memberships';
import type { Call, Replies } from '../frame';
import { courseEntry } from './course';
import { growthTopics } from './courseHome';
import { openCamps } from './support';

/**
 * The keys double as the goods ids that both pages send.
 */
const CAMP = MEMBERSHIPS[1000];
const COURSE = MEMBERSHIPS[1001];

const banner = (call: Call, id: number, action: string) => ({
  id,
  url: call.address(`/media/banner/${id}.png`),
  action,
});

function payInfo(call: Call) {
  const { account } = call;
  // The zeros make daysUsed huge for an account without a membership, but that number counts only
  // for course members.
  const { vip, since, price } = membershipOf(account) ?? {
    ...{ vip: MembershipLevel.none, since: 0, price: 0 },
  };
  const daysUsed = Math.floor((inDays(0) - since) / 86_400);
  const { balance } = purseOf(account);
  const isReferred = call.number('blue_phone') > 0;
  // A course member gets the unused part of the price off the camp, at 1,000 a day: a price of
  // 30,000 after 10 days leaves 20,000, and from day 30 on it is 0.
  return {
    user: { vip },
    vips: [
      {
        id: 1000,
        name: CAMP.name,
        price: CAMP.price,
        desc: '全年计划，老师陪着学',
        course_deduct_price:
          vip === MembershipLevel.course ? Math.max(0, price - daysUsed * 1000) : 0,
      },
      { id: 1001, name: COURSE.name, price: COURSE.price, desc: '会员课程，一年随心听' },
    ],
    coupon: couponsFor(account),
    blue: {
      is_blue: isReferred,
      blue_cash: isReferred ? CAMP.referral : 0,
      blue_course_cash: isReferred ? COURSE.referral : 0,
    },
    pay_list: [{ price: balance }],
    style: { type: 0 },
    op_course: [],
    op_senior: [banner(call, 3, 'orlesk://LiveHome'), banner(call, 1, '#')],
  } satisfies MembershipPayInfo;
}

/**
 * newVipInfo pairs each row with a banner number by its index, so a new row needs a number in that
 * list as well.
 */
const EXPERTS: [title: string, subtitle: string, views: number, isFree: number][] = [
  ['孩子一写作业就磨蹭，怎么办？', '儿童心理咨询师 林知夏', 12_806, 0],
  ['二胎来了，老大变得爱哭了', '婚姻家庭咨询师 许望舒', 9_315, 1],
];

/** What the single-tier page sells and shows. */
export function newVipInfo(call: Call): NewVipInfo {
  const { account, address } = call;
  const { balance } = purseOf(account);
  const isReferred = call.number('blue_phone') > 0;
  call.text('age_group');
  // Undefined for an account that has none; is_vip is then false and expire_at 0.
  const membership = membershipOf(account);
  // Without a referral blue is undefined, where payInfo sends an object with zeros.
  return {
    goods_vip: [
      { id: 1001, name: COURSE.name, price: COURSE.price, type: 1 },
      { id: 1000, name: CAMP.name, price: CAMP.price, type: 3 },
    ],
    coupon: couponsFor(account),
    blue: isReferred ? { is_blue: true, blue_cash: CAMP.referral } : undefined,
    pay_list: [{ price: balance }],
    user_info: {
      name: account.nick,
      avatar: call.avatar(),
      loc: '110000',
    },
    vip: { is_vip: !!membership, expire_at: membership?.until ?? 0 },
    wap_pay: { show: true, pay_url: address(`/wap/vip?us=${webTokenOf(account)}`) },
    banner: banner(call, 4, 'orlesk://LiveHome'),
    course: COURSES.slice(0, 4).map((course) => ({
      ...courseEntry(call, course),
      desc: course.category,
    })),
    dev_ccate: growthTopics(call).filter(({ id }) => [99, 102, 104, 110].includes(id)),
    camp: openCamps(call).slice(0, 2),
    expert: EXPERTS.map(([title, sub_title, view_num, is_free], index) => ({
      id: index + 1,
      thumb: address(`/media/banner/${[8, 10][index]}.png`),
      title,
      sub_title,
      view_num,
      is_free,
    })),
    instructor: { url: address('/media/banner/14.png'), action: 'orlesk://Instructor' },
  };
}

export const replies: Replies = { '/pay/v1/pay_info': payInfo };
