/*
 * Draws one button in a bar of fixed height, passing every button prop through except `onPress`,
 * whose place `onPressFooter` takes.
 */
import { StyleSheet, View } from 'react-native';

import { Button, type ButtonProps } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';
import { hasNotch } from '@/platform/system';

type Props = Omit<ButtonProps, 'onPress'> & {
  isHide?: boolean;
  onPressFooter?: () => unknown;
};

/** The one thing to do on a screen, in a bar under it. */
export function Footer({ isHide, onPressFooter, style, ...button }: Props) {
  // Returning null takes the whole bar out of the layout, so its height is not kept as an empty
  // strip.
  if (isHide) return null;
  return (
    <View style={styles.bar}>
      <Button {...button} style={[styles.button, style]} onPress={onPressFooter} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: hasNotch() ? 77 : 55,
    paddingTop: 7,
    paddingHorizontal: 16,
    backgroundColor: Variable.white,
  },
  button: { height: 40 },
});
