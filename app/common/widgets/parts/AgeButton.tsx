/*
 * Draws a rimmed pill with the name of an age group and an icon, and hands each press to its
 * owner. It keeps no state, so the label changes only when the owner passes another `age`: 1 gives
 * the younger group, any other code the older one.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import type { AgeGroupCode } from '@/core/stores/AgeGroup';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = { age: AgeGroupCode; onPress: () => void };

/** In a title bar: the age that the screen is for, and the way to the other one. */
export const AgeButton = ({ age, onPress }: Props) => (
  <TouchableOpacity
    style={styles.button}
    hitSlop={10}
    accessibilityRole="button"
    accessibilityLabel="切换年龄段"
    onPress={onPress}
  >
    <Text style={styles.text}>{age === 1 ? '0-6岁' : '6+ 岁'}</Text>
    <IconFont name="AgeChange" size={Variable.font14} color={Variable.light_oragge} />
  </TouchableOpacity>
);

/**
 * The radius is half the height, 13 of 26, which makes the ends round.
 */
const styles = StyleSheet.create({
  button: {
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginRight: 16,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 13,
    borderColor: Variable.light_grey,
  },
  text: { fontSize: Variable.font13, color: Variable.black_five },
});
