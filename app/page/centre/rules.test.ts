/*
 * Pins down the exam states, the kinds of practice and the class line at their edges.
 */
import { classLine, creditKind, examState } from './rules';

// '0.5' is awaited because parseInt cuts it to 0, and 59.9 fails because it becomes 59.
test.each([
  [0, true, 'awaited'],
  ['', true, 'awaited'],
  [undefined, false, 'awaited'],
  ['0.5', true, 'awaited'],
  [45, false, 'hidden'],
  [59.9, true, 'failed'],
  ['60', true, 'passed'],
  ['72.5', true, 'passed'],
])('a score of %j, asked for: %j, is %s', (score, isRevealed, state) =>
  expect(examState(score, isRevealed)).toBe(state),
);

test('practice is told apart by its type', () => {
  // The neighbours 4 and 5, 9 and 10, 49 and 50 sit on either side of each limit.
  const kinds = [1, 2, 4, 5, 9, 10, 49, 50, 73].map((type) => creditKind({ type }));
  expect(kinds).toEqual([
    'answer',
    'adopted',
    'answer',
    'consultation',
    'consultation',
    'answer',
    'answer',
    'deduction',
    'deduction',
  ]);
});

test('a class is told as far as it is known', () => {
  // Month 8 is September. The date is built in local time, as dayjs formats it, so the test holds
  // in any time zone.
  const time = new Date(2026, 8, 4).getTime() / 1000;
  expect(classLine({ city: '杭州', num: 12, time })).toBe('杭州 · 第12期 （2026.09.04开班）');
  expect(classLine({ num: 12 })).toBe('第12期');
  expect(classLine({ time })).toBe('（2026.09.04开班）');
  expect(classLine({})).toBe('');
});
