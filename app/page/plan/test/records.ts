import type { PlanDay } from '../records';

type Question = {
  id: number;
  /** 1: one answer is right, other values: several may be. */
  type: number;
  name: string;
};

/** A question of the test after a course. Its options count from 0. */
export type ExerciseQuestion = Question & {
  options?: { id: number; desc: string }[];
  /** With the answers: the right options, and those that the user picked. */
  answer?: number[];
  answer_user?: number[];
};

/** A question of a module's quiz. Its options count from 1. */
export type EvalQuestion = Question & {
  /** With the answers: only true counts. */
  options?: { id: number; desc: string; pick?: unknown; right?: unknown }[];
};

export type TestAnswer = { id: number; answer: number[] };

/** How the test after a course went. */
export type ExerciseResult = {
  correct_num: number;
  incorrect_num: number;
  /** Tries left today. */
  eval_remain: number;
  user_info: { name: string };
};

/** The same with its course, as the result's screen gets it. */
export type CourseResult = ExerciseResult & { courseID: number | string; courseName?: string };

/** How a module's quiz went. */
export type ModuleTestResult = {
  result: {
    /** 60 and more pass. */
    score: number;
    note: string;
    total: number;
    right: number;
    wrong: number;
    /** The code on the poster. */
    img: string;
  };
  user: { avatar: string; nick: string; days: number };
  list?: EvalQuestion[];
};

/** What a quiz hands on to its result, and that to the next try. */
export type QuizOrigin = {
  item: PlanDay;
  /** The module's. */
  name?: string;
};
