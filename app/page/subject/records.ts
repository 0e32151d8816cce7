import type { CourseEntry } from '@/common/util/courseEntry';

/** A selection of courses on one theme. */
export type SubjectRecord = {
  id: number;
  name: string;
  thumb: string;
  desc?: string;
  /** What parents take home. */
  point?: string[];
  view_num?: number | string;
};

export type SubjectCourse = Pick<
  CourseEntry,
  'id' | 'name' | 'thumb' | 'desc' | 'time_desc' | 'age_group_new' | 'type'
> & {
  /** Why it belongs there. */
  overview?: string;
};

/** The reply of "/subject/detail". */
export type SubjectData = {
  subject?: SubjectRecord;
  /** The recommended courses; older subjects have them in `list`. */
  course?: SubjectCourse[];
  list?: SubjectCourse[];
  /** Names a subject that has no record. */
  info?: { name?: string };
};

/** The reply of "/newshare/subject". */
export type SubjectShareInfo = {
  name: string;
  thumb: string;
  point?: string[];
  /** Leads to the subject in the mini program. */
  wx_qr_code: string;
  /** Holds the user's code as `ut`. */
  url?: string;
};
