import { StatusBar } from '@/platform/screen';

import { LegalWebPopup } from './legal/LegalWebPopup';

/** The membership terms; the status bar makes room for them. */
export class VipTerms extends LegalWebPopup {
  async loadText() {
    return (await import('./legal/vipTerms')).vipTerms;
  }

  override raise() {
    super.raise();
    StatusBar.setHidden(true);
  }

  override onClose() {
    StatusBar.setHidden(false);
  }
}
