/*
 * Draws a centred text link for use below a button, and passes a tap on to its owner.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Variable } from '@/design/Variable';

/** Another way than the button above it. */
export const FormLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.link} accessibilityRole="link" onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

/**
 * The padding of 4 belongs to the touchable, so it widens the area that takes a tap.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'center', marginTop: 20, padding: 4 },
  text: { fontSize: Variable.font14, color: Variable.light_oragge },
});
