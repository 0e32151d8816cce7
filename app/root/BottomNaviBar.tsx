/*
 * Builds the tab navigator behind `Main` and draws its bar by hand. The list `tabs` supplies
 * names, titles and order, and each tab's screen is wrapped by `lazyScreen`. The navigator passes
 * its state to `TabIcon`, which draws one item per route and sends a tap back as a `tabPress`
 * event, followed by a navigation if nobody objects. Icons are matched by position, so a change in
 * the order of `tabs` needs the same change in `BottomNaviIcons`.
 */
import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { tabs } from '@/core/routes';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { lazyScreen } from './screens';

const Tab = createBottomTabNavigator();

/** By the tab's place, not by its name. */
const BottomNaviIcons: IconName[] = ['Home', 'Know', 'Consult', 'Personal'];

/**
 * Built once, when the module is loaded. Calling `lazyScreen` while rendering could give the
 * navigator a new component type each time, and React would then mount the tabs afresh and lose
 * their state.
 */
const screens = tabs.map(({ Name, Text: title }) => ({ Name, title, Cls: lazyScreen(Name) }));

/** The screen `Main`: the four bottom tabs. */
export function BottomNaviBar() {
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <TabIcon {...props} />}
    >
      {screens.map(({ Name, title, Cls }) => (
        <Tab.Screen key={Name} name={Name} component={Cls as never} options={{ title }} />
      ))}
    </Tab.Navigator>
  );
}

function TabIcon({ state, descriptors, navigation }: BottomTabBarProps) {
  return (
    <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.bar}>
      <View style={styles.row}>
        {state.routes.map((route, place) => {
          const isFocused = state.index === place;
          const { tabBarLabel, title } = descriptors[route.key]!.options;
          // The library also allows a function as `tabBarLabel`; that is passed over for the title
          // and, failing this, for the route's name. The screens above set only `title`, so that
          // is the text shown.
          const label = typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name);
          const press = () => {
            // A custom bar has to emit this event itself, or listeners for `tabPress` would hear
            // nothing. It goes out for the focused tab too, so that a screen can react to a second
            // tap on its own tab.
            const event = navigation.emit({
              type: 'tabPress',
              target: route.key,
              canPreventDefault: true,
            });
            // Navigation happens only for a tab that isn't focused, and only if no listener has
            // called `preventDefault`.
            if (!isFocused && !event.defaultPrevented) navigation.navigate(route.name);
          };
          return (
            <TouchableOpacity
              key={route.key}
              style={styles.item}
              activeOpacity={1}
              accessibilityRole="button"
              aria-selected={isFocused}
              onPress={press}
            >
              <View style={styles.icon}>
                <IconFont
                  name={BottomNaviIcons[place]!}
                  size={24}
                  color={isFocused ? Variable.light_oragge : '#B7BAC0'}
                />
              </View>
              <Text
                allowFontScaling={false}
                style={[styles.label, isFocused && { color: Variable.light_oragge }]}
              >
                {label}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Variable.white },
  row: { flexDirection: 'row' },
  item: { flex: 1, alignItems: 'center', paddingTop: 6, paddingBottom: 8 },
  icon: { width: 26, height: 26, marginBottom: 4, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 11, fontWeight: '400', color: Variable.basalt_grey },
});
