/*
 * Lets the browser size a text field by its content.
 */
import type { TextStyle } from 'react-native';

export const growingText = { fieldSizing: 'content' } as TextStyle;
