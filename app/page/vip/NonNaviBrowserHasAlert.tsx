import { Fragment, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { renewPurchases } from '@/common/pay/renewPurchases';
import { withText, type PageActions } from '@/common/web/pageMessages';
import { pageCard, promotedShare, type PromoteShareInfo } from '@/common/web/pageShare';
import { StickyBar } from '@/common/web/StickyBar';
import { WebPage, type WebPageParams } from '@/common/web/WebPage';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { setText } from '@/platform/clipboard';
import { emit } from '@/platform/events';
import type { WebNavigation } from '@/platform/WebView';

import { VipBuy } from './VipBuy';

type ShareSetting = PromoteShareInfo & { has_s?: number };

type Param = WebPageParams & {
  title?: string;
  shareTitle?: string;
  desc?: string;
  /** A share setting of the service. */
  shareID?: string | number;
  showShare?: boolean;
  /** For owners with a title bar of their own. */
  hideHead?: boolean;
  /** Drawn over the page. */
  children?: ReactNode;
};

/** The screen that shows the page inside itself. It may ask whoever leaves the payment to stay. */
type Owner = { buyVipIos?: RefObject<{ show(): void } | null>; refresh(): true };

/** Pages behind which the way back would lead into a purchase that is done. */
const PAID_PAGES = /study\/paysuccess|\/pages/;

/**
 * A web page of the service that sells something: it can lead to help, benefits and the end of the
 * purchase. The single-tier membership page shows it inside itself, as its child (`parent`).
 */
export class NonNaviBrowserHasAlert extends WebPage<Param> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['url'];
  private title = this.param.title ?? '';
  private address = this.param.url;
  /** Another one makes the web view anew. */
  private visit = 0;

  protected override willMount(): void {
    const { shareTitle: title, desc } = this.param;
    this.share = { title, desc };
    super.willMount();
  }

  protected override didMount(): void {
    this.listenBack(() => this.onBack());
  }

  private get owner() {
    return this.parent as Owner | undefined;
  }

  private get setting() {
    return this.data as ShareSetting | undefined;
  }

  private askShareSetting() {
    return this.query<ShareSetting>('/promote/v1/share', { id: this.param.shareID });
  }

  override loadRemoteData() {
    if (!this.param.shareID) return false;
    // A setting that can't be had must not hide the page.
    const req = this.askShareSetting().then(({ data }) => ({ result: { error: 0 }, data }));
    return { req };
  }

  protected override actions(): PageActions {
    return {
      own: {
        ...super.actions().own,
        ...this.browserActions(),
        back: this.askToStay,
        successBack: this.leave,
        benefits: () => this.naviTo('VipBenefits'),
        successNavi: () => {
          renewPurchases();
          emit('MembershipBegan');
          if (this.isOnTop()) this.replaceScreen('BuyVipSuccess');
        },
        copy: withText('msg', (text) => void this.copy(text)),
      },
    };
  }

  private async copy(text: string) {
    try {
      await setText(text);
      this.showMsg('复制成功');
    } catch {
      this.showMsg('复制失败，请稍后再试');
    }
  }

  private leave = () => {
    if (this.isOnTop()) this.naviBack();
  };

  private askToStay = () => {
    const alert = this.owner?.buyVipIos?.current;
    if (alert && VipBuy.isShow()) alert.show();
    else this.leave();
  };

  override onNavigationStateChange(state: WebNavigation): void {
    super.onNavigationStateChange(state);
    const { url, title } = state;
    this.address = url;
    if (!title || title.includes('http') || title === this.title) return;
    this.title = title;
    this._refresh();
  }

  /** Answers whether the press was used up: the navigator closes the screen for the phone's back key. */
  onBack(fromBar = false): boolean {
    if (this.canGoBack && PAID_PAGES.test(this.address)) {
      // The owner's new data makes another address, by which the page knows the parent as a member.
      if (this.owner) return this.owner.refresh();
      this.visit++;
      this.canGoBack = false;
      return this.refreshNoLoading();
    }
    if (this.goBackInPage()) return true;
    if (fromBar) this.leave();
    return fromBar;
  }

  override async showShare(): Promise<void> {
    const { shareID, url } = this.param;
    let { share } = this;
    if (shareID) {
      const { result, data } = await this.askShareSetting();
      const setting = this.setting ?? data;
      if (result?.error !== 0 || !setting || this.hasLeft) return;
      share = promotedShare(setting, url);
    }
    this.openShare(pageCard(share, url, this.title || 'Venlora'));
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { url, hideHead, showShare } = this.param;
    return (
      <View style={styles.page}>
        {!hideHead && (
          <StickyBar
            title={this.title}
            hideShare={!showShare && this.setting?.has_s !== 1}
            onPress={(fromBar) => this.onBack(fromBar)}
            isSharing={this.isSharing}
            onPressShare={this.startShare}
          />
        )}
        <Fragment key={this.visit}>{this.renderWeb({ url })}</Fragment>
        {this.renderShareModal()}
        {this.props.children}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white } });
