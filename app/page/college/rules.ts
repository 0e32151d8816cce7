/*
 * Turns college records into what the pages show and report: slogans, titles, event facts,
 * learning states and cut course lists. The functions keep no state and call no one another.
 */
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { AbilityTopicDetail, CollegeInfo } from './records';

/**
 * Indexed by getDay(), so Sunday stands first and there must be seven entries.
 */
const SLOGANS = [
  '学而时习之，学完要记得实践哦',
  '教育孩子，父母要先学习',
  '父母是孩子榜样，让学习成为习惯',
  '父母的学习，孩子看得见',
  '育儿是一门科学，要坚持学习和思考',
  '孩子的未来，需要父母的学习',
  '坚持学习和思考，学会举一反三',
];

export const sloganOf = (day: Date): string => SLOGANS[day.getDay()]!;

export const collegeTitle = ({ age_group, name }: CollegeInfo): string =>
  `${age_group === 1 ? '0-6岁' : '6+岁'}·${name}学院`;

/** What the events of a college page tell about it. */
export const collegeFacts = ({ name, age_group }: CollegeInfo, id: number | string) => ({
  college_name: name,
  college_id: id,
  college_age: age_group === 2 ? '6+' : '0-6',
});

/**
 * Any status other than 3 or 2, undefined included, reads as not yet learned.
 */
export function learnState(status?: number): { text: string; color: string } {
  if (status === 3) return { text: '已学完', color: Variable.grey };
  if (status === 2) return { text: '学习中', color: Colour.link };
  return { text: '未学习', color: Variable.light_oragge };
}

const FIRST_COURSES = 5;

/** The courses that a topic shows, and whether there are more. */
export function topicCourses(courses: AbilityTopicDetail['courses'] = [], isShowAll: boolean) {
  // Of 6 courses 5 are shown, and 5 < 6 sets hasMore; with isShowAll both lengths agree.
  const shown = isShowAll ? courses : courses.slice(0, FIRST_COURSES);
  return {
    shown: shown.map((course) => ({ ...course, time_desc: course.time_desc || course.duration })),
    hasMore: shown.length < courses.length,
  };
}
