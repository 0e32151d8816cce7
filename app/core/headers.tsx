/*
 * Builds the title-bar options of screens from a few presets. Each exported preset takes its title
 * and returns a factory, which makes fresh options whenever it is called; base() supplies the
 * common look and the others override parts of it. The corners are functions that receive the
 * navigation and route when drawn, so a screen can steer its button through route parameters. For
 * stack screens without a title bar, WayBack supplies a back button instead.
 */
import type { ReactElement } from 'react';
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { Event } from './Event';
import { Navi, resetTo, stepBack } from './navigation';
import { isTab } from './routes';
import { BackButton } from './views/BackButton';

/** What the navigator hands to the corners of a title bar. */
export type HeaderNavigation = { goBack: () => void };
export type HeaderRoute = { name: string; params?: object };
type Corner = (navigation: HeaderNavigation, route: HeaderRoute) => ReactElement;

/** A screen's title bar; `header` null without a title means none at all. */
export type HeaderOptions = {
  title?: string;
  /**
   * Leaving this out is not the same as null: hasTitleBar() takes a missing header as a bar that
   * is there.
   */
  header?: null;
  headerTitleStyle?: { color: string; fontSize: number; fontWeight: '400' | '600' };
  headerLeft?: Corner;
  headerRight?: Corner;
};
export type HeaderFactory = () => HeaderOptions;

/** Route parameters by which a screen drives its title bar. All but the title are for a custom button. */
export type HeaderParams = {
  title?: string;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  icon?: IconName;
  disable?: boolean;
  onPress?: () => void;
};

const empty: Corner = () => <View />;

/**
 * The returned corner keeps the colour and the optional callback, and gets the navigation once it
 * is drawn.
 */
const backButton =
  (color: string, beforeLeaving?: () => void): Corner =>
  (navigation) => (
    <BackButton
      color={color}
      onPress={() => {
        // Runs before either way out, so it also happens when the press ends in a reset to Main.
        beforeLeaving?.();
        if (Navi.canGoBack()) navigation.goBack();
        else resetTo('Main'); // a screen that took the place of all others
      }}
    />
  );

/**
 * Reads its look and action from the route's parameters at each drawing. Without parameters it is
 * an empty button whose press does nothing; text and icon may also appear together.
 */
const customRight: Corner = (_navigation, route) => {
  const { text, textStyle, icon, disable, onPress } = (route.params ?? {}) as HeaderParams;
  return (
    <TouchableOpacity
      style={styles.right}
      hitSlop={{ top: 10, left: 50, bottom: 10, right: 10 }}
      disabled={disable ?? false}
      accessibilityRole="button"
      onPress={() => onPress?.()}
    >
      {text ? <Text style={[styles.rightText, textStyle]}>{text}</Text> : null}
      {icon ? (
        <IconFont
          name={icon}
          size={24}
          color={disable ? Variable.light_grey : Variable.black_three}
        />
      ) : null}
    </TouchableOpacity>
  );
};

/**
 * Presets spread this first and put their own fields after it, since the later field wins.
 */
const base = (title: string): HeaderOptions => ({
  title,
  headerTitleStyle: { color: Variable.black_five, fontSize: Variable.font18, fontWeight: '600' },
  headerLeft: backButton(Variable.black_three),
  headerRight: empty,
});

/**
 * Keeps the title and the empty right corner of base(), and replaces the title style and the back
 * button.
 */
const login = (title: string, beforeLeaving?: () => void): HeaderOptions => ({
  ...base(title),
  headerTitleStyle: {
    color: Variable.greyish_brown,
    fontSize: Variable.font19,
    fontWeight: '400',
  },
  headerLeft: backButton(Variable.brownish_grey, beforeLeaving),
});

export const SubNaviHeader = (title: string) => () => base(title);

export const CustomIconNaviHeader = (title: string) => () => ({
  ...base(title),
  headerRight: customRight,
});

export const CustomNaviHeader = CustomIconNaviHeader;

export const LoginNaviHeader = (title: string) => () => login(title);

/** Leaving this screen abandons a sign-in that is half done, and says so. */
export const LoginNaviBindHeader = (title: string) => () =>
  login(title, () => Event.trigger(Event.SHOW_APP_TOAST, { msg: '登录失败', time: 2 }));

export const ChildInfoNaviHeader = (title: string) => () => ({
  ...base(title),
  headerTitleStyle: {
    color: Variable.black_three,
    fontSize: Variable.font17,
    fontWeight: '600' as const,
  },
  headerLeft: (navigation: HeaderNavigation) => (
    <TouchableOpacity
      style={styles.childBack}
      hitSlop={{ top: 50, left: 50, bottom: 50, right: 50 }}
      accessibilityRole="button"
      accessibilityLabel="返回"
      onPress={() => navigation.goBack()}
    >
      <IconFont name="Arrow" size={Variable.font28} color={Variable.black} />
    </TouchableOpacity>
  ),
});

/**
 * Both presets without a bar make hasTitleBar() false, as an empty title and a missing one count
 * alike.
 */
export const NoneNaviHeader = () => (): HeaderOptions => ({ header: null, title: '' });
export const NoneNaviHeaderHasTabBar = () => (): HeaderOptions => ({ header: null });

/**
 * A title wins over a null header: { title: 'A', header: null } counts as a bar, and so does {
 * title: '' }, whose header is undefined rather than null. Undefined options count as none.
 */
export const hasTitleBar = (header?: HeaderOptions): boolean =>
  header !== undefined && (Boolean(header.title) || header.header !== null);

/** The way back from a stack screen without a title bar, over what stands there until it draws its own. */
export function WayBack({ screen, header }: { screen?: string; header?: HeaderOptions }) {
  // Tabs get no way back here, and a screen with a title bar has its own corner for it.
  if (!screen || isTab(screen) || hasTitleBar(header)) return null;
  const leave = () => {
    // When there is no step back to take, Main replaces the screen, so the button still leads
    // somewhere.
    if (!stepBack()) resetTo('Main');
  };
  return <BackButton color={Variable.black_five} style={styles.wayBack} onPress={leave} />;
}

const styles = StyleSheet.create({
  wayBack: { position: 'absolute', top: Variable.barHeight },
  right: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    marginRight: 15,
    height: 44,
  },
  rightText: { color: Variable.greyish_brown, fontSize: Variable.font14 },
  childBack: { marginLeft: 10 },
});
