/*
 * Draws a medal picture and, on request, a light that turns behind it without end.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { hasNativeAnimation } from '@/platform/system';
import { Images } from '@/res/images';

/** The ground on which medals shine. */
export const NIGHT = '#342851';

/** A medal, before a turning light when it is lit. */
export function ShiningMedal({ thumb, isShow }: { thumb?: string; isShow: boolean }) {
  return (
    <View style={styles.box}>
      {isShow && <Shine />}
      <CacheImage source={{ uri: thumb }} hideBackground style={styles.medal} />
    </View>
  );
}

/**
 * Mounted only while the medal is shown as lit, so mounting starts the turning and unmounting ends
 * it.
 */
function Shine() {
  // The state initialiser keeps one animated value across renders.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 2000,
        easing: Easing.linear,
        useNativeDriver: hasNativeAnimation,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);
  // Both ends look the same, so the jump from 360 back to 0 degrees isn't seen.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.Image
      source={Images.pic_bg_shine}
      style={[styles.shine, { transform: [{ rotate }] }]}
    />
  );
}

/**
 * The 40 of padding centres the medal: 240 - 2 * 40 = 160. The light ignores it and fills the box.
 */
const styles = StyleSheet.create({
  box: { width: 240, height: 240, padding: 40 },
  shine: { position: 'absolute', top: 0, left: 0, width: 240, height: 240 },
  medal: { width: 160, height: 160 },
});
