/*
 * Provides the pieces laid over the single-page offer: the fixed bar with the price and two tabs
 * at the right edge. They hold no state and read the parent screen whenever they render, so they
 * show new amounts only once they are drawn again. The button hands the purchase back to the
 * parent.
 */
import { StyleSheet, View } from 'react-native';

import { Money } from '@/common/util/Money';
import { Button } from '@/common/widgets/parts/Button';
import { EdgeTab } from '@/common/widgets/parts/EdgeTab';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import { membershipDue } from '../rules';
import type { VipNewHome } from '../VipNewHome';

type Props = { parent: VipNewHome };

/** What is due, and the way to pay it. */
export class VipNewFooter extends Area<Props> {
  onPressFooter = () => this.props.parent.onSubmit();

  override renderArea() {
    return (
      <View style={[styles.bar, this.isIPhoneX() && styles.notch]}>
        <Button
          text="立即加入"
          note={`Venlora会员￥ ${Money.exact(membershipDue(this.props.parent))}`}
          color={['#FFA56B', '#F0764C']}
          style={styles.button}
          onPress={this.onPressFooter}
        />
      </View>
    );
  }
}

/** Whose recommendation makes it cheaper. */
export class BlueAlert extends Area<Props> {
  override renderArea() {
    const { data, bluePhone } = this.props.parent;
    // Without a referrer record nothing is drawn, and `blue_cash` is read only after this test.
    if (!data.blue?.is_blue) return null;
    const off = Money.short(data.blue.blue_cash);
    return <EdgeTab bottom={124} text={`Quillet ${bluePhone}  推荐，已优惠 ${off} 元`} />;
  }
}

/** Tells that a coupon is in the price. */
export class VipNewCouponAlert extends Area<Props> {
  override renderArea() {
    const { dedPrice } = this.props.parent;
    // A missing discount and one of zero both leave the tab out.
    if (!dedPrice) return null;
    return <EdgeTab bottom={86} text={`已使用 ${Money.exact(dedPrice)} 元 优惠劵 >`} />;
  }
}

/**
 * `notch` overrides the lower half of `paddingVertical`, so the bar around the 50-high button
 * grows from 66 to 88.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: Variable.white,
    boxShadow: '0 -2px 10px rgba(40,37,37,0.08)',
  },
  notch: { paddingBottom: 30 },
  button: { height: 50 },
});
