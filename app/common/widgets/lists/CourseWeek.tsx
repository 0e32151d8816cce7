/*
 * Draws a course as a picture with a caption strip over it and, beside it, the name, tags, an
 * optional note and the counts. A tap goes through `openCourse`, which with `type` 'replace' is
 * also given `replaceWith` and the value that `PlayBackground` holds. The owner's callback follows
 * in both cases. Drawing and tap read the same props, so `isHideAge` reaches the row and the
 * opened course alike.
 */
import {
  Image,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { ageText, openCourse, type CourseEntry } from '@/common/util/courseEntry';
import { Area } from '@/core/Area';
import { replaceWith } from '@/core/navigation';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { CacheImage } from '../media/CacheImage';

type Props = {
  data: CourseEntry;
  /** The course takes the place of the screen that holds the row. */
  type?: 'replace';
  courseType?: string;
  /** Here and on the course page. */
  isHideAge?: boolean;
  fromPage?: string;
  /** A line of its own, for which the name gets only one. */
  note?: string;
  /** After the course was opened. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The row of a course in the catalogue's lists. */
export class CourseWeek extends Area<Props> {
  /**
   * An arrow function in a field, so that it can be given to the touchable as it is and still find
   * `this`.
   */
  private onPress = () => {
    const { data, type, courseType = '', isHideAge, onPress } = this.props;
    const { fromPage = '全部育儿课程列表页' } = this.props;
    const params = { courseType, isHideAge, fromPage };
    if (type === 'replace') {
      // Who plays in the background goes on doing so.
      const { playInBack: playBackground } = PlayBackground;
      // `playInBack` is read at the tap, not when the row was drawn, so a change in between is
      // taken into account.
      openCourse(data, { ...params, playBackground }, replaceWith);
    } else {
      openCourse(data, params);
    }
    onPress?.();
  };

  /**
   * A count of 0 falls through like a missing one: `stats_learned` 0 with `learned_num` 12 shows
   * 12. `is_gift` is made a boolean so that a 0 isn't drawn as text outside a Text.
   */
  override renderArea() {
    const { data: course, isHideAge, note, style } = this.props;
    return (
      <TouchableOpacity
        style={[styles.row, style]}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        <View>
          <CacheImage source={{ uri: course.thumb }} style={styles.picture} />
          {this.renderTime()}
        </View>
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={note ? 1 : 2}>
            {course.name}
          </Text>
          <View style={styles.tags}>
            {!isHideAge && this.renderTag()}
            {Boolean(course.is_gift) && this._renderGift()}
          </View>
          {note && (
            <Text style={styles.note} numberOfLines={2}>
              {note}
            </Text>
          )}
          <Text style={styles.counts} numberOfLines={1}>
            {course.stats_learned || course.learned_num || 0}人观看 ·{' '}
            {course.stats_shared || course.shared_num || 0}人转发
          </Text>
        </View>
      </TouchableOpacity>
    );
  }

  _renderGift() {
    return <Text style={[styles.tag, styles.gift]}>赠一得一</Text>;
  }

  /**
   * An empty `time_desc` gives way to `desc` just as a missing one does.
   */
  renderTime() {
    const { time_desc, desc } = this.props.data;
    return (
      <View style={styles.time}>
        <Image source={Images.icon_videoplay} style={styles.play} />
        <Text style={styles.timeText} numberOfLines={1}>
          {time_desc || desc}
        </Text>
      </View>
    );
  }

  /**
   * Without a text there is no element at all, for the tag's border and padding would show as an
   * empty box.
   */
  renderTag() {
    const text = ageText(this.props.data);
    return text ? <Text style={styles.tag}>{text}</Text> : null;
  }
}

/**
 * The strip over the picture starts 6 from the left, and its limit of 118 leaves 6 on the right:
 * 130 - 6 - 118. `gift` is listed after `tag` and changes only the colours.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 10 },
  picture: { width: 130, height: 80, borderRadius: 8, backgroundColor: Variable.light_grey },
  time: {
    position: 'absolute',
    left: 6,
    bottom: 6,
    maxWidth: 118,
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 6,
    borderRadius: 9,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  play: { width: 10, height: 10 },
  timeText: { marginLeft: 3, fontSize: Variable.font10, color: Variable.white },
  texts: { flex: 1, marginLeft: 12, justifyContent: 'space-between' },
  name: {
    fontSize: Variable.font15,
    lineHeight: 20,
    fontWeight: '500',
    color: Variable.black_five,
  },
  tags: { flexDirection: 'row' },
  tag: {
    marginRight: 6,
    paddingHorizontal: 5,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
    borderColor: Variable.pinkish_grey,
    fontSize: Variable.font10,
    lineHeight: 15,
    color: Variable.basalt_grey,
  },
  gift: { borderColor: Variable.light_oragge, color: Variable.light_oragge },
  note: { fontSize: Variable.font11, color: Variable.light_oragge },
  counts: { fontSize: Variable.font11, color: Variable.basalt_grey },
});
