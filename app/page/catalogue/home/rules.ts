import type { LatestCourse, LatestCourses } from './records';

const AGES = ['0-6', '6p'];

/** The courses of both ages, in the order in which the service names the ages. */
export const latestCourses = (latest: LatestCourses): LatestCourse[] =>
  Object.entries(latest).flatMap(([age, courses]) =>
    AGES.includes(age) && Array.isArray(courses) ? courses : [],
  );

/** Category and length, or the parts of the description where either is missing. */
export const infoOf = ({ ccate_text, time_desc, desc = '' }: LatestCourse): string =>
  ccate_text && time_desc ? `${ccate_text} · ${time_desc}` : desc.replaceAll(',', ' · ');
