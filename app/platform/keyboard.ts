import { Keyboard } from 'react-native';

import { isIOS } from './system';

/** Where in the window the open keyboard begins; undefined while there is none. */
export const keyboardTop = (): number | undefined => Keyboard.metrics()?.screenY;

/** Hears the keyboard come and go, with its `keyboardTop`. iPhones tell before it moves, Android afterwards. */
export function onKeyboard(listener: (top: number | undefined) => void): () => void {
  const moment = isIOS ? 'Will' : 'Did';
  const subscriptions = [
    Keyboard.addListener(`keyboard${moment}Show`, (event) =>
      listener(event.endCoordinates.screenY),
    ),
    Keyboard.addListener(`keyboard${moment}Hide`, () => listener(undefined)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

export const dismissKeyboard = (): void => Keyboard.dismiss();
