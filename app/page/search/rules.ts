import type { LessonState } from '@/common/widgets/lists/LessonRow';

import type { FoundLesson, FoundPack } from './records';

const WITHOUT_LEARNED = 3;

/** What a lesson's row says of the user; nothing for one that is done but not owned. */
export function foundLessonState(
  { done, start_learn }: FoundLesson,
  { is_buy, is_vip, vip_price, type }: FoundPack,
): LessonState | undefined {
  if (!done) return start_learn ? 'begun' : 'new';
  const isOwn = is_buy || (is_vip && vip_price === 0);
  return isOwn && type !== WITHOUT_LEARNED ? 'learned' : undefined;
}
