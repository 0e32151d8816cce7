import type { CourseEntry } from '@/common/util/courseEntry';
import type { LatestCourses } from './records';

const AGES = ['0-6', '6p'];

/** The courses of both ages, in the order in which the service names the ages. */
export const latestCourses = (latest: LatestCourses): CourseEntry[] =>
  Object.entries(latest).flatMap(([age, courses]) =>
    AGES.includes(age) && Array.isArray(courses) ? courses : [],
  );
