/*
 * Draws a fixed title and below it the given texts in their order; each text is its own React key,
 * so the texts of one list have to differ.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

/** What to know before the button under a screen is pressed. */
export const Hints = ({ hints }: { hints: string[] }) => (
  <View style={styles.area}>
    <Text style={styles.title}>温馨提示</Text>
    {hints.map((hint) => (
      <Text key={hint} style={styles.hint}>
        {hint}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  area: { padding: 15 },
  title: { fontSize: Variable.font14, lineHeight: 24, color: Variable.dark_grey },
  hint: { fontSize: Variable.font13, lineHeight: 22, color: Variable.basalt_grey },
});
