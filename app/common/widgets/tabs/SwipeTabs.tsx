import {
  useLayoutEffect,
  useRef,
  useState,
  type PropsWithChildren,
  type ReactElement,
  type ReactNode,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';

import { TabInView } from '@/core/TabInView';

import { Pager } from './Pager';

type Tab = {
  /** Tells the tabs apart. */
  name: string;
  page: ReactNode;
  /** Built together with the bar, not only when it is first shown. */
  isBuiltAtOnce?: boolean;
};

/** What a bar is drawn with. */
type Bar = {
  activeTab: number;
  goToPage: (index: number) => void;
  /** The shown tab, with fractions while the user swipes. */
  progress: SharedValue<number>;
};

type Props = {
  tabs: Tab[];
  initialPage?: number;
  /** Draws the bar, as a rule a `TabBar` or a `ScrollableTabBar`, with what it is given. */
  renderTabBar: (bar: Bar) => ReactElement;
  onChangeTab?: (index: number) => void;
  /** Pages change by the bar alone, and at once. */
  isStill?: boolean;
  /** Stands in the page of other tabs, to which a swipe beyond its own ends belongs. */
  isInner?: boolean;
};

/**
 * Pages side by side that the user swipes or picks in a bar. A page is built when it is first shown,
 * and going from one to another redraws none of them.
 */
export function SwipeTabs({
  tabs,
  initialPage = 0,
  renderTabBar,
  onChangeTab,
  isStill,
  isInner,
}: Props) {
  const [chosenTab, setChosenTab] = useState(initialPage);
  const activeTab = Math.min(chosenTab, tabs.length - 1);
  const [seen, setSeen] = useState<string[]>([]);
  const progress = useSharedValue(activeTab);

  const goToPage = (index: number) => {
    const tab = tabs[index];
    if (index === activeTab || !tab) return;
    setChosenTab(index);
    setSeen((names) => [...names, tabs[activeTab]!.name]);
    onChangeTab?.(index);
  };

  return (
    <View style={styles.fill}>
      {renderTabBar({ activeTab, goToPage, progress })}
      <Pager
        style={styles.fill}
        index={activeTab}
        progress={progress}
        onTurn={goToPage}
        isStill={isStill}
        isInner={isInner}
        pages={tabs.map(({ name, page, isBuiltAtOnce }, index) => (
          <View key={name} style={styles.fill} aria-hidden={index !== activeTab}>
            {(isBuiltAtOnce || index === activeTab || seen.includes(name)) && (
              <TabPage isInView={index === activeTab}>{page}</TabPage>
            )}
          </View>
        ))}
      />
    </View>
  );
}

/** The page asks whether it is in view: to be told would draw it anew. */
function TabPage({ isInView, children }: PropsWithChildren<{ isInView: boolean }>) {
  const latest = useRef(isInView);
  const [ask] = useState(() => () => latest.current);
  useLayoutEffect(() => {
    latest.current = isInView;
  }, [isInView]);
  return <TabInView value={ask}>{children}</TabInView>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
