/*
 * Lists the topics page by page under a banner and opens the one that is tapped. The page class
 * only asks for a page and picks the rows out of the reply; TopicList draws them and reads the
 * loaded rows through its owner to choose between the usual end and an empty notice.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { KitTopic, TopicList as Reply } from './records';

/** All topics of the parenting kits. */
export class Topic extends PagedPage<KitTopic, Reply> {
  static override navigationOptions = Page.SubNaviHeader('育儿话题');

  override askPage(page: number, per: number) {
    return this.query<Reply>('/column/v1/silk_topic_list', { page, per });
  }

  /**
   * A missing reply gives undefined rather than an empty list, so callers must accept both.
   */
  override rowsOf(reply: Reply | undefined) {
    return reply?.topic;
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return <TopicList parent={this} />;
  }
}

class TopicList extends PagedList<KitTopic> {
  /**
   * The style comes after the spread and so replaces whatever style the inherited props hold.
   */
  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: Variable.background_new } };
  }

  override renderHeader() {
    return <Image source={Images.pic_kit_topics} style={styles.banner} />;
  }

  override renderSeparator() {
    // The gap between cards is their own top margin of 12.
    return null;
  }

  protected override renderEnd() {
    // No rows yet and an empty list are treated alike: both show the notice.
    return this.owner.dataList?.length ? (
      super.renderEnd()
    ) : (
      <Empty desc="暂无话题" backgroundColor={Variable.background_new} />
    );
  }

  /**
   * The topic's id travels as tid, the param that Question requires. The name and fromPage go into
   * that screen's view report.
   */
  private open({ id: tid, name }: KitTopic) {
    const fromPage = '育儿锦囊全部话题列表页--点击任意话题';
    this.naviTo('Question', { tid, name, fromPage });
  }

  override renderRow({ item }: ListRow<KitTopic>) {
    return (
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.open(item)}
      >
        <CacheImage source={{ uri: item.image }} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {item.name}
          </Text>
          <Text style={styles.about} numberOfLines={1}>
            {item.introduction}
          </Text>
          <Text style={styles.views}>{`${item.views}次浏览`}</Text>
        </View>
        <IconFont name="RightArrow" size={14} color={Variable.pinkish_grey} />
      </TouchableOpacity>
    );
  }
}

/**
 * The banner keeps a ratio of 1125 to 435: a width of 375 gives a height of 145.
 */
const styles = StyleSheet.create({
  banner: { width: Variable.wWdith, height: (Variable.wWdith * 435) / 1125 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    marginHorizontal: 16,
    padding: 14,
    borderRadius: 10,
    backgroundColor: Variable.white,
  },
  picture: { width: 64, height: 64, borderRadius: 8, overflow: 'hidden' },
  texts: { flex: 1, marginHorizontal: 12, gap: 5 },
  name: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  about: { fontSize: Variable.font13, color: Variable.dark_grey },
  views: { fontSize: Variable.font12, color: Variable.warm_grey },
});
