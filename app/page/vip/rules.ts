import type { PayListEntry } from '@/common/pay/balance';
import { amountDue } from '@/common/util/Money';
import { MembershipLevel, type CouponRecord } from '@/core/types';

import type { BlueInfo, MembershipGoods } from './records';

/** The tiers as the membership screens number them; the service's `vips` run the other way round. */
export const Tier = { course: 0, camp: 1 } as const;
export type Tier = (typeof Tier)[keyof typeof Tier];

/** The coupons that a purchase at that price may use. */
export const usableCoupons = (coupons: CouponRecord[] | null | undefined, price: number) =>
  (coupons ?? []).filter((coupon) => coupon.deduction_condition <= price);

/** What a membership screen has at hand when it reckons. Amounts in thousandths of a yuan. */
export type Offer = {
  selectedGoods?: MembershipGoods;
  dedPrice?: number | null;
  /** None on the single-tier page. */
  tier?: Tier;
  data: {
    user?: { vip?: MembershipLevel };
    blue?: BlueInfo | null;
    pay_list?: PayListEntry[] | null;
  };
};

/** What a course member is spared when moving up to the camp; sent as `up_price`. */
export function upgradeDeduction({ selectedGoods, tier, data }: Offer): number {
  const isUpgrade = data.user?.vip === MembershipLevel.course && tier === Tier.camp;
  return isUpgrade ? Math.max(0, selectedGoods?.course_deduct_price ?? 0) : 0;
}

/** What is to pay for a membership, in money and growth coins. */
function priceOf(offer: Offer): number {
  const { selectedGoods, dedPrice, tier, data } = offer;
  const { blue } = data;
  return amountDue(
    selectedGoods?.price,
    dedPrice ?? 0,
    upgradeDeduction(offer),
    tier === Tier.course ? blue?.blue_course_cash : blue?.blue_cash,
  );
}

/** The growth coins that go with a purchase: all of them, unless fewer do. */
export const coinsTaken = (offer: Offer) =>
  Math.min(Math.max(0, offer.data.pay_list?.[0]?.price ?? 0), priceOf(offer));

/** What is left to pay for a membership: the same in footer, pay list and order. */
export const membershipDue = (offer: Offer) => priceOf(offer) - coinsTaken(offer);
