import dayjs from 'dayjs';

import type { CreditRecord } from '@/page/personal/credits/records';

import { type Account, isMember, perAccount } from '../accounts';
import { COURSES } from './courses';

export type Medal = {
  id: number;
  name: string;
  /** A sign of media/growth.ts. */
  sign: string;
  levels: string[];
  reached: (account: Account) => number;
};

/** A medal with five levels, each for so many of something that a parent does now and then. */
function growing(
  id: number,
  name: string,
  sign: string,
  aDay: number,
  steps: number[],
  text: (count: number) => string,
): Medal {
  const reached = ({ kind }: Account) => steps.filter((step) => kind.days * aDay >= step).length;
  return { id, name, sign, levels: steps.map(text), reached };
}

const special = (
  id: number,
  name: string,
  sign: string,
  text: string,
  isEarned: (account: Account) => boolean,
): Medal => ({ id, name, sign, levels: [text], reached: (account) => Number(isEarned(account)) });

export const GROWTH_MEDALS = [
  growing(1, '勤学之星', 'reading', 0.4, [1, 10, 30, 100, 300], (n) => `累计学习满${n}小时`),
  growing(2, '持之以恒', 'habit', 1, [3, 7, 21, 100, 365], (n) => `坚持学习${n}天`),
  growing(3, '心得达人', 'emotion', 0.1, [1, 5, 20, 50, 100], (n) => `写下${n}篇学习心得`),
  growing(4, '分享使者', 'courage', 0.2, [1, 5, 20, 50, 100], (n) => `和朋友分享${n}次学习海报`),
  growing(5, '热心答疑', 'talk', 0.03, [1, 3, 10, 30, 60], (n) => `回答${n}位家长的提问`),
  growing(6, '亲子时光', 'friends', 0.15, [1, 7, 21, 60, 100], (n) => `完成${n}次亲子练习`),
];
export const SPECIAL_MEDALS = [
  special(11, '扬帆起航', 'independence', '学完在 Venlora 的第一节课', ({ kind }) => kind.days > 0),
  special(12, '陪跑营同学', 'safety', '加入家庭教育陪跑营，一路有人陪伴', isMember),
  special(13, '同行一年', 'health', '和孩子一起成长，满一周年', ({ kind }) => kind.days >= 365),
];
export const MEDALS = [...GROWTH_MEDALS, ...SPECIAL_MEDALS];

/** How many medals the personal tab counts. */
export const earnedMedals = (account: Account): number =>
  MEDALS.filter(({ reached }) => reached(account) > 0).length;

export const DAY_CARD = 5;

/** What a parent earned and spent since joining, newest first. */
export const creditBook = perAccount(({ kind }): CreditRecord[] => {
  const records: CreditRecord[] = [];
  const note = (day: number, time: string, desc: string, grade: number) =>
    records.push({
      desc,
      grade,
      time: `${dayjs().subtract(day, 'day').format('YYYY-MM-DD')} ${time}`,
    });
  for (let day = 1; day < kind.days; day++) {
    if (day % 30 === 12) note(day, '21:36', '兑换《亲子共读手账》', -60);
    if (day % 7 === 3) note(day, '20:15', '周周分享审核通过', 30);
    const course = COURSES[(day * 7) % COURSES.length]!;
    if (day % 3 === 0) note(day, '20:48', `学完《${course.name}》`, 10);
    if (day % 2) note(day, '08:02', '分享每日一签', DAY_CARD);
  }
  if (kind.days) note(kind.days, '19:40', '完善个人信息', 20);
  return records;
});

/** What is left to be spent. */
export const creditsOf = (account: Account): number =>
  creditBook(account).reduce((sum, { grade }) => sum + grade, 0);
