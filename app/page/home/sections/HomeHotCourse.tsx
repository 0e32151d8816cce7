/*
 * Shows one turn of the feed's hot courses in a grid, with a button that moves on to the next
 * turn. The number of the turn is kept in `dot`, coursesOfTurn picks the courses that belong to
 * it, and a tap changes the number and has the section drawn again.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { openCourse, type CourseEntry } from '@/common/util/courseEntry';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { coursesOfTurn, TURNS } from '../rules';
import { cardStyles } from './cardStyles';
import { CourseGrid } from './CourseGrid';
import type { SectionProps } from './SectionProps';
import { SectionTitle } from './SectionTitle';

/** What other parents watch, four courses at a time. */
export class HomeHotCourse extends Area<SectionProps> {
  /** The turn on show; it stays when the feed loads anew. */
  private dot = 1;

  override renderArea() {
    const courses = this.props.feed.hot_course;
    // The rows below are counted from the whole list and not from the turn on show, so a turn with
    // fewer courses doesn't make the button jump. Three courses or more keep room for two rows,
    // one or two for a single row.
    if (!courses?.length) return null;
    return (
      <View style={cardStyles.section}>
        <SectionTitle title="家长都在看" onPressMore={this.openAll} />
        <View style={[cardStyles.card, styles.card]}>
          <CourseGrid
            courses={coursesOfTurn(courses, this.dot)}
            gap={11}
            radius={4}
            rows={courses.length > 2 ? 2 : 1}
            onPress={this.onPressItem}
          />
          <TouchableOpacity
            style={styles.change}
            activeOpacity={0.7}
            accessibilityRole="button"
            onPress={this.turn}
          >
            <IconFont name="Exchange" size={14} color={Variable.light_oragge} />
            <Text style={styles.changeText}>换一换</Text>
          </TouchableOpacity>
        </View>
      </View>
    );
  }

  /**
   * Counts from 1 to TURNS and then starts again: if TURNS were 3, four taps would lead to 2, 3, 1
   * and 2. The number has to change before _refresh, since the drawing reads it.
   */
  private turn = () => {
    this.dot = this.dot < TURNS ? this.dot + 1 : 1;
    this._refresh();
  };

  /**
   * Opens the same page as HomeCourseBag does, but sends an event first.
   */
  private openAll = () => {
    GA.event('EVENT_CLICK_HOME_PARENTING_PROBLEM_MORE');
    this.naviTo('CourseBag');
  };

  private onPressItem = (course: CourseEntry) => openCourse(course, { fromPage: '首页家长都在看' });
}

const styles = StyleSheet.create({
  card: { paddingTop: 16 },
  change: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    margin: 16,
    marginTop: 12,
    borderRadius: 20,
    backgroundColor: Colour.brandTint,
  },
  changeText: { marginLeft: 4, fontSize: Variable.font14, color: Variable.light_oragge },
});
