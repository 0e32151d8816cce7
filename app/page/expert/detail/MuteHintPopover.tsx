/*
 * Draws a small bubble with an arrow that asks the listener to unmute the phone; whoever renders
 * it decides how long it stays.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

/** Hangs under the right end of the line that opened it. */
export const MuteHintPopover = () => (
  <View style={styles.bubble} accessibilityRole="alert">
    <View style={styles.arrow} />
    <Text style={styles.text}>请关闭手机静音模式，调整到合适音量哦</Text>
  </View>
);

/**
 * Shared by bubble and arrow, so that the two look like one shape.
 */
const GROUND = '#FFF5DA';

/**
 * The arrow is a square of 10 turned by 45 degrees and raised by 5, so half of it stands out above
 * the bubble.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    top: 30,
    right: 0,
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderRadius: 8,
    backgroundColor: GROUND,
    boxShadow: '0 4px 12px rgba(40,37,37,0.1)',
  },
  arrow: {
    position: 'absolute',
    top: -5,
    right: 30,
    width: 10,
    height: 10,
    backgroundColor: GROUND,
    transform: [{ rotate: '45deg' }],
  },
  text: { fontSize: Variable.font13, lineHeight: 18, color: Variable.dirt },
});
