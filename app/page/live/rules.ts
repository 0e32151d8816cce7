import { MembershipLevel } from '@/core/types';

import type { PreviewLecture } from './records';

/** Whether a user of this membership level may reserve the lecture. */
export const mayReserve = (
  { sell_mode, temporary }: Pick<PreviewLecture, 'sell_mode' | 'temporary'>,
  vip?: number,
): boolean => vip === MembershipLevel.camp || sell_mode === 0 || temporary;
