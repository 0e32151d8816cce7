import type { CoursePackLesson, CoursePackPart } from '@/common/util/lessonPlan';

/** The lessons of one class: alone, or in parts when `is_part` isn't 0. */
export type SpecialScheduleData = {
  is_buy?: boolean;
} & ({ is_part: 0; courses?: CoursePackLesson[] } | { is_part: 1; courses?: CoursePackPart[] });
