/*
 * Draws one course pack as a row, the cover on the left and the name, description, counts and tags
 * on the right, and opens the pack's page on a tap. What it shows comes from the `data` prop, and
 * a pack marked as hidden draws nothing. The card keeps no state of its own; whoever places it
 * decides with `isRecord` whether a tap is also reported.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { HotCoursePack } from '../records';

type Props = {
  data: HotCoursePack;
  /** Counts the taps. */
  isRecord?: boolean;
};

/**
 * Compared strictly with is_public, so a pack with another value, or with none, is still drawn.
 */
const HIDDEN = -1;

export class CoursePackCard extends Area<Props> {
  /**
   * The id comes from the drawing that was tapped, while the name for the report is read from the
   * props at the moment of the tap.
   */
  private onPress = (courseBagId: number) => {
    const { data, isRecord } = this.props;
    if (isRecord) GA.event('EVENT_CLICK_HOME_PACK', 'pack', data.name);
    this.naviTo('CourseBagDetail', { courseBagId, fromPage: '首页-成长专栏栏目' });
  };

  override renderArea() {
    const { id, name, desc, banner, is_public, buy_num, chapter_num } = this.props.data;
    if (is_public === HIDDEN) return null;
    return (
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.onPress(id)}
      >
        <CacheImage source={{ uri: banner }} style={styles.cover} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {name}
          </Text>
          <Text style={styles.desc} numberOfLines={1}>
            {desc}
          </Text>
          <Text style={styles.counts} numberOfLines={1}>
            {buy_num}人已学习 共<Text style={styles.number}>{chapter_num}</Text>讲
          </Text>
          {this.renderTags()}
        </View>
      </TouchableOpacity>
    );
  }

  /**
   * Takes at most the first two keywords; without any, the row holds the trial mark alone or stays
   * empty. The words serve as keys, so they have to differ within a pack. The ternary matters for
   * a 0 in is_trial: with && the bare number would land in a View, where React Native allows no
   * text.
   */
  private renderTags() {
    const { keyword, is_trial } = this.props.data;
    return (
      <View style={styles.tags}>
        {keyword?.slice(0, 2).map((word) => (
          <Text key={word} style={styles.tag} numberOfLines={1}>
            {word}
          </Text>
        ))}
        {is_trial ? <Text style={[styles.tag, styles.trial]}>可试听</Text> : null}
      </View>
    );
  }
}

/**
 * The 168 in `texts` is made of the cover's 100, the gap of 12 and the padding of 16 on either
 * side, 144 in all, and leaves 24 for what surrounds the card. A page 375 wide gives the texts
 * 207.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, marginBottom: 16 },
  cover: { width: 100, height: 120, borderRadius: 8 },
  texts: { width: Variable.wWdith - 168 },
  name: {
    fontSize: Variable.font15,
    lineHeight: 21,
    fontWeight: '500',
    color: Variable.black_five,
  },
  desc: { marginTop: 4, fontSize: Variable.font12, lineHeight: 17, color: Variable.basalt_grey },
  counts: { marginTop: 6, fontSize: Variable.font12, lineHeight: 17, color: Variable.basalt_grey },
  number: { color: Variable.light_oragge },
  tags: { flexDirection: 'row', gap: 6, marginTop: 'auto' },
  tag: {
    flexShrink: 1,
    paddingHorizontal: 6,
    borderRadius: 9,
    fontSize: Variable.font10,
    lineHeight: 18,
    color: Variable.dark_grey,
    backgroundColor: Variable.background_normal,
    overflow: 'hidden',
  },
  trial: {
    flexShrink: 0,
    marginLeft: 'auto',
    color: Variable.light_oragge,
    backgroundColor: Colour.brandTint,
  },
});
