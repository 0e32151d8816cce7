import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = {
  /** What it does, for screen readers. */
  label: string;
  icon?: IconName;
  size?: number;
  color?: string;
  /** In place of the icon, or over it. */
  children?: ReactNode;
  onPress: () => void;
};

/** A button of the player's bars. */
export const VideoButton = ({ label, icon, size = 18, color, children, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    style={styles.touch}
    onPress={onPress}
  >
    {icon && <IconFont name={icon} size={size} color={color ?? Variable.white} />}
    {children}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  touch: { minWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
