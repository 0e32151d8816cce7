import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

/** What the user is asked to confirm: labels at the left, what they stand for at the right. */
export const LabelRows = ({ rows }: { rows: Record<string, string> }) => (
  <View style={styles.rows}>
    {Object.entries(rows).map(([label, value]) => (
      <View key={label} style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', gap: 16 },
  label: { fontSize: Variable.font15, lineHeight: 22, color: Variable.basalt_grey },
  value: {
    flex: 1,
    textAlign: 'right',
    fontSize: Variable.font15,
    lineHeight: 22,
    color: Variable.black_five,
  },
});
