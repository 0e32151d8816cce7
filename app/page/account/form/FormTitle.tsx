/*
 * Draws the heading of a form, announced as a header to screen readers, with an optional hint
 * under it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

export const FormTitle = ({ title, hint }: { title: string; hint?: string }) => (
  <View style={styles.block}>
    <Text style={styles.title} accessibilityRole="header">
      {title}
    </Text>
    {hint && <Text style={styles.hint}>{hint}</Text>}
  </View>
);

/**
 * `gap` counts between two children, so a title without a hint leaves no empty 8 below it.
 */
const styles = StyleSheet.create({
  block: { marginTop: 24, marginBottom: 30, gap: 8 },
  title: { fontSize: Variable.font24, fontWeight: '600', color: Variable.black_five },
  hint: { fontSize: Variable.font14, lineHeight: 20, color: '#B3B8C1' },
});
