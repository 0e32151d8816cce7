import type { CourseEntry } from '@/common/util/courseEntry';

/** An episode of the free video series, as lists show it. */
export type SeriesEpisode = {
  /** Also its number in the series. */
  id: number;
  name: string;
  thumb: string;
  /** Beside the clock. */
  desc_list?: string;
  view_num: number;
};

/** The reply of "/column/home". */
export type ColumnHomeData = {
  info: { banner: string; desc: string; count: number; total_view_num: number };
  column?: SeriesEpisode[] | null;
};

/** An episode on its own page. */
type ColumnEpisode = Omit<SeriesEpisode, 'desc_list'> & {
  /** Seconds. */
  duration: number;
  desc: string;
  /** Megabytes. */
  size: number;
};

/** The reply of "/column/detail". */
export type ColumnDetailData = {
  column: ColumnEpisode;
  /** -1: no favourite. */
  collect_status: number;
  course?: CourseEntry[] | null;
  is_vip?: boolean;
  next_course?: { id: number };
  /** Named by the bar over the poster. */
  info?: { course_id: number; name: string };
};

/** The reply of "/newshare/column". */
export type ColumnShare = { name: string; sub_name: string; thumb: string; url: string };
