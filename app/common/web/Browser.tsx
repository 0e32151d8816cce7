import { StyleSheet, View } from 'react-native';

import type { ShareResult } from '@/common/share/Share';
import { H5_HOST } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { LoginToken } from '@/core/stores/LoginToken';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { emit } from '@/platform/events';
import type { WebMessage, WebNavigation } from '@/platform/WebView';

import { recordOf, withDetails, type PageActions } from './pageMessages';
import { pageCard, promotedShare, type PageShare, type PromoteShareInfo } from './pageShare';
import { PageTitle } from './PageTitle';
import { MOVED, START_SCRIPT } from './startScript';
import { StickyBar } from './StickyBar';
import { WebPage, type WebPageParams } from './WebPage';

type BrowserParams = WebPageParams & {
  /** Wins over the titles that the page announces. */
  title?: string;
  showShare?: boolean;
  /** A share setting of the service. */
  shareID?: string | number;
  shareTitle?: string;
  desc?: string;
  hideBar?: boolean;
  /** The page may fill the screen with videos, and the back key doesn't leave it. */
  isFullScreen?: boolean;
  /** 1: the questions and answers of the user `id`, in place of `url`. */
  type?: number | string;
  id?: string | number;
  from?: string;
  /** Who opened the page; one that names "week" is the card of the weekly share. */
  source?: string;
  fromPage?: string;
};

/** What pages report to the usage analytics, with the properties that go along. */
const REPORTS = new Map<unknown, string[]>([
  ['invite_click_invite_button', ['invite_page_name', 'invite_page_channel_num']],
  [
    'invite_click_benifits_button',
    [
      'invite_page_name',
      'invite_page_channel_num',
      'get_benifits_button_location',
      'is_have_qualification',
    ],
  ],
]);

/**
 * The in-app browser. Other screens may place it inside themselves, as their child (`parent`) and with
 * the same parameters as properties.
 */
export class Browser extends WebPage<BrowserParams> {
  static override navigationOptions = Page.NoneNaviHeader();

  private title = new PageTitle(this.param.title);
  protected override share: PageShare = { title: this.param.shareTitle, desc: this.param.desc };

  protected override didMount(): void {
    const { url, source = '', fromPage } = this.param;
    this.noticePageRefresh(
      'Home',
      source.includes('week') ? { refreshSub: source, initialPage: 1 } : {},
    );
    if (url?.includes('invite')) {
      Analytics.track('invite_view_page', {
        invite_page_name: '站内邀请好友-7人阶梯版',
        invite_page_channel_num: '101000',
        invite_source_page: fromPage,
      });
    }
    this.listenBack(this.backClose);
  }

  protected override lacksParams(): boolean {
    return !this.address;
  }

  private get address(): string {
    const { url, type, id = '', from = '' } = this.param;
    // A record of the service may hold null for it.
    if (Number(type) !== 1) return (url ?? '').trim();
    const [user, token, opener] = [id, LoginToken.getWebUS(), from].map(encodeURIComponent);
    return `${H5_HOST}/#/week/qa/user/index?id=${user}&u=${token}&from=${opener}`;
  }

  protected override actions(): PageActions {
    return {
      any: {
        setNativeTitle: withDetails(({ title }) =>
          this.retitle(() => this.title.set(String(title ?? ''))),
        ),
        htmlPushNum: withDetails(({ pushNum }) => {
          if (Number(pushNum) > 1) this.goBackInPage();
        }),
      },
      own: {
        ...super.actions().own,
        ...this.browserActions(),
        onReport: withDetails(({ track, ...details }) => {
          const properties = REPORTS.get(track)?.map((name) => [name, details[name]]);
          if (properties) Analytics.track(String(track), Object.fromEntries(properties));
        }),
        refreshV1Top: () => {
          emit('refreshV1Order');
          emit('refreshV1OrderDetail');
        },
      },
    };
  }

  override handleMessage(message: WebMessage): void {
    if (message.data === MOVED) this.onNavigationStateChange(message);
    const { type, title } = recordOf(message.data) ?? {};
    if (type === 'changeTitle' && typeof title === 'string') {
      this.retitle(() => this.title.announce(title));
    }
    super.handleMessage(message);
  }

  override onNavigationStateChange(state: WebNavigation): void {
    super.onNavigationStateChange(state);
    this.retitle(() => this.title.navigate(state.title));
  }

  protected override goBackInPage(): boolean {
    if (this.canGoBack) this.title.goBack();
    return super.goBackInPage();
  }

  /** Pages speak of their title often; the screen is drawn again only for another one. */
  private retitle(change: () => void): void {
    const { text } = this.title;
    change();
    if (this.title.text !== text) this._refresh();
  }

  /** Answers whether the press was used up: the navigator closes the screen for the phone's back key. */
  backClose = (fromBar = false): boolean => {
    // A page that doesn't come must not hold the user, nor may an arrow in the bar be dead.
    if (this.param.isFullScreen && !fromBar && this.web.current?.hasPage) return true;
    if (this.goBackInPage()) return true;
    if (fromBar) this.naviBack();
    return fromBar;
  };

  override async showShare(): Promise<void> {
    const { shareID } = this.param;
    if (shareID) {
      const { result, data } = await this.query<PromoteShareInfo>('/promote/v1/share', {
        id: shareID,
      });
      if (result?.error !== 0 || !data || this.hasLeft) return;
      this.share = promotedShare(data, this.address);
    }
    this.openShare(pageCard(this.share, this.address, this.title.ofPage));
  }

  override shareCallback(result: ShareResult): void {
    super.shareCallback(result);
    if (result.errCode === 0) this.showMsg('分享成功');
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { hideBar, showShare, isFullScreen } = this.param;
    return (
      <View style={styles.page}>
        {!hideBar && (
          <StickyBar
            title={this.title.text}
            hideShare={!showShare}
            onPress={this.backClose}
            isSharing={this.isSharing}
            onPressShare={this.startShare}
          />
        )}
        {this.renderWeb({
          url: this.address,
          startScript: START_SCRIPT,
          fullScreenVideo: Boolean(isFullScreen),
        })}
        {this.renderShareModal()}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white } });
