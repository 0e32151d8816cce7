import { Keyboard } from 'react-native';

import { isIOS } from './system';

/** Hears the keyboard come and go, with its height. iPhones tell before it moves, Android afterwards. */
export function onKeyboard(listener: (shown: boolean, height: number) => void): () => void {
  const moment = isIOS ? 'Will' : 'Did';
  const subscriptions = [
    Keyboard.addListener(`keyboard${moment}Show`, (event) =>
      listener(true, event.endCoordinates.height),
    ),
    Keyboard.addListener(`keyboard${moment}Hide`, () => listener(false, 0)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

export const dismissKeyboard = (): void => Keyboard.dismiss();
