import type { RefObject } from 'react';

import type { Cashier } from '@/common/pay/Cashier';
import type { CouponChoice } from '@/common/pay/CouponModal';
import { doubtOf } from '@/common/pay/requests';
import type { Page } from '@/core/Page';

import { upgradeDeduction, type Offer } from './rules';

/** The screen that sells a membership: it outlives the pay list, which may sit in a pop-up. */
export type VipSeller = Pick<Page, 'submit'> &
  Offer & {
    selectedCoupon?: CouponChoice | null;
    /** 0 for none. */
    bluePhone: string | number;
    readonly cashier: RefObject<Cashier | null>;
    payModal?: RefObject<{ hide(): void } | null>;
    onPaySuccess(): void | Promise<void>;
    /** Nothing was left to pay. */
    showSuccessModal(): void | Promise<void>;
    onShowCouponModal(): void;
  };

/** What the payments of memberships are remembered by: nobody has two at once. */
export const MEMBERSHIP = 'membership';

/** Balance and discounts cover the price: the purchase ends with this request, and no payment follows. */
export async function buyCovered(seller: VipSeller): Promise<void> {
  const { selectedGoods, selectedCoupon, bluePhone: blue_phone } = seller;
  const earlier = { wish: 'covered', onPaid: () => seller.onPaySuccess() };
  await seller.cashier.current?.settle(MEMBERSHIP, earlier, async () => {
    const { result } = await seller.submit('/wallet/buyvip', {
      action: 'buy',
      goods_vip_id: selectedGoods?.id,
      coupon_id: selectedCoupon?.id ?? '',
      blue_phone,
      up_price: upgradeDeduction(seller),
    });
    if (result?.error !== 0) return doubtOf(result);
    await seller.showSuccessModal();
    return {};
  });
}
