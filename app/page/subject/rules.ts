import { describeCourse } from '@/common/util/courseEntry';

import type { SubjectCourse } from './records';

/** The line under a course's name: age and length, of which one may be missing, or the description. */
export const courseLine = (course: SubjectCourse): string =>
  describeCourse(course) || [course.age_group_new, course.time_desc].filter(Boolean).join(' · ');

/** The page of a subject in the mini program; `u` tells who shared it, in the code that the address holds. */
export function miniProgramPage(id: number | string, address = ''): string {
  const [, sharer] = /[?&]ut=([^&#]*)/.exec(address) ?? [];
  const page = `pages/subject/subjectDetail/subjectDetail?id=${id}&s=1`;
  return sharer ? `${page}&u=${sharer}` : page;
}
