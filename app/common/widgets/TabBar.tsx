/*
 * Draws one equally wide tab for each route of a top-tab navigator and reports taps back to it.
 * Two sources drive the look: `state.index` decides which label is emphasised, while the animated
 * `position` fades the underlines during a swipe. The bar keeps no state of its own; a tap emits
 * `tabPress` and then, if nothing speaks against it, asks the navigator to move.
 */
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

type Route = { key: string; name: string; params?: object };

/** What a top-tab navigator hands to its bar. */
type Props = {
  state: { index: number; routes: Route[] };
  /**
   * Looked up by `route.key`, not by the name, so every route in `state` needs its entry here.
   */
  descriptors: Record<
    string,
    {
      options: {
        tabBarLabel?: unknown;
        title?: string;
        tabBarAccessibilityLabel?: string;
        tabBarTestID?: string;
      };
    }
  >;
  navigation: {
    emit: (event: { type: 'tabPress'; target: string; canPreventDefault: true }) => {
      defaultPrevented: boolean;
    };
    navigate: (route: { name: string; params?: object; merge: boolean }) => void;
  };
  /** Moves from one index to the next while the user swipes. */
  position: Animated.AnimatedInterpolation<number> | Animated.Value;
};

/** The bar of a top-tab navigator; its underline fades over while the user swipes. */
export function TabBar({ state, descriptors, navigation, position }: Props) {
  // Serves as the input range of every underline. With three tabs it is `[0, 1, 2]`, and the
  // middle tab's output is `[0, 1, 0]`. At position 0.25 the first underline has opacity 0.75, the
  // second 0.25 and the third 0.
  const indices = state.routes.map((_route, index) => index);

  // The event goes out even for the tab that is already open, so that a listener can react to a
  // repeated tap. Navigation follows only for another tab, and only if no listener called
  // `preventDefault`.
  const open = (route: Route, isFocused: boolean) => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!isFocused && !event.defaultPrevented) {
      navigation.navigate({ name: route.name, params: route.params, merge: true });
    }
  };

  return (
    <View style={styles.bar}>
      {state.routes.map((route, index) => {
        const { options } = descriptors[route.key];
        // `??` passes over null and undefined alone, so an empty `tabBarLabel` stays empty and
        // does not fall back to the title.
        const label = String(options.tabBarLabel ?? options.title ?? route.name);
        const isFocused = state.index === index;
        // An interpolation needs two points.
        const opacity =
          indices.length < 2
            ? 1
            : position.interpolate({
                inputRange: indices,
                outputRange: indices.map((place) => (place === index ? 1 : 0)),
              });
        return (
          <Pressable
            key={label}
            accessibilityRole="button"
            aria-selected={isFocused}
            accessibilityLabel={options.tabBarAccessibilityLabel}
            testID={options.tabBarTestID}
            style={styles.tab}
            onPress={() => open(route, isFocused)}
          >
            <Text style={[styles.label, isFocused && styles.focusedLabel]}>{label}</Text>
            <Animated.View style={[styles.underline, { opacity }]} />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: Variable.wWdith,
    height: 42,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#ececec',
    backgroundColor: Variable.white,
  },
  tab: { flex: 1, height: 42, alignItems: 'center', justifyContent: 'center' },
  label: {
    fontSize: Variable.font15,
    lineHeight: 21,
    fontWeight: '400',
    color: Variable.dark_grey,
  },
  focusedLabel: { fontWeight: '500', color: '#151515' },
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
