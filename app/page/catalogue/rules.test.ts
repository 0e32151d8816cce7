/*
 * Checks `ageText` for numbers, texts and a missing group.
 */
import type { CourseEntry } from './records';
import { ageText } from './rules';

// An empty third value is passed on as it is, since defaults replace only undefined.
test.each([
  [1, '0-6岁'],
  [2, '6+岁'],
  [undefined, '全年龄'],
  ['1', '全年龄'],
  ['3-6岁', '3-6岁', ''],
])('age group %p is shown as %s', (age_group, text, age_group_new = '全年龄') => {
  expect(ageText({ age_group, age_group_new } as CourseEntry)).toBe(text);
});
