/*
 * Builds the policy text with `isPage: false`, importing its module when asked for.
 */
import { LegalPopup } from './legal/LegalPopup';

/** The privacy policy. */
export class PrivacyAgreement extends LegalPopup {
  async loadText() {
    return (await import('./legal/privacyPolicy')).privacyPolicy({ isPage: false });
  }
}
