/*
 * Shows a row of shortcuts to orders, coupons, credits and medals, each with a picture, a label
 * and perhaps a count. The entries are built afresh on each render from the summary and
 * LoginState, then filtered and drawn.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { panelStyles } from './panelStyles';
import type { SectionProps } from './SectionProps';

/** What the user has gathered. */
export function TopContentNew({ parent, summary }: SectionProps) {
  // The summary is partial, so a number that is absent counts as 0.
  const { coupon_num = 0, grade = 0, medal_num = 0 } = summary;
  // Coupons and credits show a count only above zero: 3 coupons give "3张", 0 gives false and no
  // line. Medals have no such test, so 0 gives "0枚". An entry without isHidden is kept.
  const counters = [
    {
      label: '我的订单',
      picture: Images.icon_personal_order,
      open: () => parent.enter('我的订单', 'PersonalPurchasedCourse'),
    },
    {
      label: '优惠券',
      picture: Images.icon_personal_coupon,
      count: coupon_num > 0 && `${coupon_num}张`,
      open: () => parent.enter('我的优惠券', 'MyCoupon'),
      isHidden: LoginState.getIOSCheckState(),
    },
    {
      label: '我的积分',
      picture: Images.icon_personal_credits,
      count: grade > 0 && `${grade}积分`,
      open: () => parent.enter('我的积分', 'CreditsHome'),
    },
    {
      label: '我的勋章',
      picture: Images.icon_personal_medal,
      count: `${medal_num}枚`,
      open: () => parent.enter('我的勋章', 'PersonalMedal'),
    },
  ];
  // Visitors see the entries without counts. A count is text, false or undefined here, never a
  // bare 0, which React Native would try to draw outside a Text.
  return (
    <View style={[panelStyles.panel, styles.row]}>
      {counters
        .filter(({ isHidden }) => !isHidden)
        .map(({ label, picture, count, open }) => (
          <TouchableOpacity
            key={label}
            style={styles.cell}
            accessibilityRole="button"
            onPress={open}
          >
            <Image source={picture} style={styles.picture} />
            <Text style={styles.label}>{label}</Text>
            {!LoginState.getVisitorState() && count && <Text style={styles.count}>{count}</Text>}
          </TouchableOpacity>
        ))}
    </View>
  );
}

/**
 * Four cells fill the row; when the coupons are hidden, the other three keep their quarter width
 * and the right end stays empty.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 14 },
  cell: { width: '25%', minHeight: 60, alignItems: 'center' },
  picture: { width: 28, height: 28 },
  label: { marginTop: 6, fontSize: Variable.font12, color: Variable.black_five },
  count: { marginTop: 3, fontSize: Variable.font11, color: Variable.basalt_grey },
});
