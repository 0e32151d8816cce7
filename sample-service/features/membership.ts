import type { MembershipPayInfo } from '@/page/vip/records';

import { purseOf } from '../bank';
import type { Call, Replies } from '../frame';

const YEAR = 365_000;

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
        name: '陪跑营',
        price: 1_980_000,
        desc: '全年计划，老师陪着学',
        course_deduct_price: vip === 10002 ? Math.max(0, YEAR - days * 1000) : 0,
      },
      { id: 1001, name: '课程会员', price: YEAR, desc: '全部课程，一年随心听' },
    ],
    coupon: coupons.filter(({ status }) => status === 0),
    blue: {
      is_blue: isReferred,
      blue_cash: isReferred ? 100_000 : 0,
      blue_course_cash: isReferred ? 50_000 : 0,
    },
    pay_list: [{ price: balance }],
    style: { type: 0 },
    op_course: [],
    op_senior: [banner(call, 3, 'orlesk://LiveHome'), banner(call, 1, '#')],
  } satisfies MembershipPayInfo;
}

export const replies: Replies = { '/pay/v1/pay_info': payInfo };
