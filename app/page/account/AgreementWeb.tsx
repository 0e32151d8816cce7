import { LegalWebPopup } from './legal/LegalWebPopup';

/** The user terms as a web page. */
export class AgreementWeb extends LegalWebPopup {
  async loadText() {
    return (await import('./legal/userTerms')).userTerms;
  }
}
