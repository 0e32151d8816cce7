/*
 * Lists the courses related to the present one, at first four of them, with a button that reveals
 * the rest. The courses come from the parent's record, and the one thing kept here is whether the
 * list has been opened. Opening it can't be undone while the component lives.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CourseWeek } from '@/common/widgets/lists/CourseWeek';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import { blockStyles } from './blockStyles';
import type { SectionProps } from './SectionProps';

const SHOWN_AT_FIRST = 4;

/** Courses that go with this one. One that is tapped takes the place of this page. */
export class RelateCourse extends Area<SectionProps> {
  private isShowAll = false;

  override renderArea() {
    const { relate_course: courses } = this.props.parent.data;
    // A missing list and an empty one both draw nothing, so the title never stands alone.
    if (!courses?.length) return null;
    // With six courses four are shown, and 4 < 6 brings the button; after the press 6 < 6 is false
    // and it goes. With three, `slice` returns all three and there is no button.
    const shown = this.isShowAll ? courses : courses.slice(0, SHOWN_AT_FIRST);
    return (
      <View style={blockStyles.block}>
        <Text style={blockStyles.title}>为您推荐</Text>
        {shown.map((course) => (
          <CourseWeek
            key={course.course_id || course.id}
            parent={this}
            data={course}
            type="replace"
            fromPage="课程播放页-相关课程推荐"
          />
        ))}
        {shown.length < courses.length && (
          <TouchableOpacity
            style={styles.more}
            activeOpacity={0.7}
            accessibilityRole="button"
            onPress={this.onShowAll}
          >
            <Text style={styles.moreText}>查看更多</Text>
          </TouchableOpacity>
        )}
      </View>
    );
  }

  private onShowAll = () => {
    this.isShowAll = true;
    this._refresh();
  };
}

const styles = StyleSheet.create({
  more: {
    height: 40,
    marginTop: 8,
    marginHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Variable.white_two,
  },
  moreText: { fontSize: Variable.font14, color: Variable.dark_grey },
});
