import type { RequiredCourseGift } from '../records';

type Status = RequiredCourseGift['status'];
type GiftCourse = RequiredCourseGift['courses'][number];

/** How far a parent has come in the campaign. */
export const Stage = { open: 0, received: 1, unlocked: 2 } as const;
/** The ages that a pack of gift courses is made for. */
export const Ages = { young: 1, older: 2 } as const;

const LEARNED = 0;

/** How much of the campaign's week is left. */
export function windowText(days: number, isVisitor: boolean): string {
  if (isVisitor) return '活动即将结束';
  return days > 7 ? '活动已结束' : `活动剩 ${8 - days} 天结束`;
}

export function tipLine({ status, age_group, status_learn }: Status): string {
  if (status === Stage.open) return '* 每人限领1个年龄段礼包课程哦';
  const ages = age_group === Ages.young ? '0-6岁' : '6+岁';
  return status_learn === 0
    ? `${ages}课程已领！立即学习，完课可领学习福利哦`
    : `${ages}礼包课程已学完，记得领”学习福利“哦`;
}

/** The courses for an age. */
export function coursesFor(courses: GiftCourse[], age: number): GiftCourse[] {
  const isYoung = age === Ages.young;
  return courses.filter(({ age_group }) => (age_group === Ages.young) === isYoung);
}

/** What the parent has received. */
export function receivedCourses({ courses, status }: RequiredCourseGift): GiftCourse[] {
  const received = coursesFor(courses, status.age_group);
  return received.length ? received : courses;
}

export const isLearned = (courses: GiftCourse[]) =>
  courses.every(({ status }) => status === LEARNED);

/** Comments that show before the rest was asked for. */
export const firstComments = <T>(comments: T[]) =>
  comments.length >= 5 ? comments.slice(0, 4) : comments;
