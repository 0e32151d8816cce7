/*
 * Checks how a day's number picks its screen, when the line about questions appears, and what is
 * stripped from HTML.
 */
import type { PlanDay } from './records';
import { dayTarget, plainHtml, qaLine } from './rules';

/**
 * Fills in just the fields the rules read; the cast covers the rest.
 */
const day = (type: number, more: Partial<PlanDay> = {}) =>
  ({ id: 1, m_id: 2, t_id: 3, title: '亲子时光', type, ...more }) as PlanDay;

// 130 and 220 lead nowhere because their last two digits belong to the other group.
test.each([
  [110, 'LearnDetail'],
  [120, 'LiveDetailHome'],
  [131, 'Analysis'],
  [142, 'Analysis'],
  [130, undefined],
  [210, 'LiveDetailHome'],
  [222, 'Analysis'],
  [230, 'NewExercisesHome'],
  [220, undefined],
])('a day of kind %i leads to %s', (type, route) => {
  expect(dayTarget(day(type), { name: '情绪' })?.[0]).toBe(route);
});

// An unfamiliar `qa_day` gives empty text, whereas 0 or another group gives undefined.
test('only days of the first group tell of questions', () => {
  expect(qaLine(day(110, { qa_day: 2 }))).toContain('回复日');
  expect(qaLine(day(110, { qa_day: 3 }))).toBe('');
  expect(qaLine(day(110, { qa_day: 0 }))).toBeUndefined();
  expect(qaLine(day(210, { qa_day: 1 }))).toBeUndefined();
});

test('a text loses its own looks and keeps its words', () => {
  expect(plainHtml('<SPAN style="color:red">先<b>抱</b></SPAN><font size="7">抱</font>')).toBe(
    '先<b>抱</b>抱',
  );
});
