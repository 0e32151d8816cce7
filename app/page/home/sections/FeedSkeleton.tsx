import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewStyle } from 'react-native';

import { Variable } from '@/design/Variable';
import { hasNativeAnimation } from '@/platform/system';

/** The feed's outline, which breathes gently until the feed is there. */
export function FeedSkeleton() {
  const [strength] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(strength, {
        toValue,
        duration: 900,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: hasNativeAnimation,
      });
    const breathing = Animated.loop(Animated.sequence([fade(0.5), fade(1)]));
    breathing.start();
    return () => breathing.stop();
  }, [strength]);

  return (
    <Animated.View
      style={[styles.page, { opacity: strength }]}
      role="progressbar"
      accessibilityLabel="加载中..."
    >
      <View style={styles.banner} />
      <View style={styles.menus}>
        {[0, 1, 2, 3, 4].map((place) => (
          <View key={place} style={styles.menu}>
            <View style={styles.icon} />
            <Line width={40} top={8} />
          </View>
        ))}
      </View>
      <View style={styles.card}>
        <Line width={88} height={18} />
        {[0, 1, 2].map((place) => (
          <View key={place} style={styles.row}>
            <View style={styles.portrait} />
            <View>
              <Line width={180} />
              <Line width={110} top={10} />
            </View>
          </View>
        ))}
      </View>
      <View style={styles.card}>
        <Line width={88} height={18} />
      </View>
    </Animated.View>
  );
}

const Line = ({ width, height = 12, top }: { width: number; height?: number; top?: number }) => (
  <View style={[styles.line, { width, height, marginTop: top }]} />
);

const GREY: ViewStyle = { backgroundColor: '#E9EDF2' };

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 6, paddingHorizontal: 12, overflow: 'hidden' },
  banner: { ...GREY, height: ((Variable.wWdith - 24) * 123) / 351, borderRadius: 8 },
  menus: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 16,
    paddingHorizontal: 14,
  },
  menu: { width: 48, alignItems: 'center' },
  icon: { ...GREY, width: 38, height: 38, borderRadius: 12 },
  card: {
    marginTop: 24,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: 84 },
  portrait: { ...GREY, width: 48, height: 48, marginRight: 12, borderRadius: 24 },
  line: { ...GREY, borderRadius: 4 },
});
