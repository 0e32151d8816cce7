/*
 * Shows courses in pages but leaves the request to its owner: `askPage` only passes page and size
 * on to the `ask` prop. `rowsOf` then takes the rows from the reply's `courses`, and the list
 * draws them or an empty note appears.
 */
import type { CourseEntry } from '@/common/util/courseEntry';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import type { ResponseEnvelope } from '@/core/types';

import type { QuestionCourses } from '../listRecords';
import { RaiseCourseList } from './CategoryCoursePage';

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

class QuestionCourseList extends RaiseCourseList {
  /** Without the pull-down of other lists. */
  override selfProps() {
    // `refreshControl` has to follow the spread, or an inherited one would replace the
    // `undefined`.
    return { ...super.selfProps(), refreshControl: undefined };
  }
}
