import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

/** react-native-web's own modal windows hang beside the app in the page, on layer 9999. */
const style = {
  position: 'fixed',
  inset: 0,
  zIndex: 10000,
  display: 'flex',
  pointerEvents: 'none',
} as const;

export const TopLayer = ({ children }: { children: ReactNode }) =>
  children && createPortal(<div style={style}>{children}</div>, document.body);
