/*
 * Pins down how numbers and texts are turned into what the screen shows, above all at the edges:
 * the step from minutes to hours, the ends of the numeral and letter ranges, and values that come
 * back unchanged.
 */
import { floatNoneZero, Format, numberToChinese, numberToEnglish, trimAll } from './Format';

test.each([
  [0, '00:00'],
  [59, '00:59'],
  [59.9, '00:59'],
  [60, '01:00'],
  [3599, '59:59'],
  [3600, '01:00:00'],
  [3605, '01:00:05'],
  [3725, '01:02:05'],
  [360000, '100:00:00'],
  [NaN, '00:00'],
])('%p seconds are shown as %s', (seconds, text) => {
  expect(Format.formatTime(seconds)).toBe(text);
});

test('minutes count when they are full', () => {
  // `map` passes the index and the array as well, which `getMinute` ignores. It can be handed over
  // bare because it doesn't use `this`.
  expect([119, 120].map(Format.getMinute)).toEqual([1, 2]);
});

test.each([
  ['0.00', '0'],
  ['12.00', '12'],
  ['3.10', '3.1'],
  ['0.29', '0.29'],
  ['-2.50', '-2.5'],
])('the amount %s is shown as %s', (amount, text) => {
  expect(`${floatNoneZero(amount)}`).toBe(text);
});

test.each([
  [1, '一'],
  [10, '十'],
  [11, '十一'],
  [20, '二十'],
  [39, '三十九'],
  [40, '四十'],
  [41, 41],
  [0, 0],
  ['3', '3'],
])('%p is the numeral %p', (number, numeral) => {
  expect(numberToChinese(number)).toBe(numeral);
});

test.each([
  [1, 'A'],
  [26, 'Z'],
  [27, 27],
])('%p is the letter %p', (number, letter) => {
  expect(numberToEnglish(number)).toBe(letter);
});

test('a text on one line', () => {
  expect(trimAll('  育儿\r\n知识 \n')).toBe('育儿知识');
  expect(trimAll('')).toBe('');
  expect(trimAll(undefined)).toBeUndefined();
});
