/** Whether leaving a membership payment offers the retention pop-up. */
export class VipBuy {
  private static showTips = true;

  static isShow(): boolean {
    return VipBuy.showTips;
  }
}
