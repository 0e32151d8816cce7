/*
 * Checks how `settle` fits a wanted choice to columns that depend on it, using nested regions and
 * the days of a month.
 */
import { settle } from './wheelChoice';

const regions: Record<string, Record<string, string[]>> = {
  北京市: { 北京市: ['东城区', '海淀区'] },
  广东省: { 广州市: ['荔湾区', '天河区'], 东莞市: ['东莞市'] },
};
/**
 * The defaults turn an unknown or absent label into empty columns instead of an error.
 */
const regionColumns = ([province = '', city = '']: string[]) => {
  const cities = regions[province] ?? {};
  return [Object.keys(regions), Object.keys(cities), cities[city] ?? []];
};

const days = (count: number) => Array.from({ length: count }, (_, day) => `${day + 1}`);
const dateColumns = ([month]: string[]) => [['1', '2'], days(month === '2' ? 28 : 31)];

test.each([
  ['keeps what the columns have', ['广东省', '东莞市', '东莞市'], ['广东省', '东莞市', '东莞市']],
  [
    'goes to the first entries of another branch',
    ['广东省', '北京市', '海淀区'],
    ['广东省', '广州市', '荔湾区'],
  ],
  ['opens without a selection', [], ['北京市', '北京市', '东城区']],
])('%s', (_, wanted, chosen) => {
  expect(settle(regionColumns, wanted).chosen).toEqual(chosen);
});

test('stays at the end of a column that got shorter', () => {
  const january = settle(dateColumns, ['1', '31']);
  // February's 28 labels equal January's first 28, so the column counts as shortened and gives
  // "28"; without January's columns it would give "1".
  expect(settle(dateColumns, ['2', '31'], january.columns).chosen).toEqual(['2', '28']);
});
