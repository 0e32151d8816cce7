import type { RefObject } from 'react';

import type { Checkout } from '@/common/pay/Checkout';
import type { CouponChoice } from '@/common/pay/CouponModal';
import { PENDING, type PayFailure } from '@/common/pay/records';
import { mayBeDone } from '@/common/pay/requests';
import type { Page } from '@/core/Page';

import { upgradeDeduction, type Offer } from './rules';

/** The screen that sells a membership: it outlives the pay list, which may sit in a pop-up. */
export type VipSeller = Pick<Page, 'submit'> &
  Offer & {
    selectedCoupon?: CouponChoice | null;
    /** 0 for none. */
    bluePhone: string | number;
    readonly checkout: Checkout;
    payModal?: RefObject<{ hide(): void } | null>;
    showLoading(): void;
    hideLoading(): void;
    onPaySuccess(): void | Promise<void>;
    /** Nothing was left to pay. */
    showSuccessModal(): void | Promise<void>;
    onShowCouponModal(): void;
  };

/** Balance and discounts cover the price: the purchase ends with this request, and no payment follows. */
export async function buyCovered(seller: VipSeller): Promise<PayFailure> {
  const { selectedGoods, selectedCoupon, bluePhone: blue_phone } = seller;
  const { result } = await seller.submit('/wallet/buyvip', {
    action: 'buy',
    goods_vip_id: selectedGoods?.id,
    coupon_id: selectedCoupon?.id ?? '',
    blue_phone,
    up_price: upgradeDeduction(seller),
  });
  const end: PayFailure = { error: true };
  if (result?.error === 0) await seller.showSuccessModal();
  else end.msg = mayBeDone(result?.error) ? PENDING : result?.msg;
  return end;
}
