/*
 * Shows the catalogue's landing page as one scrolling column. A single request brings the data for
 * the current age group, and the same reply goes to the course bag as `feed` and to the sections
 * below it as `home`, from which they draw. Pulling down leads through `onPullRefresh` to a new
 * load.
 */
import { StyleSheet, Text } from 'react-native';

import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { Page } from '@/core/Page';
import { AgeGroup } from '@/core/stores/AgeGroup';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';
import { HomeCourseBag } from '@/page/home/sections/HomeCourseBag';

import { ColumnGrowSection } from './home/ColumnGrowSection';
import { CourseConfusion } from './home/CourseConfusion';
import { HomeCourse } from './home/HomeCourse';
import { HomeWeek } from './home/HomeWeek';
import { KeyAbility } from './home/KeyAbility';
import { KeyCourse } from './home/KeyCourse';
import { ParentsGrowSection } from './home/ParentsGrowSection';
import type { CourseHomeData } from './home/records';
import { CourseGame, CourseHabit, CourseInterest } from './home/TopicSection';

/**
 * The order here is the order on the screen. The place in the array serves as the React key, which
 * holds only because the list is a constant; entries that come and go at run time would need keys
 * of their own.
 */
const SECTIONS = [
  HomeWeek,
  CourseConfusion,
  KeyCourse,
  KeyAbility,
  HomeCourse,
  CourseHabit,
  CourseGame,
  CourseInterest,
  ColumnGrowSection,
  ParentsGrowSection,
];

/** All that there is to learn for the age of the user's children. */
export class CourseHome extends Page<Params, CourseHomeData> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  override loadRemoteData() {
    // Read at the time of each load and not kept in a field, so a refresh after a change of age
    // group asks for the new one.
    const age_group = AgeGroup.getAgeGroupID();
    return { req: this.query<CourseHomeData>('/newhome/courses', { age_group }), need: true };
  }

  /**
   * An arrow field keeps `this` bound when the scroll view calls it. `done` is handed on so that
   * the scroll view can be told when the refresh is over.
   */
  private onPullRefresh = (done: () => void) => this.refreshNoLoading({}, done);

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <PullRefreshScrollView
        style={styles.page}
        showsVerticalScrollIndicator={false}
        onRefresh={this.onPullRefresh}
      >
        <HomeCourseBag parent={this} feed={this.data} />
        {SECTIONS.map((Section, place) => (
          <Section key={place} parent={this} home={this.data} />
        ))}
        <Text style={styles.end}>更多课程，敬请期待</Text>
      </PullRefreshScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, marginTop: Variable.barHeight, backgroundColor: Variable.white },
  end: {
    paddingVertical: 30,
    textAlign: 'center',
    fontSize: Variable.font12,
    color: Variable.basalt_grey,
  },
});
