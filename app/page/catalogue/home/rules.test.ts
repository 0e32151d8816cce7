/*
 * Checks `latestCourses` with '6p' ahead of '0-6', and with a number and an unknown age that must
 * drop out.
 */
import type { CourseEntry } from '@/common/util/courseEntry';
import { latestCourses } from './rules';

test('the latest courses come in the order of the service, without what is no age', () => {
  const course = (course_id: number) => ({ course_id }) as CourseEntry;
  const latest = { '6p': [course(3)], online_time: 1, '12p': [course(9)], '0-6': [course(1)] };
  expect(latestCourses(latest)).toEqual([course(3), course(1)]);
});
