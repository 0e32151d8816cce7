/*
 * Checks that a special course leads to a training centre only when the user has joined, the
 * department is 2 and the role has a centre; otherwise to the course's page.
 */
import { specialCourseTarget } from './trainingCentre';

test.each([
  ['an instructor goes to the centre', true, 2, 1, 'Instructor'],
  ['a counsellor goes to the centre', true, 2, 2, 'CounselorHome'],
  ['a trainer goes to the centre', true, 2, 3, 'TrainerHome'],
  ['who has no role yet sees the course', true, 2, 0, 'SpecialDetail'],
  ['who has joined another course sees it', true, 1, 1, 'SpecialDetail'],
  ['who has not joined sees the course', false, 2, 1, 'SpecialDetail'],
])('%s', (_case, hasJoined, department_id, occupation_status, screen) => {
  const course = { id: 7, department_id, occupation_status };
  // A centre's target is the bare screen name, without parameters.
  const params = screen === 'SpecialDetail' ? [{ id: 7, fromPage: '专项课列表页' }] : [];
  expect(specialCourseTarget(course, { hasJoined, fromPage: '专项课列表页' })).toEqual([
    screen,
    ...params,
  ]);
});
