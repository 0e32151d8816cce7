/*
 * Draws a tag as a chip whose look depends on onRemove: with it the chip is coloured, counts as
 * checked and carries a mark. Tapping the chip calls onPress and tapping the mark calls onRemove;
 * the two are siblings, so the mark does not set off onPress as well.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = {
  name: string;
  /** Without it the tag is not chosen. */
  onRemove?: () => void;
  /**
   * Left out in AskTagSection, where tapping the name does nothing and only the mark works.
   */
  onPress?: () => void;
};

/** A question tag. A chosen one can be taken off by its mark. */
export const TagChip = ({ name, onRemove, onPress }: Props) => (
  <View>
    <Pressable
      style={[styles.chip, !!onRemove && styles.chosen]}
      accessibilityRole="checkbox"
      aria-checked={!!onRemove}
      onPress={onPress}
    >
      <Text style={[styles.name, !!onRemove && styles.chosenName]} numberOfLines={1}>
        {name}
      </Text>
    </Pressable>
    {onRemove && (
      <Pressable
        style={styles.remove}
        hitSlop={8}
        accessibilityRole="button"
        accessibilityLabel={`去掉${name}`}
        onPress={onRemove}
      >
        <IconFont name="PopupClose" size={9} color={Variable.white} />
      </Pressable>
    )}
  </View>
);

/**
 * The mark is 16 wide and overhangs the chip's corner; hitSlop adds 8 on each side.
 */
const styles = StyleSheet.create({
  chip: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Variable.background_new,
  },
  chosen: { backgroundColor: '#FFF1E7' },
  name: { fontSize: Variable.font13, color: Variable.dark_grey },
  chosenName: { color: Variable.light_oragge },
  remove: {
    position: 'absolute',
    top: -5,
    right: -3,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Variable.light_oragge,
  },
});
