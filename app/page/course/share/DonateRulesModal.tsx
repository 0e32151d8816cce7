/*
 * Shows the rules for giving courses, worked out from the quota that is handed over on opening.
 */
import { Dialog } from '@/common/widgets/popups/Dialog';

import type { GiftQuota } from '../records';
import { giftRules } from '../rules';

/** How many courses a member may give, and to whom. */
export class DonateRulesModal extends Dialog {
  private quota?: GiftQuota;

  override selfProps() {
    return { ...super.selfProps(), zIndex: 20000 };
  }

  override show(quota: GiftQuota): void {
    // A c_lave of -1 brings a short message instead of the dialog; 0 still opens it.
    if (quota.c_lave === -1) {
      this.showMsg('暂无赠课权限');
      return;
    }
    this.quota = quota;
    this._refresh();
    super.show();
  }

  override title() {
    return '赠送规则';
  }

  override renderBody() {
    return this.quota && giftRules(this.quota);
  }
}
