/*
 * Checks the wording of an asking period, within one day and across days, and of an expected
 * answer.
 */
import { expected, periodLines } from './rules';

/**
 * A date-time without an offset is read as local time, and dayjs.unix formats in local time too.
 */
const at = (day: string) => new Date(`${day}:00`).getTime() / 1000;
const round = { num: 12, remain_num: 1, curr_status: 2, rank_id: 1, desc_link: '' };

test.each([
  ['2026-05-10T21:00', ['第12期提问时间：5月10日', '09:00-21:00']],
  ['2026-05-12T21:00', ['第12期提问时间：', '5月10日09:00-5月12日21:00']],
])('a period until %s', (end, lines) => {
  expect(periodLines({ ...round, qus_time: at('2026-05-10T09:00'), ans_time: at(end) })).toEqual(
    lines,
  );
});

test.each([
  ['2024-03-10T18:00', '3月10日18:00(周日)'],
  ['2024-03-04T09:30', '3月04日09:30(周一)'],
])('an answer expected at %s', (time, text) => {
  expect(expected(at(time))).toBe(text);
});
