import dayjs from 'dayjs';

import type { CouponRecord } from '@/core/types';

/** What a pop-up says about a coupon; amounts in yuan with all their decimals. */
export function couponTexts(coupon: CouponRecord | null) {
  const {
    name = '',
    price = 0,
    deduction_price,
    deduction_condition = 0,
    expire_at,
  } = coupon ?? {};
  return {
    amount: (deduction_price || price) / 1000,
    name,
    condition: `满${deduction_condition / 1000}元可用`,
    expiry: `有效期至${expire_at ? dayjs.unix(expire_at).format('YYYY.MM.DD') : ''}`,
  };
}
