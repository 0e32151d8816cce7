import { SERVER_REQUEST_TIMEOUT_MILLS } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { LoginToken } from '@/core/stores/LoginToken';
import { enterAsVisitor, refreshReviewState, type UserConfig } from '@/core/userConfig';

/** What the start-up screen and the guide share: the ways into `Main`. */
export class EntryPage extends Page {
  /** A visitor who can stay on this screen does so when the service doesn't answer. */
  protected async enterMain({ canStay = false } = {}): Promise<void> {
    if (LoginToken.getToken()) {
      void this.getIosShowState();
      this.naviAndResetTo('Main');
      void this.checkUpgrade();
      return;
    }
    // Nobody should look at the splash for longer than one time-out, and Home asks again.
    const { result, data } = canStay
      ? await this.query<UserConfig>('/user/v1/config')
      : await this.queryOnce<UserConfig>('/user/v1/config', {}, SERVER_REQUEST_TIMEOUT_MILLS);
    if (this.hasLeft) return; // an impatient second tap has already led on
    if (canStay && result?.error !== 0) return; // the toast has told why
    enterAsVisitor(data);
    this.naviAndResetTo('Main');
  }

  getIosShowState(): Promise<void> {
    return refreshReviewState(this);
  }
}
