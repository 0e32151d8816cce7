import type { Base } from '@/core/Base';
import { LoginState } from '@/core/stores/LoginState';
import { Analytics } from '@/platform/analytics';

import type { LectureEntry, Reservation } from './records';
import { lectureProperties } from './rules';

const RESERVED_BEFORE = '您已预约成功，无需重复预约哟~';

type Terms = {
  mayReserve: boolean;
  /** Where the user reserves, for the analytics; they hear of nothing without it. */
  source?: string;
  /** Tells the others how to get a place. */
  onRefused: () => void;
  /** What somebody is told whose place the screen didn't know of. */
  reservedBefore?: string;
};

/**
 * A press on the button of a lecture that is still to come. Answers whether it has brought a new place, or
 * one that the user had already; with nothing when there is none.
 */
export async function reserveLecture(
  screen: Base<object>,
  lecture: Omit<LectureEntry, 'img'>,
  { mayReserve, source, onRefused, reservedBefore = RESERVED_BEFORE }: Terms,
): Promise<'new' | 'before' | undefined> {
  const { id, status } = lecture;
  if (LoginState.getVisitorState()) screen.showLogin();
  else if (status === 4) screen.showMsg(RESERVED_BEFORE);
  else if (status === 1) {
    if (source) {
      const properties = { ...lectureProperties(lecture), reserve_live_source_page: source };
      Analytics.track('reserve_live', properties);
    }
    if (!mayReserve) {
      onRefused();
      return undefined;
    }
    const { result, data } = await screen.queryOnce<Reservation>('/live/reserve_v2', { id });
    if (result.error !== 0) return undefined;
    const isNew = data?.status === 0;
    screen.showMsg(isNew ? '已预约本期直播' : reservedBefore);
    return isNew ? 'new' : 'before';
  }
  return undefined;
}
