import { numberToEnglish } from '@/common/util/Format';

import type { EvalQuestion, ExerciseQuestion, ExerciseResult, TestAnswer } from './records';

export const isSingle = ({ type }: { type: number }) => type === 1;

/** 01 to 09, and the others as they are. */
export const questionNumber = (number: number) => String(number).padStart(2, '0');

/** The only pick, or one more or less. */
export function picked(picks: readonly number[], id: number, single: boolean): number[] {
  if (single) return [id];
  return picks.includes(id) ? picks.filter((one) => one !== id) : [...picks, id];
}

/** The answers with that of one question written anew. */
export function answered(
  answers: readonly TestAnswer[],
  place: number,
  answer: TestAnswer,
): TestAnswer[] {
  const all = [...answers];
  all[place] = answer;
  return all;
}

/** An option of an answered question: right, wrong, or without a mark. */
type Mark = 'right' | 'wrong' | undefined;
export type Review = {
  options: { id: number; text: string; letter: string; mark: Mark }[];
  /** The right letters in a row. */
  letters: string;
};

const letterOf = (number: number) => String(numberToEnglish(number));

/** After a course the user's picks are marked. */
export function exerciseReview(question: ExerciseQuestion): Review {
  const { options = [], answer = [], answer_user = [] } = question;
  const right = isSingle(question) ? answer.slice(-1) : answer;
  const markOf = (id: number): Mark => {
    if (!answer.length || !answer_user.includes(id)) return undefined;
    return right.includes(id) ? 'right' : 'wrong';
  };
  return {
    options: options.map(({ id, desc }) => ({
      id,
      text: desc,
      letter: letterOf(id + 1),
      mark: markOf(id),
    })),
    letters: answer.map((id) => letterOf(id + 1)).join(''),
  };
}

/** In a quiz, the right option of a single choice is marked even if it wasn't picked. */
export function quizReview(question: EvalQuestion): Review {
  const { options = [] } = question;
  const markOf = ({ pick, right }: (typeof options)[number]): Mark => {
    if (right === true && (pick === true || isSingle(question))) return 'right';
    return pick === true ? 'wrong' : undefined;
  };
  return {
    options: options.map((option) => ({
      id: option.id,
      text: option.desc,
      letter: letterOf(option.id),
      mark: markOf(option),
    })),
    letters: options.flatMap(({ id, right }) => (right === true ? letterOf(id) : [])).join(''),
  };
}

export const totalOf = ({ correct_num, incorrect_num }: ExerciseResult) =>
  correct_num + incorrect_num;

export const PASS_MARK = 60;

/** Which of the four poster pictures a score gets, from 0. */
export const posterBand = (score: number) => [76, 86, 96].filter((from) => score >= from).length;
