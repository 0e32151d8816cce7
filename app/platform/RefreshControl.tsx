import type { ReactNode } from 'react';
import { RefreshControl as SystemControl, type RefreshControlProps } from 'react-native';

import { isIOS } from './system';

/** 0 pulling, 1 pulled far enough to release, 2 refreshing. */
export type PullState = 0 | 1 | 2;

export type PullHeader = { headerHeight?: number; renderHeader?: (state: PullState) => ReactNode };

/** Pull-to-refresh for a scroll view. Phones draw their own indicator, the browser the given header. */
export function RefreshControl({
  headerHeight: _height,
  renderHeader: _render,
  ...settings
}: RefreshControlProps & PullHeader) {
  // Only Android's own control can be switched off. On iOS it stands beside the content, not around it.
  if (isIOS && settings.enabled === false) return null;
  return <SystemControl {...settings} />;
}
