import { ageGroupLabel } from '@/core/ageGroupLabel';
import { MembershipLevel } from '@/core/types';

import type { LectureEntry, LiveLecture } from './records';

type Access = Pick<LiveLecture, 'sell_mode' | 'temporary' | 'is_vip'>;

/** Whether a user of this membership level may reserve the lecture, and have its materials. */
export const mayReserve = (
  { sell_mode, temporary }: Omit<Access, 'is_vip'>,
  vip?: number,
): boolean => vip === MembershipLevel.camp || sell_mode === 0 || Boolean(temporary);

/** Whether the user may watch all of the lecture. */
export const mayWatch = ({ sell_mode, temporary, is_vip }: Access): boolean =>
  sell_mode !== 1 || Boolean(temporary || is_vip);

/** How a lecture is watched: as a web page, in the app's player, there as a trial, or not at all. */
type Way = 'page' | 'player' | 'trial' | 'lock';

/** None for lectures that are still to come. */
export function wayToWatch(
  lecture: Access & Pick<LiveLecture, 'status' | 'review_status'>,
): Way | undefined {
  const { status, review_status } = lecture;
  const isAllowed = mayWatch(lecture);
  if (status === 2) return isAllowed ? 'page' : 'lock';
  if (status !== 3) return undefined;
  if (!isAllowed) return 'trial';
  return review_status === 0 ? 'page' : 'player';
}

/** A lecture as the analytics know it. */
export const lectureProperties = (lecture: Omit<LectureEntry, 'img'>) => ({
  live_id: lecture.id,
  live_name: lecture.name,
  live_age: ageGroupLabel(lecture.age_group),
  live_type: lecture.type === 1 ? 'Orlesk直播' : '专家直播',
  live_teacher_name: lecture.ahchor_name,
});

export const liveStatusLabel = (status: number): string => (status === 3 ? '回放' : '直播');

type Row = Pick<LiveLecture, 'kind_id'>;

/** Where the first lecture of a kind stands in a column of rows of equal height. */
export function offsetOfKind(rows: readonly Row[], kind: number, height: number) {
  const place = rows.findIndex(({ kind_id }) => kind_id === kind);
  return place < 0 ? undefined : place * height;
}

/** The kind that a column scrolled so far has come to; none while it is pulled down. */
export const kindAt = (rows: readonly Row[], offset: number, height: number) =>
  rows[Math.floor(offset / height)]?.kind_id;
