/*
 * Loads the colleges for the age group held in the AgeGroup store and shows the user's record, the
 * required courses and the full list below a fixed header. Choosing another age in the header
 * writes to the store and then loads again; the reply, in turn, tells the header which age to
 * show.
 */
import { StyleSheet, View } from 'react-native';

import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { Page } from '@/core/Page';
import { AgeGroup } from '@/core/stores/AgeGroup';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';

import type { Colleges } from './records';
import { AllCollege } from './sections/AllCollege';
import { CollegeCourse } from './sections/CollegeCourse';
import { CollegeHeader } from './sections/CollegeHeader';
import { CollegeRecord } from './sections/CollegeRecord';

/** All colleges for an age, which is chosen here for the whole app. */
export class CollegeHome extends Page<Params, Colleges> {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * Reads the age at the moment of the request, so a refresh picks up a change of the store
   * without anything being passed along.
   */
  override loadRemoteData() {
    const params = { age_group: AgeGroup.getAgeGroupCode() };
    return { req: this.query<Colleges>('/course/v2/college', params), need: true };
  }

  onPullRefresh = (done?: () => void) => this.refreshNoLoading({}, done);

  /**
   * The store has to be updated first: the request takes its age from there, and in the other
   * order it could ask for the old one.
   */
  private chooseAge = (id: string) => {
    AgeGroup.updateAgeGroup(id);
    this.refreshNoLoading();
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // The age shown comes from the reply and not from the store, so header and lists belong to the
    // same answer.
    const { curr_age_group, stat, required_course, college_list } = this.data;
    return (
      <View style={styles.page}>
        <CollegeHeader parent={this} ageGroup={curr_age_group} onChoose={this.chooseAge} />
        <PullRefreshScrollView
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          onRefresh={this.onPullRefresh}
        >
          <CollegeRecord parent={this} stat={stat} />
          <CollegeCourse parent={this} courses={required_course} />
          <AllCollege parent={this} colleges={college_list} />
        </PullRefreshScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  content: { padding: 12, paddingBottom: 30 },
});
