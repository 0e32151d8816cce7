import type { CouponRecord } from '@/core/types';

import { openingTier, usableCoupons } from './rules';

test.each([
  [{}, 10000, 1],
  [{ showCourseVip: true }, 10000, 0],
  [{ showCourseVip: true, showCourseVip1: true }, 10000, 1],
  [{ showCourseVip: true }, 10002, 1],
  [{ showCourseVip: true, newTitle: true }, 10002, 0],
] as const)('opened with %j, user %i sees tier %i', (param, vip, tier) => {
  expect(openingTier(param, vip)).toBe(tier);
});

test('a coupon is usable from its very price on', () => {
  const coupons = [365_000, 365_001].map((from) => ({ deduction_condition: from }) as CouponRecord);
  expect(usableCoupons(coupons, 365_000)).toEqual([coupons[0]]);
});
