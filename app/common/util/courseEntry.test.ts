/*
 * Checks how a course is worded and which screen it opens, given that lists fill different fields.
 */
import { ageText, describeByCategory, describeCourse, openCourse } from './courseEntry';

// Only the number 1 means the younger group. The text '1' is treated as words and gives way to
// `age_group_new`, unless that is empty, as in the last row.
test.each([
  [1, '0-6岁'],
  [2, '6+岁'],
  [undefined, '全年龄'],
  ['1', '全年龄'],
  ['3-6岁', '3-6岁', ''],
])('age group %p is shown as %s', (age_group, text, age_group_new = '全年龄') => {
  expect(ageText({ age_group, age_group_new })).toBe(text);
});

test('a course is described by age or category with its length, or else by its parts', () => {
  const course = {
    age_group_new: '0-6岁',
    ccate_text: '情绪',
    time_desc: '12分钟',
    desc: '情绪,3节',
  };
  expect(describeCourse(course)).toBe('0-6岁 · 12分钟');
  expect(describeByCategory(course)).toBe('情绪 · 12分钟');
  expect(describeCourse({ ...course, time_desc: '' })).toBe('情绪 · 3节');
  expect(describeByCategory({ ...course, ccate_text: undefined })).toBe('情绪 · 3节');
});

// A `course_id` of 0 counts as missing, so `id` 7 is used. `fromPage` is dropped for an episode.
test.each([
  [{ course_id: 3, id: 7 }, 'LearnDetail', { courseID: 3, fromPage: '列表' }],
  [{ course_id: 0, id: 7, type: 1 }, 'LearnDetail', { courseID: 7, fromPage: '列表' }],
  [{ id: 7, type: 2 }, 'ColumnDetail', { columnID: 7 }],
])('%j opens %s', (course, screen, params) => {
  const open = jest.fn();
  openCourse(course, { fromPage: '列表' }, open);
  expect(open).toHaveBeenCalledWith(screen, params);
});
