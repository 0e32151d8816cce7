import { Page } from '@/core/Page';

import { ExpertNoTitleHome } from './ExpertNoTitleHome';

/** The same as a screen of its own. */
export class ExpertHome extends ExpertNoTitleHome {
  static override navigationOptions = Page.SubNaviHeader('专家支招');

  override renderPage() {
    this.statusBarBlackWhite();
    return super.renderPage();
  }
}
