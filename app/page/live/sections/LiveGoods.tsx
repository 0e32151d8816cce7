/*
 * Shows the chapter, name and price of the lecture being bought. The price goes to `Money.exact`
 * as it came, in thousandths of a coin, so callers must not divide it first; a missing price shows
 * as 0.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Money } from '@/common/util/Money';
import { Variable } from '@/design/Variable';

import type { BuyLiveData } from '../records';

/** The lecture that is bought. */
export const LiveGoods = ({ data }: { data: BuyLiveData['live'] }) => (
  <View style={styles.goods}>
    <Text style={styles.chapter} numberOfLines={1}>
      直播 · {data.chapter}
    </Text>
    <Text style={styles.name} numberOfLines={2}>
      {data.name}
    </Text>
    <Text style={styles.price}>
      {data.price ? Money.exact(data.price) : 0}
      <Text style={styles.unit}> 成长币</Text>
    </Text>
  </View>
);

/**
 * `unit` is nested in `price`: it inherits the colour and resets only size and weight.
 */
const styles = StyleSheet.create({
  goods: { padding: 15, gap: 8 },
  chapter: { fontSize: Variable.font12, color: Variable.basalt_grey },
  name: { fontSize: Variable.font16, lineHeight: 23, color: Variable.black_five },
  price: { fontSize: Variable.font18, fontWeight: '600', color: Variable.light_oragge },
  unit: { fontSize: Variable.font12, fontWeight: '400' },
});
