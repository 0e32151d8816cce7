import { AppState as SystemState, BackHandler, Linking } from 'react-native';

import { pressBack } from './backChain';

export { BackLayer, onBackPress } from './backChain';

export type AppState = 'active' | 'inactive' | 'background';

/** Each change between foreground and background; returns the way to stop. */
export function onAppState(listener: (state: AppState) => void): () => void {
  const subscription = SystemState.addEventListener('change', (state) => {
    if (state === 'active' || state === 'inactive' || state === 'background') listener(state);
  });
  return () => subscription.remove();
}

/** The link that the app was opened with, or null. */
export const getInitialLink = (): Promise<string | null> => Linking.getInitialURL();

/** Links that arrive while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Opens a web address, a store page or another app outside this one. False when nothing can open it. */
export const openAddress = (url: string): Promise<boolean> =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );

/** Leaves the app. iPhones don't let an app end itself. */
export const exitApp = (): void => BackHandler.exitApp();

const subscribe = BackHandler.addEventListener;
let ours: { remove(): void } | undefined;

/** The system asks the newest subscription first, and libraries subscribe whenever they mount. */
function stayNewest(): void {
  ours?.remove();
  ours = subscribe('hardwareBackPress', pressBack);
}

BackHandler.addEventListener = (name, handler) => {
  const theirs = subscribe(name, handler);
  stayNewest();
  return theirs;
};
stayNewest();
