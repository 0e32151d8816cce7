import { Keyboard } from 'react-native';

import { isIOS } from './system';

/**
 * Where in the window the open keyboard begins to cover the app; undefined while it doesn't. Android's
 * never does, see AppFrame.
 */
export const keyboardTop = (): number | undefined =>
  isIOS ? Keyboard.metrics()?.screenY : undefined;

/** Hears the keyboard come over the app and go, with its `keyboardTop`, before it moves. */
export function onKeyboard(listener: (top: number | undefined) => void): () => void {
  // Only iPhones tell beforehand.
  const subscriptions = [
    Keyboard.addListener('keyboardWillShow', (event) => listener(event.endCoordinates.screenY)),
    Keyboard.addListener('keyboardWillHide', () => listener(undefined)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

export const dismissKeyboard = (): void => Keyboard.dismiss();
