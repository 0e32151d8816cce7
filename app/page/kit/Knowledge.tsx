/*
 * Puts the kits and the short videos side by side as two tabs that can be swiped. The tab view
 * holds the pages, and the bar above it draws the names and reports presses. Changes of tab and
 * presses on the bar are tracked through separate callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { ScrollableTabBar } from '@/common/widgets/tabs/ScrollableTabBar';
import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { RaiseKnowledge } from '@/page/player/short/RaiseKnowLedge';
import { Analytics } from '@/platform/analytics';

import { ParentingTipTab } from './ParentingTipTab';

/**
 * Must keep the order of `pages`: `onChangeTab` looks the name up by index, and `onPressTab`
 * relies on the videos being at 1.
 */
const TABS = [{ name: '锦囊' }, { name: '小知识' }];

/** What parents read and watch in between: the kits and the short videos. */
export class Knowledge extends Page {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  /**
   * Built once for each instance, so every render hands over the same page elements.
   */
  private pages = [
    { name: 'kits', page: <ParentingTipTab parent={this} /> },
    { name: 'tips', page: <RaiseKnowledge parent={this} /> },
  ];

  private onChangeTab = (index: number) =>
    Analytics.track('click_knowledge_tab', { knowledge_son_tab_name: TABS[index]!.name });

  private onPressTab = (index: number) => {
    if (index !== 1) return;
    Analytics.track('click_the_lecture_button', { live_tab_source_location: '高级会员tab页面' });
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <SwipeTabs
          tabs={this.pages}
          onChangeTab={this.onChangeTab}
          renderTabBar={(bar) => (
            <ScrollableTabBar tabArray={TABS} onPressCallback={this.onPressTab} {...bar} />
          )}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Variable.barHeight, backgroundColor: Variable.white },
});
