/*
 * Loads the user's coupons and shows them in a list, or a notice if there are none. The rows come
 * from the class in `List`, so a subclass changes what a press does by naming another list.
 */
import { StyleSheet, View } from 'react-native';

import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';

import type { CouponReply } from './records';
import { CouponList } from './sections/CouponList';

/** All coupons of the user, whatever state they are in. */
export class MyCoupon<Param extends object = Params> extends Page<Param, CouponReply> {
  static override navigationOptions = Page.SubNaviHeader('我的优惠券');

  protected List: typeof CouponList = CouponList;

  override loadRemoteData() {
    return { req: this.query<CouponReply>('/coupon/list'), need: true };
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // A reply without `coupon`, a null and an empty list end alike in the notice.
    return this.data.coupon?.length ? this.renderNormal() : this.renderEmpty();
  }

  renderNormal() {
    return (
      <View style={styles.page}>
        <this.List parent={this} data={this.data.coupon} />
      </View>
    );
  }

  renderEmpty() {
    return <Empty desc="还没有优惠券呢~" />;
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.background_new } });
