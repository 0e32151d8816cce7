import type { CourseEntry } from '@/common/util/courseEntry';
import { Empty } from '@/common/widgets/Empty';
import type { ListRow } from '@/common/widgets/List';
import { PagedList } from '@/common/widgets/PagedList';
import { PagedPage } from '@/common/widgets/PagedPage';
import type { ResponseEnvelope } from '@/core/types';

import { CourseWeek } from '../CourseWeek';
import type { QuestionCourses } from '../listRecords';

export const COURSES_A_PAGE = 15;

type Props = { ask: (page: number, per: number) => Promise<ResponseEnvelope<QuestionCourses>> };

/** A tab of the questions with its own courses. */
export class QuestionCoursePage extends PagedPage<CourseEntry, QuestionCourses, object, Props> {
  override per = COURSES_A_PAGE;

  override askPage(page: number, per: number) {
    return this.props.ask(page, per);
  }

  override rowsOf(reply: QuestionCourses | undefined) {
    return reply?.courses;
  }

  override renderPage() {
    if (!this.dataList?.length) return <Empty desc="暂无课程" />;
    return <QuestionCourseList parent={this} />;
  }
}

class QuestionCourseList extends PagedList<CourseEntry> {
  /** Without the pull-down of other lists. */
  override selfProps() {
    return { ...super.selfProps(), refreshControl: undefined };
  }

  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<CourseEntry>) {
    return <CourseWeek parent={this} data={item} courseType="target" />;
  }
}
