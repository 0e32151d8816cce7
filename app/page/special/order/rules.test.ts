/*
 * Checks the rules around buying a special course with small tables: the sum due, the coupons on
 * offer, the marked class, who may join, and the screen after payment. Records are cut down to the
 * fields that a rule reads.
 */
import type { CouponRecord } from '@/core/types';

import type { CourseClass, SpecialCourseRecord } from '../records';
import { markedClass, mayJoin, priceWith, studyScreen, usableCoupons, withoutFonts } from './rules';

// 199 yuan are 199,000 thousandths; less 20,000 they leave 179. Without a deduction the price
// passes through as text, and a deduction above the price ends at 0, not below.
test.each([
  [199, 20_000, '179'],
  [199, 20_500, '178.5'],
  [99.9, undefined, '99.9'],
  [1299.5, 300, '1299.2'],
  [10, 20_000, '0'],
])('%d yuan less %j thousandths are %s', (price, deduction, due) =>
  expect(priceWith(price, deduction)).toBe(due),
);

test('only coupons are offered that can be used', () => {
  const coupon = (id: number, deduction_condition: number, status: number) =>
    ({ id, deduction_condition, status }) as CouponRecord;
  // For 199 yuan the limit is 199,000: the first coupon just meets it, the second misses it by one
  // thousandth, and the last two fail by their status.
  const coupons = [coupon(1, 199_000, 0), coupon(2, 199_001, 0), coupon(3, 0, 1), coupon(4, 0, -1)];
  expect(usableCoupons(coupons, 199).map(({ id }) => id)).toEqual([1]);
});

test('the chosen class stays marked while it is offered', () => {
  const classes = [{ id: 7 }, { id: 8 }] as CourseClass[];
  expect(markedClass(classes)?.id).toBe(7);
  expect(markedClass(classes, 8)?.id).toBe(8);
  expect(markedClass(classes, 9)?.id).toBe(7);
  expect(markedClass([], 8)).toBeUndefined();
});

test.each([
  [44, 1, true],
  [45, 2, false],
  [46, 2, true],
])('course %d for role %d: %j', (id, occupation_status, may) =>
  expect(mayJoin({ id, occupation_status } as SpecialCourseRecord)).toBe(may),
);

// The tens choose the kind of screen and the units the training centre: 21 gives kind 2, centre 1.
// 24 has no centre and falls back to EducatorHome.
test.each([
  [10, 'SpecialDetail'],
  [19, 'SpecialDetail'],
  [20, 'EducatorHome'],
  [21, 'Instructor'],
  [22, 'CounselorHome'],
  ['23', 'TrainerHome'],
  [24, 'EducatorHome'],
  [30, undefined],
  [9, undefined],
])('after a payment with the code %j the studies begin at %s', (redirect, screen) => {
  const order = { order_id: 1, goods_id: 31, goods_type: 5, redirect };
  expect(studyScreen(order)?.[0]).toBe(screen);
});

test('a text loses its fonts and nothing else', () => {
  const html =
    '<div><SPAN style="color:red">92</SPAN><font size="7">分</font><br><b>优秀</b></div>';
  expect(withoutFonts(html)).toBe('<div>92分<br><b>优秀</b></div>');
});
