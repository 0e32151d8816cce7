import { createRef, type ComponentProps } from 'react';

import type { SharePayload, ShareResult } from '@/common/share/Share';
import { ShareModal } from '@/common/share/ShareModal';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { LoginToken } from '@/core/stores/LoginToken';
import type { WebMessage, WebNavigation } from '@/platform/WebView';

import { obey, withText, type PageActions } from './pageMessages';
import { requestedShare, type PageShare } from './pageShare';
import { WebFrame } from './WebFrame';

export type WebPageParams = { url: string };

/** A screen around a web page that may drive the app: it goes back in the page and shares it. */
export abstract class WebPage<
  Param extends WebPageParams = WebPageParams,
  Data = unknown,
> extends Page<Param, Data, Partial<Param>> {
  protected web = createRef<WebFrame>();
  protected canGoBack = false;
  /** What the page wants to be shared. */
  protected share: PageShare = {};
  private shareData?: SharePayload;
  private shareModal = createRef<ShareModal>();

  /** The service is asked what to share, which the title bar shows. */
  protected isSharing = false;

  abstract showShare(): unknown;

  /** Shares once, however often it is tapped until the sheet is there. */
  protected startShare = async (share = () => this.showShare()): Promise<void> => {
    if (this.isSharing) return;
    this.isSharing = true;
    this._refresh();
    await share();
    this.isSharing = false;
    this._refresh();
  };

  /** What pages may ask of this screen. */
  protected actions(): PageActions {
    return {
      own: {
        back: () => this.closeScreen(),
        share: (message) => {
          this.share = requestedShare(message);
          void this.startShare();
        },
        onLine: () => this.naviTo('PersonalFeedbackIndex'),
      },
    };
  }

  /** What the pages of a whole browser ask for besides. */
  protected browserActions(): PageActions['own'] {
    return {
      onSkip: withText('scheme', (scheme) => {
        if (scheme.includes('AccountLogin')) this.showLogin();
        else this.naviByScheme(scheme);
      }),
      addGroup: withText('url', (url) => this.naviTo('Browser', { url })),
      onUs: withText('scheme', (webToken) => {
        if (LoginState.getVisitorState()) LoginToken.updateWebUS(webToken);
      }),
    };
  }

  handleMessage(message: WebMessage): void {
    obey(message, this.actions());
  }

  onNavigationStateChange({ canGoBack }: WebNavigation): void {
    this.canGoBack = canGoBack;
  }

  /** One page back; false when there is none. */
  protected goBackInPage(): boolean {
    if (this.canGoBack) this.web.current?.goBack();
    return this.canGoBack;
  }

  onShareData = (): SharePayload | undefined => this.shareData;

  protected openShare(payload: SharePayload): void {
    this.shareData = payload;
    this.shareModal.current?.show();
  }

  shareCallback({ errCode, msg }: ShareResult): void {
    this.shareModal.current?.hide();
    if (errCode !== 0) this.showMsg(msg);
  }

  protected renderWeb(props: ComponentProps<typeof WebFrame>) {
    return (
      <WebFrame
        ref={this.web}
        onMessage={(message) => this.handleMessage(message)}
        onNavigation={(state) => this.onNavigationStateChange(state)}
        {...props}
      />
    );
  }

  protected renderShareModal() {
    return (
      <ShareModal
        ref={this.shareModal}
        parent={this}
        coverScreen
        backdrop
        backdropPressToClose
        showCancelButton
        shareData={this.onShareData}
        shareCallback={(result) => this.shareCallback(result)}
      />
    );
  }
}
