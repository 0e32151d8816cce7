/*
 * Draws a text as a tab on the right edge of the view around it, `bottom` above that view's lower
 * end. With a handler it is a button. Without one it is disabled, has no button role and lets
 * touches through to what lies beneath.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Variable } from '@/design/Variable';

type Props = { text: string; bottom: number; onPress?: () => void };

/** Says at the screen's right edge, so far above its end, what makes the price lower. */
export const EdgeTab = ({ text, bottom, onPress }: Props) => (
  <TouchableOpacity
    style={[styles.tab, { bottom }, !onPress && styles.still]}
    activeOpacity={0.8}
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
  >
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

/**
 * Only the left corners are round, since the right side lies flush with the edge.
 */
const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    right: 0,
    paddingVertical: 7,
    paddingLeft: 14,
    paddingRight: 10,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: Variable.light_oragge,
  },
  still: { pointerEvents: 'none' },
  text: { fontSize: Variable.font12, lineHeight: 18, color: Variable.white },
});
