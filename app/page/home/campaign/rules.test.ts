/*
 * Checks the texts and course picks of the campaign as plain functions, without a screen or
 * service. The text tests call them directly; the last one builds a gift record, picks the
 * received courses from it and judges those alone as learned.
 */
import type { RequiredCourseGift } from '../records';
import { isLearned, receivedCourses, tipLine, windowText } from './rules';

test.each([
  [1, false, '活动剩 7 天结束'],
  [7, false, '活动剩 1 天结束'],
  [8, false, '活动已结束'],
  [30, true, '活动即将结束'],
])('on day %i (visitor: %s): %s', (days, isVisitor, text) => {
  expect(windowText(days, isVisitor)).toBe(text);
});

/**
 * A course's id is the index of its pair, so the first pair has id 0.
 */
const gift = (status: object, ages: [age: number, learned: number][]) =>
  ({
    courses: ages.map(([age_group, learned], id) => ({ id, age_group, status: learned })),
    status,
  }) as RequiredCourseGift;

test.each([
  [{ status: 0, age_group: 1, status_learn: 1 }, '* 每人限领1个年龄段礼包课程哦'],
  [{ status: 1, age_group: 1, status_learn: 0 }, '0-6岁课程已领！立即学习，完课可领学习福利哦'],
  [{ status: 2, age_group: 2, status_learn: 1 }, '6+岁礼包课程已学完，记得领”学习福利“哦'],
])('%j is told as "%s"', (status, text) => {
  expect(tipLine({ days: 1, end_time: 0, ...status })).toBe(text);
});

test('only the received courses count for the award', () => {
  const record = gift({ status: 1, age_group: 2 }, [
    [1, 2],
    [2, 0],
  ]);
  const received = receivedCourses(record);
  expect(received.map(({ id }) => id)).toEqual([1]);
  // The other course has status 2, so counting it would turn this false.
  expect(isLearned(received)).toBe(true);
  // A pack that came without the age's own courses is what was received.
  expect(receivedCourses(gift({ status: 1, age_group: 2 }, [[1, 0]]))).toHaveLength(1);
});
