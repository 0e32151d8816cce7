/*
 * Draws a white card for one block of a college: its name, its description if it has one, its own
 * courses, and then its named parts with theirs. Both kinds of course lists go through
 * renderCourses, so a course looks and behaves alike wherever it stands in the block.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { CollegeBlock, CollegeCourse } from '../records';
import { CollegeCourseRow } from './CollegeCourseRow';

/** The courses that train one ability. */
export class CollegeAbility extends Area<{ block: CollegeBlock }> {
  override renderArea() {
    // The block's own list and its parts don't exclude each other: a block with both shows its own
    // courses first. The parts are keyed by position, which suits rows that hold no state of their
    // own.
    const { name, desc, course_list, module } = this.props.block;
    return (
      <View style={styles.card}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        {desc ? (
          <Text style={styles.desc} numberOfLines={3}>
            {desc}
          </Text>
        ) : null}
        {this.renderCourses(course_list)}
        {module?.map((part, index) => (
          <View key={index}>
            <View style={styles.part}>
              <View style={styles.mark} />
              <Text style={styles.partName} numberOfLines={1}>
                {part.name}
              </Text>
            </View>
            {this.renderCourses(part.course_list)}
          </View>
        ))}
      </View>
    );
  }

  /**
   * A missing list gives undefined, which React draws as nothing. Ids must differ within one list,
   * but may recur in another part, since keys count among siblings.
   */
  private renderCourses(courses?: CollegeCourse[]) {
    return courses?.map((course) => (
      <CollegeCourseRow key={course.id} parent={this} data={course} />
    ));
  }
}

const styles = StyleSheet.create({
  card: { marginBottom: 12, padding: 16, borderRadius: 12, backgroundColor: Variable.white },
  name: {
    fontSize: Variable.font17,
    lineHeight: 24,
    fontWeight: '600',
    color: Variable.black_five,
  },
  desc: { marginTop: 4, fontSize: Variable.font12, lineHeight: 18, color: Variable.basalt_grey },
  part: { flexDirection: 'row', alignItems: 'center', marginTop: 20 },
  mark: {
    width: 3,
    height: 14,
    marginRight: 8,
    borderRadius: 2,
    backgroundColor: Variable.light_oragge,
  },
  partName: {
    flex: 1,
    fontSize: Variable.font15,
    lineHeight: 21,
    fontWeight: '600',
    color: Variable.black_five,
  },
});
