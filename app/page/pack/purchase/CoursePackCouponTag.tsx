import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Money } from '@/common/util/Money';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';

import type { SectionProps } from '../sections/SectionProps';

/** What the coupon takes off. A tap leads to the user's other coupons. */
export function CoursePackCouponTag({ parent }: SectionProps) {
  const isOver = LoginState.getIOSCheckState() || parent.data.is_authority;
  if (isOver || !parent.dedPrice) return null;
  return (
    <TouchableOpacity
      style={styles.tag}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={parent.chooseCoupon}
    >
      <Text style={styles.text}>{`已使用 ${Money.short(parent.dedPrice)} 元 优惠劵 >`}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    right: 0,
    bottom: 100,
    paddingVertical: 7,
    paddingLeft: 14,
    paddingRight: 10,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: Variable.light_oragge,
  },
  text: { fontSize: Variable.font12, lineHeight: 18, color: Variable.white },
});
