/*
 * Keeps a course list to one category and one order, and draws its rows and its end. A selection
 * goes through `choose`, which merges it into `dropDownParams` and refreshes; `askPage` of the
 * base class hands the whole choice to `askCourses`.
 */
import { StyleSheet, View } from 'react-native';

import type { CourseEntry } from '@/common/util/courseEntry';
import { Course } from '@/common/widgets/lists/Course';
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { UI } from '@/common/widgets/lists/UI';
import { Empty } from '@/common/widgets/parts/Empty';
import { AgeGroup } from '@/core/stores/AgeGroup';
import type { Params } from '@/core/types';

import type { FilterOption, TargetListData } from '../listRecords';
import { ChosenCourses } from './ChosenCourses';
import { MoreToCome } from './MoreToCome';

/**
 * The ids go into the request, the names don't.
 */
type Choice = { ccate: string; ccateID: number; sort: string; sortID: number };

/** The courses for common questions, of one category and in one order. */
export abstract class TargetCourses<Param extends object = Params> extends ChosenCourses<
  Choice,
  TargetListData,
  Param
> {
  /**
   * The base class calls this from a field initializer, before the fields of this class or a
   * subclass exist, so it must not read them.
   */
  protected override firstChoice(): Choice {
    return { ccate: '', ccateID: 0, sort: '', sortID: 0 };
  }

  protected override askCourses({ ccateID, sortID }: Choice) {
    return this.query<TargetListData>('/newcourse/list', {
      ctype: 'target',
      age_group: AgeGroup.getAgeGroupID(),
      sort: sortID,
      ccate: ccateID,
    });
  }

  override rowsOf(reply: TargetListData | undefined) {
    return reply?.online;
  }

  /**
   * Only the category changes, the order stays: picking id 3 while `sortID` is 2 asks for category
   * 3 in order 2.
   */
  protected onSelectCType = ({ id, name }: FilterOption) =>
    this.choose({ ccate: name, ccateID: id });

  protected onSelectSort = ({ id, name }: FilterOption) => this.choose({ sort: name, sortID: id });
}

export class TargetList extends PagedList<CourseEntry> {
  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<CourseEntry>) {
    return <Course parent={this} data={item} courseType="target" showProcess />;
  }

  /**
   * The empty note belongs to the end of the list, so the closing lines follow it even without
   * rows.
   */
  protected override renderEnd() {
    return (
      <View style={styles.end}>
        {!this.getData()?.length && <Empty desc="暂无课程" />}
        {UI.getListEnd(styles.endLine)}
        <MoreToCome />
      </View>
    );
  }
}

const styles = StyleSheet.create({ end: { paddingBottom: 30 }, endLine: { height: 40 } });
