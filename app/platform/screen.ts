import * as Brightness from 'expo-brightness';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import { StatusBar as SystemStatusBar } from 'react-native';
import { VolumeManager } from 'react-native-volume-manager';

import { isAndroid, isIOS, onWindowChange, windowSize } from './system';

/** What the app may do to the phone's screen and sound. */
export type BarStyle = 'dark-content' | 'light-content';

/** The phone may refuse any of these wishes (a split window, a missing right); the app goes on as it is. */
const ignore = () => undefined;

export const StatusBar = {
  setStyle: (style: BarStyle, animated?: boolean): void =>
    SystemStatusBar.setBarStyle(style, animated),
  /**
   * Android no longer gives the bar a ground of its own: the app shows through. Where a dark one is
   * wanted, dark texts are what can be read on the app's light pages.
   */
  setBackground(color: string): void {
    if (isAndroid && color !== 'transparent') SystemStatusBar.setBarStyle('dark-content');
  },
  setHidden: (hidden: boolean): void => SystemStatusBar.setHidden(hidden),
};

export type Orientation = 'portrait' | 'landscape';

export function lockOrientation(orientation: Orientation): void {
  // The phone turned to its left side, which Android and iOS name differently but Expo names alike.
  const lock =
    orientation === 'landscape' ? OrientationLock.LANDSCAPE_RIGHT : OrientationLock.PORTRAIT_UP;
  lockAsync(lock).catch(ignore);
}

/** Lets the screen follow the phone. */
export function unlockOrientation(): void {
  unlockAsync().catch(ignore);
}

export function getOrientation(): Orientation {
  const { width, height } = windowSize();
  return width > height ? 'landscape' : 'portrait';
}

export function onOrientation(listener: (orientation: Orientation) => void): () => void {
  let last = getOrientation();
  return onWindowChange(() => {
    const now = getOrientation();
    if (now === last) return;
    last = now;
    listener(now);
  });
}

/** 0 to 1, for this app's window; iPhones have one brightness for all apps. */
export const getBrightness = (): Promise<number> => Brightness.getBrightnessAsync();

/** iPhones don't remember what the user had chosen before this app changed it. */
let chosenByUser: Promise<number> | undefined;

export function setBrightness(value: number): void {
  if (isIOS) chosenByUser ??= getBrightness();
  Promise.resolve(chosenByUser)
    .then(() => Brightness.setBrightnessAsync(value))
    .catch(ignore);
}

/** Hands brightness back to the user. */
export function restoreBrightness(): void {
  if (isIOS) chosenByUser?.then(Brightness.setBrightnessAsync).catch(ignore);
  else Brightness.restoreSystemBrightnessAsync().catch(ignore);
  chosenByUser = undefined;
}

let isVolumeReady = false;

/** The library makes iPhones' sound obey the silent switch as soon as it is loaded: this takes that back. */
function volumeOfPhone(): typeof VolumeManager {
  if (!isVolumeReady) VolumeManager.setCategory('Playback').catch(ignore);
  isVolumeReady = true;
  return VolumeManager;
}

/** 0 to 1, the system's media volume. */
export const getVolume = async (): Promise<number> => (await volumeOfPhone().getVolume()).volume;

export function setVolume(value: number): void {
  volumeOfPhone().setVolume(value).catch(ignore);
}

/** Who listens shows the level: iPhones leave out their own then. */
export function onVolume(listener: (value: number) => void): () => void {
  const subscription = volumeOfPhone().addVolumeListener(({ volume, type = 'music' }) => {
    if (type === 'music') listener(volume); // Android also tells of ringtones and alarms
  });
  const showSystemLevel = (enabled: boolean) =>
    isIOS && VolumeManager.showNativeVolumeUI({ enabled }).catch(ignore);
  showSystemLevel(false);
  return () => {
    subscription.remove();
    showSystemLevel(true);
  };
}

/** Keeps the screen on until the same owner lets go. */
export function keepAwake(owner: string): void {
  activateKeepAwakeAsync(owner).catch(ignore);
}

export function letSleep(owner: string): void {
  deactivateKeepAwake(owner).catch(ignore);
}
