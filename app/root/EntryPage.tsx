import { SERVER_REQUEST_TIMEOUT_MILLS } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { LoginToken } from '@/core/stores/LoginToken';
import { enterAsVisitor, refreshReviewState, type UserConfig } from '@/core/userConfig';

/** What the start-up screen and the guide share: the ways into `Main`. */
export class EntryPage extends Page {
  protected async enterMain(): Promise<void> {
    if (LoginToken.getToken()) {
      void this.getIosShowState();
      this.naviAndResetTo('Main');
      void this.checkUpgrade();
      return;
    }
    // Home asks again, and nobody should look at the splash for longer than one time-out.
    const { data } = await this.queryOnce<UserConfig>(
      '/user/v1/config',
      {},
      SERVER_REQUEST_TIMEOUT_MILLS,
    );
    if (this.hasLeft) return; // an impatient second tap has already led on
    // Without an answer the toast has told of it; a visitor needs nothing from it to go on.
    enterAsVisitor(data);
    this.naviAndResetTo('Main');
  }

  getIosShowState(): Promise<void> {
    return refreshReviewState(this);
  }
}
