/*
 * Lists coupons as tickets, with the worth on the left and the terms and state on the right.
 * Pressing a usable one calls `onPressCoupon`, in which the two lists differ: one opens the
 * memberships, the other hands the coupon to the purchase screen that asked for it. `status`
 * decides the colours, the label and whether a press counts.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Money } from '@/common/util/Money';
import { List, type ListRow } from '@/common/widgets/lists/List';
import type { CouponRecord } from '@/core/types';
import { Variable } from '@/design/Variable';

const EXPIRED = -1;

/** The user's coupons. A usable one leads to the memberships. */
export class CouponList extends List<CouponRecord> {
  /**
   * The row passes its coupon along although this version ignores it, since the override needs it.
   */
  onPressCoupon(_coupon: CouponRecord): void {
    this.naviTo('VipHome');
  }

  /**
   * The tickets bring their own top margin, so nothing goes between them.
   */
  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<CouponRecord>) {
    // `expire_at` counts in Unix seconds and is shown as a date in the device's time zone, so near
    // midnight two phones may show different days.
    const { name, status, deduction_price, deduction_condition, expire_at } = item;
    // 0 is usable and -1 expired; any other status counts as used. So 1 gives the label 已使用, faint
    // figures and a disabled button, but keeps the dashed divider, which an expired ticket loses.
    const isUsable = status === 0;
    const isExpired = status === EXPIRED;
    // This is false for a usable coupon, and React Native skips false in a list of styles.
    const colour = !isUsable && styles.faint;
    return (
      <View style={styles.ticket}>
        <View style={styles.worth}>
          <Text style={[styles.amount, colour]} numberOfLines={1} adjustsFontSizeToFit>
            <Text style={styles.currency}>￥</Text>
            {Money.plain(deduction_price)}
          </Text>
          <Text style={[styles.kind, colour]}>优惠券</Text>
        </View>
        {!isExpired && <View style={styles.divider} />}
        <TouchableOpacity
          style={styles.right}
          activeOpacity={0.7}
          disabled={!isUsable}
          accessibilityRole="button"
          onPress={() => this.onPressCoupon(item)}
        >
          <View style={styles.texts}>
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <Text style={styles.line}>{`满${Money.plain(deduction_condition)}元可用`}</Text>
            <Text style={styles.line}>
              {`有效期至 ${dayjs.unix(expire_at).format('YYYY.MM.DD')}`}
            </Text>
          </View>
          <View style={[styles.state, !isUsable && styles.over]}>
            <Text style={[styles.stateText, !isUsable && styles.overText]}>
              {isUsable ? '立即使用' : isExpired ? '已过期' : '已使用'}
            </Text>
          </View>
        </TouchableOpacity>
      </View>
    );
  }
}

/** The same coupons for a purchase that wants one. */
export class CouponPickList extends CouponList {
  override onPressCoupon(coupon: CouponRecord): void {
    // The callback is fetched before the screen is left and called after, so the purchase screen
    // hears of the choice once the way back has begun.
    const { callback } = (this.parent?.param ?? {}) as { callback?: unknown };
    this.naviBack();
    if (typeof callback === 'function') callback(coupon); // a link brings none
  }
}

const styles = StyleSheet.create({
  ticket: {
    height: 100,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    marginHorizontal: 15,
    borderRadius: 10,
    backgroundColor: Variable.white,
  },
  worth: { width: 96, alignItems: 'center', paddingHorizontal: 6 },
  amount: { fontSize: Variable.font30, fontWeight: '600', color: Variable.light_oragge },
  currency: { fontSize: Variable.font15 },
  kind: { marginTop: 2, fontSize: Variable.font12, color: Variable.light_oragge },
  faint: { color: Variable.pinkish_grey },
  divider: {
    height: 72,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: Variable.light_grey,
  },
  right: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, gap: 8 },
  texts: { flex: 1, gap: 5 },
  name: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  line: { fontSize: Variable.font12, color: Variable.warm_grey },
  state: {
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: Variable.light_oragge,
  },
  stateText: { fontSize: Variable.font12, fontWeight: '600', color: Variable.white },
  over: { backgroundColor: '#ECEEF3' },
  overText: { color: Variable.dark_grey },
});
