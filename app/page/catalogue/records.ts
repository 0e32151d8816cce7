/** A course as list rows carry it. */
export type CourseEntry = {
  /** Some lists name the course by `id`, others by `course_id`. */
  id: number;
  course_id?: number;
  name: string;
  /** Picture address. */
  thumb: string;
  /** Selling points, separated by ",". */
  desc?: string;
  /** Length as text. */
  time_desc?: string;
  /** 1 up to six years, 2 older. */
  age_group?: number;
  age_group_new?: string;
  is_free?: boolean;
  /** Give one, get one. */
  is_gift?: boolean;
  stats_learned?: number;
  stats_shared?: number;
};
