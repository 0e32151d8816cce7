import type { CourseEntry } from './records';

/** Whom the course is for; some lists say it by a number, others by a text. */
export function ageText({ age_group, age_group_new }: CourseEntry): string | undefined {
  if (typeof age_group === 'string') return age_group_new || age_group;
  if (!age_group) return age_group_new;
  return age_group === 1 ? '0-6岁' : '6+岁';
}
