/*
 * Shows the web page at the route's `url` over the full screen, with messages, history and sharing
 * taken from WebPage. Navigation events update `canGoBack`, which decides both the look of the
 * status bar and whether going back is a step inside the page. A share request from the page fills
 * `share`, and `showShare` turns that into the card which the share sheet reads.
 */
import { StyleSheet, View } from 'react-native';

import { SHARE_ICON } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { StatusBar } from '@/platform/screen';
import type { WebNavigation } from '@/platform/WebView';

import { withText, type PageActions } from './pageMessages';
import { WebPage, type WebPageParams } from './WebPage';

/** A page over the whole screen that brings its own navigation. */
export class NonNaviBrowser<Param extends WebPageParams = WebPageParams> extends WebPage<Param> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams: readonly string[] = ['url'];

  protected override didMount(): void {
    this.listenBack(this.onBack);
  }

  /**
   * True means that the page went one step back, false that it had no step left.
   */
  onBack = (): boolean => this.goBackInPage();

  protected override actions(): PageActions {
    // Only `own` is passed on and `any` stays unset, so `obey` finds no action here for a foreign
    // page.
    const { own } = super.actions();
    return { own: { ...own, onSkip: withText('scheme', (link) => this.naviByScheme(link)) } };
  }

  /** Light text over the first page, dark text over those behind it. */
  override onNavigationStateChange(state: WebNavigation): void {
    // The base stores `canGoBack` first, since `goBackInPage` relies on it.
    super.onNavigationStateChange(state);
    if (state.canGoBack) return this.statusBarBlackWhite();
    this.statusBarLight();
    if (this.isOnTop()) StatusBar.setStyle('light-content', true);
  }

  override showShare(): void {
    const { title, desc, url } = this.share;
    this.openShare({
      type: 'news',
      title,
      description: desc,
      thumbImage: SHARE_ICON,
      webpageUrl: url,
      action: 'Browser',
    });
  }

  override renderPage() {
    return (
      <View style={styles.page}>
        {this.renderWeb({ url: this.param.url, wayBack: this.renderWayBack() })}
        {this.renderShareModal()}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white } });
