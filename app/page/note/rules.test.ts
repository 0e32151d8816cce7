/*
 * Checks that a note's date splits into day and month texts, and that its pictures land behind its
 * text.
 */
import dayjs from 'dayjs';

import { composeNote, posterDate } from './rules';

test.each([
  ['2026-09-05', '5', 'Sept.2026'],
  ['2026-05-31', '31', 'May.2026'],
])('the posters of a note of %s show its day', (date, day, month) => {
  // Parsing and formatting both use local time, so the day holds in every time zone.
  expect(posterDate(dayjs(date).unix())).toEqual({ day, month });
});

test('pictures follow the text', () => {
  expect(composeNote('晚安', ['a', 'b'])).toBe('晚安<img src="a"><img src="b">');
});
