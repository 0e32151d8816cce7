import type { CourseEntry } from '@/common/util/courseEntry';

/** One of the categories, questions, colleges or orders that a list can be asked for by. */
export type FilterOption = { id: number; name: string };

/** What a list offers for children up to six years, and for older ones. */
type OptionsByAge = { zero?: FilterOption[]; six?: FilterOption[] };

export type QuestionCourses = {
  /** The questions that the courses answer. */
  options?: OptionsByAge;
  sort?: FilterOption[];
  courses?: CourseEntry[];
};

export type CollegeCourses = {
  options?: OptionsByAge;
  sort?: FilterOption[];
  list?: CourseEntry[];
};

export type CategoryCourses = { list?: CourseEntry[] };

/** The courses for common questions. */
export type TargetListData = {
  ccate?: FilterOption[];
  sort?: FilterOption[];
  online?: CourseEntry[];
};

export type FreeCourses = { free?: CourseEntry[] };

/** Courses that belong together, under a cover. */
export type RepertoireDetail = {
  repertoire?: { thumb?: string; desc?: string };
  sort?: FilterOption[];
  courses?: CourseEntry[];
};

export type AllViewData = { list?: CourseEntry[] };

/** A course, or an episode of the video series, that the user has watched. */
export type StudyRecord = CourseEntry & {
  /** When, in Unix seconds. */
  date: number;
};

export type StudyRecords = {
  minutes?: {
    today: number;
    week: number;
    /** The lessons watched this week. */
    week_count: number;
  };
  record?: StudyRecord[];
};
