import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { os } from './os';

export { os };
export const isAndroid = os === 'android';
export const isIOS = os === 'ios';

export type WindowSize = { width: number; height: number };

/** Android's navigation bar lies over the window's lower end, where the app doesn't reach (see AppFrame). */
const barBelow = isAndroid ? (initialWindowMetrics?.insets.bottom ?? 0) : 0;

/** The part of the window that is the app's. */
export const windowSize = (): WindowSize => {
  const { width, height } = Dimensions.get('window');
  return { width, height: width < height ? height - barBelow : height };
};

/** Calls back whenever the window changes its size; returns the way to stop. */
export function onWindowChange(listener: (size: WindowSize) => void): () => void {
  const subscription = Dimensions.addEventListener('change', () => listener(windowSize()));
  return () => subscription.remove();
}

/** How much larger than normal the user wants texts to be. */
export const fontScale = (): number => PixelRatio.getFontScale();

/** The Android API level; 0 elsewhere. */
export const apiLevel = (): number => (Platform.OS === 'android' ? Platform.Version : 0);

/** The status bar's height when the app was loaded: the usual one if that was before its window was there. */
export const statusBarHeight = (): number =>
  Platform.OS === 'android' ? StatusBar.currentHeight || 24 : 0;

/** A phone of the iPhone X class: a screen with a notch and a home indicator. */
export function hasNotch(): boolean {
  const { width, height } = windowSize();
  return isIOS && Math.max(width, height) >= 812;
}

/** Animations of position and opacity may run outside the script thread; a browser can't do so. */
export const hasNativeAnimation = Platform.OS !== 'web';
