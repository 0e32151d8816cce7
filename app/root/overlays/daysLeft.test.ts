/*
 * Checks against a fixed clock that a begun day counts whole.
 */
import { daysLeft } from './daysLeft';

test.each([
  [2.5, 3],
  [26 / 24, 2],
  [0.3, 1],
  [-0.1, 0],
  [-9, 0],
])('a membership that ends in %d days shows %d', (days, shown) => {
  expect(daysLeft(1_000_000 + days * 86_400, 1_000_000_000)).toBe(shown);
});
