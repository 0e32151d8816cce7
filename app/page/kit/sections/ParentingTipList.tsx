/*
 * Draws a paged list of kit questions beneath a header that shows the current order. The order
 * belongs to the parent: it arrives as a prop, and a change made in the header goes back up
 * through onChangeType. Scroll events also go up, to a parent that has an onScroll.
 */
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { Empty } from '@/common/widgets/parts/Empty';
import { Variable } from '@/design/Variable';

import type { KitQuestion } from '../records';
import type { OrderType } from '../rules';
import { ParentingItem } from './ParentingItem';
import { ParentingTipHeader } from './ParentingTipHeader';

type Props = {
  parent: Host;
  orderType: OrderType;
  /** Stands in the knowledge tab. */
  form?: 'knowledge';
  onChangeType: (order: OrderType) => void;
};

type Host = { onScroll?(event: NativeSyntheticEvent<NativeScrollEvent>): void };

export class ParentingTipList extends PagedList<KitQuestion, Props> {
  override onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    this.owner.onScroll?.(event);
  }

  override renderSeparator() {
    return null;
  }

  override renderHeader() {
    const { orderType, form, onChangeType } = this.props;
    return <ParentingTipHeader parent={this} {...{ orderType, form, onChangeType }} />;
  }

  protected override renderEnd() {
    // The base class's end line needs at least one row; with dataList undefined or empty the
    // length is falsy, and the notice takes its place.
    return this.owner.dataList?.length ? (
      super.renderEnd()
    ) : (
      <Empty desc="暂无锦囊" backgroundColor={Variable.background_new} />
    );
  }

  override renderRow({ item }: ListRow<KitQuestion>) {
    return <ParentingItem parent={this} data={item} hideLine fromPage="育儿锦囊主页--锦囊热榜" />;
  }
}
