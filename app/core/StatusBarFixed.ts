import { StatusBar, type BarStyle } from '@/platform/screen';
import { isAndroid, isIOS } from '@/platform/system';

import { currentRoute } from './navigation';

type BarRecord = { barStyle: BarStyle; hide?: boolean; isBlackWhite?: boolean };

const DIMMED = 'rgb(70,70,70)';
const TRANSPARENT = 'transparent';

const setBackground = (color: string) => isAndroid && StatusBar.setBackground(color);

function blackOnWhite() {
  setBackground(TRANSPARENT);
  StatusBar.setStyle('dark-content', true);
}

/**
 * The status bar's look, route by route. A screen sets its own each time it draws; it shows at once
 * when that screen is the one on top, and again whenever the navigator comes back to it.
 */
export class StatusBarFixed {
  private static records = new Map<string, BarRecord>();

  static dark(routeName?: string): void {
    if (!this.record(routeName, { barStyle: 'dark-content' })) return;
    if (isIOS) StatusBar.setStyle('dark-content');
    setBackground(DIMMED);
  }

  static light(routeName?: string): void {
    if (!this.record(routeName, { barStyle: 'light-content' })) return;
    if (isIOS) StatusBar.setStyle('light-content');
    setBackground(TRANSPARENT);
  }

  static blackTextWithWhiteBackground(routeName?: string): void {
    if (this.record(routeName, { barStyle: 'dark-content', isBlackWhite: true })) blackOnWhite();
  }

  static hide(routeName?: string): void {
    if (this.record(routeName, { barStyle: 'dark-content', hide: true })) StatusBar.setHidden(true);
  }

  static syncStatsBar(routeName: string | undefined): void {
    const record = routeName ? this.records.get(routeName) : undefined;
    StatusBar.setHidden(record?.hide ?? false);
    if (!record) StatusBar.setStyle('dark-content');
    else if (record.isBlackWhite) blackOnWhite();
    else if (isIOS) StatusBar.setStyle(record.barStyle);
    else if (record.barStyle === 'dark-content') setBackground(DIMMED);
    else {
      StatusBar.setStyle('light-content');
      setBackground(TRANSPARENT);
    }
  }

  /** True when the route is the one being shown. */
  private static record(routeName: string | undefined, record: BarRecord): boolean {
    const shown = currentRoute()?.name;
    const name = routeName ?? shown;
    if (name) this.records.set(name, record);
    return name === shown;
  }
}
