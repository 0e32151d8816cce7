import type { Params } from './types';

/** What a registry may ask of the screens that are filed in it. */
export interface Refreshable {
  refresh(param?: Params): unknown;
  refreshNoData(param?: Params): unknown;
  refreshNoLoading(param?: Params): unknown;
}

type Mark = { param: Params; refreshNoData: boolean };
type Entry = { screen: Refreshable; mark?: Mark };

/**
 * Screens by route name, each with the refresh that waits until the screen is shown again. Of several
 * open screens of one route the newest is meant; when it closes, the one before it is again.
 */
class RefreshRegistry {
  private entries = new Map<string, Entry[]>();

  enable(routeName: string | undefined, screen: Refreshable): void {
    if (routeName) this.entries.set(routeName, [...this.filed(routeName), { screen }]);
  }

  disable(routeName: string | undefined, screen: Refreshable): void {
    if (!routeName) return;
    const left = this.filed(routeName).filter((entry) => entry.screen !== screen);
    if (left.length) this.entries.set(routeName, left);
    else this.entries.delete(routeName);
  }

  /** A later notice replaces an earlier one that has not run; without a screen it is lost. */
  noticeRefresh(routeName: string | undefined, param: Params = {}, refreshNoData = false): void {
    const entry = this.filed(routeName).at(-1);
    if (entry) entry.mark = { param, refreshNoData };
  }

  triggerIn(routeName: string | undefined): void {
    const entry = this.filed(routeName).at(-1);
    if (!entry?.mark) return;
    const { param, refreshNoData } = entry.mark;
    entry.mark = undefined;
    if (refreshNoData) entry.screen.refreshNoData(param);
    else entry.screen.refreshNoLoading(param);
  }

  /** The screen filed last under a route name. */
  find(routeName: string): Refreshable | undefined {
    return this.filed(routeName).at(-1)?.screen;
  }

  private filed(routeName: string | undefined): Entry[] {
    return (routeName && this.entries.get(routeName)) || [];
  }
}

/** Every screen of the stack and the tabs; marks run when the navigator next shows the route. */
export const PageRefresh = new RefreshRegistry();
/** The tab pages of "my questions and answers"; marks run when that screen shows the tab. */
export const NaviRefresh = new RefreshRegistry();
/** The member-tab pages. They take marks, but nothing runs them. */
export const VipNaviRefresh = new RefreshRegistry();
