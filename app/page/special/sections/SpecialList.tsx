/*
 * Lists special courses page by page, with PagedList doing the loading and SpecialItem drawing
 * each row.
 */
import { StyleSheet } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { Variable } from '@/design/Variable';

import type { SpecialCourseRecord } from '../records';
import { SpecialItem } from './SpecialItem';

export class SpecialList extends PagedList<SpecialCourseRecord> {
  /**
   * Each card brings its own margin above, so a separator would only add to the gap.
   */
  override renderSeparator() {
    return null;
  }

  override selfProps() {
    return {
      ...super.selfProps(),
      // List keys must be texts, while course ids are numbers.
      keyExtractor: ({ id }: SpecialCourseRecord) => String(id),
      style: styles.list,
    };
  }

  override renderRow({ item }: ListRow<SpecialCourseRecord>) {
    return <SpecialItem parent={this} course={item} />;
  }
}

const styles = StyleSheet.create({ list: { backgroundColor: Variable.background_new } });
