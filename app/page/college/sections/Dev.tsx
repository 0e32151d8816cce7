/*
 * Shows the ability topics as a column of cards with picture, name, description and two counts.
 * The list comes in through the props and nothing is kept here, so a new list simply redraws the
 * cards. A tap leads to the course list of that topic.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { AbilityTopic } from '../records';

/** The hot topics, each with its courses behind it. */
export class Dev extends Area<{ topics?: AbilityTopic[] }> {
  override renderArea() {
    const { topics } = this.props;
    // A missing and an empty list both give null. With `&&` in place of the choice, a length of 0
    // would itself be rendered, and React Native refuses a bare number outside a Text.
    return topics?.length ? <View style={styles.list}>{topics.map(this.renderTopic)}</View> : null;
  }

  /**
   * An arrow function, since map calls it without its object and naviTo needs `this`. An id of 0
   * or none opens the list with ctype 'base', any other id with 'dev'. Counts that are missing
   * show as 0.
   */
  private renderTopic = ({ id, thumb, name, desc, course_num, learned_num }: AbilityTopic) => (
    <TouchableOpacity
      key={id}
      style={styles.card}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={() => this.naviTo('LearnListDev', { id, ctype: id ? 'dev' : 'base' })}
    >
      <CacheImage source={{ uri: thumb }} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.desc} numberOfLines={1}>
          {desc}
        </Text>
        <View style={styles.counts}>
          <Text style={styles.count}>共 {course_num ?? 0} 门课</Text>
          <Text style={styles.count}>{learned_num ?? 0}人已学习</Text>
        </View>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16, gap: 12 },
  card: {
    flexDirection: 'row',
    padding: 12,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  picture: { width: 120, height: 73, borderRadius: 4 },
  texts: { flex: 1, marginLeft: 12, justifyContent: 'space-between' },
  name: {
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: '600',
    color: Variable.black_five,
  },
  desc: { fontSize: Variable.font12, lineHeight: 18, color: Variable.dark_grey },
  counts: { flexDirection: 'row', justifyContent: 'space-between' },
  count: { fontSize: Variable.font11, lineHeight: 16, color: Variable.basalt_grey },
});
