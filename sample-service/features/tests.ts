import type {
  EvalQuestion,
  ExerciseQuestion,
  ExerciseResult,
  ModuleTestResult,
  TestAnswer,
} from '@/page/plan/test/records';

import { dayOf, perAccount } from '../accounts';
import { QUESTIONS, type QuizPlan } from '../content/quiz';
import { type Call, Fault, Refusal, type Replies } from '../frame';
import { did } from '../history';

const TRIES = 5;
const OF_COURSE = 3;

type Tried = { used: number; latest?: TestAnswer[] };
/** By course. */
const tried = perAccount(() => new Map<number, Tried>());

/** The tries that an account has left today. */
export function triesLeft({ account }: Call, course: number): number {
  return Math.max(0, TRIES - (tried(account).get(course)?.used ?? 0));
}

const questionsOf = (course: number) =>
  Array.from({ length: OF_COURSE }, (_, place) => (course + place) % QUESTIONS.length);
const typeOf = ({ right }: QuizPlan) => (right.length === 1 ? 1 : 2);

const question = (place: number): ExerciseQuestion => {
  const plan = QUESTIONS[place]!;
  return {
    id: place + 1,
    type: typeOf(plan),
    name: plan.name,
    options: plan.options.map((desc, id) => ({ id, desc })),
  };
};

function start(call: Call): { status: number; list?: ExerciseQuestion[] } {
  const course = call.number('course_id');
  if (!triesLeft(call, course)) return { status: -1 };
  const known = tried(call.account).get(course) ?? { used: 0 };
  tried(call.account).set(course, { ...known, used: known.used + 1 });
  return { status: 0, list: questionsOf(course).map(question) };
}

function answersOf(call: Call, places: readonly number[]): TestAnswer[] {
  const answers = JSON.parse(call.text('answer')) as TestAnswer[];
  const isWhole = places.every(
    (place, index) => answers[index]?.id === place + 1 && answers[index].answer.length > 0,
  );
  if (answers.length !== places.length || !isWhole)
    throw new Fault('not every question is answered');
  return answers;
}

const isRight = ({ id, answer }: TestAnswer, first: 0 | 1) => {
  const { right } = QUESTIONS[id - 1]!;
  return answer.length === right.length && right.every((one) => answer.includes(one + first));
};

function commit(call: Call): ExerciseResult {
  const course = call.number('course_id');
  const answers = answersOf(call, questionsOf(course));
  const known = tried(call.account).get(course);
  if (!known) throw new Refusal('请先开始答题');
  tried(call.account).set(course, { ...known, latest: answers });
  did(call.account, { what: 'test', id: course });
  const correct_num = answers.filter((answer) => isRight(answer, 0)).length;
  return {
    correct_num,
    incorrect_num: answers.length - correct_num,
    eval_remain: triesLeft(call, course),
    user_info: { name: call.account.nick },
  };
}

function recent(call: Call): { list: ExerciseQuestion[] } {
  const course = call.number('course_id');
  const latest = tried(call.account).get(course)?.latest;
  return {
    list: questionsOf(course).map((place, index) => ({
      ...question(place),
      answer: QUESTIONS[place]!.right,
      answer_user: latest?.[index]?.answer ?? [],
    })),
  };
}

function quizOf(call: Call) {
  call.number('module_id');
  call.number('nun_sort_w');
  return QUESTIONS.map((_, place) => place);
}

const quizQuestion = (place: number) =>
  ({
    ...question(place),
    options: QUESTIONS[place]!.options.map((desc, index) => ({ id: index + 1, desc })),
  }) satisfies EvalQuestion;

function commitQuiz(call: Call): ModuleTestResult {
  const places = quizOf(call);
  const answers = answersOf(call, places);
  const right = answers.filter((answer) => isRight(answer, 1)).length;
  const { nick } = call.account;
  return {
    result: {
      score: Math.round((100 * right) / places.length),
      note:
        right === places.length
          ? '全部答对，您已经掌握了这个模块！'
          : '再听一遍错过的地方，会更清楚。',
      total: places.length,
      right,
      wrong: places.length - right,
      img: call.address('/media/qr/quiz.png?text=quiz'),
    },
    user: { avatar: call.avatar(), nick, days: dayOf(call.account) },
    list: places.map((place, index) => ({
      ...quizQuestion(place),
      options: quizQuestion(place).options.map((option) => ({
        ...option,
        pick: answers[index]!.answer.includes(option.id),
        right: QUESTIONS[place]!.right.includes(option.id - 1),
      })),
    })),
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
