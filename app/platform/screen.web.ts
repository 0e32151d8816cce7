import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

import type * as phone from './screen';

type Orientation = phone.Orientation;

const page = document.documentElement;
const ignore = () => undefined;

/** A value that others may follow. */
function followed<T>(value: T) {
  const listeners = new Set<(value: T) => void>();
  return {
    get: () => value,
    set(next: T) {
      if (next === value) return;
      value = next;
      listeners.forEach((listener) => listener(next));
    },
    follow(listener: (value: T) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** A browser has no such bar. The wishes stand on <html data-status-bar-…>, for a frame or a test to read. */
export const StatusBar: typeof phone.StatusBar = {
  setStyle: (style) => void (page.dataset.statusBarStyle = style),
  setBackground: (color) => void (page.dataset.statusBarBackground = color),
  setHidden: (hidden) => void (page.dataset.statusBarHidden = String(hidden)),
};

/**
 * Nobody can turn a monitor, so the client asks whoever shows it for a window of the other shape, with
 * the message {type: 'orientation', value}: the phone-wide frame of a wide window swaps its sides.
 * Without a frame the message comes back to this very window, where a test may turn its viewport.
 * While a lock stands it counts as the orientation, so that every screen can be walked through even
 * in a window that stays as it is; without one the window's shape counts.
 */
let locked: Orientation | null = null;
const windowShape = () => (window.innerWidth > window.innerHeight ? 'landscape' : 'portrait');
const orientation = followed<Orientation>(windowShape());
const readOrientation = () => orientation.set(locked ?? windowShape());
window.addEventListener('resize', readOrientation);

export function lockOrientation(value: Orientation): void {
  locked = value;
  window.parent.postMessage({ type: 'orientation', value }, '*');
  readOrientation();
}

export function unlockOrientation(): void {
  locked = null;
  readOrientation();
}

export const getOrientation = orientation.get;
export const onOrientation = orientation.follow;

let brightness = 1;
export const getBrightness = async () => brightness;

/** Dims the whole page; as on a phone, the darkest step can still be read. */
export function setBrightness(value: number): void {
  brightness = value;
  page.style.filter = value < 1 ? `brightness(${0.3 + 0.7 * value})` : '';
}

export const restoreBrightness = () => setBrightness(1);

/** Pages can't reach the system's volume: this one is the app's own, and its players follow it. */
const volume = followed(1);
export const getVolume = async () => volume.get();
export const setVolume = volume.set;
export const onVolume = volume.follow;

export function keepAwake(owner: string): void {
  activateKeepAwakeAsync(owner).catch(ignore);
}

export function letSleep(owner: string): void {
  deactivateKeepAwake(owner).catch(ignore);
}
