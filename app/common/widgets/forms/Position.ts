import type { View, ViewStyle } from 'react-native';

import { Variable } from '@/design/Variable';

/** Where a button stands in the window. */
export type Place = { pageX: number; pageY: number; dWidth: number; dHeight: number };

/** Finds the place of a drop-down list beside its button. */
export class Position {
  static measurePosition(button: View | null, done: (place: Place) => void): void {
    button?.measureInWindow((pageX, pageY, dWidth, dHeight) =>
      done({ pageX, pageY, dWidth, dHeight }),
    );
  }

  /**
   * The room for a list: under the button, or over it when the list doesn't fit and there is more room.
   * Without a width of its own the list is as wide as the window.
   */
  static getPosition({ pageX, pageY, dWidth, dHeight }: Place, height: number, width?: number) {
    const bottom = pageY + dHeight;
    const roomBelow = Variable.wHeight - bottom;
    const isBelow = roomBelow >= height || roomBelow >= pageY;
    const top = isBelow ? bottom : Math.max(0, pageY - height);
    const frame = { top, height: (isBelow ? Variable.wHeight : pageY) - top };
    if (!width) return { ...frame, left: 0, width: Variable.wWdith } satisfies ViewStyle;

    const roomRight = Variable.wWdith - pageX;
    const side = roomRight >= pageX ? { left: pageX } : { right: roomRight - dWidth };
    return { ...frame, ...side, width } satisfies ViewStyle;
  }
}
