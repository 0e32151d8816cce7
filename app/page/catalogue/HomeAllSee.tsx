/*
 * Asks for one list of courses for the current age group and shows them as plain rows, without
 * paging. A missing reply, a reply without a list and an empty list all end in the same empty
 * view, so `AllSeeList` is built only with at least one row.
 */
import { StyleSheet, View } from 'react-native';

import type { CourseEntry } from '@/common/util/courseEntry';
import { Course } from '@/common/widgets/lists/Course';
import { List, type ListRow } from '@/common/widgets/lists/List';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { AgeGroup } from '@/core/stores/AgeGroup';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';

import type { AllViewData } from './listRecords';

/** The courses that most parents watch. */
export class HomeAllSee extends Page<Params, AllViewData> {
  static override navigationOptions = Page.SubNaviHeader('大家都在看');

  override loadRemoteData() {
    const age_group = AgeGroup.getAgeGroupID();
    // No `need` is set here, unlike in `CourseHome`; `renderPage` accordingly reads `this.data`
    // with `?.` and copes without a reply.
    return { req: this.query<AllViewData>('/newcourse/allview', { age_group }) };
  }

  override renderPage() {
    if (!this.data?.list?.length) return <Empty desc="暂无课程" />;
    return (
      <View style={styles.page}>
        <AllSeeList parent={this} data={this.data.list} />
      </View>
    );
  }
}

class AllSeeList extends List<CourseEntry> {
  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<CourseEntry>) {
    return <Course parent={this} data={item} />;
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.background_new } });
