/*
 * Gives the popup the user terms, imported only when `loadText` runs.
 */
import { LegalPopup } from './legal/LegalPopup';

/** The user terms. */
export class Agreement extends LegalPopup {
  async loadText() {
    return (await import('./legal/userTerms')).userTerms;
  }
}
