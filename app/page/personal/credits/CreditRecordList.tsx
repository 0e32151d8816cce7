/*
 * Shows the credit records page by page, beneath a header with the current sum, the tasks and the
 * top of the records' card. The sum and the tasks come from the `summary` prop, while the rows
 * come from the paged list's own data. Taps on tasks pass through a short timer before they
 * navigate; the help and shop buttons act at once.
 */
import { Image, ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import type { Done } from '@/common/widgets/lists/PagedPage';
import { Button } from '@/common/widgets/parts/Button';
import { Empty } from '@/common/widgets/parts/Empty';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { CreditRecordRow } from './CreditRecordRow';
import { CreditTasks } from './CreditTasks';
import type { CreditRecord, CreditSummary, TaskButton } from './records';
import { shopAddress } from './shopAddress';

/** Two quick taps lead where the second one wants to go. */
const SETTLE_MS = 100;

export class CreditRecordList extends PagedList<CreditRecord, { summary: CreditSummary }> {
  /**
   * The navigation still waiting, if any. Clearing it when it is undefined or has already run does
   * nothing.
   */
  private opening?: ReturnType<typeof setTimeout>;

  protected override willMount() {
    // Reads the field only on leaving, so it stops the latest timer; otherwise a tap just before
    // would still navigate afterwards.
    this.whenLeaving(() => clearTimeout(this.opening));
  }

  override selfProps() {
    // The threshold is a share of the visible length: with 700 in view, the next page is asked for
    // within 21 of the end. The style replaces an inherited one rather than adding to it.
    return { ...super.selfProps(), onEndReachedThreshold: 0.03, style: styles.list };
  }

  override loadNextPage(done?: Done) {
    if (!this.isLastPage()) super.loadNextPage(done);
  }

  /**
   * Each tap cancels the one before. With taps at 0 and 60 ms the first never navigates, and the
   * second does so at about 160 ms. A task without `dest_id` passes an empty id, and an action
   * other than these two leads nowhere.
   */
  onNavi = ({ action, dest_id: id = '' }: TaskButton): void => {
    clearTimeout(this.opening);
    this.opening = setTimeout(() => {
      if (action === 'day_sign') this.naviTo('DayDetail', { id });
      if (action === 'week_share') this.naviTo('WeekShare');
    }, SETTLE_MS);
  };

  private openShop = () => {
    // Asked for before the shop opens, as credits may be spent there.
    this.noticePageRefresh('CreditsHome');
    this.naviTo('Browser', { url: shopAddress('my_credit') });
  };

  override renderSeparator() {
    return null;
  }

  /** The top of the records' card belongs to it, since that lies over the picture when there is no task. */
  override renderHeader() {
    const { grade, list } = this.props.summary;
    const tasks = list ?? [];
    // A boolean rather than the length, because `0 && ...` would hand a bare 0 to React Native to
    // draw outside a `Text`.
    const hasTasks = tasks.length > 0;
    // True both before there is data and when there are no rows. With rows the card's lower
    // corners are square so that the rows continue it; without, it is closed with round ones
    // around the notice.
    const isEmpty = !this.getData()?.length;
    // The first card is pulled up over the picture by a negative margin: the tasks by 67, or, when
    // there are none, the records by 62. Below the tasks the records' card keeps a gap of 12.
    return (
      <>
        {this.renderSum(grade)}
        {hasTasks && (
          <View style={[styles.card, styles.tasks]}>
            <Text style={styles.title}>积分任务</Text>
            <CreditTasks tasks={tasks} onPress={this.onNavi} />
          </View>
        )}
        <View
          style={[styles.card, hasTasks ? styles.below : styles.over, !isEmpty && styles.openCard]}
        >
          <Text style={styles.title}>我的积分记录</Text>
          {isEmpty && (
            <View style={styles.empty}>
              <Empty desc="暂无积分" topNum={4} />
            </View>
          )}
        </View>
      </>
    );
  }

  private renderSum(grade: number) {
    return (
      <ImageBackground source={Images.pic_credits_header} style={styles.header}>
        <View style={styles.sum}>
          <View>
            <TouchableOpacity
              style={styles.caption}
              hitSlop={10}
              accessibilityRole="button"
              onPress={() => this.naviTo('GrowCredits')}
            >
              <Text style={styles.captionText}>当前可用</Text>
              <IconFont name="Help" size={20} color={Variable.white} />
            </TouchableOpacity>
            <Text style={styles.grade}>{grade}</Text>
          </View>
          <Button
            text="立即兑换"
            small
            color={Variable.white}
            style={styles.exchange}
            textStyle={styles.exchangeText}
            onPress={this.openShop}
          />
        </View>
      </ImageBackground>
    );
  }

  override renderRow({ item }: ListRow<CreditRecord>) {
    return <CreditRecordRow record={item} />;
  }

  /**
   * The part from `renderEnd` is left out once the last page is reached; the logo stays.
   */
  override renderFooter() {
    return (
      <>
        {!this.isLastPage() && this.renderEnd()}
        <Image source={Images.footer_logo} style={styles.logo} />
      </>
    );
  }
}

const WIDTH = Variable.wWdith;
/**
 * At a width of 375 the logo is 375 - 133 = 242 wide and 242 * 88 / 484 = 44 high.
 */
const LOGO = WIDTH - 2 * 66.5;

/**
 * At the same width the header is 375 * 555 / 1125 = 185 high. The sum's top margin shrinks with
 * the scale but does not grow: 0.85 gives 27.2, while 1.2 still gives 32.
 */
const styles = StyleSheet.create({
  list: { backgroundColor: Variable.background_new },
  header: { width: WIDTH, height: (WIDTH * 555) / 1125 },
  sum: {
    width: WIDTH - 60,
    height: 60,
    // On small phones the cards reach higher.
    marginTop: 32 * Math.min(Variable.scaleW, 1),
    marginLeft: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  captionText: { fontSize: Variable.font16, color: Variable.white },
  grade: {
    fontSize: Variable.font36,
    lineHeight: 38,
    fontWeight: '500',
    color: Variable.white,
  },
  exchange: { width: 80, height: 26, paddingHorizontal: 0 },
  exchangeText: {
    fontSize: Variable.font12,
    fontWeight: '500',
    color: Variable.light_oragge,
  },
  card: {
    marginHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Variable.white,
  },
  openCard: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  tasks: { marginTop: -67 },
  below: { marginTop: 12 },
  over: { marginTop: -62 },
  title: {
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 8,
    fontSize: Variable.font17,
    fontWeight: '500',
    color: '#151515',
  },
  empty: { paddingBottom: 24 },
  logo: { width: LOGO, height: (LOGO * 88) / 484, marginVertical: 12, alignSelf: 'center' },
});
