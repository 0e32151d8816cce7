/*
 * Shows the topics of `home.dev_ccate` as tiles, two to a row, after `DevData.getDevInfo` has
 * prepared them. The age group decides both the wording of the subtitle and what a press on the
 * growth keys does. Each tile hands its own topic to `onPressCate`, which picks the screen to
 * open.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { DevData } from '@/common/util/DevData';
import { Area } from '@/core/Area';
import { AgeGroup } from '@/core/stores/AgeGroup';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { CourseHomeData } from './records';
import { Section, type SectionProps } from './Section';

type Topic = NonNullable<CourseHomeData['dev_ccate']>[number];

/** The set of the ten growth keys, and the course that tells of them. */
const GROWTH_KEYS = 99;
const GROWTH_KEYS_COURSE = 5001;

/** The abilities that grow in children of this age. */
export class KeyAbility extends Area<SectionProps> {
  override renderArea() {
    const topics = this.props.home.dev_ccate;
    if (!topics?.length) return null;
    return (
      <Section
        title="父母必修 · 孩子能力培养课"
        subtitle={`孩子成长${AgeGroup.getAgeGroupCode() === 1 ? '9个' : '6大'}关键能力，每个父母都应知道`}
        onPressAll={() => this.naviTo('LearnHome')}
      >
        <View style={styles.topics}>{DevData.getDevInfo(topics).map(this.renderItem)}</View>
      </Section>
    );
  }

  /**
   * Id 99 stands apart from the other topics: it opens course 5001 for age code 1, and for another
   * age the press leads nowhere. A topic with id 0 goes to the list as 'base', one with id 7 as
   * 'dev'. `ctype` comes after the spread so that a field of that name in the topic can't replace
   * it.
   */
  private onPressCate(topic: Topic) {
    if (topic.id !== GROWTH_KEYS) {
      this.naviTo('LearnListDev', { ...topic, ctype: topic.id ? 'dev' : 'base' });
    } else if (AgeGroup.getAgeGroupCode() === 1) {
      this.naviTo('LearnDetail', { courseID: GROWTH_KEYS_COURSE });
    }
  }

  /**
   * An arrow property, because `map` gets it without its object and the press handler needs
   * `this`. `||` replaces an empty description as well as a missing one, while `??` fills in only
   * a missing number of learners.
   */
  private renderItem = (topic: Topic) => (
    <TouchableOpacity
      key={topic.id}
      style={styles.topic}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={() => this.onPressCate(topic)}
    >
      <Image source={topic.img} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {topic.name}
        </Text>
        <Text style={styles.desc} numberOfLines={1}>
          {topic.desc || '家长必看'}
        </Text>
        <Text style={styles.learners} numberOfLines={1}>
          {`已有${topic.num ?? 0}人学习 >`}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The 44 in a tile's width are two paddings of 16 and the gap of 12. On a screen 375 wide a tile
 * gets 165.5, and two with their gap fill the 343 between the paddings exactly, so the third
 * wraps.
 */
const styles = StyleSheet.create({
  topics: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 16 },
  topic: {
    width: (Variable.wWdith - 44) / 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  picture: { width: 60, height: 60 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 3 },
  name: { fontSize: Variable.font14, fontWeight: '500', color: Variable.black_five },
  desc: { fontSize: Variable.font11, color: Variable.basalt_grey },
  learners: {
    paddingHorizontal: 6,
    borderRadius: 8,
    fontSize: Variable.font10,
    lineHeight: 16,
    color: Variable.light_oragge,
    backgroundColor: Colour.brandTint,
    overflow: 'hidden',
  },
});
