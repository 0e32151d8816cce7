import { AreaTable } from './areaTables';

/** The labels of one wheel, or entries that each lead from one label to the data of the next wheel. */
export type WheelData = string[] | Record<string, WheelData>[];

const YEARS = 52;
const range = (count: number) => Array.from({ length: count }, (_, place) => place);
const upTo = (last: number) => range(last).map((place) => String(place + 1).padStart(2, '0'));

function daysIn(year: number, month: string): number {
  if (month === '02') return year % 4 ? 28 : 29;
  return ['04', '06', '09', '11'].includes(month) ? 30 : 31;
}

/** What the wheels of several forms offer. */
export class PickerData {
  /** Year, month and day, this year first. It reaches back to a stored year, however long ago. */
  static getBirthPickerData(storedYear = Infinity): WheelData {
    const thisYear = new Date().getFullYear();
    return range(Math.max(YEARS, thisYear - storedYear + 1)).map((ago) => {
      const year = thisYear - ago;
      return { [year]: upTo(12).map((month) => ({ [month]: upTo(daysIn(year, month)) })) };
    });
  }

  /** Province, city and county. */
  static getAreaData(): WheelData {
    return AreaTable().map(({ name, city }) => ({
      [name]: city.map((entry) => ({ [entry.name]: entry.area })),
    }));
  }
}

/** The labels of every wheel that a choice leads to. */
export function columnsOf(data: WheelData, [label, ...further]: string[]): string[][] {
  const entries = data.map((entry): [string, WheelData] =>
    typeof entry === 'string' ? [entry, []] : Object.entries(entry)[0]!,
  );
  if (!entries.length) return [];
  const next = entries.find(([name]) => name === label)?.[1] ?? [];
  return [entries.map(([name]) => name), ...columnsOf(next, further)];
}
