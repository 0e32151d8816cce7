import dayjs from 'dayjs';

import type { ExpertRound } from '../records';

const DAY = 'M月D日';
const TIME = 'HH:mm';
const WEEKDAYS = '日一二三四五六';

/** When a period can be asked in, on two lines. */
export function periodLines({ num, qus_time, ans_time }: ExpertRound): [string, string] {
  const [start, end] = [dayjs.unix(qus_time), dayjs.unix(ans_time)];
  const title = `第${num}期提问时间：`;
  return start.format(DAY) === end.format(DAY)
    ? [title + start.format(DAY), `${start.format(TIME)}-${end.format(TIME)}`]
    : [title, `${start.format(DAY + TIME)}-${end.format(DAY + TIME)}`];
}

/** Nothing to ask with, or no period: then there is no card. */
export const mayAsk = (round?: ExpertRound) => !!round?.is_show && round.remain_num >= 1;

/** The latest time at which an open question is answered. */
export const latest = (time = 0) => dayjs.unix(time).format(DAY + TIME);

/** When a question that was just put is expected to be answered. */
export function expected(time: number): string {
  const day = dayjs.unix(time);
  return `${day.format(`M月DD日${TIME}`)}(周${WEEKDAYS[day.day()]})`;
}
