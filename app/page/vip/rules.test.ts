/*
 * Pins down the price rules: what is due after the deductions, who is spared something on moving
 * up, and from which price a coupon counts. Amounts are in thousandths of a yuan, so 365_000 is
 * 365 yuan.
 */
import { MembershipLevel, type CouponRecord } from '@/core/types';

import { membershipDue, Tier, upgradeDeduction, usableCoupons, type Offer } from './rules';

const camp = { id: 1000, name: '陪跑营', price: 365_000, course_deduct_price: 65_000 };
/**
 * The two amounts differ so that a result shows which was used: 315_000 for the camp's, 345_000
 * for the courses'.
 */
const blue = { blue_cash: 50_000, blue_course_cash: 20_000 };
const courseMember = { user: { vip: MembershipLevel.course } } as const;

// The cases leave out the goods, which the test adds. Coupon and balance add up: 365_000 - 30_000
// - 35_000 = 300_000. A balance of 999_000 is used only up to the price, so 0 is due and not a
// negative sum.
test.each<[string, Omit<Offer, 'selectedGoods'>, number]>([
  ['nothing is taken off', { tier: Tier.camp, data: {} }, 365_000],
  ['a referral on the camp', { tier: Tier.camp, data: { blue } }, 315_000],
  ['a referral on the courses', { tier: Tier.course, data: { blue } }, 345_000],
  ['a referral where there is one tier', { data: { blue } }, 315_000],
  ['a course member moves up', { tier: Tier.camp, data: courseMember }, 300_000],
  ['a course member stays', { tier: Tier.course, data: courseMember }, 365_000],
  [
    'a coupon and a balance',
    { dedPrice: 30_000, data: { pay_list: [{ price: 35_000 }] } },
    300_000,
  ],
  ['a debt adds nothing', { data: { pay_list: [{ price: -9_000 }] } }, 365_000],
  ['a balance that pays it all', { data: { pay_list: [{ price: 999_000 }] } }, 0],
])('%s', (_case, offer, due) => {
  expect(membershipDue({ selectedGoods: camp, ...offer })).toBe(due);
});

test('only who moves up is spared something', () => {
  const offer = { selectedGoods: camp, tier: Tier.camp };
  expect(upgradeDeduction({ ...offer, data: courseMember })).toBe(65_000);
  expect(upgradeDeduction({ ...offer, data: { user: { vip: MembershipLevel.camp } } })).toBe(0);
});

test('a coupon is usable from its very price on', () => {
  // One condition equals the price and the other is a single thousandth above it, which tests the
  // `<=`. The cast allows coupons that have only the field the filter reads.
  const coupons = [365_000, 365_001].map((from) => ({ deduction_condition: from }) as CouponRecord);
  expect(usableCoupons(coupons, 365_000)).toEqual([coupons[0]]);
});
