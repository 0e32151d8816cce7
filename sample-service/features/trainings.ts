/*
 * Answers for three trainings: whether each was passed, the trainee's data, the lesson plan and
 * the credits for practice. A role is the key to everything: `ROLES` turns it into the number by
 * which `SPECIALS` and `isTrainedFor` know the training, and `PLANS` is read by its name. Nothing
 * is stored here; scores, beginnings and lesson progress come from the course features. The
 * replies at the end bind each path to a role, with "advisory" standing for `counsellor`.
 */
import dayjs from 'dayjs';

import type {
  EducatorTracks,
  InstructorProfile,
  LessonPlanReply,
  PracticeCredit,
  TraineeInfo,
  TraineeReply,
} from '@/page/centre/records';

import { SPECIALS } from '../content/specials';
import { PLANS, PRACTICE } from '../content/trainings';
import { Fault, type Call, type Replies } from '../frame';
import { courseEntry, courseOf, lessonStatus } from './course';
import { beginFor, isTrainedFor, scoreOf } from './specialCourses';

const ROLES = { instructor: 1, counsellor: 2, trainer: 3 } as const;
type Role = keyof typeof ROLES;

const isTrainedAs = ({ account }: Call, role: Role) => isTrainedFor(account, ROLES[role]);

const track = (call: Call, role: Role) => ({
  has: isTrainedAs(call, role),
  link: call.address(`/h5/#/training?type=${role}`),
});

/**
 * Each role needs a course in `SPECIALS` with its number: the `!` hides a missing one, and
 * `undefined` would go on to `scoreOf` and `beginFor`.
 */
const courseFor = (role: Role) => SPECIALS.find(({ training }) => training === ROLES[role])!;

/** What the exam has brought, or that it is still to come. */
function trainee(call: Call, role: Role): TraineeInfo {
  // No score yet is sent as 0. The 5 days are shown for as long as the score is missing or 0.
  const score = scoreOf(call.account, courseFor(role));
  return {
    name: call.account.nick,
    id_card: `学员编号 ${call.account.id}`,
    avatar: call.avatar(),
    score: score ?? 0,
    learn_limit_days: score ? 0 : 5,
  };
}

function plan(call: Call, role: Role): LessonPlanReply {
  const lessons = PLANS[role].map(({ course: id, detail, hasHomework }, index) => {
    const course = courseOf(id);
    const {
      course_id,
      name,
      thumb = '',
      time_desc = '',
      age_group_new = '',
    } = courseEntry(call, course);
    // `id` is the place in the plan, from 1, while `course_id` names the course. The status is
    // that of lesson 0, the main video.
    return {
      id: index + 1,
      type: 1,
      ...{ course_id, name, thumb, time_desc, age_group_new, detail },
      status: lessonStatus(call.account, id, 0),
      link_url: hasHomework ? call.address(`/h5/#/homework?id=${id}`) : '',
    };
  });
  // The exam closes the plan as a row of type 2. It borrows the picture, texts and status of the
  // first lesson, so a plan must have at least one; after five lessons its id is 6.
  const test = { ...lessons[0]!, id: lessons.length + 1, type: 2, link_url: 'pages/exam/exam' };
  return { list: [...lessons, test] };
}

/**
 * Spreads the records over the past, three days apart: index 0 is yesterday at 10:00, index 1 four
 * days ago at 11:00. The remainder keeps the hours between 10 and 18 however long the list is.
 */
const practised = (index: number) =>
  dayjs()
    .startOf('day')
    .subtract(3 * index + 1, 'day')
    .add(10 + (index % 9), 'hour')
    .format('YYYY-MM-DD HH:mm');

function practice(call: Call): { list?: PracticeCredit[]; grade?: number } {
  const action = call.text('action');
  // Who isn't trained as an instructor gets an empty list and a grade of 0 instead of a refusal.
  const records = isTrainedAs(call, 'instructor') ? PRACTICE : [];
  if (action === 'grade') return { grade: records.reduce((sum, { grade }) => sum + grade, 0) };
  if (action !== 'list') throw new Fault(`action is "${action}"`);
  // Times are set before the page is cut, so that a record's index, and with it its time, is the
  // same on whichever page it appears.
  const rows = records.map((record, index) => ({
    ...record,
    format_time: practised(index),
    time: '',
  }));
  return { list: call.pageOf(rows) };
}

export const replies: Replies = {
  '/qanda/educator': (call): EducatorTracks => ({
    instructor: track(call, 'instructor'),
    trainer: track(call, 'trainer'),
    advisory: track(call, 'counsellor'),
  }),
  '/qanda/trainer': (call): TraineeReply => ({ info: trainee(call, 'trainer') }),
  '/qanda/advisory': (call): TraineeReply => ({ info: trainee(call, 'counsellor') }),
  '/qanda/instructor': (call): InstructorProfile => ({
    ...trainee(call, 'instructor'),
    city: '杭州',
    num: 12,
    time: beginFor(call.account, courseFor('instructor')).unix(),
    co_work: -1,
    show_learn_entry: isTrainedAs(call, 'instructor'),
    learn_overdue: false,
    show_practice: isTrainedAs(call, 'instructor'),
  }),
  '/qanda/trCourses': (call) => plan(call, 'trainer'),
  '/qanda/adCourses': (call) => plan(call, 'counsellor'),
  '/qanda/inscourses': (call): LessonPlanReply => ({
    ...plan(call, 'instructor'),
    info: {
      name: '指导师线上学习',
      desc: '五节必修课，帮您把学过的方法变成陪伴一个家庭的能力。',
    },
  }),
  '/qanda/checkyear': practice,
};
