/*
 * Checks which tab a special course opens on and whose lessons it shows, with courses reduced to a
 * button status and the ids of their classes.
 */
import type { SpecialCourseRecord } from './records';
import { openingTab, scheduleClass } from './rules';

const course = (button_status: number, classes: number[] = []) =>
  ({ button_status, child: classes.map((id) => ({ id })) }) as SpecialCourseRecord;

test.each([
  ['as a link asks', '3', 3, 3],
  ['on the lessons for who has joined', undefined, 3, 2],
  ['where it was for anybody else', 0, 2, undefined],
  ['where it was when a link asks for no tab there is', '7', 1, undefined],
])('the page opens %s', (_case, asked, status, tab) =>
  expect(openingTab(asked, course(status))).toBe(tab),
);

// An asked class wins even for who has joined, and needn't be among those offered: 12 is returned
// though only 11 is listed.
test.each([
  ['of the order that led here', '12', 3, [11], 12],
  ['of the user’s own class', undefined, 3, [11], 0],
  ['of the next class', undefined, 2, [11, 12], 11],
  ['of none, when nobody can join', undefined, 2, [], undefined],
])('the lessons are those %s', (_case, asked, status, classes, id) =>
  expect(scheduleClass(asked, course(status, classes))).toBe(id),
);
