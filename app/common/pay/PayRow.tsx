import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View, type AccessibilityProps } from 'react-native';

import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = {
  icon: IconName;
  iconSize?: number;
  color?: string;
  name: string;
  /** At the right end; rows that open something end with an arrow. */
  children?: ReactNode;
  onPress?: () => void;
  /** A row that is ticked; others are buttons. */
  isChosen?: boolean;
};

/** A row of what a payment is made up of. */
export function PayRow({ icon, iconSize = 24, color, name, children, onPress, isChosen }: Props) {
  const content = (
    <>
      <IconFont name={icon} size={iconSize} color={color ?? Variable.light_oragge} />
      <Text style={styles.name}>{name}</Text>
      {children}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  const role: AccessibilityProps =
    isChosen === undefined
      ? { accessibilityRole: 'button' }
      : { accessibilityRole: 'radio', 'aria-checked': isChosen };
  return (
    <TouchableOpacity style={styles.row} {...role} onPress={onPress}>
      {content}
      {isChosen === undefined ? (
        <IconFont name="ViewMore" size={14} color={Variable.pinkish_grey} />
      ) : (
        <Tick isChosen={isChosen} />
      )}
    </TouchableOpacity>
  );
}

/** Shows whether a choice is made. */
export const Tick = ({ isChosen }: { isChosen: boolean }) => (
  <IconFont
    name={isChosen ? 'CheckboxSelected' : 'CheckboxDefault'}
    size={20}
    color={isChosen ? Variable.light_oragge : Variable.pinkish_grey}
  />
);

const styles = StyleSheet.create({
  row: {
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
  },
  name: { flex: 1, fontSize: Variable.font16, color: Variable.black_five },
});
