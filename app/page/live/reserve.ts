import type { Base } from '@/core/Base';
import { LoginState } from '@/core/stores/LoginState';
import { UniqueCode } from '@/core/stores/UniqueCode';
import { Analytics } from '@/platform/analytics';
import { emit } from '@/platform/events';

import type { LectureEntry, LectureStatus, Reservation } from './records';
import { lectureProperties } from './rules';

const RESERVED_BEFORE = '您已预约成功，无需重复预约哟~';

/** The places that users have got since the app's start: records loaded before don't know of them. */
const places = new Set<string>();
const placeIn = (id: number) => `${UniqueCode.uniqueCode} ${id}`;

/** How a lecture stands for the user, wherever it is drawn. */
export const statusOf = ({ id, status }: Pick<LectureEntry, 'id' | 'status'>): LectureStatus =>
  status === 1 && places.has(placeIn(id)) ? 4 : status;

type Terms = {
  mayReserve: boolean;
  /** Where the user reserves, for the analytics; they hear of nothing without it. */
  source?: string;
  /** Tells the others how to get a place. */
  onRefused: () => void;
  /** What somebody is told whose place the screen didn't know of. */
  reservedBefore?: string;
};

/** A press on the button of a lecture that is still to come. */
export async function reserveLecture(
  screen: Base<object>,
  lecture: Omit<LectureEntry, 'img'>,
  { mayReserve, source, onRefused, reservedBefore = RESERVED_BEFORE }: Terms,
): Promise<void> {
  const { id } = lecture;
  const status = statusOf(lecture);
  if (LoginState.getVisitorState()) screen.showLogin();
  else if (status === 4) screen.showMsg(RESERVED_BEFORE);
  else if (status === 1) {
    if (source) {
      const properties = { ...lectureProperties(lecture), reserve_live_source_page: source };
      Analytics.track('reserve_live', properties);
    }
    if (!mayReserve) {
      onRefused();
      return;
    }
    const { result, data } = await screen.queryOnce<Reservation>('/live/reserve_v2', { id });
    if (result.error !== 0) return;
    screen.showMsg(data?.status === 0 ? '已预约本期直播' : reservedBefore);
    places.add(placeIn(id));
    emit('LectureReserved');
  }
}
