/*
 * Spreads the results for one term over five tabs that can be swiped: a mix of everything, then
 * one tab for each source. `renderTab` gives every tab the same term and a ref that records it in
 * `opened`, which is how `renew` reaches them. The mixed tab gets `open` as well, to send the user
 * on to a single source.
 */
import { StyleSheet, View } from 'react-native';

import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import { TabBar } from '@/common/widgets/tabs/TabBar';
import { Area } from '@/core/Area';
import type { Refreshable } from '@/core/refreshRegistries';
import { Variable } from '@/design/Variable';

import type { ResultTabName } from '../records';
import { All } from './All';
import { SearchCourseTab, SearchKitTab, SearchLiveTab, SearchPackTab } from './tabs';

/**
 * The place in this array is the page index as well: `open` turns "Live" into 3. Moving an entry
 * moves the tab, its text and the jumps to it together.
 */
const TABS: { name: ResultTabName; text: string }[] = [
  { name: 'All', text: '全部' },
  { name: 'Course', text: '课程' },
  { name: 'Special', text: '专栏' },
  { name: 'Live', text: '讲座' },
  { name: 'ParentingTip', text: '育儿锦囊' },
];

/** What one search has found: a little of everything, and each source by itself. */
export class SearchResultArea extends Area<{ term: string }> {
  /**
   * Set each time the tab bar is drawn; before that, `open` does nothing.
   */
  private goToPage?: (index: number) => void;
  /** The tabs that the user has opened. */
  private opened = new Map<ResultTabName, Refreshable | null>();

  /** What was bought elsewhere has another price here now. */
  renew(): void {
    for (const tab of this.opened.values()) tab?.renew();
  }

  private open = (tab: ResultTabName) =>
    this.goToPage?.(TABS.findIndex(({ name }) => name === tab));

  private renderTab(name: ResultTabName) {
    const tab = {
      parent: this,
      term: this.props.term,
      // React calls this with null when a tab goes away, hence the `?.` in `renew`. `void` keeps
      // the map that `set` returns from becoming the result of the ref callback.
      ref: (page: Refreshable | null) => void this.opened.set(name, page),
    };
    if (name === 'Course') return <SearchCourseTab {...tab} />;
    if (name === 'Special') return <SearchPackTab {...tab} />;
    if (name === 'Live') return <SearchLiveTab {...tab} />;
    if (name === 'ParentingTip') return <SearchKitTab {...tab} />;
    return <All {...tab} onOpen={this.open} />;
  }

  override renderArea() {
    return (
      <View style={styles.area}>
        <SwipeTabs
          tabs={TABS.map(({ name }) => ({ name, page: this.renderTab(name) }))}
          renderTabBar={(bar) => {
            this.goToPage = bar.goToPage;
            return <TabBar names={TABS.map(({ text }) => text)} {...bar} />;
          }}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ area: { flex: 1, backgroundColor: Variable.white } });
