import type { Params } from './types';

/** What a registry may ask of the screens that are filed in it. */
export interface Refreshable {
  readonly hasBegun: boolean;
  readonly leavingQuestion: string;
  isOnTop(): boolean;
  refresh(param?: Params): unknown;
  refreshNoData(param?: Params): unknown;
  renew(param?: Params): unknown;
}

type Mark = { param: Params; refreshNoData: boolean };
type Entry = { screen: Refreshable; mark?: Mark };

/**
 * Screens by route name, each with the refresh that waits until the screen is shown. Of several open
 * screens of one route the newest is asked; when it closes, the one before it is again.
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

  /**
   * A later notice replaces an earlier one that has not run; without a screen it is lost. A screen that
   * is in view by the end of the current step takes it then. One with parameters is for the newest alone.
   */
  noticeRefresh(routeName: string | undefined, param: Params = {}, refreshNoData = false): void {
    const open = this.filed(routeName);
    for (const entry of Object.keys(param).length ? open.slice(-1) : open) {
      entry.mark = { param, refreshNoData };
      void Promise.resolve().then(() => entry.screen.isOnTop() && this.run(entry));
    }
  }

  triggerIn(routeName: string | undefined): void {
    const entry = this.filed(routeName).at(-1);
    if (entry) this.run(entry);
  }

  private run(entry: Entry) {
    const { mark, screen } = entry;
    entry.mark = undefined;
    if (mark?.refreshNoData) screen.refreshNoData(mark.param);
    else if (mark) screen.renew(mark.param);
  }

  /** False when this very screen isn't filed here. */
  remind(screen: object): boolean {
    const entry = [...this.entries.values()].flat().find((one) => one.screen === screen);
    if (entry) entry.mark = { param: entry.mark?.param ?? {}, refreshNoData: false };
    return entry !== undefined;
  }

  /** The screen filed last under a route name. */
  find(routeName: string): Refreshable | undefined {
    return this.filed(routeName).at(-1)?.screen;
  }

  /** A screen under that name on which the user has begun something. */
  findBegun(routeName: string): Refreshable | undefined {
    return this.filed(routeName).find(({ screen }) => screen.hasBegun)?.screen;
  }

  private filed(routeName: string | undefined): Entry[] {
    return (routeName && this.entries.get(routeName)) || [];
  }
}

/** Every screen of the stack and the tabs. */
export const PageRefresh = new RefreshRegistry();
/** The tab pages of "my questions and answers"; marks run when that screen shows the tab. */
export const NaviRefresh = new RefreshRegistry();

type Held = { parent?: Held };

/** Has a screen, or the one that holds it, load at its next showing. */
export function loadWhenShown(screen: Held | undefined): void {
  if (!screen || PageRefresh.remind(screen) || NaviRefresh.remind(screen)) return;
  loadWhenShown(screen.parent);
}
