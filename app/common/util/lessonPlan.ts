import type { Target } from '@/core/types';

/** A lesson of a course pack or a special course. */
export type CoursePackLesson = {
  /** The course, or the episode of a series. */
  sub_id: number | string;
  /** 1 a course, 2 an episode of a series, 3 a mini program; others are not open yet. */
  type: number;
  /** A web page, which goes before the type, or the page of the mini program. */
  link?: string;
  desc: string;
  /** How long it takes: as a text where lessons stand alone, in seconds where they stand in parts. */
  time_desc?: string;
  duration?: number;
  stats_learned: number;
  start_learn?: boolean | number;
  done?: boolean | number;
  /** 0: open to everybody. */
  is_trial: number;
};

export type CoursePackPart = {
  part_id: number | string;
  part_name: string;
  /** Its lessons stand without a header. */
  lock?: boolean | number;
  list?: CoursePackLesson[];
  /** Folded by the user. */
  hide?: boolean;
};

/** Where a user goes on learning: the part (-1 where there are none) and the lessons before that place. */
type ResumePoint = { part: number; before: number };

const isBegun = ({ start_learn, done }: CoursePackLesson) => Boolean(start_learn) && !done;
const isNew = ({ start_learn, done }: CoursePackLesson) => !start_learn && !done;

/** The first lesson that was begun and not finished; in parts also the first new one. */
export function resumePoint(
  entries: readonly (CoursePackPart | CoursePackLesson)[],
): ResumePoint | undefined {
  const lessons = entries.flatMap((entry, part) =>
    'list' in entry ? (entry.list ?? []).map((lesson) => ({ part, lesson })) : [],
  );
  for (const isNext of [isBegun, isNew]) {
    const before = lessons.findIndex(({ lesson }) => isNext(lesson));
    if (before >= 0) return { part: lessons[before]!.part, before };
  }
  const before = entries.findIndex(
    (entry) => 'type' in entry && entry.type === 1 && isBegun(entry),
  );
  return before < 0 ? undefined : { part: -1, before };
}

const ABOVE_LESSONS = 272;
const PART_HEADER = 64;
const LESSON_ROW = 69;

/** How far a page scrolls to that place; not at all where it is near the top. */
export function resumeOffset({ part, before }: ResumePoint): number | undefined {
  if (part > 0) return ABOVE_LESSONS + PART_HEADER * part + LESSON_ROW * before;
  return before > 3 ? ABOVE_LESSONS + LESSON_ROW * (before - 2) : undefined;
}

/** The screen that shows a lesson; none for a kind that isn't open yet. */
export function lessonScreen({ type, link = '', sub_id }: CoursePackLesson): Target | undefined {
  if (link.includes('http')) return ['Browser', { url: link }];
  if (type === 1) return ['LearnDetail', { courseID: sub_id, fromPage: '成长专栏详情页' }];
  return type === 3 ? ['MiniApp', { type: 'mini_card', path: link }] : undefined;
}

const TITLE_LENGTH = 10;

/** The name of a pack or course as its title bar has room for it. */
export const shortTitle = (name = '') =>
  name.length > TITLE_LENGTH ? `${name.slice(0, TITLE_LENGTH)}...` : name;
