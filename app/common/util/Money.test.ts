/*
 * Checks how amounts in thousandths are written and what remains due after deductions.
 */
import { amountDue, Money } from './Money';

test.each([
  [12_000, '12', '12.00', '12', '12'],
  [9_900, '9.9', '9.90', '9.9', '9.90'],
  [12_345, '12.345', '12.35', '12.35', '12.35'],
  [1_005, '1.005', '1.01', '1.01', '1.01'],
  [undefined, '0', '0.00', '0', '0'],
])('%p is written as %s, %s, %s and %s', (amount, plain, exact, short, tidy) => {
  // Taken out of the object the four still work, because `tidy` calls `Money.exact` by name and
  // not through `this`.
  const { plain: a, exact: b, short: c, tidy: d } = Money;
  expect([a(amount), b(amount), c(amount), d(amount)]).toEqual([plain, exact, short, tidy]);
});

test('nothing makes a price rise or fall below 0', () => {
  // The negative and the missing deduction count as 0, so only 50,000 comes off.
  expect(amountDue(365_000, 50_000, -20_000, undefined)).toBe(315_000);
  expect(amountDue(100_000, 60_000, 60_000)).toBe(0);
  expect(amountDue(undefined, 10_000)).toBe(0);
});
