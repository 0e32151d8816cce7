/*
 * Draws a centred title with a small coloured bar on either side, shared by the overview and the
 * recommendations of a subject.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

/** Heads a block of the subject's page, between two bars. */
export const SubjectHeading = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <Text style={styles.text}>{text}</Text>
    <View style={styles.bar} />
  </View>
);

/**
 * The radius of 1.5 is half the bar's width of 3, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginVertical: 20,
  },
  bar: { width: 3, height: 14, borderRadius: 1.5, backgroundColor: Variable.clear_blue_two },
  text: { fontSize: Variable.font17, fontWeight: '600', color: Variable.black_three },
});
