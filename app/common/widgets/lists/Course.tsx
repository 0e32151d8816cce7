/*
 * Draws one course as a tappable row: the picture with a mark for free courses, the name, a line
 * of description and two counts. A tap is first reported to `GA`, then opens the course, then
 * tells the owner. Beside the name stands either the gift mark or, when asked for, the progress,
 * never both. The row keeps no state of its own; what it shows comes from its props.
 */
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { describeCourse, openCourse, type CourseEntry } from '@/common/util/courseEntry';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { Colour } from '@/design/Colour';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { isIOS } from '@/platform/system';

import { CacheImage } from '../media/CacheImage';

type Props = {
  data: CourseEntry;
  /** Marks every row as "赠1得1". */
  isGift?: boolean;
  /**
   * Has no effect on a row that bears the gift mark.
   */
  showProcess?: boolean;
  courseType?: string;
  gaAction?: string;
  /** After the course page was opened. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The row of a course in a course list. */
export class Course extends Area<Props> {
  /**
   * The event's label joins id and name: course 12 named "A" gives "12_A". The owner's callback
   * comes last, so it runs only if neither the report nor the opening threw.
   */
  onPress(course: CourseEntry) {
    const { gaAction = 'ClickCourseItem', courseType = '', onPress } = this.props;
    GA.event(GA.CATE_LEARN, gaAction, `${course.course_id}_${course.name}`);
    openCourse(course, { courseType, fromPage: '限时免费课程列表页' });
    onPress?.();
  }

  _renderGift() {
    return <Text style={styles.gift}>赠1得1</Text>;
  }

  /**
   * The comparisons are strict: 0 draws the icon, 1 the percentage (a `process` of 40 reads
   * "40%"), and everything else, undefined included, draws nothing.
   */
  _renderProcess(status: number | undefined) {
    if (status === 0) {
      return <IconFont name="Finished" size={Variable.font10} color={Variable.pig_pink} />;
    }
    if (status === 1) return <Text style={styles.process}>{this.props.data.process}%</Text>;
    return null;
  }

  /**
   * `is_free` is turned into a boolean because a bare 0 would be drawn as text outside a Text,
   * which React Native rejects.
   */
  override renderArea() {
    const { data: course, isGift, showProcess, style } = this.props;
    return (
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityRole="button"
        style={[styles.row, style]}
        onPress={() => this.onPress(course)}
      >
        <View>
          <CacheImage source={{ uri: course.thumb }} style={styles.picture} />
          {Boolean(course.is_free) && (
            <View style={styles.free}>
              <Text style={styles.freeText}>限免</Text>
            </View>
          )}
        </View>
        <View style={styles.column}>
          <View style={styles.title}>
            <Text style={styles.name} numberOfLines={2}>
              {course.name}
            </Text>
            {isGift || course.is_gift
              ? this._renderGift()
              : showProcess && this._renderProcess(course.status)}
          </View>
          <Text style={styles.description} numberOfLines={1}>
            {describeCourse(course)}
          </Text>
          <View style={styles.counts}>
            {this.renderCount('Number', course.stats_learned, 34)}
            {this.renderCount('Share', course.stats_shared, 42)}
          </View>
        </View>
      </TouchableOpacity>
    );
  }

  /**
   * A missing or empty count reads 0. The minimum width keeps the second icon in place while the
   * first number is short.
   */
  private renderCount(icon: IconName, count: number | string | undefined, minWidth: number) {
    return (
      <>
        <IconFont name={icon} size={Variable.font12} color={Variable.brown_grey} />
        <Text style={[styles.count, { minWidth }]}>{count || '0'}</Text>
      </>
    );
  }
}

const LINE_GAP = isIOS ? 12 : 10;

/**
 * Paddings of 15 and 9, the picture's 115 and the column's margin of 13 add up to 152. The name's
 * width takes 184 off `Variable.wWdith`, 32 more than that; the name may shrink further, while the
 * gift mark may not.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingLeft: 15,
    paddingRight: 9,
    paddingVertical: 14,
    backgroundColor: Variable.white,
  },
  picture: { width: 115, height: 70, borderRadius: 7, backgroundColor: '#d8d8d8' },
  free: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 28,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: Colour.alert,
  },
  freeText: { fontSize: Variable.font10, fontWeight: 'bold', color: Variable.white },
  column: { flex: 1, marginLeft: 13 },
  title: { flexDirection: 'row', justifyContent: 'space-between' },
  name: {
    flexShrink: 1,
    width: Variable.wWdith - 184,
    paddingRight: 4,
    fontSize: Variable.font16,
    lineHeight: 20,
    color: Variable.black_three,
  },
  gift: {
    flexShrink: 0,
    fontSize: Variable.font10,
    lineHeight: 20,
    fontWeight: '600',
    color: Variable.clear_blue_two,
  },
  process: {
    fontSize: Variable.font10,
    lineHeight: 20,
    fontWeight: 'bold',
    color: Variable.pig_pink_two,
  },
  description: {
    marginTop: LINE_GAP,
    fontSize: Variable.font12,
    fontWeight: '300',
    color: Variable.brown_grey,
  },
  counts: { flexDirection: 'row', alignItems: 'center', marginTop: LINE_GAP },
  count: {
    marginHorizontal: 4,
    fontSize: Variable.font12,
    fontWeight: '300',
    color: Variable.brown_grey,
  },
});
