import type { ViewStyle } from 'react-native';

/** Keeps what lies beyond a view out of sight. */
export const clipped: ViewStyle = { overflow: 'hidden' };
