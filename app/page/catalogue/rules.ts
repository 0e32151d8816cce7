import type { CourseEntry } from './records';

/** Whom the course is for; some lists say it by a number, others by a text. */
export function ageText({ age_group, age_group_new }: CourseEntry): string | undefined {
  if (!age_group || typeof age_group !== 'number') return age_group_new;
  return age_group === 1 ? '0-6岁' : '6+岁';
}
