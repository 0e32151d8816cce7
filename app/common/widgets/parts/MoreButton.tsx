import { StyleSheet, Text, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = {
  text?: string;
  /** Says more of what, where several stand on a screen. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** At the right end of a heading: opens the whole list. */
export const MoreButton = ({ text = '更多', label, style, onPress }: Props) => (
  <TouchableOpacity
    style={[styles.more, style]}
    hitSlop={{ top: 12, left: 20, bottom: 12, right: 12 }}
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
  >
    <Text style={styles.text}>{text}</Text>
    <IconFont name="RightArrow" size={12} color={Variable.basalt_grey} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  more: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { fontSize: Variable.font13, color: Variable.basalt_grey },
});
