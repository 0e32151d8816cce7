import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
  type PartialState,
  type Route,
} from '@react-navigation/native';

import { alert } from '@/platform/alert';

import { PageRefresh } from './refreshRegistries';
import { isRoute, isTab, type RouteName } from './routes';
import type { Params } from './types';

type State = NavigationState | PartialState<NavigationState>;
type ShownRoute<Name = RouteName> = { key?: string; name: Name; params?: Params };

/** The app's navigator. Attached when its container is mounted; until then navigation does nothing. */
export const Navi = createNavigationContainerRef<Record<string, Params | undefined>>();

/** Resolves when the navigator is attached: after the drawing of the first screen. */
export const whenAttached = (): Promise<void> =>
  new Promise((resolve) => {
    if (Navi.isReady()) resolve();
    else Navi.addListener('ready', () => resolve());
  });

/** The root stack; undefined while no navigator is attached. */
const stack = () => (Navi.isReady() ? Navi.getRootState() : undefined);
const isStackScreen = (name: string) => name === 'Main' || (isRoute(name) && !isTab(name));

const focused = (state: State | undefined) => state?.routes[state.index ?? state.routes.length - 1];

/** The screen on top of the stack and, where it holds a navigator of its own, what that one shows. */
export function shownRoutes(state: State | undefined): {
  top?: ShownRoute<RouteName | 'Main'>;
  nested?: ShownRoute;
} {
  type TopRoute = Route<RouteName | 'Main', Params> & { state?: State };
  const top = focused(state) as TopRoute | undefined;
  return { top, nested: focused(top?.state) as ShownRoute | undefined };
}

/** The screen that the user sees: the tab under `Main`, else the top of the stack. */
export function currentRoute(): ShownRoute | undefined {
  const { top, nested } = shownRoutes(stack());
  return top?.name === 'Main' ? (nested ?? { name: 'Home' }) : (top as ShownRoute | undefined);
}

const openRoute = (name: string) => stack()?.routes.findLast((route) => route.name === name);

/** Whether a screen of that name stands anywhere on the stack. */
export const isOpen = (name: string): boolean => openRoute(name) !== undefined;

const asText = (value: unknown) =>
  value !== null && typeof value === 'object' ? JSON.stringify(value) : String(value);

/** Whether parameters say anything new to a screen that was opened with the other ones. */
function differ(params: Params, opened: Params = {}): boolean {
  return Object.entries(params).some(([name, value]) => {
    if (Object.is(value, opened[name]) || typeof value === 'function') return false;
    try {
      return asText(value) !== asText(opened[name]);
    } catch {
      return true; // a record that holds itself can't be compared
    }
  });
}

const WEB_PAGES = /Browser|^Ios(H5)?Pay$/;
const SECOND_TAP_MS = 500;
let pageOpenedAt = 0;

/** Phones still hear taps on a screen while the web page that it leads to moves in. */
function isSecondTap(name: string, params: Params): boolean {
  const top = stack()!.routes.at(-1)!;
  const isSame = top.name === name && !differ(params, top.params as Params | undefined);
  return isSame && Date.now() - pageOpenedAt < SECOND_TAP_MS;
}

/** The topmost screen on which the user has begun something, down to that place of the stack. */
const begunFrom = (place: number) =>
  stack()
    ?.routes.slice(place)
    .map(({ name }) => PageRefresh.findBegun(name))
    .findLast(Boolean);

/** Tabs lie below all other screens: whoever follows a link to one is asked before something is lost. */
export function askToLeave(name: string, go: () => void): void {
  const begun = isTab(name) && begunFrom(0);
  if (!begun) go();
  else {
    alert(begun.leavingQuestion, '', [
      { text: '取消', style: 'cancel' },
      { text: '退出', onPress: go },
    ]);
  }
}

/**
 * Opens a screen, or goes back to the open one of that name. Parameters that differ from those it
 * was opened with are merged and load it again, so that nobody sees another course than the tapped one.
 * Web pages always get a screen of their own, and so does what would cost the user something begun.
 */
export function navigateTo(name: string, params: Params = {}): void {
  if (!stack() || !isRoute(name)) return;
  if (isTab(name)) {
    Navi.dispatch(CommonActions.navigate('Main', { screen: name, params }, { pop: true }));
    return;
  }
  // An open one may show another page by now, a form half filled in or a payment: it stays as it is.
  if (WEB_PAGES.test(name)) {
    if (!isSecondTap(name, params)) Navi.dispatch(StackActions.push(name, params));
    pageOpenedAt = Date.now();
    return;
  }
  const place = stack()!.routes.findLastIndex((route) => route.name === name);
  const open = stack()!.routes[place];
  const reload = open && differ(params, open.params as Params | undefined);
  if (open && begunFrom(reload ? place : place + 1)) {
    Navi.dispatch(StackActions.push(name, params));
    return;
  }
  Navi.dispatch(CommonActions.navigate(name, params, { pop: true, merge: true }));
  if (reload) PageRefresh.find(name)?.refresh(params);
}

/** Replaces the top screen, or the one with that key, whatever was opened over it meanwhile. */
export function replaceWith(name: string, params: Params = {}, source?: string): void {
  const state = stack();
  if (state && isStackScreen(name))
    Navi.dispatch({ ...StackActions.replace(name, params), target: state.key, source });
}

/** Closes that many screens, from the top or from the one with that key; the last one stays. */
export function goBack(count = 1, source?: string): void {
  const state = stack();
  const closable = state ? Math.min(count, state.routes.length - 1) : 0;
  if (closable > 0) Navi.dispatch({ ...StackActions.pop(closable), target: state?.key, source });
}

/** The back key: closes the top screen or leads back to the first tab. False when neither is left to do. */
export function stepBack(): boolean {
  const closable = (stack()?.routes.length ?? 0) > 1;
  if (closable) goBack();
  else if (Navi.canGoBack()) Navi.goBack();
  else return false;
  return true;
}

/**
 * Makes the given screens the whole stack. The last one is shown and gets the parameters. Under several, what the user
 * has begun stays.
 */
export function resetTo(names: string | string[], params: Params = {}): void {
  const screens = [names].flat();
  if (!stack() || !screens.every(isStackScreen)) return;
  const last = screens.length - 1;
  const [first, ...others] = screens.map((name, place) =>
    place === last ? { name, params } : { name },
  );
  const begun = last ? stack()!.routes.filter(({ name }) => PageRefresh.findBegun(name)) : [];
  const routes = [first, ...begun, ...others] as ShownRoute<string>[];
  Navi.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
}
