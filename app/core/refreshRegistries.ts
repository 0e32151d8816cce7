import type { Params } from './types';

/** What a registry may ask of the screens that are filed in it. */
export interface Refreshable {
  refresh(param?: Params): unknown;
  refreshNoData(param?: Params): unknown;
  refreshNoLoading(param?: Params): unknown;
}

type Mark = { param: Params; refreshNoData: boolean };
type Entry = { screen: Refreshable; mark?: Mark };

/** Screens by route name, each with the refresh that waits until the screen is shown again. */
class RefreshRegistry {
  private entries = new Map<string, Entry>();

  enable(routeName: string | undefined, screen: Refreshable): void {
    if (routeName) this.entries.set(routeName, { screen });
  }

  /** Drops the screen's own entry; a screen that has taken over the name keeps its. */
  disable(routeName: string | undefined, screen: Refreshable): void {
    if (routeName && this.entries.get(routeName)?.screen === screen) this.entries.delete(routeName);
  }

  /** A later notice replaces an earlier one that has not run; without a screen it is lost. */
  noticeRefresh(routeName: string | undefined, param: Params = {}, refreshNoData = false): void {
    const entry = routeName && this.entries.get(routeName);
    if (entry) entry.mark = { param, refreshNoData };
  }

  triggerIn(routeName: string | undefined): void {
    const entry = routeName ? this.entries.get(routeName) : undefined;
    if (!entry?.mark) return;
    const { param, refreshNoData } = entry.mark;
    entry.mark = undefined;
    if (refreshNoData) entry.screen.refreshNoData(param);
    else entry.screen.refreshNoLoading(param);
  }

  /** The screen filed last under a route name. */
  find(routeName: string): Refreshable | undefined {
    return this.entries.get(routeName)?.screen;
  }
}

/** Every screen of the stack and the tabs; marks run when the navigator next shows the route. */
export const PageRefresh = new RefreshRegistry();
/** The tab pages of "my questions and answers"; marks run when that screen shows the tab. */
export const NaviRefresh = new RefreshRegistry();
/** The member-tab pages. They take marks, but nothing runs them. */
export const VipNaviRefresh = new RefreshRegistry();
