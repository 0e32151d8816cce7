/*
 * Checks the wheel data through `columnsOf`, which turns nested entries into the columns that a
 * choice brings up. The clock is faked wherever the result depends on the current year.
 */
import { columnsOf, PickerData } from './PickerData';

afterEach(() => jest.useRealTimers());

test('the wheel of birthdays offers 52 years, this one first', () => {
  // Months count from 0, so this is January 2026; 52 years with 2026 as the first end at 1975.
  jest.useFakeTimers({ now: new Date(2026, 0, 1) });
  const [years] = columnsOf(PickerData.getBirthPickerData(), []);
  expect([years.length, years[0], years.at(-1)]).toEqual([52, '2026', '1975']);
  // Otherwise a grandparent's wheel would open at this year.
  expect(columnsOf(PickerData.getBirthPickerData(1958), [])[0].at(-1)).toBe('1958');
  // Back to 2020 would take 7 years only, so the minimum of 52 holds.
  expect(columnsOf(PickerData.getBirthPickerData(2020), [])[0]).toEqual(years);
});

test.each([
  ['2024', '02', 29],
  ['2000', '02', 29],
  ['2023', '02', 28],
  ['2023', '04', 30],
  ['2023', '12', 31],
])('%s-%s has %i days', (year, month, days) => {
  jest.useFakeTimers({ now: new Date(2026, 11, 31) });
  const [, months, offered] = columnsOf(PickerData.getBirthPickerData(), [year, month]);
  expect([months.length, offered.length, offered[0]]).toEqual([12, days, '01']);
});

test('the wheel of regions leads from a province to its counties', () => {
  const columns = columnsOf(PickerData.getAreaData(), ['广东省', '东莞市']);
  expect([columns[0][0], columns[1].length, columns[2]]).toEqual(['山西省', 21, ['东莞市']]);
});
