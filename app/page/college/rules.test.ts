/*
 * Checks the rules of the college pages with plain inputs, no view being rendered. The tables hold
 * the values on both sides of each branch, so a changed limit or comparison fails here first.
 */
import type { CollegeInfo } from './records';
import { collegeFacts, collegeTitle, learnState, sloganOf, topicCourses } from './rules';

// Code 3 shows that the two rules fall back differently: the title asks for 1 and otherwise reads
// 6+, the event fact asks for 2 and otherwise reads 0-6.
test.each([
  [1, '0-6岁·情绪学院', '0-6'],
  [2, '6+岁·情绪学院', '6+'],
  [3, '6+岁·情绪学院', '0-6'],
])('a college for the age group %p', (age_group, title, college_age) => {
  const info = { name: '情绪', age_group } as CollegeInfo;
  expect(collegeTitle(info)).toBe(title);
  expect(collegeFacts(info, 1)).toMatchObject({ college_age });
});

test.each([
  [3, '已学完'],
  [2, '学习中'],
  [1, '未学习'],
  [0, '未学习'],
  [undefined, '未学习'],
])('learn_status %p reads %s', (status, text) => {
  expect(learnState(status).text).toBe(text);
});

test.each([
  [5, false, 5, false],
  [6, false, 5, true],
  [6, true, 6, false],
])('of %p courses, all: %p', (count, isShowAll, shown, hasMore) => {
  // No time_desc is given, so the text expected below has to come from duration.
  const courses = Array.from({ length: count }, (_, id) => ({ id, duration: '9分钟' }));
  const result = topicCourses(courses as never, isShowAll);
  expect(result.shown).toHaveLength(shown);
  expect(result.shown[0]!.time_desc).toBe('9分钟');
  expect(result.hasMore).toBe(hasMore);
});

test('every day has its slogan', () => {
  expect(sloganOf(new Date(2026, 11, 20))).toBe('学而时习之，学完要记得实践哦'); // a Sunday
  expect(sloganOf(new Date(2026, 11, 21))).toBe('教育孩子，父母要先学习');
});
