/*
 * Shows the first video of the feed's tips as a card with cover, name and length. The title's
 * "more" button leads to the whole list, while the card opens the video it shows. Both go through
 * the navigation inherited from `Area`, and nothing is stored between renders.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Format } from '@/common/util/Format';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { FeaturedTip } from '../records';
import { cardStyles } from './cardStyles';
import type { SectionProps } from './SectionProps';
import { SectionTitle } from './SectionTitle';

/** One of the short videos, as a way to all of them. */
export class HomeRaise extends Area<SectionProps> {
  override renderArea() {
    // A missing list and an empty one both leave `tip` undefined, so the next line covers both
    // cases.
    const [tip] = this.props.feed.tips ?? [];
    if (!tip) return null;
    return (
      <View style={cardStyles.section}>
        <SectionTitle title="Orlesk小知识" onPressMore={this.openAll} />
        <View style={cardStyles.card}>{this.renderItemNew(tip)}</View>
      </View>
    );
  }

  private renderItemNew(tip: FeaturedTip) {
    return (
      <TouchableOpacity
        style={styles.tip}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.onPressItem(tip)}
      >
        <View>
          <CacheImage source={{ uri: tip.thumb }} style={styles.cover} />
          <Image source={Images.icon_videoplay} style={styles.play} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {tip.name}
          </Text>
          <Text style={styles.length}>{`时长  ${Format.formatTime(tip.seconds)}`}</Text>
          <Text style={styles.watch}>立即观看</Text>
        </View>
      </TouchableOpacity>
    );
  }

  private openAll = () => this.naviTo('RaiseKnowLedge');

  /**
   * Passes `time_online` along with the id, under the same name that the feed uses, while the id
   * is renamed to `tipID`.
   */
  private onPressItem = ({ id, time_online }: FeaturedTip) =>
    this.naviTo('RaiseVideoHome', { tipID: id, time_online });
}

/**
 * Half of what remains after 66. On a screen 375 wide the cover is 154.5 by about 94.3; with
 * margins, padding and the gap taken off, 152.5 is left for the texts.
 */
const width = (Variable.wWdith - 66) / 2;

/**
 * The texts stretch to the cover's height, so the automatic top margin pushes the `watch` label to
 * the bottom. Its hidden overflow makes the rounded corners cut the background on iOS too.
 */
const styles = StyleSheet.create({
  tip: { flexDirection: 'row', padding: 16 },
  cover: { width, height: (width * 94) / 154, borderRadius: 6 },
  play: { position: 'absolute', left: 8, bottom: 8, width: 24, height: 24 },
  texts: { flex: 1, marginLeft: 12 },
  name: {
    fontSize: Variable.font14,
    lineHeight: 20,
    fontWeight: '500',
    color: Variable.black_five,
  },
  length: { marginTop: 4, fontSize: Variable.font12, color: Variable.basalt_grey },
  watch: {
    alignSelf: 'flex-end',
    marginTop: 'auto',
    paddingHorizontal: 10,
    borderRadius: 12,
    fontSize: Variable.font12,
    lineHeight: 24,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
    overflow: 'hidden',
  },
});
