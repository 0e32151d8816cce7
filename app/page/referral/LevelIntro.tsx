/*
 * Loads the rates of the levels and shows them as a table, above some hints and a footer that
 * opens the share popup. Names and medals are fixed here while the numbers come from the service,
 * and the two are joined by position alone. Without a single rate the error view is shown instead.
 */
import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { SpiritShare } from './poster/SpiritShare';
import type { BlueRate } from './records';
import { Footer } from './sections/Footer';
import { Hints } from './sections/Hints';

type Param = {
  /** Days since the user registered. */
  registerDay?: number | string;
};

/**
 * The order has to match that of the service's list: entry 0 is drawn with the first rate. A
 * change on one side only would put a name beside another level's numbers.
 */
const LEVELS = [
  { name: '初级', medal: Images.pic_blue_grade1 },
  { name: '中级', medal: Images.pic_blue_grade2 },
  { name: '高级', medal: Images.pic_blue_grade3 },
];

/** What a level of the referral programme takes, and which share of an income it earns. */
export class LevelIntro extends Page<Param, { list?: BlueRate[] } | undefined> {
  static override navigationOptions = Page.SubNaviHeader('说明');

  private shareModal = createRef<SpiritShare>();

  override loadRemoteData() {
    return { req: this.query<{ list?: BlueRate[] }>('/blue/rateinfo') };
  }

  /**
   * While the error view is shown the popup isn't mounted, and the ref is empty.
   */
  private onPressFooter = () => this.shareModal.current?.share(this.param.registerDay);

  override renderPage() {
    this.statusBarBlackWhite();
    const rates = this.data?.list;
    // The table is as long as the shorter of both lists: two rates give two rows, five still give
    // three, so `rates[place]!` finds a record in each row. A `condition` of 500000 is shown as
    // 500. A `value` of 0.29 times 100 is 28.999999999999996 in floating point, which the rounding
    // turns into 29%.
    if (!rates?.length) return this.renderErr();
    return (
      <View style={styles.page}>
        <ScrollView>
          <View style={styles.block}>
            <Text style={styles.title}>Quillet权益</Text>
            <View style={styles.row}>
              {['图标', '等级', '权益达到', '权益分成'].map((head) => (
                <Text key={head} style={[styles.cell, styles.head]}>
                  {head}
                </Text>
              ))}
            </View>
            {LEVELS.slice(0, rates.length).map(({ name, medal }, place) => (
              <View key={name} style={[styles.row, styles.level]}>
                <View style={styles.cell}>
                  <Image source={medal} style={styles.medal} />
                </View>
                <Text style={styles.cell}>{name}</Text>
                <Text style={styles.cell}>{Math.round(rates[place]!.condition / 1000)}</Text>
                <Text style={[styles.cell, styles.share]}>
                  {Math.round(100 * rates[place]!.value)}%
                </Text>
              </View>
            ))}
          </View>
          <Hints hints={HINTS} />
        </ScrollView>
        <Footer
          text="分享赚收益"
          icon="Share"
          iconAtEnd
          color={Variable.clear_blue_two}
          onPressFooter={this.onPressFooter}
        />
        <SpiritShare ref={this.shareModal} parent={this} />
      </View>
    );
  }
}

/**
 * These texts don't follow the service's answer: the three levels and the 500 are written out and
 * have to be changed by hand. Standing below the class is fine, as `renderPage` runs only after
 * the module has been evaluated.
 */
const HINTS = [
  '1. Quillet共分为3个等级；每个等级对应的权益分成比例不同；',
  '2. Quillet等级提升需要达到一定的所得权益，比如当个人所得权益达到500时，您的等级提升为中级；',
  '3. 每笔权益根据Quillet当前等级的分成比例计算。',
];

/**
 * Head and rows both use `cell` with `flex: 1`, four to a row, which keeps the columns in line
 * without fixed widths.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  block: {
    marginTop: 10,
    paddingTop: 16,
    paddingHorizontal: 15,
    backgroundColor: Variable.white,
  },
  title: {
    marginBottom: 12,
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  level: {
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Variable.light_grey,
  },
  cell: {
    flex: 1,
    alignItems: 'center',
    textAlign: 'center',
    fontSize: Variable.font15,
    color: Variable.black_five,
  },
  head: { paddingBottom: 10, fontSize: Variable.font13, color: Variable.basalt_grey },
  medal: { width: 70, height: 70 },
  share: { fontWeight: '600', color: Variable.light_oragge },
});
