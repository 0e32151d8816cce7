import { AgeGroup, type AgeGroupCode } from '@/core/stores/AgeGroup';
import { LoginState } from '@/core/stores/LoginState';

import type { FilterOption } from './listRecords';

export const startingAge = (): AgeGroupCode =>
  LoginState.getVisitorState() ? 1 : AgeGroup.getAgeGroupCode();

const ALL: FilterOption = { id: 0, name: '全部' };

/** Some lists bring an entry for all courses, which has the id 0. */
export const withAll = (options: FilterOption[] = []): FilterOption[] =>
  options[0]?.id === 0 ? options : [ALL, ...options];

export const DEFAULT_ORDER = '综合排序';

/** The orders on offer. The first goes by a name of the app's own, and by an id where that is needed. */
export const ordersOf = (sort: FilterOption[] = [], firstID?: number): FilterOption[] =>
  sort.map((order, place) => (place ? order : { id: firstID ?? order.id, name: DEFAULT_ORDER }));

/** What a link says in JSON; nothing where it is none. */
function parsed(text: unknown): unknown {
  try {
    return JSON.parse(String(text));
  } catch {
    return undefined;
  }
}

/** The categories for an age out of the text `{"0-6": […], "6+": […]}`; without it only "全部". */
export function categoriesFor(age: AgeGroupCode, list: unknown): FilterOption[] {
  const lists = parsed(list) as Record<string, unknown> | null | undefined;
  const categories = lists?.[age === 1 ? '0-6' : '6+'];
  const entries = (Array.isArray(categories) ? categories : []) as (FilterOption | null)[];
  return withAll(
    entries.flatMap((entry) => (entry?.name ? { id: Number(entry.id), name: entry.name } : [])),
  );
}
