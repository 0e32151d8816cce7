import type { SpecialCourseRecord } from './records';
import { ButtonStatus } from './order/rules';

/** 1 what the course is about, 2 its lessons, 3 what learners feel about it. */
export type SpecialTab = 1 | 2 | 3;

const isTab = (tab: number): tab is SpecialTab => [1, 2, 3].includes(tab);

/** The tab that a loaded course opens on; undefined leaves the one that is shown. Links bring texts. */
export function openingTab(
  asked: number | string | undefined,
  { button_status }: SpecialCourseRecord,
): SpecialTab | undefined {
  const tab = Number(asked);
  if (isTab(tab)) return tab;
  return button_status === ButtonStatus.joined ? 2 : undefined;
}

/** The class whose lessons are shown: 0 stands for the user's own, undefined for none. */
export function scheduleClass(
  asked: number | string | undefined,
  { button_status, child }: SpecialCourseRecord,
): number | undefined {
  if (Number(asked)) return Number(asked);
  return button_status === ButtonStatus.joined ? 0 : child?.[0]?.id;
}
