import { Colour } from '@/design/Colour';
import type { IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { LessonStatus } from './records';

type Look = { icon: IconName; color: string };

const PLAYING: Look = { icon: 'NewCoursePlaying', color: Variable.light_oragge };

const looks: Record<LessonStatus, Look> = {
  0: { icon: 'NewCoursePlayEnd', color: '#9CDFB1' },
  1: { icon: 'NewCoursePlayMid', color: Colour.faint },
  [-1]: { icon: 'NewCoursePlay', color: Colour.faint },
};

/** How lists mark a lesson: as the one that plays, else by how far it was learned. */
export const lessonLook = (status: LessonStatus, isPlaying = false): Look =>
  isPlaying ? PLAYING : (looks[status] ?? looks[-1]);
