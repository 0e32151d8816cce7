/*
 * Shows short videos as a two-column grid of posters and opens the feed at the one that is
 * pressed. The page class asks the service for the tips, fifteen at a time, and hands itself as
 * `parent` to the list, which draws the cards and the text at the end. A press is counted first
 * and then navigates with the tip's `id` and `time_online`, from which the feed builds its first
 * request. The tab and the separate screen differ only in header and background.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Empty } from '@/common/widgets/parts/Empty';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { KnowledgeTip, TipList } from './records';

/** The short videos, two in a row, as a tab of the knowledge screen. */
export class RaiseKnowledge extends PagedPage<KnowledgeTip, TipList> {
  override per = 15;
  protected backgroundColor = Variable.background_new;

  override askPage(page: number, per: number) {
    return this.query<TipList>('/column/v1/tips', { page, per });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // A missing list and one of length 0 both end here, so the grid is built only with at least
    // one tip.
    if (!this.dataList?.length) return <Empty desc="空" />;
    return (
      <View style={[styles.page, { backgroundColor: this.backgroundColor }]}>
        <KnowledgeList parent={this} isHideToast />
      </View>
    );
  }
}

/** The same as a screen of its own. */
export class RaiseKnowLedge extends RaiseKnowledge {
  static override navigationOptions = Page.SubNaviHeader('Orlesk小知识');
  protected override backgroundColor = Variable.white;
}

class KnowledgeList extends PagedList<KnowledgeTip> {
  /**
   * The base settings are spread first so that the ones below win; `undefined` takes out a
   * `refreshControl` the base may have set.
   */
  override selfProps() {
    return {
      ...super.selfProps(),
      numColumns: 2,
      contentContainerStyle: styles.rows,
      refreshControl: undefined,
    };
  }

  override renderSeparator() {
    return null;
  }

  protected override renderEnd() {
    if (!this.isLastPage()) return super.renderEnd();
    return <Text style={styles.end}>精彩内容持续更新中</Text>;
  }

  /**
   * With two cards in a row, odd indexes (1, 3, 5) are the right column. They align to the right
   * edge, so spare width falls between the cards.
   */
  override renderRow({ item, index }: ListRow<KnowledgeTip>) {
    return (
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityRole="button"
        style={[styles.card, index % 2 === 1 && styles.right]}
        onPress={() => this.naviItem(item)}
      >
        <CacheImage source={{ uri: item.thumb }} style={styles.picture} />
        <Image source={Images.icon_videoplay} style={styles.play} />
        <Text style={styles.name} numberOfLines={2}>
          {item.name}
        </Text>
      </TouchableOpacity>
    );
  }

  private naviItem({ id, name, time_online }: KnowledgeTip) {
    GA.event('EVENT_CLICK_LIST_SHORT_VIDEO', 'shortvideo', name);
    this.naviTo('RaiseVideoHome', { tipID: id, time_online });
  }
}

/**
 * Of the 51 taken off, 40 are the side padding of `rows` and 11 the gap: a screen 375 wide gives
 * cards of 162 by 99.
 */
const WIDTH = (Variable.wWdith - 51) / 2;
const HEIGHT = (WIDTH * 99) / 162;
const PLAY = 25 * Variable.scaleW;
/**
 * The name follows below the picture inside the same card, so the icon's `top` is reckoned from
 * HEIGHT: at a scale of 1 it is 99 - 25 - 8 = 66.
 */
const PLAY_MARGIN = 8 * Variable.scaleW;

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { paddingHorizontal: 20 },
  card: { width: WIDTH, marginTop: 16 },
  right: { alignSelf: 'flex-end' },
  picture: { width: WIDTH, height: HEIGHT, borderRadius: 7 },
  play: {
    position: 'absolute',
    left: PLAY_MARGIN,
    top: HEIGHT - PLAY - PLAY_MARGIN,
    width: PLAY,
    height: PLAY,
  },
  name: {
    minHeight: 40,
    marginTop: 8,
    fontSize: Variable.font14,
    lineHeight: 20,
    color: Variable.black_five,
  },
  end: {
    marginTop: 8,
    marginBottom: 80,
    textAlign: 'center',
    fontSize: Variable.font12,
    color: Variable.basalt_grey,
  },
});
