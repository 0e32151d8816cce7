import { StyleSheet, type TextProps } from 'react-native';

import { fontScale, isAndroid } from './system';

/**
 * Makes every text of the app break its lines the simple way and, on Android, use the system's plain
 * font: some makers' fonts are wider than the room that was measured for them, which cuts off the end.
 */
export function drawTextsPlainly(): void {
  const toolkit = require('react-native') as typeof import('react-native');
  const SystemText = toolkit.Text;
  const font = isAndroid ? { fontFamily: '' } : undefined;
  const PlainText = ({ style, ...props }: TextProps) => (
    <SystemText textBreakStrategy="simple" {...props} style={[font, style, lineOf(style, props)]} />
  );
  Object.defineProperty(toolkit, 'Text', { get: () => PlainText });
}

/**
 * Sizes of texts make up for the system's font scale (see `Variable`), but the toolkit scales lines, too:
 * without this, the second line would leave its place where people read with large letters.
 */
function lineOf(style: TextProps['style'], { allowFontScaling = true }: TextProps) {
  const scale = fontScale();
  if (scale === 1 || !allowFontScaling) return undefined;
  const { lineHeight } = StyleSheet.flatten(style) ?? {};
  return lineHeight ? { lineHeight: lineHeight / scale } : undefined;
}
