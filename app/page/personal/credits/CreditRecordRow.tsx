/*
 * Draws one entry of the credit history: its description and grade side by side, with the time
 * beneath. The sign of the grade decides both how it is written and which colour it gets.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

import type { CreditRecord } from './records';

/**
 * A grade above 0 gets a plus and the `earned` colour, which wins because it comes later in the
 * style array: 5 shows as "+5". Anything else is printed bare in the base colour, so -5 brings its
 * own minus.
 */
export const CreditRecordRow = ({ record: { desc, grade, time } }: { record: CreditRecord }) => (
  <View style={styles.row}>
    <View style={styles.line}>
      <Text style={styles.desc} numberOfLines={1}>
        {desc}
      </Text>
      <Text style={[styles.grade, grade > 0 && styles.earned]}>
        {grade > 0 ? `+${grade}` : grade}
      </Text>
    </View>
    <Text style={styles.time}>{time}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: 64,
    marginHorizontal: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    justifyContent: 'space-between',
    backgroundColor: Variable.white,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  desc: { flex: 1, marginRight: 12, fontSize: Variable.font14, color: Variable.black_five },
  grade: { fontSize: Variable.font14, fontWeight: '500', color: '#4DCE20' },
  earned: { color: Variable.light_oragge },
  time: { fontSize: Variable.font12, color: Variable.basalt_grey },
});
