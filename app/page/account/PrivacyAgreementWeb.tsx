import { LegalWebPopup } from './legal/LegalWebPopup';

/** The privacy policy as a web page. */
export class PrivacyAgreementWeb extends LegalWebPopup {
  async loadText() {
    return (await import('./legal/privacyPolicy')).privacyPolicy({ isPage: true });
  }
}
