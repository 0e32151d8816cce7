/** A tab's icon that draws a dot while its parameter `showTip` is true. */
interface TabPoint {
  props: { focused?: boolean };
  refresh(param: { showTip: boolean }): void;
  noticePageRefresh(tab: string): void;
}

/** The tab icons that want to show a dot. */
export class RedDotTip {
  private static refreshTab: Record<string, { point: TabPoint }> = {};

  static registerTab(tab: string, point: TabPoint): void {
    this.refreshTab[tab + (point.props.focused ? 'focused' : 'unfocused')] = { point };
  }

  static show(tab: string, notice = true): void {
    this.tell(tab, true, notice);
  }

  static hide(tab: string, notice = true): void {
    this.tell(tab, false, notice);
  }

  private static tell(tab: string, showTip: boolean, notice: boolean): void {
    const unfocused = this.refreshTab[`${tab}unfocused`]?.point;
    unfocused?.refresh({ showTip });
    this.refreshTab[`${tab}focused`]?.point.refresh({ showTip });
    if (notice) unfocused?.noticePageRefresh(tab);
  }
}
