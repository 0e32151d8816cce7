/*
 * Sets and marks the test of a course and the quiz of a week. For a course, `start` counts a try
 * and sends the questions, `commit` marks the answers, keeps them and notes the test in the
 * history, and `recent` shows them beside the right ones. `tried` carries the count and the
 * answers between these calls, so a commit without an earlier start is refused. The quiz shares
 * the building and marking of questions but stores nothing and needs no start. Its options count
 * from 1, those of a course test from 0, which is what `first` passes along.
 */
import type {
  EvalQuestion,
  ExerciseQuestion,
  ExerciseResult,
  ModuleTestResult,
  TestAnswer,
} from '@/page/plan/test/records';

import { perAccount } from '../accounts';
import { courseWith } from '../content/courses';
import { MODULES } from '../content/plans';
import { questionsAbout, type QuizPlan } from '../content/quiz';
import { type Call, Fault, Refusal, type Replies } from '../frame';
import { did, learningDay } from '../history';

/**
 * Counted by starts, not by commits: a test that is begun and dropped has used up a try.
 */
const TRIES = 5;

/**
 * `latest` is missing until the first commit. `used` is raised by `start` alone.
 */
type Tried = { used: number; latest?: TestAnswer[] };
/** By course. */
const tried = perAccount(() => new Map<number, Tried>());

/** The tries that an account has left today. */
export function triesLeft({ account }: Call, course: number): number {
  // A course without an entry has used none, so 5 are left; after two starts it is 3. The result
  // doesn't go below 0.
  return Math.max(0, TRIES - (tried(account).get(course)?.used ?? 0));
}

function questionsOf(course: number): QuizPlan[] {
  const plan = courseWith(course);
  if (!plan) throw new Refusal('课程不存在');
  return questionsAbout(plan);
}

/** A question as tests ask it, with options that count from 0 or 1. */
const question = ({ name, options, right }: QuizPlan, place: number, first = 0) => ({
  id: place + 1,
  type: right.length === 1 ? 1 : 2,
  name,
  options: options.map((desc, index) => ({ id: index + first, desc })),
});

function start(call: Call): { status: number; list?: ExerciseQuestion[] } {
  const course = call.number('course_id');
  // Status -1 comes without a list, and nothing is counted.
  if (!triesLeft(call, course)) return { status: -1 };
  const known = tried(call.account).get(course) ?? { used: 0 };
  // Spreading `known` keeps `latest`, so `recent` can still show the former answers while a new
  // try is under way.
  tried(call.account).set(course, { ...known, used: known.used + 1 });
  // The arrow hands on two arguments on purpose: `map` also passes the array, which would land in
  // `first` and spoil the option ids.
  return { status: 0, list: questionsOf(course).map((plan, place) => question(plan, place)) };
}

function answersTo(call: Call, questions: readonly QuizPlan[]): TestAnswer[] {
  const answers = JSON.parse(call.text('answer')) as TestAnswer[];
  // Answers must come in the order of the questions, the first with id 1. The `?.` makes a list
  // that is too short fail the check instead of throwing; one that is too long passes here and is
  // caught by its length below.
  const isWhole = questions.every(
    (_, place) => answers[place]?.id === place + 1 && answers[place].answer.length > 0,
  );
  if (answers.length !== questions.length || !isWhole)
    throw new Fault('not every question is answered');
  return answers;
}

/**
 * There are no marks for a part. With `right` [0, 2] and `first` 1, the answer must hold 1 and 3
 * in either order; [1, 1] has the right length but lacks 3.
 */
const isRight = ({ right }: QuizPlan, { answer }: TestAnswer, first = 0) =>
  answer.length === right.length && right.every((one) => answer.includes(one + first));

function commit(call: Call): ExerciseResult {
  const course = call.number('course_id');
  const questions = questionsOf(course);
  // Checked before anything is stored, so a bad list of answers leaves the kept ones and the
  // history as they were.
  const answers = answersTo(call, questions);
  const known = tried(call.account).get(course);
  if (!known) throw new Refusal('请先开始答题');
  tried(call.account).set(course, { ...known, latest: answers });
  // Noted at each commit, whatever the number of right answers.
  did(call.account, { what: 'test', id: course });
  const correct_num = questions.filter((plan, place) => isRight(plan, answers[place]!)).length;
  return {
    correct_num,
    incorrect_num: answers.length - correct_num,
    eval_remain: triesLeft(call, course),
    user_info: { name: call.account.nick },
  };
}

/**
 * Before the first commit `answer_user` is an empty list for each question, while the right
 * answers are given all the same.
 */
function recent(call: Call): { list: ExerciseQuestion[] } {
  const course = call.number('course_id');
  const latest = tried(call.account).get(course)?.latest;
  return {
    list: questionsOf(course).map((plan, place) => ({
      ...question(plan, place),
      answer: plan.right,
      answer_user: latest?.[place]?.answer ?? [],
    })),
  };
}

/** The quiz at the end of a week is about its courses. */
function quizOf(call: Call): QuizPlan[] {
  // Both numbers count from 1, so module 1 is at index 0. An unknown module falls back to `{}`,
  // which leaves `weeks` undefined and ends in the refusal below.
  const { weeks } = MODULES[call.number('module_id') - 1] ?? {};
  const week = weeks?.[call.number('nun_sort_w') - 1];
  if (!week) throw new Refusal('测验不存在');
  // The courses are joined before the questions get their ids, so the numbers run on: two courses
  // of three questions each give 1 to 6.
  return week.courses.flatMap(questionsAbout);
}

const quizQuestion = (plan: QuizPlan, place: number) =>
  question(plan, place, 1) satisfies EvalQuestion;

function commitQuiz(call: Call): ModuleTestResult {
  const questions = quizOf(call);
  const answers = answersTo(call, questions);
  const right = questions.filter((plan, place) => isRight(plan, answers[place]!, 1)).length;
  const { nick } = call.account;
  const total = questions.length;
  // The score is a rounded percentage: 5 right out of 7 give 71.
  return {
    result: {
      score: Math.round((100 * right) / total),
      note: right === total ? '全部答对了！' : '再听一遍错过的地方，会更清楚。',
      total,
      right,
      wrong: total - right,
      img: call.address('/media/qr/quiz.png?text=quiz'),
    },
    user: { avatar: call.avatar(), nick, days: learningDay(call.account) },
    list: questions.map((plan, place) => {
      const asked = quizQuestion(plan, place);
      // Picks are compared with the option ids as sent, from 1, but `plan.right` counts from 0,
      // hence the `- 1`.
      const options = asked.options.map((option) => ({
        ...option,
        pick: answers[place]!.answer.includes(option.id),
        right: plan.right.includes(option.id - 1),
      }));
      return { ...asked, options };
    }),
  };
}

export const replies: Replies = {
  '/course/v1/eval_start': start,
  '/course/v1/eval_commit': commit,
  '/course/v1/eval_recent_answer': recent,
  '/course/v1/eval_share': (call) => ({
    img: call.address(`/media/passed/${call.number('course_id')}.png`),
    wx_qr_code: call.address('/media/qr/course.png?text=course'),
  }),
  '/accompany/eval_questions': (call) => ({ list: quizOf(call).map(quizQuestion) }),
  '/accompany/eval_commit': commitQuiz,
};
