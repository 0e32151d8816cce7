/*
 * Shows the hot tags as pictures in a carousel that the user turns by hand. The block takes the
 * tags from its props, cuts them into pages and lets the carousel draw each page as a row. A tap
 * is logged under the tag's name and opens the page of that tag. Nothing is loaded here: the tags
 * arrive through the props when the owner has them.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { CycleImage } from '@/common/widgets/tabs/CycleImage';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { HotTag } from '../records';

/** What is much asked about just now. Its place is kept while that is awaited, or the questions would jump. */
export class HotQuestion extends Area<{ data?: HotTag[] }> {
  override renderArea() {
    const { data = [] } = this.props;
    // Undefined means still awaited and keeps the block with its title and height; an empty array
    // means there is nothing to show and removes it. The test must use the prop, as the local
    // default turns both into an empty array.
    if (this.props.data && !data.length) return null;
    // Five tags make pages of three and two, and those after the sixth are not shown. There are
    // two pages even when the second is empty.
    return (
      <View style={styles.block}>
        <Text style={styles.title}>热门问题</Text>
        <HotTagCarousel parent={this} data={[data.slice(0, 3), data.slice(3, 6)]} />
      </View>
    );
  }
}

/** Two pages of three tags. */
class HotTagCarousel extends CycleImage<HotTag[]> {
  /**
   * The inherited settings are spread first, so that the ones written here win.
   */
  override selfProps() {
    return {
      ...super.selfProps(),
      autoplay: false,
      dotStyle: styles.dot,
      activeDotStyle: [styles.dot, styles.activeDot],
      paginationBottom: 0,
      style: styles.carousel,
    };
  }

  private open({ id: tagID, name }: HotTag) {
    GA.event('question', 'EVENT_CLICK_HOT_QUESTIONVIEW', name);
    this.naviTo('HotDetail', { tagID });
  }

  override renderOne(tags: HotTag[]) {
    return (
      <View style={styles.tags}>
        {tags.map((tag) => (
          <TouchableOpacity
            key={tag.id}
            activeOpacity={0.8}
            accessibilityRole="button"
            accessibilityLabel={tag.name}
            onPress={() => this.open(tag)}
          >
            <CacheImage source={{ uri: tag.img }} style={styles.picture} />
          </TouchableOpacity>
        ))}
      </View>
    );
  }
}

/**
 * A third of what remains after two side paddings of 16 and two gaps of 12, together 56. On a
 * screen 375 wide that is 319 / 3, about 106, and the height derived from it is about 56.
 */
const WIDTH = (Variable.wWdith - 56) / 3;
/**
 * The shorter side of the screen, so the carousel's height is the same whichever way the device
 * was held: 375 gives (375 - 32) × 76 / 343 = 76.
 */
const side = Math.min(Variable.wWdith, Variable.wHeight);

const styles = StyleSheet.create({
  block: {
    paddingTop: 14,
    paddingBottom: 6,
    borderBottomWidth: 8,
    borderBottomColor: Variable.background_new,
    backgroundColor: Variable.white,
  },
  title: {
    marginHorizontal: 16,
    marginBottom: 12,
    fontSize: Variable.font17,
    fontWeight: '600',
    color: Variable.black_five,
  },
  carousel: { height: ((side - 32) * 76) / 343 },
  dot: { width: 6, height: 6, borderRadius: 3, margin: 3, backgroundColor: '#DEDEDE' },
  activeDot: { backgroundColor: Colour.accent },
  tags: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  picture: { width: WIDTH, height: (WIDTH * 56) / 106, borderRadius: 6, overflow: 'hidden' },
});
