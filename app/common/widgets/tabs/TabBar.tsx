import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

type Props = {
  names: string[];
  /** Given by the `SwipeTabs`, like what follows. */
  activeTab: number;
  goToPage: (index: number) => void;
  /** The shown tab, with fractions while the user swipes. */
  progress: SharedValue<number>;
};

/** Names of equal width above a `SwipeTabs`; the underline fades over while the user swipes. */
export function TabBar({ names, activeTab, goToPage, progress }: Props) {
  return (
    <View style={styles.bar} accessibilityRole="tablist">
      {names.map((name, index) => (
        <Pressable
          key={name}
          accessibilityRole="tab"
          aria-selected={index === activeTab}
          style={styles.tab}
          onPress={() => goToPage(index)}
        >
          <Text style={[styles.name, index === activeTab && styles.activeName]}>{name}</Text>
          <Underline index={index} progress={progress} />
        </Pressable>
      ))}
    </View>
  );
}

function Underline({ index, progress }: { index: number; progress: SharedValue<number> }) {
  const faded = useAnimatedStyle(() => ({
    opacity: Math.max(0, 1 - Math.abs(progress.value - index)),
  }));
  return <Animated.View style={[styles.underline, faded]} />;
}

const styles = StyleSheet.create({
  bar: {
    width: Variable.wWdith,
    height: 42,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colour.line,
    backgroundColor: Variable.white,
  },
  tab: { flex: 1, height: 42, alignItems: 'center', justifyContent: 'center' },
  name: {
    // The longest names fill a third of the narrowest phones.
    fontSize: Variable.wWdith < 360 ? Variable.font14 : Variable.font15,
    lineHeight: 21,
    fontWeight: '400',
    color: Variable.dark_grey,
  },
  activeName: { fontWeight: '500', color: '#151515' },
  underline: {
    position: 'absolute',
    left: '41.6%',
    bottom: 0,
    width: 16,
    height: 3,
    borderRadius: 2,
    backgroundColor: Variable.light_oragge,
  },
});
