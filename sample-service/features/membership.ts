import type { MembershipPayInfo } from '@/page/vip/records';

import { purseOf } from '../bank';
import { MEMBERSHIPS } from '../content/memberships';
import type { Call, Replies } from '../frame';

const CAMP = MEMBERSHIPS[1000];
const COURSE = MEMBERSHIPS[1001];

const banner = (call: Call, id: number, action: string) => ({
  id,
  url: call.address(`/media/banner/${id}.png`),
  action,
});

function payInfo(call: Call) {
  const { account } = call;
  const { vip, days } = account.kind;
  const { balance, coupons } = purseOf(account);
  const isReferred = call.number('blue_phone') > 0;
  return {
    user: { vip },
    vips: [
      {
        id: 1000,
        name: CAMP.name,
        price: CAMP.price,
        desc: '全年计划，老师陪着学',
        course_deduct_price: vip === 10002 ? Math.max(0, COURSE.price - days * 1000) : 0,
      },
      { id: 1001, name: COURSE.name, price: COURSE.price, desc: '全部课程，一年随心听' },
    ],
    coupon: coupons.filter(({ status }) => status === 0),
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

export const replies: Replies = { '/pay/v1/pay_info': payInfo };
