/*
 * Draws an icon over a caption as one button, which hands a press straight to its caller.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

export type Entry = { icon: IconName; text: string; onPress: () => void };

/** One of the ways on that stand side by side in a card. */
export function PersonalEntryItem({ icon, text, onPress }: Entry) {
  return (
    <TouchableOpacity style={styles.cell} accessibilityRole="button" onPress={onPress}>
      <IconFont name={icon} size={Variable.font26} color="#363B45" />
      <Text style={styles.text}>{text}</Text>
    </TouchableOpacity>
  );
}

/**
 * Four cells fill a row once 40 are taken off the screen's width: on a screen of 360 each is (360
 * - 40) / 4 = 80 wide.
 */
const styles = StyleSheet.create({
  cell: { width: (Variable.wWdith - 40) / 4, marginBottom: 12, alignItems: 'center' },
  text: {
    marginTop: 6,
    textAlign: 'center',
    fontSize: Variable.font12,
    color: Variable.black_five,
  },
});
