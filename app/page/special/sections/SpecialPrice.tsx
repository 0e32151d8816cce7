/*
 * Draws the price to pay in large type beside a badge and the former price. It returns a fragment
 * without a box of its own, so the caller must supply the row that sets the two side by side. The
 * sum due is shown as given, be it a number or a text from priceWith.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

/** What a special course costs, beside what it cost before; in yuan. */
export const SpecialPrice = ({ due, original }: { due: number | string; original: number }) => (
  <>
    <Text style={styles.unit}>
      ￥<Text style={styles.due}>{due}</Text>
    </Text>
    <View style={styles.full}>
      <Text style={styles.badge}>特惠</Text>
      <Text style={styles.original}>{`原价￥${original}`}</Text>
    </View>
  </>
);

const styles = StyleSheet.create({
  unit: { fontSize: Variable.font13, color: Variable.light_oragge },
  due: { fontSize: Variable.font24, fontWeight: '600' },
  full: { marginLeft: 6, alignItems: 'flex-start', gap: 2 },
  badge: {
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: Variable.font10,
    lineHeight: 14,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
  },
  original: { fontSize: Variable.font11, color: Variable.warm_grey },
});
