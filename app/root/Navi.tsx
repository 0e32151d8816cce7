import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { createRef } from 'react';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Base } from '@/core/Base';
import { Event } from '@/core/Event';
import { hasTitleBar } from '@/core/headers';
import { shownRoutes } from '@/core/navigation';
import { NaviRefresh, PageRefresh } from '@/core/refreshRegistries';
import { isTab, routeNames, tabs, type RouteName } from '@/core/routes';
import { StatusBarFixed } from '@/core/StatusBarFixed';
import { Common } from '@/core/stores/Common';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { isIOS } from '@/platform/system';
import { WheelPicker } from '@/platform/WheelPicker';

import { BottomNaviBar } from './BottomNaviBar';
import { headerOf, lazyScreen, preload, type ScreenProps } from './screens';
import { TapShield } from './TapShield';

const Stack = createNativeStackNavigator();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Variable.white } };

/** What the browser's tab says. */
const documentTitle = {
  formatter: (options?: { title?: string }) => options?.title || 'Venlora',
};

/** Screens that have sideways gestures of their own, or decide themselves where back leads. */
const keepsSwipes = ['LearnDetail', 'RaiseKnowledgeFullVideo', 'AccountInitGuide'];

function optionsOf({ route, navigation }: ScreenProps): NativeStackNavigationOptions {
  const header = headerOf(route.name);
  const givenTitle = (route.params as { title?: string } | undefined)?.title;
  const title = givenTitle ?? header?.title ?? '';
  return {
    headerShown: hasTitleBar(header),
    title,
    header: () => (
      <PlainTitleBar
        title={title}
        titleStyle={header?.headerTitleStyle}
        backIcon="none"
        left={header?.headerLeft?.(navigation, route)}
        right={header?.headerRight?.(navigation, route)}
      />
    ),
    gestureEnabled: isIOS && !keepsSwipes.includes(route.name),
  };
}

const tapShield = createRef<TapShield>();
let topKey: string | undefined;
let shownKey: string | undefined;
let wasMain = false;

/** Runs after every change of the navigation state, also one that only changes parameters. */
function naviChangeEnd(): void {
  const state = Base.Navi.getRootState();
  const lastKey = topKey;
  topKey = state?.routes[state.index]?.key;
  if (lastKey && lastKey !== topKey) tapShield.current?.raise();
  const { top, nested } = shownRoutes(state);
  const isMain = top?.name === 'Main';
  const shown = isMain ? nested : top;
  if (shown?.key !== shownKey) WheelPicker.hide(); // it belongs to the screen that was left
  shownKey = shown?.key;
  const current = shown?.name;
  PageRefresh.triggerIn(current);
  const tab = isMain && tabs.find(({ Name }) => Name === current);
  if (tab) Analytics.track('click_the_bottom_button', { bottom_tab_name: tab.Text });
  if (current === 'QuestionAnswerNavi') NaviRefresh.triggerIn(Common.getAskRouteName());
  StatusBarFixed.syncStatsBar(current);
  // Home stays empty until the user has agreed, so the question comes back with it.
  if (isMain && !wasMain) Event.trigger(Event.PRIVACY, true);
  wasMain = isMain;
}

/** Where people go first: loaded before their first tap, so that it finds the screen ready. */
const firstSteps: RouteName[] = [
  ...tabs.map(({ Name }) => Name),
  'LearnDetail',
  'AccountLogin',
  'Browser',
];

const stackRoutes = routeNames.filter((name) => !isTab(name));

/** The app's stack of screens. It starts at `Boot`, which chooses the first real one. */
export function Navi() {
  return (
    <>
      <NavigationContainer
        ref={Base.Navi}
        theme={theme}
        documentTitle={documentTitle}
        onReady={() => void preload(firstSteps)}
        onStateChange={naviChangeEnd}
      >
        <Stack.Navigator initialRouteName="Boot">
          <Stack.Screen name="Main" component={BottomNaviBar} options={{ headerShown: false }} />
          {stackRoutes.map((name) => (
            <Stack.Screen
              key={name}
              name={name}
              component={lazyScreens[name] as never}
              options={optionsOf as never}
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <TapShield ref={tapShield} />
    </>
  );
}

const lazyScreens = Object.fromEntries(stackRoutes.map((name) => [name, lazyScreen(name)]));
