import { StyleSheet, View } from 'react-native';

import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import { TabBar } from '@/common/widgets/tabs/TabBar';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { ResultTabName } from '../records';
import { All } from './All';
import { SearchCourseTab, SearchKitTab, SearchLiveTab, SearchPackTab } from './tabs';

const TABS: { name: ResultTabName; text: string }[] = [
  { name: 'All', text: '全部' },
  { name: 'Course', text: '课程' },
  { name: 'Special', text: '专栏' },
  { name: 'Live', text: '讲座' },
  { name: 'ParentingTip', text: '育儿锦囊' },
];

/** What one search has found: a little of everything, and each source by itself. */
export class SearchResultArea extends Area<{ term: string }> {
  private goToPage?: (index: number) => void;

  private open = (tab: ResultTabName) =>
    this.goToPage?.(TABS.findIndex(({ name }) => name === tab));

  private renderTab(name: ResultTabName) {
    const { term } = this.props;
    if (name === 'Course') return <SearchCourseTab parent={this} term={term} />;
    if (name === 'Special') return <SearchPackTab parent={this} term={term} />;
    if (name === 'Live') return <SearchLiveTab parent={this} term={term} />;
    if (name === 'ParentingTip') return <SearchKitTab parent={this} term={term} />;
    return <All parent={this} term={term} onOpen={this.open} />;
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
