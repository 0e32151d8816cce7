import { navigateTo } from '@/core/navigation';
import type { ScreenParams } from '@/core/types';

/** A course as the service's lists bring it. No list brings all of it. */
export type CourseEntry = {
  course_id: number;
  /** The same as `course_id`; some lists name the course by one only. */
  id: number;
  /** 2: an episode of the video series, anything else a course. */
  type?: number;
  name: string;
  thumb?: string;
  /** Parts separated by commas. */
  desc?: string;
  /** The name of its category. */
  ccate_text?: string;
  /** How long it is, in words; in some lists `duration`. */
  time_desc?: string;
  duration?: string;
  /** 1 up to six years, 2 older; given courses have it in words. */
  age_group?: number | string;
  age_group_new?: string;
  is_free?: boolean;
  /** Who gets it may give it to somebody else as well. */
  is_gift?: boolean;
  /** 0 finished, 1 in progress. */
  status?: number;
  /** Per cent learned. */
  process?: number;
  /** 2 in progress, 3 learned, other values not begun. */
  learn_status?: number;
  stats_learned?: number | string;
  stats_shared?: number | string;
  /** What some lists send in place of `stats_learned` and `stats_shared`. */
  learned_num?: number;
  shared_num?: number;
};

const EPISODE = 2;

export const isEpisode = ({ type }: Pick<CourseEntry, 'type'>): boolean => type === EPISODE;

/** What a tap on a course of any list does. The parameters are for the course page alone. */
export function openCourse(
  course: Partial<Pick<CourseEntry, 'course_id' | 'id' | 'type'>>,
  params: Partial<ScreenParams['LearnDetail']> = {},
  open = navigateTo,
): void {
  const id = course.course_id || course.id;
  if (isEpisode(course)) open('ColumnDetail', { columnID: id });
  else open('LearnDetail', { ...params, courseID: id });
}

/** Whom the course is for; some lists say it by a number, others by a text. */
export function ageText({
  age_group,
  age_group_new,
}: Pick<CourseEntry, 'age_group' | 'age_group_new'>): string | undefined {
  if (typeof age_group === 'string') return age_group_new || age_group;
  if (!age_group) return age_group_new;
  return age_group === 1 ? '0-6岁' : '6+岁';
}

type Facts = Pick<CourseEntry, 'ccate_text' | 'age_group_new' | 'time_desc' | 'desc'>;

const withLength = (first: string | undefined, { time_desc, desc = '' }: Facts) =>
  first && time_desc ? `${first} · ${time_desc}` : desc.replaceAll(',', ' · ');

/** Age group and length, or the parts of the description where either is missing. */
export const describeCourse = (course: Facts): string => withLength(course.age_group_new, course);

/** The same with the category in place of the age group. */
export const describeByCategory = (course: Facts): string => withLength(course.ccate_text, course);
