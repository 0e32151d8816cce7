import type { CourseEntry as CourseRow } from '@/common/widgets/Course';

/** A course as the lists of the catalogue and of Home carry it. */
export type CourseEntry = CourseRow & {
  /** The same as `course_id`; some lists name the course by one only. */
  id: number;
  /** 1 up to six years, 2 older; given courses have it in words. */
  age_group?: number | string;
  /** What some lists send in place of `stats_learned` and `stats_shared`. */
  learned_num?: number;
  shared_num?: number;
};
