/*
 * Lists free courses for the current age group page by page. `PagedPage` is given two hooks, one
 * that asks for a page and one that picks the rows out of a reply, and `FreeList` turns each row
 * into a `Course`. Without rows the empty view takes the place of the notice header as well as of
 * the list.
 */
import { StyleSheet, View } from 'react-native';

import type { CourseEntry } from '@/common/util/courseEntry';
import { Course } from '@/common/widgets/lists/Course';
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { AgeGroup } from '@/core/stores/AgeGroup';
import { Variable } from '@/design/Variable';

import type { FreeCourses } from './listRecords';
import { FreeCourseNotifyHeader } from './sections/FreeCourseNotifyHeader';

/** The courses that are free for a limited time. */
export class LearnListFree extends PagedPage<CourseEntry, FreeCourses> {
  static override navigationOptions = Page.SubNaviHeader('限时免费课程');

  override per = 15;

  /**
   * The age group is read at each call, so a page asked for after a change of age group uses the
   * new one.
   */
  override askPage(page: number, per: number) {
    const age_group = AgeGroup.getAgeGroupID();
    return this.query<FreeCourses>('/newcourse/free', { age_group, page, per });
  }

  /**
   * A missing reply gives undefined and does not throw; the rows lie under `free`, not under a
   * name common to all paged replies.
   */
  override rowsOf(reply: FreeCourses | undefined) {
    return reply?.free;
  }

  override renderPage() {
    if (!this.dataList?.length) return <Empty desc="暂无限免课程" />;
    return (
      <View style={styles.page}>
        <FreeCourseNotifyHeader parent={this} />
        <FreeList parent={this} />
      </View>
    );
  }
}

class FreeList extends PagedList<CourseEntry> {
  override renderRow({ item }: ListRow<CourseEntry>) {
    return <Course parent={this} data={item} />;
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white } });
