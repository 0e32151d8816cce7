/*
 * Reuses the kits tab as a full screen and lays a title bar over it. Scroll events are passed to
 * the bar through a ref, so following the scroll needs no render of the list from here.
 */
import { createRef } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { PullTitleBar } from '@/common/widgets/bars/PullTitleBar';
import { Page } from '@/core/Page';

import { ParentingTipTab } from './ParentingTipTab';

/** The parenting kits as a screen of their own. */
export class ParentingTip extends ParentingTipTab {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * Overrides the inherited `'knowledge'`, so the list is drawn without its short banner.
   */
  protected override readonly form = undefined;
  private bar = createRef<KitListBar>();

  onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>): void =>
    this.bar.current?.follow(event);

  /**
   * The bar comes after the list so that it is drawn on top where the two overlap.
   */
  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        {super.renderPage()}
        <KitListBar ref={this.bar} parent={this} />
      </View>
    );
  }
}

class KitListBar extends PullTitleBar {
  protected override title() {
    return this.pullTop ? '育儿锦囊' : '';
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
