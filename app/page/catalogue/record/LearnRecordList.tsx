/*
 * Lists what the user has watched, under a header with the learning time and a choice of order.
 * The data and the order belong to the owner: the header reads them from there and hands a new
 * choice to its `changeOrder`, and nothing is sorted here.
 */
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { Area } from '@/core/Area';

import type { LearnRecord } from '../LearnRecord';
import type { StudyRecord } from '../listRecords';
import { OrderDropDown } from '../sections/OrderDropDown';
import { LearnRecordHeader } from './LearnRecordHeader';
import { LearnRecordItem } from './LearnRecordItem';

/**
 * The ids are strings because they are compared strictly with `sort`; one that isn't listed leaves
 * the button without a name.
 */
const ORDERS = [
  { id: '0', name: '按时间顺序' },
  { id: '1', name: '按时间倒序' },
];

export class LearnRecordList extends PagedList<StudyRecord, { parent: LearnRecord }> {
  /** Without the pull-down of other lists. */
  override selfProps() {
    return { ...super.selfProps(), refreshControl: undefined };
  }

  /**
   * The rows bring their own space below them.
   */
  override renderSeparator() {
    return null;
  }

  override renderHeader() {
    return (
      <>
        <LearnRecordHeader minutes={this.owner.data.minutes} />
        <RecordItemHeader
          sort={this.owner.sort}
          onChange={(sort) => this.owner.changeOrder(sort)}
        />
      </>
    );
  }

  override renderRow({ item }: ListRow<StudyRecord>) {
    return <LearnRecordItem parent={this} data={item} />;
  }
}

class RecordItemHeader extends Area<{ sort: string; onChange: (sort: string) => void }> {
  override renderArea() {
    const { sort, onChange } = this.props;
    return (
      <OrderDropDown
        data={ORDERS}
        name={ORDERS.find(({ id }) => id === sort)?.name}
        chosenID={sort}
        onSelect={({ id }) => onChange(id)}
      />
    );
  }
}
