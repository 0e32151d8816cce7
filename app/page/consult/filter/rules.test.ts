/*
 * Checks how choices become list parameters, how taps change a choice and what is reported of a
 * search, using small option lists whose order stands for the service's.
 */
import type { ConsultOptions } from '../records';
import { listParams, NO_FILTER, sensorEvent, toggled } from './rules';

const named = (...ids: number[]) => ids.map((id) => ({ id, name: `选项${id}` }));
const options = {
  age: named(1, 2),
  tag: named(5, 6, 7),
  date: named(11, 12, 13, 14),
  period: named(1, 2, 3),
} as Partial<ConsultOptions>;

test('the list is asked with ids in their order, empty texts for no choice, -1 for no filter', () => {
  // The tags go in as 7, 5 and come out as `5,7`, in the order of `options`. `days: 3` takes the
  // first three dates and leaves 14 out, while groups without a choice give empty texts.
  const filter = { ...NO_FILTER, age: [2], tag: [7, 5], days: 3 as const };
  expect(listParams(filter, options)).toEqual({
    age: '2',
    tag: '5,7',
    level: '',
    pattern: '',
    date: '11,12,13',
    period: '',
  });
  expect(listParams({ ...NO_FILTER, date: [14, 11] }, options).date).toBe('11,14');
  expect(listParams(null, options).date).toBe(-1);
});

test('a single choice takes the place of the one before, and can be taken back', () => {
  expect(toggled([1], 2)).toEqual([2]);
  expect(toggled([1], 1)).toEqual([]);
  expect(toggled([1], 2, true)).toEqual([1, 2]);
});

test('searches are reported by what was chosen', () => {
  const filter = { ...NO_FILTER, tag: [6, 5] };
  expect(sensorEvent('tag', filter, options)).toEqual([
    'click_filter_question_type',
    { screening_type: '选项5,选项6' },
  ]);
  expect(sensorEvent('moreTime', filter, options)).toBeUndefined();
  expect(sensorEvent('seven', filter, options)?.[1]).toEqual({ shortcut_button_name: '近7日可约' });
});
