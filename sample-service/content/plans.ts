/*
 * Builds the study plan from a compact table of numbers. Each week names two courses and two
 * lectures by number, and `MODULES` replaces these with the plans themselves once, when the module
 * loads.
 */
import { type CoursePlan, courseWith } from './courses';
import { type LecturePlan, LECTURES } from './lectures';

/** A week is about two courses and two lectures. */
export type WeekPlan = {
  title: string;
  courses: [CoursePlan, CoursePlan];
  lectures: [LecturePlan, LecturePlan];
};

/** The study plan in its modules, the first half for children up to six years. */
export type ModulePlan = { id: number; name: string; weeks: WeekPlan[] };

/**
 * Same order as in `WeekPlan`, with numbers in place of the plans.
 */
type Week = [title: string, courses: [number, number], lectures: [number, number]];

/**
 * The order of the keys sets the ids: 情绪管理 is 1 and 青春期 is 8. A module put in between shifts the
 * ids after it, and the first four must stay those for the younger children.
 */
const modules: Record<string, Week[]> = {
  情绪管理: [
    ['看见情绪', [17, 2], [29, 26]],
    ['接住情绪', [34, 26], [20, 11]],
    ['说出情绪', [3, 31], [28, 33]],
  ],
  安全感的建立: [
    ['说到做到', [26, 20], [23, 28]],
    ['每个孩子都被看见', [10, 8], [13, 35]],
  ],
  生活习惯: [
    ['吃好，睡好', [13, 24], [27, 31]],
    ['照顾好自己', [9, 32], [18, 34]],
  ],
  入园准备: [
    ['好好说再见', [7, 26], [16, 11]],
    ['走进新教室', [31, 32], [33, 18]],
  ],
  学习习惯: [
    ['自己开始写', [1, 33], [14, 32]],
    ['时间自己排', [30, 6], [21, 25]],
    ['考试以后', [11, 23], [22, 28]],
  ],
  亲子沟通: [
    ['换一种说法', [38, 28], [15, 29]],
    ['人人有话说', [22, 12], [35, 17]],
  ],
  手机与游戏: [
    ['一起定约定', [16, 22], [12, 35]],
    ['放下手机以后', [30, 40], [19, 31]],
  ],
  青春期: [
    ['门为什么关上了', [4, 25], [10, 30]],
    ['陪他走过低谷', [37, 14], [22, 12]],
  ],
};

const course = (id: number) => courseWith(id)!;
/**
 * Lecture numbers count from 1, so 29 reads `LECTURES[28]`. The `!` only quiets the type check: a
 * number past the end puts `undefined` into the week.
 */
const lecture = (id: number) => LECTURES[id - 1]!;

export const MODULES: readonly ModulePlan[] = Object.entries(modules).map(
  ([name, weeks], index) => ({
    id: index + 1,
    name,
    weeks: weeks.map(([title, [first, second], [replay, extra]]) => ({
      title,
      courses: [course(first), course(second)],
      lectures: [lecture(replay), lecture(extra)],
    })),
  }),
);
