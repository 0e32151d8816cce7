import { openingTier } from './rules';

test.each([
  [{}, 10000, 1],
  [{ showCourseVip: true }, 10000, 0],
  [{ showCourseVip: true, showCourseVip1: true }, 10000, 1],
  [{ showCourseVip: true }, 10002, 1],
  [{ showCourseVip: true, newTitle: true }, 10002, 0],
] as const)('opened with %j, user %i sees tier %i', (param, vip, tier) => {
  expect(openingTier(param, vip)).toBe(tier);
});
