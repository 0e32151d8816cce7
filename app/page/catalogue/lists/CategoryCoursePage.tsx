/*
 * Loads the courses of one category and age page by page and draws them as rows. `askPage` builds
 * the query from the props, and `renderPage` passes the page to `RaiseCourseList` as its parent
 * once there are rows.
 */
import type { CourseEntry } from '@/common/util/courseEntry';
import { CourseWeek } from '@/common/widgets/lists/CourseWeek';
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import type { AgeGroupCode } from '@/core/stores/AgeGroup';

import type { CategoryCourses } from '../listRecords';

type Props = { ageGroup: AgeGroupCode; ccate: number };

/** A tab of the categories with its own courses. */
export class CategoryCoursePage extends PagedPage<CourseEntry, CategoryCourses, object, Props> {
  override per = 20;

  override askPage(page: number, per: number) {
    const { ageGroup: age_group, ccate } = this.props;
    return this.query<CategoryCourses>('/course/v1/list', { age_group, ccate, page, per });
  }

  override renderPage() {
    // A list that hasn't been set counts as empty too.
    if (!this.dataList?.length) return <Empty desc="暂无课程" />;
    return <RaiseCourseList parent={this} />;
  }
}

/** The rows of a category, a college or a question. */
export class RaiseCourseList extends PagedList<CourseEntry> {
  override renderSeparator() {
    return null;
  }

  /**
   * The list in `QuestionCoursePage` inherits this row, so a change here shows there as well.
   */
  override renderRow({ item }: ListRow<CourseEntry>) {
    return <CourseWeek parent={this} data={item} courseType="target" />;
  }
}
