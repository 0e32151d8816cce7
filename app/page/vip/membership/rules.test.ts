/*
 * Runs `openingTier` through a table of opener flags and membership levels; the last column is the
 * expected tier, 0 for the courses and 1 for the camp.
 */
import { MembershipLevel } from '@/core/types';

import { openingTier } from './rules';

const { none, course } = MembershipLevel;

test.each([
  [{}, none, 1],
  [{ showCourseVip: true }, none, 0],
  [{ showCourseVip: true, showCourseVip1: true }, none, 1],
  [{ showCourseVip: true }, course, 1],
  [{ showCourseVip: true, newTitle: true }, course, 0],
] as const)('opened with %j, user %i sees tier %i', (param, vip, tier) => {
  expect(openingTier(param, vip)).toBe(tier);
});
