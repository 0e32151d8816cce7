import type { TextProps } from 'react-native';

import { isAndroid } from './system';

/**
 * Makes every text of the app break its lines the simple way and, on Android, use the system's plain
 * font: some makers' fonts are wider than the room that was measured for them, which cuts off the end.
 */
export function drawTextsPlainly(): void {
  const toolkit = require('react-native') as typeof import('react-native');
  const SystemText = toolkit.Text;
  const font = isAndroid ? { fontFamily: '' } : undefined;
  const PlainText = ({ style, ...props }: TextProps) => (
    <SystemText textBreakStrategy="simple" {...props} style={font ? [font, style] : style} />
  );
  Object.defineProperty(toolkit, 'Text', { get: () => PlainText });
}
