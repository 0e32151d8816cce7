/*
 * Draws a switch out of plain views and holds no state. A tap calls `onPress`, and the switch
 * moves when the owner passes a new `isOn`; an owner that does nothing leaves it where it was.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Variable } from '@/design/Variable';

type Props = {
  label: string;
  /**
   * Also given as `aria-checked`, so screen readers hear the state that the colours show.
   */
  isOn: boolean;
  /** What the switch means, under the row. */
  tip: string;
  onPress: () => void;
};

/** A row with a switch, which shows its owner's value: any tap on the row asks for the other one. */
export const SwitchItem = ({ label, isOn, tip, onPress }: Props) => (
  <View>
    <TouchableOpacity
      style={styles.row}
      activeOpacity={0.7}
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={isOn}
      onPress={onPress}
    >
      <Text style={styles.label}>{label}</Text>
      <View style={[styles.track, isOn && styles.trackOn]}>
        <View style={styles.thumb} />
      </View>
    </TouchableOpacity>
    <Text style={styles.tip}>{tip}</Text>
  </View>
);

/**
 * The thumb fills the track's height: 20 plus twice the padding of 2 is 24. Across, 44 less 4
 * leaves 40, so `flex-end` moves it 20 to the right.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingLeft: 24,
    paddingRight: 20,
    backgroundColor: Variable.white,
  },
  label: { fontSize: Variable.font14, color: Variable.black_five },
  track: {
    width: 44,
    height: 24,
    padding: 2,
    borderRadius: 12,
    backgroundColor: Variable.light_grey,
  },
  trackOn: { alignItems: 'flex-end', backgroundColor: Variable.light_oragge },
  thumb: { width: 20, height: 20, borderRadius: 10, backgroundColor: Variable.white },
  tip: {
    paddingLeft: 24,
    paddingRight: 20,
    paddingVertical: 10,
    fontSize: Variable.font12,
    lineHeight: 18,
    color: Variable.basalt_grey,
  },
});
