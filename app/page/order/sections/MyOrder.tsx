/*
 * Loads the user's purchases in one request and shows them as a list, or a notice when there are
 * none. The list gets this page as its parent and asks it to refresh when pulled down.
 */
import { StyleSheet, View } from 'react-native';

import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';

import type { PurchasedOrders } from '../records';
import { OrderList } from './OrderList';

/** The memberships and courses that the user bought; one reply holds them all. */
export class MyOrder extends Page<Params, PurchasedOrders> {
  override loadRemoteData() {
    return { req: this.query<PurchasedOrders>('/pay/v1/purchased_orders'), need: true };
  }

  override renderPage() {
    const { list } = this.data;
    // A reply without list is treated like an empty one.
    if (!list?.length) return <Empty desc="暂无购买记录喔~" />;
    return (
      <View style={styles.page}>
        <OrderList parent={this} data={list} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.background_new } });
