import type { CourseEntry } from '@/common/util/courseEntry';
import type { CoursePackRecord } from '@/page/college/records';
import type { KitQuestion } from '@/page/kit/records';

export type HotWord = {
  keyword: string;
  /** A scheme text: the word opens this instead of being searched for. */
  link?: string;
};

export type Suggestion = { id: number; name: string };

/** What has a typed text in its name. */
export type SearchSuggestions = {
  courses?: Suggestion[];
  lives?: Suggestion[];
  /** Questions of the parenting kits. */
  silk_bag?: Suggestion[];
};

/** A lesson of a pack that has the term. */
export type FoundLesson = {
  id: number;
  name: string;
  video_seconds: number;
  stats_learned: number;
  start_learn?: boolean;
  done?: boolean;
  /** 0: open for trial. */
  is_trial: number;
};

export type FoundPack = CoursePackRecord & {
  /** "1" up to six years, "2" older, anything else all ages. */
  age_groups: number | string;
  /** The user may learn it already. */
  has?: boolean;
  courses?: FoundLesson[];
  is_buy?: boolean;
  is_vip?: boolean;
  /** 3: no lesson is marked as learned. */
  type?: number;
  /** The row shows the lessons. */
  hideItem?: boolean;
};

/** What a source answers. Courses stand in `courses`, with recommended ones in case there are none. */
export type Found<Row> = { list?: Row[] };
export type FoundCourses = { courses?: CourseEntry[]; reco_courses?: CourseEntry[] };
export type FoundPacks = Found<FoundPack> & Pick<FoundCourses, 'reco_courses'>;
export type FoundKits = Found<KitQuestion>;

/** The tabs of the results. */
export type ResultTabName = 'All' | 'Course' | 'Special' | 'Live' | 'ParentingTip';
