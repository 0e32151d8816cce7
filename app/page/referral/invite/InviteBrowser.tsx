/*
 * Shows the service's invitation page in a web view under a title bar of its own, and offers two
 * ways to share. The invitation is loaded first and goes into the web address, the analytics and
 * the posters. Messages from the web page are answered by the table in `actions`, which is how it
 * opens the posters; the title bar fetches a card and opens the other popup. Title and loading
 * state are plain fields, so a change shows only after `_refresh`.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { SharePopup, type ShareCard } from '@/common/share/SharePopup';
import { withDetails, withText, type PageActions } from '@/common/web/pageMessages';
import { StickyBar } from '@/common/web/StickyBar';
import { WebPage, type WebPageParams } from '@/common/web/WebPage';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { LoginToken } from '@/core/stores/LoginToken';
import { Loading } from '@/core/views/Loading';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { setText } from '@/platform/clipboard';
import type { WebNavigation } from '@/platform/WebView';

import { InvitePosterPopup } from './InvitePosterPopup';
import type { Invitation } from './records';
import { CHANNEL, invitationPage, visitorsPage } from './rules';

type InviteParams = WebPageParams & {
  /** Until the page says its own. */
  title?: string;
  fromPage?: string;
};

/** The service's page from which users invite friends, with posters and a card to share. */
export class InviteBrowser extends WebPage<InviteParams, Invitation> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  private title = this.param.title;
  private backUrl = '';
  private showLoading = true;
  private posters = createRef<InvitePosterPopup>();
  private sharePopup = createRef<SharePopup>();

  protected override didMount() {
    // Called without an argument, so the phone's back key leaves `fromBar` false.
    this.listenBack(() => this.onBack());
  }

  override loadRemoteData() {
    const req = this.query<Invitation>('/promote/v1/invite');
    return { req, need: true, callback: this.callback };
  }

  /**
   * The event reads `this.data` through `track`, so this has to run after the answer is stored. It
   * also sets the state for a fresh web page: no way back in it, and the loading sign on.
   */
  private callback = () => {
    this.canGoBack = false;
    this.showLoading = true;
    this.track('invite_view_page', { invite_source_page: this.param.fromPage });
  };

  /**
   * `more` is spread last, so an event can replace the common properties.
   */
  private track(event: string, more: object = {}) {
    Analytics.track(event, {
      invite_page_name: this.data.event_name,
      invite_page_channel_num: CHANNEL,
      ...more,
    });
  }

  private _shareSensor() {
    this.track('invite_click_share_button');
  }

  /** What the page asks for: the posters. */
  override showShare(): void {
    // A visitor gets the login instead, and no share is counted.
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    this._shareSensor();
    this.posters.current?.show(this.data);
  }

  /** What the title bar offers: a card. */
  private onShare = async () => {
    const card = { type: 9999, id: 9999 };
    const { result, data } = await this.query<ShareCard>('/promote/v1/wx_share_card', card);
    // A failed or empty answer ends without a message. The share is counted only once there is a
    // card to show.
    if (result?.error !== 0 || !data) return;
    this._shareSensor();
    this.sharePopup.current?.show(data);
  };

  protected override actions(): PageActions {
    // Two handlers are taken over from the base class. The `!` below asserts that they exist,
    // which their type leaves open.
    const { onSkip, addGroup } = this.browserActions();
    const retitle = withDetails(({ title }) => this.setTitle(title));
    return {
      any: { changeTitleName: retitle, shareType: retitle },
      own: {
        onSkip: onSkip!,
        addGroup: addGroup!,
        onLine: () => this.naviTo('PersonalFeedbackIndex'),
        share: () => this.showShare(),
        copy: withText('msg', (text) => void this.copy(text)),
        onReport: withDetails(({ track, ...properties }) => {
          // `track` names the event and is kept out of its properties: `{ track: 'a', x: 1 }`
          // sends `a` with `{ x: 1 }`. Without a name nothing is sent.
          if (track) Analytics.track(String(track), properties);
        }),
      },
    };
  }

  private async copy(text: string) {
    try {
      await setText(text);
      this.showMsg('复制成功');
    } catch {
      this.showMsg('复制失败');
    }
  }

  private setTitle(title: unknown) {
    // Messages can carry a value of any type, so whatever isn't text is dropped. An unchanged
    // title causes no redraw.
    if (typeof title !== 'string' || title === this.title) return;
    this.title = title;
    this._refresh();
  }

  override onNavigationStateChange(state: WebNavigation): void {
    super.onNavigationStateChange(state);
    // Kept for `onBack`, which decides by the address the web view is at.
    this.backUrl = state.url;
    // While they load, some web views give the address for the title.
    if (state.title && !state.title.includes('http')) this.setTitle(state.title);
  }

  /** Answers whether the press was used up: the navigator closes the screen for the phone's back key. */
  private onBack = (fromBar = false): boolean => {
    // What was paid for is not to be paid again.
    if (this.canGoBack && this.backUrl.includes('study/paysuccess')) return this.refresh();
    if (this.goBackInPage()) return true;
    // Only the bar needs this call. Made for the phone's key as well, it would go back twice,
    // since false already lets the navigator close the screen.
    if (fromBar) this.naviBack();
    return false;
  };

  private setLoading(showLoading: boolean) {
    this.showLoading = showLoading;
    this._refresh();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // Visitors and users get different addresses: the first is built with the `url` param, the
    // second with the value from `getWebUS`. The web view's own loading sign is switched off
    // below, and its start and end events drive the one laid over the page.
    const url = LoginState.getVisitorState()
      ? visitorsPage(this.data, this.param.url)
      : invitationPage(this.data, LoginToken.getWebUS());
    return (
      <View style={styles.page}>
        <StickyBar
          title={this.title}
          onPress={this.onBack}
          isSharing={this.isSharing}
          onPressShare={() => this.startShare(this.onShare)}
        />
        <View style={styles.page}>
          {this.renderWeb({
            url,
            showLoading: false,
            onLoadStart: () => this.setLoading(true),
            onLoadEnd: () => this.setLoading(false),
          })}
          {this.showLoading && (
            <View style={styles.loading}>
              <Loading />
            </View>
          )}
        </View>
        <InvitePosterPopup
          ref={this.posters}
          parent={this}
          onShareFailed={() => this.web.current?.reload()}
        />
        <SharePopup ref={this.sharePopup} parent={this} />
      </View>
    );
  }
}

/**
 * The loading sign covers the whole web page, and `pointerEvents: 'none'` lets touches through to
 * it meanwhile.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
