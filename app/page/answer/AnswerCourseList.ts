import type { CourseEntry } from '@/common/util/courseEntry';

const MOST = 3;

/** The courses that go along with the answer being written; the course search adds to them. */
export class AnswerCourseList {
  private static courses: CourseEntry[] = [];

  static isFull(): boolean {
    return this.courses.length >= MOST;
  }

  /** Tells the user why a course can't be added. */
  static addCourse(course: CourseEntry, asker: { showMsg(text: string): void }): void {
    if (this.isFull()) asker.showMsg('最多只能添加3门课程哦~');
    else if (this.courses.some(({ course_id }) => course_id === course.course_id))
      asker.showMsg('已添加该课程');
    else this.courses.push(course);
  }

  static deleteCourse(id: CourseEntry['course_id']): void {
    const place = this.courses.findIndex(({ course_id }) => course_id === id);
    if (place >= 0) this.courses.splice(place, 1);
  }

  static getCourse(): readonly CourseEntry[] {
    return this.courses;
  }

  static getCourseID(): string {
    return this.courses.map(({ course_id }) => course_id).join(',');
  }

  static clearAnswerCourseArray(): void {
    this.courses = [];
  }
}
