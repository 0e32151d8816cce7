/*
 * Merges incoming marks into one shared record, then works out from the tab's keys whether its dot
 * shows and passes that to RedDotTip. Marks missing from an update keep their earlier value.
 */
import { RedDotTip } from './RedDotTip';

/** Marks of what is new, as replies carry them. */
type RedSpot = Record<string, boolean>;

/** What is new, by red-spot key, and which tab each key belongs to. Kept in memory only. */
export class RedDot {
  static readonly HOME = 'Home';
  static readonly LEARN_HOME = 'LearnHome';
  static readonly PERSONAL_HOME = 'PersonalHome';
  static readonly MSG = 'msg';
  static readonly EVAL = 'eval';
  static readonly HOME_GROUP = ['home'];
  static readonly LEARN_GROUP = ['learn'];
  static readonly PERSONAL_GROUP = ['msg'];
  /**
   * Has to stand below the names and key lists, because static fields are initialised from top to
   * bottom.
   */
  static readonly GROUP: Record<string, string[]> = {
    [RedDot.HOME]: RedDot.HOME_GROUP,
    [RedDot.LEARN_HOME]: RedDot.LEARN_GROUP,
    [RedDot.PERSONAL_HOME]: RedDot.PERSONAL_GROUP,
  };

  static redDot: RedSpot = {};

  static show(key: string): boolean | undefined {
    return this.redDot[key];
  }

  static changeTabState(spots: RedSpot, tab: string, notice = false): void {
    this.redDot = { ...this.redDot, ...spots };
    this.tellTab(tab, notice);
  }

  static changeTabsState(spots: RedSpot): void {
    this.redDot = { ...this.redDot, ...spots };
    // A key counts by being present, even when false: { msg: false } still reaches PersonalHome
    // and hides its dot.
    Object.entries(this.GROUP)
      .filter(([, keys]) => keys.some((key) => key in spots))
      .forEach(([tab]) => this.tellTab(tab, true));
  }

  private static tellTab(tab: string, notice: boolean): void {
    // One marked key is enough; a tab without a group gets hide().
    const isMarked = this.GROUP[tab]?.some((key) => this.redDot[key]);
    if (isMarked) RedDotTip.show(tab, notice);
    else RedDotTip.hide(tab, notice);
  }
}
