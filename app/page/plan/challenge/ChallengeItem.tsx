/*
 * Draws one course of the challenge as a card with picture, names, state label and the reason it
 * was chosen. `learn_status` selects the label's text and colours from a small table. A press
 * anywhere on the card opens the course by its `id`; the card keeps no state of its own.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { ChallengeCourse } from './records';

const ORANGE = Colour.accent;
/**
 * Keyed by `learn_status`. The `undefined` in the type makes the compiler insist on a fallback for
 * a status that has no entry.
 */
const LABELS: Record<number, { text: string; color: string; ground: string } | undefined> = {
  2: { text: '挑战进行中', color: Variable.white, ground: ORANGE },
  3: { text: '已完成挑战', color: Variable.light_oragge, ground: 'rgba(255,153,91,0.1)' },
};
/**
 * The fallback look for a course not begun. It stands outside the table because several values may
 * mean that.
 */
const NEW = { text: '立即挑战', color: Variable.light_oragge, ground: Variable.white };

/** A course of the challenge. */
export class ChallengeItem extends Area<{ data: ChallengeCourse }> {
  override renderArea() {
    const { id, thumb, name, sub_name, desc, learn_status } = this.props.data;
    // Status 3 finds the finished label, while 1 has no entry and falls back to `NEW`. An
    // unfamiliar status therefore still gives a usable card.
    const { text, color, ground } = LABELS[learn_status] ?? NEW;
    return (
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.naviTo('LearnDetail', { courseID: id })}
      >
        <View style={styles.row}>
          <CacheImage source={{ uri: thumb }} style={styles.picture} />
          <View style={styles.texts}>
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <Text style={styles.more} numberOfLines={1}>
              {sub_name}
            </Text>
            <Text style={[styles.state, { color, backgroundColor: ground }]}>{text}</Text>
          </View>
        </View>
        <Text style={styles.reason}>{`挑战理由：${desc}`}</Text>
      </TouchableOpacity>
    );
  }
}

/**
 * The label sits at the bottom of its column: the row stretches the texts to at least the
 * picture's height of 84, and the automatic top margin takes up the free space. A line height of
 * 24 plus two borders of 1 makes it 26 high, so the radius of 13 gives fully round ends. Change
 * these together.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 140, height: 84, borderRadius: 8, overflow: 'hidden' },
  texts: { flex: 1 },
  name: { fontSize: Variable.font15, fontWeight: 'bold', color: Variable.black_three },
  more: { marginTop: 6, fontSize: Variable.font12, color: '#a5a5a5' },
  state: {
    width: 82,
    marginTop: 'auto',
    alignSelf: 'flex-end',
    lineHeight: 24,
    textAlign: 'center',
    borderWidth: 1,
    borderColor: ORANGE,
    borderRadius: 13,
    overflow: 'hidden',
    fontSize: Variable.font12,
  },
  reason: { marginTop: 10, fontSize: Variable.font13, lineHeight: 19, color: Variable.basalt_grey },
});
