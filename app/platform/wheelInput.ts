import type { ScrollView, ViewStyle } from 'react-native';

/** What a mouse does to a column of the wheel. */
export type WheelHand = {
  grab: () => void;
  letGo: () => void;
  turnBy: (rows: number) => void;
  turnTo: (row: number) => void;
};
export type WheelKey = 'up' | 'down' | 'left' | 'right' | 'enter';

/** What makes a browser's list stop with a row in its middle; phones do so by `snapToInterval`. */
export const snapping: { list?: ViewStyle; row?: ViewStyle } = {};

/** Phones turn the wheel by touch alone. The browser adds mouse and keyboard. */
export const listenToMouse =
  (_column: ScrollView | null, _rowHeight: number, _hand: WheelHand): (() => void) =>
  () =>
    undefined;

export const listenToKeys =
  (_press: (key: WheelKey) => void): (() => void) =>
  () =>
    undefined;
