import { StyleSheet, Text, View } from 'react-native';

import { Money } from '@/common/util/Money';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { VipHome } from '../VipHome';

/** Tells that a coupon is in the price. */
export class VipCouponAlert extends Area {
  private owner = this.parent as unknown as VipHome;

  override renderArea() {
    const { dedPrice } = this.owner;
    if (!dedPrice) return null;
    return (
      <View style={styles.tab}>
        <Text style={styles.text}>{`已使用 ${Money.short(dedPrice)} 元 优惠劵 >`}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    right: 0,
    bottom: 150,
    paddingVertical: 7,
    paddingLeft: 14,
    paddingRight: 10,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: Variable.light_oragge,
    pointerEvents: 'none',
  },
  text: { fontSize: Variable.font12, color: Variable.white },
});
