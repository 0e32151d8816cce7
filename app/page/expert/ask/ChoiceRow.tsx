/*
 * Draws one tappable answer with a tick icon and its name. Whether it is ticked comes from
 * isChosen alone, so the owner has to change that after onPress.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

/**
 * isOneOfMany changes only the role told to screen readers, not the icon.
 */
type Props = {
  name: string;
  isChosen: boolean;
  /** Others may be chosen beside it. */
  isOneOfMany?: boolean;
  /**
   * Fires for a row that is already chosen too.
   */
  onPress: () => void;
};

/** An answer to be ticked. */
export const ChoiceRow = ({ name, isChosen, isOneOfMany, onPress }: Props) => (
  <TouchableOpacity
    style={styles.row}
    activeOpacity={0.7}
    accessibilityRole={isOneOfMany ? 'checkbox' : 'radio'}
    aria-checked={isChosen}
    onPress={onPress}
  >
    <IconFont
      name={isChosen ? 'CheckboxSelected' : 'CheckboxDefault'}
      size={20}
      color={isChosen ? Variable.light_oragge : Variable.grey}
    />
    <Text style={styles.name}>{name}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { fontSize: Variable.font16, color: Variable.dark_grey },
});
