import { useState, type ReactElement, type ReactNode } from 'react';
import { TabView } from 'react-native-tab-view';

import { Variable } from '@/design/Variable';

type Props = {
  tabs: { name: string; render: () => ReactNode }[];
  initialPage?: number;
  /** Draws the bar, as a rule a `ScrollableTabBar`, with what it is given. */
  renderTabBar: (bar: { activeTab: number; goToPage: (index: number) => void }) => ReactElement;
  onChangeTab?: (index: number) => void;
};

/** Pages side by side that the user swipes or picks in a bar. A page is built when it is first shown. */
export function SwipeTabs({ tabs, initialPage = 0, renderTabBar, onChangeTab }: Props) {
  const [activeTab, setActiveTab] = useState(initialPage);

  const goToPage = (index: number) => {
    if (index === activeTab || !tabs[index]) return;
    setActiveTab(index);
    onChangeTab?.(index);
  };

  return (
    <TabView
      lazy
      navigationState={{ index: activeTab, routes: tabs.map(({ name }) => ({ key: name })) }}
      renderScene={({ route }) => tabs.find(({ name }) => name === route.key)?.render()}
      renderTabBar={() => renderTabBar({ activeTab, goToPage })}
      onIndexChange={goToPage}
      initialLayout={{ width: Variable.wWdith }}
    />
  );
}
