/*
 * Draws one course as a row that can be pressed: a picture with a play icon, the name, and a line
 * with length, learners and progress. The wording and colour of the progress come from learnState,
 * so they follow the shared rule.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { openCourse } from '@/common/util/courseEntry';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { CollegeCourse } from '../records';
import { learnState } from '../rules';

/** A course of a college, and how far the user is with it. */
export class CollegeCourseRow extends Area<{ data: CollegeCourse }> {
  /**
   * Reads the props at the press, so it opens the course that the row shows by then. The second
   * argument names the page the user came from.
   */
  private onPress = () => openCourse(this.props.data, { fromPage: '学院详情页' });

  override renderArea() {
    // The default of 0 stands in for undefined alone. With a duration of 9分钟 and 12 learners the
    // line reads 9分钟 | 12人已学; without a duration the bar goes too.
    const { thumb, name, duration, learned_num = 0, learn_status } = this.props.data;
    const { text, color } = learnState(learn_status);
    return (
      <TouchableOpacity
        style={styles.row}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        <CacheImage source={{ uri: thumb }} style={styles.picture} />
        <Image source={Images.icon_videoplay} style={styles.play} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {name}
          </Text>
          <View style={styles.line}>
            <Text style={styles.facts} numberOfLines={1}>
              {duration ? `${duration} | ` : ''}
              {learned_num}人已学
            </Text>
            <Text style={[styles.state, { color }]}>{text}</Text>
          </View>
        </View>
      </TouchableOpacity>
    );
  }
}

/**
 * The play icon is placed against the row, not the picture. It lands on the picture because that
 * is the tallest part: 67, against 2 × 20 + 16 = 56 for the texts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 16 },
  picture: { width: 110, height: 67, borderRadius: 8 },
  play: { position: 'absolute', left: 6, bottom: 6, width: 16, height: 16 },
  texts: { flex: 1, marginLeft: 10, justifyContent: 'space-between' },
  name: {
    fontSize: Variable.font14,
    lineHeight: 20,
    fontWeight: '500',
    color: Variable.black_five,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  facts: { flex: 1, fontSize: Variable.font11, lineHeight: 16, color: Variable.basalt_grey },
  state: { marginLeft: 8, fontSize: Variable.font12, lineHeight: 16 },
});
