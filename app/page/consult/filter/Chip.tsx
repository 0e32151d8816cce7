/*
 * Draws one option as a pill and keeps no state: a press just calls onPress, and isMarked decides
 * the colours as well as the checked state told to screen readers. isSingle affects nothing but
 * the role, radio instead of checkbox.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

type Props = { name: string; isMarked: boolean; isSingle?: boolean; onPress: () => void };

/** An option of the filter. */
export const Chip = ({ name, isMarked, isSingle, onPress }: Props) => (
  <Pressable
    style={[styles.chip, isMarked && styles.marked]}
    accessibilityRole={isSingle ? 'radio' : 'checkbox'}
    aria-checked={isMarked}
    onPress={onPress}
  >
    <Text style={[styles.name, isMarked && styles.markedName]} numberOfLines={1}>
      {name}
    </Text>
  </Pressable>
);

/**
 * Sized for four in a row: with a wWdith of 360 a chip is (360 - 60) / 4 = 75 wide.
 */
const styles = StyleSheet.create({
  chip: {
    width: (Variable.wWdith - 60) / 4,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderRadius: 16,
    backgroundColor: Colour.page,
  },
  marked: { backgroundColor: Colour.brandTint },
  name: { fontSize: Variable.font12, color: Variable.dark_grey },
  markedName: { color: Variable.light_oragge },
});
