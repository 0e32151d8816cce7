export type { CourseEntry } from '@/common/util/courseEntry';
