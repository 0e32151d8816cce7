/*
 * Draws grey placeholder shapes and fades them together through one shared opacity value, in a
 * loop that runs from mount to unmount.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { hasNativeAnimation } from '@/platform/system';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** The outline of a page, which breathes gently until the page is there. */
export function Skeleton({ children, style }: Props) {
  // Made once by the initialiser, so a redraw goes on with the same value and does not restart the
  // effect.
  const [strength] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(strength, {
        toValue,
        duration: 900,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: hasNativeAnimation,
      });
    // One round takes 1.8 seconds, down to half strength and back to 1, where the next round
    // starts without a jump.
    const breathing = Animated.loop(Animated.sequence([fade(0.5), fade(1)]));
    breathing.start();
    return () => breathing.stop();
  }, [strength]);

  return (
    <Animated.View
      style={[style, { opacity: strength }]}
      role="progressbar"
      accessibilityLabel="加载中..."
    >
      {children}
    </Animated.View>
  );
}

type LineProps = { width: number; height?: number; top?: number };

/** Stands for a line of text. */
export const SkeletonLine = ({ width, height = 12, top }: LineProps) => (
  <View style={[styles.line, { width, height, marginTop: top }]} />
);

export const SKELETON_GREY = '#E9EDF2';

const styles = StyleSheet.create({ line: { borderRadius: 4, backgroundColor: SKELETON_GREY } });
