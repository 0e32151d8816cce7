import type { ConsultOptions, OptionGroup } from '../records';

/** The parent's choice: ids by group, and the days by date or as the next three or seven. */
export type Filter = Record<OptionGroup, number[]> & { date: number[]; days?: 3 | 7 };

export const NO_FILTER: Filter = { age: [], tag: [], level: [], pattern: [], period: [], date: [] };

export const GROUPS: {
  group: Exclude<OptionGroup, 'period'>;
  title: string;
  isMultiple?: boolean;
}[] = [
  { group: 'age', title: '孩子年龄' },
  { group: 'tag', title: '问题类型', isMultiple: true },
  { group: 'level', title: '咨询价格', isMultiple: true },
  { group: 'pattern', title: '咨询方式' },
];

export const isChosen = (filter: Filter, group: OptionGroup) => filter[group].length > 0;

/** A tap on a chip: many may be marked, or one at most. */
export function toggled(ids: number[], id: number, isMultiple?: boolean): number[] {
  if (ids.includes(id)) return ids.filter((one) => one !== id);
  return isMultiple ? [...ids, id] : [id];
}

/** In the service's order, whatever the order of the taps. */
const inOrder = (ids: number[], options: { id: number }[] = []) =>
  options.filter(({ id }) => ids.includes(id)).map(({ id }) => id);

/** What the list is asked with; without any choice, or after a reset, -1 throughout. */
export function listParams(filter: Filter | null, options: Partial<ConsultOptions>) {
  if (!filter) return { age: -1, tag: -1, level: -1, pattern: -1, date: -1, period: -1 };
  const idsOf = (group: OptionGroup) => inOrder(filter[group], options[group]).join(',');
  const { days, date } = filter;
  const dates = options.date ?? [];
  return {
    age: idsOf('age'),
    tag: idsOf('tag'),
    level: idsOf('level'),
    pattern: idsOf('pattern'),
    date: (days ? dates.slice(0, days).map(({ id }) => id) : inOrder(date, dates)).join(','),
    period: idsOf('period'),
  };
}

/** Which control led to the search. */
export type Sensor = Exclude<OptionGroup, 'period'> | 'three' | 'seven' | 'moreTime';

const EVENTS: Record<Sensor, [event: string, property: string]> = {
  age: ['click_filter_child_age', 'screening_children_ages'],
  tag: ['click_filter_question_type', 'screening_type'],
  level: ['click_filter_to_consult_price', 'screening_price'],
  pattern: ['click_filter_consulting_way', 'screening_consulting_way'],
  three: ['click_nearly_N_days_to_be_about', 'shortcut_button_name'],
  seven: ['click_nearly_N_days_to_be_about', 'shortcut_button_name'],
  moreTime: ['chick_the_more_time_button', 'consulting_session'],
};

/** What is reported of a search; nothing when its control chose nothing. */
export function sensorEvent(
  sensor: Sensor,
  filter: Filter,
  options: Partial<ConsultOptions>,
): [event: string, properties: Record<string, string>] | undefined {
  const [event, property] = EVENTS[sensor];
  if (sensor === 'three' || sensor === 'seven')
    return [event, { [property]: sensor === 'three' ? '近3日可约' : '近7日可约' }];
  const group = sensor === 'moreTime' ? 'period' : sensor;
  const names = options[group]?.filter(({ id }) => filter[group].includes(id));
  if (!names?.length) return undefined;
  return [event, { [property]: names.map(({ name }) => name).join(',') }];
}
