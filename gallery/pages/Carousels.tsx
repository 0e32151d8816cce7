/*
 * Shows carousels and swipe tabs filled with coloured blocks or short texts. The default export
 * stacks subclasses of `CycleImage` and `CarouselView`, which say in `renderOne` how an item looks
 * and in `selfProps` what differs from the base. The named exports feed pages from `tabs` into
 * `SwipeTabs` and differ in the bar that `renderTabBar` returns.
 */
import { Component } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CarouselView } from '@/common/widgets/tabs/CarouselView';
import { ChoiceBar } from '@/common/widgets/tabs/ChoiceBar';
import { CycleImage } from '@/common/widgets/tabs/CycleImage';
import { ScrollableTabBar } from '@/common/widgets/tabs/ScrollableTabBar';
import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import { TabBar } from '@/common/widgets/tabs/TabBar';

const colours = ['#32aef5', '#ff904d', '#57be6a', '#eb5055'];

class Cards extends CarouselView<string> {
  override renderOne({ item, index }: { item: string; index: number }) {
    return (
      <View style={[styles.card, { backgroundColor: item }]}>
        <Text style={styles.number}>{index + 1}</Text>
      </View>
    );
  }
}

class Banners extends CycleImage<string> {
  /**
   * The inherited props come first, so that `style` alone is replaced and the base keeps its other
   * settings.
   */
  override selfProps() {
    return { ...super.selfProps(), style: styles.banner };
  }

  override renderOne(item: string, index: number) {
    return (
      <View style={[styles.bannerPage, { backgroundColor: item }]}>
        <Text style={styles.number}>{index + 1}</Text>
      </View>
    );
  }
}

/**
 * Turns the same base into a vertical ticker without dots. The third text repeats its phrase five
 * times to show that one line is kept.
 */
class Ticker extends CycleImage<string> {
  override selfProps() {
    return {
      ...super.selfProps(),
      horizontal: false,
      showsPagination: false,
      style: styles.ticker,
    };
  }

  override renderOne(item: string) {
    return <Text numberOfLines={1}>{item}</Text>;
  }
}

export default class Carousels extends Component {
  /**
   * The second `Banners` gets a single colour, the case in which there is no other page to move
   * to.
   */
  override render() {
    return (
      <View style={styles.page}>
        <Banners data={colours} />
        <Banners data={colours.slice(0, 1)} />
        <Ticker data={['本周课程：情绪管理', '本周课程：专注力', '本周课程：阅读'.repeat(5)]} />
        <Cards data={colours} />
      </View>
    );
  }
}

/**
 * Is called while a component renders, when `styles` at the end of the module is ready; a call at
 * module level up here would throw.
 */
const tabs = (names: string[]) =>
  names.map((name, index) => ({
    name,
    page: (
      <View style={[styles.bannerPage, { backgroundColor: colours[index] }]}>
        <Text style={styles.number}>{name}</Text>
      </View>
    ),
  }));

export const Tabs = () => (
  <SwipeTabs
    tabs={tabs(['锦囊', '小知识'])}
    renderTabBar={(bar) => (
      <ScrollableTabBar tabArray={[{ name: '锦囊' }, { name: '小知识' }]} {...bar} />
    )}
  />
);

/**
 * Feeds both the pages and the bar, so a position means the same tab in each.
 */
const questions = ['我的答疑', '我的提问', '专家'];

export const EvenTabs = () => (
  <SwipeTabs tabs={tabs(questions)} renderTabBar={(bar) => <TabBar names={questions} {...bar} />} />
);

const colleges = ['全部', '情绪', '好习惯', '入园', '探索', '亲子', '社交', '青春期'];

/**
 * `ChoiceBar` has prop names of its own, so the values from `SwipeTabs` are passed by hand instead
 * of being spread. The names double as ids and must therefore differ.
 */
export const ManyTabs = () => (
  <SwipeTabs
    tabs={tabs(colleges)}
    renderTabBar={({ activeTab, goToPage }) => (
      <ChoiceBar
        choices={colleges.map((name) => ({ id: name, name }))}
        active={activeTab}
        lineWidth={20}
        onChoose={goToPage}
      />
    )}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, backgroundColor: '#fff' },
  card: { flex: 1, margin: 9, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  number: { color: '#fff', fontSize: 40 },
  banner: { height: 90 },
  bannerPage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  ticker: { height: 20, marginHorizontal: 16 },
});
