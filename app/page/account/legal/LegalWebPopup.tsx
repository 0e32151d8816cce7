import { WebView } from '@/platform/WebView';

import { LegalPopup } from './LegalPopup';
import { pageOf } from './legalText';

/** Shows a legal text as a web page over the whole screen. */
export abstract class LegalWebPopup extends LegalPopup {
  override renderBody() {
    if (!this.text) return null;
    return <WebView source={{ html: pageOf(this.text) }} transparent detectData />;
  }
}
