/*
 * Shows a strip of expert cards that scrolls sideways, under a heading with a button to the full
 * list. The page hands in the experts, and the block renders nothing when there are none. A press
 * on a card reports the expert's name and opens that expert's introduction. A list long enough to
 * fill the strip gets a closing card, which leads to the same full list as the button in the
 * heading.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { MoreButton } from '@/common/widgets/parts/MoreButton';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ExpertProfile } from '../records';

/**
 * Both the limit of the strip and the length from which the closing card appears. Seven experts
 * give five cards and the closing one, five give the same, and four give four cards without it.
 */
const MOST = 5;

/** Some of the experts who answer, and the way to all of them. */
export class ExpertGroup extends Area<{ experts: ExpertProfile[] }> {
  /**
   * Shared by the heading's button and the closing card, so both lead to the same place.
   */
  private openAll = () => this.naviTo('ExpertList');

  /**
   * Takes the whole profile, because the event is reported by name while the page is opened by id.
   */
  private open({ id, name }: ExpertProfile) {
    GA.event('expert', 'EVENT_CLICK_EXPERTS_EXPERTVIEW', name);
    this.naviTo('ExpertIntro', { id });
  }

  /**
   * The early return also drops the heading and the thick lower border, so an empty list leaves no
   * gap in the page.
   */
  override renderArea() {
    const { experts } = this.props;
    if (!experts.length) return null;
    return (
      <View style={styles.block}>
        <View style={styles.head}>
          <Text style={styles.title}>来自知名学府的儿童教育专家</Text>
          <MoreButton onPress={this.openAll} />
        </View>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {experts.slice(0, MOST).map((expert) => this.renderExpert(expert))}
          {experts.length >= MOST && this.renderAll()}
        </ScrollView>
      </View>
    );
  }

  /**
   * Takes at most the first two entries of `desc_l`; with three, the last is not shown. A missing
   * list becomes an empty one, so both are undefined and their lines are left out. The first may
   * fill one line, the second two.
   */
  private renderExpert(expert: ExpertProfile) {
    const { id, avatar, name, desc_l: [first, second] = [] } = expert;
    return (
      <TouchableOpacity
        key={id}
        style={styles.card}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.open(expert)}
      >
        <Avatar uri={avatar} style={styles.avatar} />
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        {first ? (
          <Text style={styles.line} numberOfLines={1}>
            {first}
          </Text>
        ) : null}
        {second ? (
          <Text style={styles.line} numberOfLines={2}>
            {second}
          </Text>
        ) : null}
      </TouchableOpacity>
    );
  }

  /**
   * Uses the card style of the experts, centred by `all`, so that it stands in the strip as one
   * more card of the same width.
   */
  private renderAll() {
    return (
      <TouchableOpacity
        style={[styles.card, styles.all]}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.openAll}
      >
        <Text style={styles.name}>查看更多</Text>
        <View style={styles.more}>
          <Text style={styles.line}>教育专家</Text>
          <IconFont name="RightArrow" size={10} color={Variable.warm_grey} />
        </View>
      </TouchableOpacity>
    );
  }
}

/**
 * The fixed card width makes long names and lines end in an ellipsis instead of widening the card.
 */
const styles = StyleSheet.create({
  block: {
    paddingVertical: 16,
    borderBottomWidth: 8,
    borderBottomColor: Variable.background_new,
    backgroundColor: Variable.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  title: { flex: 1, fontSize: Variable.font17, fontWeight: '600', color: Variable.black_five },
  more: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  strip: { gap: 10, paddingTop: 14, paddingHorizontal: 16 },
  card: {
    width: 116,
    alignItems: 'center',
    paddingVertical: 14,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: Variable.background_new,
  },
  all: { justifyContent: 'center' },
  avatar: { width: 52, height: 52, borderRadius: 26, overflow: 'hidden', marginBottom: 8 },
  name: {
    marginBottom: 4,
    fontSize: Variable.font15,
    lineHeight: 21,
    fontWeight: '600',
    color: Variable.black_five,
  },
  line: {
    fontSize: Variable.font12,
    lineHeight: 17,
    textAlign: 'center',
    color: Variable.warm_grey,
  },
});
