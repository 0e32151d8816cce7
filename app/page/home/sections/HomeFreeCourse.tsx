/*
 * Shows up to four free courses in a grid, each with the mark for free ones, and leads from the
 * title to the whole list. Taps on the title and on a course are reported before the page changes.
 */
import { StyleSheet, View } from 'react-native';

import { openCourse, type CourseEntry } from '@/common/util/courseEntry';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { tellUserType } from '@/core/userType';

import { cardStyles } from './cardStyles';
import { CourseGrid } from './CourseGrid';
import type { SectionProps } from './SectionProps';
import { SectionTitle } from './SectionTitle';

/** The first courses of those that are free for a limited time. */
export class HomeFreeCourse extends Area<SectionProps> {
  override renderArea() {
    // A list shorter than four comes back whole, and a missing one stays undefined, so a single
    // check covers both cases.
    const courses = this.props.feed.free_course?.slice(0, 4);
    if (!courses?.length) return null;
    return (
      <View style={cardStyles.section}>
        <SectionTitle title="限时免费" onPressMore={this.openAll} />
        <View style={[cardStyles.card, styles.card]}>
          <CourseGrid courses={courses} gap={10} radius={6} isFree onPress={this.onPressItem} />
        </View>
      </View>
    );
  }

  private openAll = () => {
    GA.event('EVENT_CLICK_HOME_FREE_ALL');
    this.naviTo('LearnListFree');
  };

  /**
   * The vip state is read from the feed at the tap, so it is that of the latest feed handed in.
   * Opening the course comes last, after both reports.
   */
  private onPressItem = (course: CourseEntry) => {
    tellUserType(this.props.feed.user_info.vip, '家庭教育陪跑营');
    GA.event('EVENT_CLICK_HOME_FREE', 'course', course.name);
    openCourse(course, { fromPage: '首页限时免费' });
  };
}

const styles = StyleSheet.create({ card: { paddingTop: 16, paddingBottom: 8 } });
