import type { ViewStyle } from 'react-native';

/** What is only hidden, browsers scroll into view when something in it gets the focus. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
