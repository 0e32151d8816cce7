import type { RefObject } from 'react';

import type { Cashier } from '@/common/pay/Cashier';
import type { CouponChoice } from '@/common/pay/CouponModal';
import { covered } from '@/common/pay/requests';
import { emit } from '@/platform/events';

import { upgradeDeduction, type Offer } from './rules';

/** The screen that sells a membership: it outlives the pay list, which may sit in a pop-up. */
export type VipSeller = Offer & {
  selectedCoupon?: CouponChoice | null;
  /** 0 for none. */
  bluePhone: string | number;
  readonly cashier: RefObject<Cashier | null>;
  payModal?: RefObject<{ hide(): void } | null>;
  onPaySuccess(): void;
  onShowCouponModal(): void;
};

/** What the payments of memberships are remembered by: nobody has two at once. */
export const MEMBERSHIP = 'membership';

/** The membership has begun. Its success screen opens where the parent is, or at the next tap on "pay". */
export const onPaid = (seller: VipSeller) => (isHere: boolean) => {
  emit('LoginRefreshData', Math.random());
  emit('MembershipBegan');
  if (isHere) seller.onPaySuccess();
  return isHere;
};

/** Balance and discounts cover the price: no payment follows. */
export async function buyCovered(seller: VipSeller): Promise<void> {
  const { selectedGoods, selectedCoupon, bluePhone: blue_phone } = seller;
  const params = {
    action: 'buy',
    goods_vip_id: selectedGoods?.id,
    coupon_id: selectedCoupon?.id ?? '',
    blue_phone,
    up_price: upgradeDeduction(seller),
  };
  await seller.cashier.current?.pay(MEMBERSHIP, {
    ...covered('/wallet/buyvip', params),
    goods: selectedGoods?.id,
    onPaid: onPaid(seller),
  });
}
