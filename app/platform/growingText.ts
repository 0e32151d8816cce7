import type { TextStyle } from 'react-native';

/** Makes a text field without a fixed height as high as its text. Phones do so by themselves. */
export const growingText: TextStyle = {};
