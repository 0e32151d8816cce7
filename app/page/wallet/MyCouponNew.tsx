import type { CouponRecord } from '@/core/types';

import { MyCoupon } from './MyCoupon';
import { CouponPickList } from './sections/CouponList';

/** The user's coupons, of which a purchase wants one: its screen hears of the choice. */
export class MyCouponNew extends MyCoupon<{ callback?: (coupon: CouponRecord) => void }> {
  protected override List = CouponPickList;
}
