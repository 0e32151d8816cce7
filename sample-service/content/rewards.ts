/*
 * Works out a parent's medals and credits from the account and its history on each call, and keeps
 * no totals of its own. For medals, deeds are counted and compared with steps, or a single
 * condition is tested. For credits, `creditsFor` gives a deed its signed amount, `creditBook`
 * turns the history into records, and `creditsOf` adds them up, so the balance and the book agree.
 */
import dayjs from 'dayjs';

import { MembershipLevel } from '@/core/types';
import type { CreditRecord } from '@/page/personal/credits/records';

import type { Account } from '../accounts';
import { vipOf } from '../bank';
import { daysLearned, type Deed, deedsOf, historyOf, lessonsOf } from '../history';
import { courseWith } from './courses';
import { cardOfDay } from './dayCards';
import { EPISODES } from './episodes';

export type Medal = {
  id: number;
  name: string;
  /** A sign of media/growth.ts. */
  sign: string;
  levels: string[];
  /**
   * How many of the `levels` are reached; 0 means that the medal is not earned.
   */
  reached: (account: Account) => number;
};

/** A medal with five levels, each for so many of something that a parent does now and then. */
const growing = (
  id: number,
  name: string,
  sign: string,
  count: (account: Account) => number,
  steps: number[],
  text: (count: number) => string,
): Medal => ({
  ...{ id, name, sign, levels: steps.map(text) },
  // Counts the steps passed: 7 notes against 1, 5, 20, 50, 100 reach level 2. A count equal to a
  // step passes it.
  reached: (account) => steps.filter((step) => count(account) >= step).length,
});

/**
 * Deeds of several kinds add up to one number, as cards and posters do for medal 4.
 */
const times = (account: Account, ...deeds: Deed['what'][]) =>
  historyOf(account).filter(({ what }) => deeds.includes(what)).length;

/**
 * Keeps the fraction, so 9.9 hours do not reach the step of 10. A lesson without `seconds` adds
 * nothing.
 */
const hoursLearned = (account: Account) =>
  lessonsOf(account).reduce((sum, { seconds = 0 }) => sum + seconds, 0) / 3600;

const hasLearned = (account: Account) => deedsOf(account, 'lesson').some(({ isWhole }) => isWhole);
const isInCamp = (account: Account) => vipOf(account) === MembershipLevel.camp;
const hasFinishedCampaign = (account: Account) => times(account, 'campaign') > 0;

const special = (
  id: number,
  name: string,
  sign: string,
  text: string,
  isEarned: (account: Account) => boolean,
): Medal => ({ id, name, sign, levels: [text], reached: (account) => Number(isEarned(account)) });

// prettier-ignore
export const GROWTH_MEDALS = [
  growing(1, '勤学之星', 'reading', hoursLearned, [1, 10, 30, 100, 300], (n) => `累计学习满${n}小时`),
  growing(2, '持之以恒', 'habit', daysLearned, [3, 7, 21, 100, 365], (n) => `坚持学习${n}天`),
  growing(3, '心得达人', 'emotion', (account) => times(account, 'note'), [1, 5, 20, 50, 100], (n) => `写下${n}篇学习心得`),
  growing(4, '分享使者', 'courage', (account) => times(account, 'card', 'poster'), [1, 5, 20, 50, 100], (n) => `和朋友分享${n}张海报`),
  growing(5, '热心答疑', 'talk', (account) => times(account, 'answer'), [1, 3, 10, 30, 60], (n) => `回答${n}位家长的提问`),
  growing(6, '学以致用', 'friends', (account) => times(account, 'test'), [1, 7, 21, 60, 100], (n) => `完成${n}次课后习题`),
];
/**
 * These have one level, so `reached` gives 0 or 1.
 */
export const SPECIAL_MEDALS = [
  special(11, '扬帆起航', 'independence', '学完在 Venlora 的第一节课', hasLearned),
  special(12, '陪跑营同学', 'safety', '加入家庭教育陪跑营，一路有人陪伴', isInCamp),
  special(13, '同行一年', 'health', '和孩子一起成长，满一周年', ({ kind }) => kind.days >= 365),
  special(14, '爱学习父母', 'hands', '学完“新父母必修课”的全部课程', hasFinishedCampaign),
];
export const MEDALS = [...GROWTH_MEDALS, ...SPECIAL_MEDALS];

/** How many medals the personal tab counts. */
export const earnedMedals = (account: Account): number =>
  MEDALS.filter(({ reached }) => reached(account) > 0).length;

export const DAY_CARD = 5;
export const ANSWER = 5;
export const WEEK_POSTER = 30;

/** The credits for a deed, and what the book calls it; most bring none. */
function creditsFor({
  what,
  id,
  seconds,
  isWhole,
  time,
}: Deed): [grade: number, desc: string] | undefined {
  if (what === 'course') return [10, `学完《${courseWith(id)!.name}》`];
  // Full minutes plus one: 59 seconds bring 1 credit, 600 seconds bring 11. An episode not heard
  // whole falls through to `undefined`.
  if (what === 'episode' && isWhole)
    return [Math.floor(seconds! / 60) + 1, `学完《${EPISODES[id - 1]!.name}》`];
  if (what === 'answer') return [ANSWER, '回答家长的提问'];
  // Only the card of the day on which it was shared counts; sharing an older one brings nothing.
  if (what === 'card' && id === cardOfDay(time)) return [DAY_CARD, '分享每日一签'];
  if (what === 'poster') return [WEEK_POSTER, '周周分享审核通过'];
  if (what === 'profile') return [20, '完善个人信息'];
  // Spending is a negative grade, which lets `creditsOf` find the balance with a plain sum.
  if (what === 'goods') return [-60, '兑换《亲子共读手账》'];
  return undefined;
}

/** What a parent earned and spent since joining, newest first. */
export const creditBook = (account: Account): CreditRecord[] =>
  historyOf(account)
    .flatMap((deed) => {
      // The empty array leaves both names undefined for a deed without credits, and the check
      // below then drops it from the book.
      const [grade, desc] = creditsFor(deed) ?? [];
      const time = dayjs.unix(deed.time).format('YYYY-MM-DD HH:mm');
      return grade && desc ? [{ grade, desc, time }] : [];
    })
    .reverse();

/** What is left to be spent. */
export const creditsOf = (account: Account): number =>
  creditBook(account).reduce((sum, { grade }) => sum + grade, 0);
