/*
 * Draws a line with a short text saying that more courses will follow, inset by 40 on both sides;
 * it takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { Hr } from '@/common/widgets/forms/Hr';
import { Variable } from '@/design/Variable';

/** At the end of a list that keeps growing. */
export function MoreToCome() {
  return (
    <View style={styles.box}>
      <Hr text="课程持续更新中" textStyle={styles.text} lineStyle={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 40, paddingVertical: 12 },
  text: { fontSize: Variable.font12, color: Variable.basalt_grey },
  line: { backgroundColor: Variable.light_grey },
});
