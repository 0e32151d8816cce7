import dayjs from 'dayjs';

import type { InstructorProfile, PracticeCredit } from './records';

const PASS_MARK = 60;

/** What a centre shows of the exam: nothing before there is a score, and the score once it was asked for. */
export type ExamState = 'awaited' | 'hidden' | 'passed' | 'failed';

export function examState(score: number | string | undefined, isRevealed: boolean): ExamState {
  const points = parseInt(String(score ?? ''), 10);
  if (!(points > 0)) return 'awaited';
  if (!isRevealed) return 'hidden';
  return points >= PASS_MARK ? 'passed' : 'failed';
}

type CreditKind = 'deduction' | 'consultation' | 'adopted' | 'answer';

export function creditKind({ type }: Pick<PracticeCredit, 'type'>): CreditKind {
  if (type >= 50) return 'deduction';
  if (type >= 5 && type <= 9) return 'consultation';
  return type === 2 ? 'adopted' : 'answer';
}

/** City, number and first day of the trainee's class, as far as they are known. */
export function classLine({ city, num, time }: Pick<InstructorProfile, 'city' | 'num' | 'time'>) {
  const place = [city, num && `第${num}期`].filter(Boolean).join(' · ');
  const start = time && `（${dayjs.unix(time).format('YYYY.MM.DD')}开班）`;
  return [place, start].filter(Boolean).join(' ');
}
