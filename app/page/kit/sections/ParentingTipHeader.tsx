/*
 * Heads a list of kits with a banner, a search entry, up to four hot topics and the switch between
 * two orders. The topics are loaded once the header is mounted and kept here, where an event from
 * an opened topic raises its views without another request. The chosen order isn't kept here: a
 * tap reports it through onChangeType, and the highlight follows the orderType that the parent
 * passes back.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

import type { KitTopic, TopicList } from '../records';
import { OrderType } from '../rules';

type Props = {
  orderType: OrderType;
  /**
   * 'knowledge' selects the short banner; without it the tall one is shown.
   */
  form?: 'knowledge';
  onChangeType: (order: OrderType) => void;
};

/** Topics in the header. */
const SHOWN = 4;
/**
 * Drawn in this order. The label is also what the report of a tap carries, so rewording it changes
 * the reported tab name.
 */
const ORDERS = [
  { order: OrderType.HOT, label: '最热' },
  { order: OrderType.NEW, label: '最新' },
];

/** Leads to the search, to the topics that are read most, and changes the order. */
export class ParentingTipHeader extends Area<Props> {
  /** Empty cells keep the place of those that aren't there yet. */
  private topics: (KitTopic | undefined)[] = Array.from({ length: SHOWN });

  protected override didMount() {
    void this.loadCallback();
    // A topic that was opened has one more reader.
    this.listen('ViewNums', (id) => {
      // Both ids are compared as text because a screen's tid may be a number or a string: 7 and
      // '7' are the same topic. The empty cells are skipped. The count is changed in place, so
      // nothing shows until the refresh.
      for (const topic of this.topics) if (topic && String(topic.id) === String(id)) topic.views++;
      this._refresh();
    });
  }

  /**
   * A refused request leaves the four empty cells standing. A successful reply without a list
   * replaces them with nothing, and the row of topics collapses.
   */
  private async loadCallback() {
    const { result, data } = await this.query<TopicList>('/column/v1/silk_hot_topic');
    if (result?.error !== 0) return;
    this.topics = data?.topic ?? [];
    this._refresh();
  }

  private search = () => {
    Analytics.track('click_search_button', { click_search_button_page: '育儿锦囊主页-搜索' });
    this.naviTo('Search');
  };

  private handleStatus(order: OrderType, kits_son_tab_name: string) {
    this.props.onChangeType(order);
    Analytics.track('click_son_tab', { kits_son_tab_name });
  }

  /**
   * Question requires the id under the name tid; the name and fromPage serve its view report.
   */
  private openTopic({ id: tid, name }: KitTopic) {
    this.naviTo('Question', {
      tid,
      name,
      fromPage: '育儿锦囊主页--热门话题区--点击任意话题',
    });
  }

  /**
   * The banner's height follows its picture: at a width of 375 the short one is 144 high and the
   * tall one 230. The reply may hold more topics than fit, so only the first four are drawn.
   */
  override renderArea() {
    const isTab = this.props.form === 'knowledge';
    return (
      <View>
        <Image
          source={isTab ? Images.pic_kit_banner_short : Images.pic_kit_banner}
          style={[styles.banner, { height: (WIDTH * (isTab ? 432 : 690)) / 1125 }]}
        />
        <TouchableOpacity
          style={styles.search}
          activeOpacity={0.8}
          accessibilityRole="search"
          onPress={this.search}
        >
          <IconFont name="NewSearch" size={18} color={Variable.basalt_grey} />
          <Text style={styles.hint}>搜索您感兴趣的问题</Text>
        </TouchableOpacity>
        <View style={styles.head}>
          <Text style={styles.heading}>热门话题</Text>
          <TouchableOpacity
            style={styles.more}
            hitSlop={8}
            accessibilityRole="button"
            onPress={() => this.naviTo('Topic')}
          >
            <Text style={styles.moreText}>更多</Text>
            <IconFont name="RightArrow" size={12} color={Variable.warm_grey} />
          </TouchableOpacity>
        </View>
        <View style={styles.topics}>{this.topics.slice(0, SHOWN).map(this.renderItem)}</View>
        <View style={styles.head}>
          <Text style={styles.heading}>全部锦囊</Text>
          <View style={styles.orders}>{ORDERS.map(this.renderOrder)}</View>
        </View>
      </View>
    );
  }

  /**
   * An empty cell has the same style as a filled one, so what lies below doesn't move when the
   * topics arrive. It has no id yet and takes its place as key.
   */
  private renderItem = (topic: KitTopic | undefined, place: number) => {
    if (!topic) return <View key={place} style={styles.topic} />;
    return (
      <TouchableOpacity
        key={topic.id}
        style={styles.topic}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.openTopic(topic)}
      >
        <CacheImage source={{ uri: topic.image }} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {topic.name}
          </Text>
          <Text style={styles.views}>{`${topic.views}次浏览`}</Text>
        </View>
      </TouchableOpacity>
    );
  };

  /**
   * An arrow function, as renderItem is, because map is given it unbound and it reads this.props.
   * The dividing line belongs to the second order, so the first has none on its left.
   */
  private renderOrder = ({ order, label }: (typeof ORDERS)[number], place: number) => {
    const isChosen = order === this.props.orderType;
    return (
      <TouchableOpacity
        key={order}
        style={[styles.order, place > 0 && styles.lined]}
        hitSlop={8}
        accessibilityRole="radio"
        aria-checked={isChosen}
        onPress={() => this.handleStatus(order, label)}
      >
        <Text style={[styles.orderText, isChosen && styles.chosen]}>{label}</Text>
      </TouchableOpacity>
    );
  };
}

/**
 * Declared below the class but read there only while rendering, when the module has already been
 * evaluated.
 */
const WIDTH = Variable.wWdith;

/**
 * Two topics fill a row: at a width of 375 each is 166 wide, and 2 × 166 + 11 for the gap + 32 for
 * the margins = 375. The search box's margin of -16 lets it overlap the lower edge of the banner.
 */
const styles = StyleSheet.create({
  banner: { width: WIDTH },
  search: {
    height: 48,
    marginTop: -16,
    marginHorizontal: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: Variable.white,
    boxShadow: '0 4px 14px rgba(40,37,37,0.08)',
  },
  hint: { fontSize: Variable.font14, color: Variable.basalt_grey },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 22,
    marginBottom: 12,
    marginHorizontal: 16,
  },
  heading: { fontSize: Variable.font18, fontWeight: '600', color: Variable.black_five },
  more: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  moreText: { fontSize: Variable.font13, color: Variable.warm_grey },
  topics: { flexDirection: 'row', flexWrap: 'wrap', gap: 11, marginHorizontal: 16 },
  topic: {
    width: (WIDTH - 43) / 2,
    height: 62,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  picture: { width: 38, height: 38, borderRadius: 6, overflow: 'hidden' },
  texts: { flex: 1, marginLeft: 10, gap: 4 },
  name: { fontSize: Variable.font14, fontWeight: '500', color: Variable.black_five },
  views: { fontSize: Variable.font11, color: Variable.warm_grey },
  orders: { flexDirection: 'row', alignItems: 'center' },
  order: { paddingHorizontal: 10 },
  lined: { borderLeftWidth: 1, borderLeftColor: Variable.pinkish_grey },
  orderText: { fontSize: Variable.font13, lineHeight: 14, color: Variable.warm_grey },
  chosen: { fontWeight: '600', color: Variable.light_oragge },
});
