import type { PreviewLecture } from './records';

const CAMP_MEMBER = 10001;

/** Whether a user of this membership level may reserve the lecture. */
export const mayReserve = (
  { sell_mode, temporary }: Pick<PreviewLecture, 'sell_mode' | 'temporary'>,
  vip?: number,
): boolean => vip === CAMP_MEMBER || sell_mode === 0 || temporary;
