/*
 * Shows a tab for each question, each with the order drop-down above its courses. The page's own
 * request brings the questions and also the first courses of the current tab; `opening` holds that
 * reply until the tab asks, which saves a second request. A new order or age goes through
 * `showAnew`, which drops the held reply and refreshes, and the changed key builds the tabs anew.
 */
import { StyleSheet, View } from 'react-native';

import { ChoiceBar } from '@/common/widgets/tabs/ChoiceBar';
import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import type { ResponseEnvelope } from '@/core/types';
import { Variable } from '@/design/Variable';

import type { FilterOption, QuestionCourses } from './listRecords';
import { DEFAULT_ORDER, ordersOf, withAll } from './listRules';
import { CourseTabs } from './lists/CourseTabs';
import { COURSES_A_PAGE, QuestionCoursePage } from './lists/QuestionCoursePage';
import { QuestionCourseBar } from './sections/CourseListHeader';
import { OrderDropDown } from './sections/OrderDropDown';

/** The general order, which the service knows as 0. */
const BY_DEFAULT = 999;

/** The courses that answer common questions of parents: a tab for every question. */
export class RaiseCourseNew extends CourseTabs<QuestionCourses> {
  dropDownParams = { sort: '', sortID: BY_DEFAULT };
  /** The reply that names the questions brings the courses of the first tab with it. */
  private opening: { tag: number; reply: Promise<ResponseEnvelope<QuestionCourses>> } | undefined;

  override loadRemoteData() {
    const tag = this.checkCateID;
    // Pages count from 0 here. The size has to be the one that the tabs work with, since this
    // reply stands in for the first page of a tab.
    const reply = this.askCourses(tag, 0, COURSES_A_PAGE);
    this.opening = { tag, reply };
    return { req: reply, need: true };
  }

  private askCourses(tag_id: number, page: number, per: number) {
    const { sortID } = this.dropDownParams;
    // 999 exists only on this side and goes out as 0; an order such as 3 goes out as 3.
    const sort = sortID === BY_DEFAULT ? 0 : sortID;
    const params = { age_group: this.ageGroup, sort, tag_id, page, per };
    return this.query<QuestionCourses>('/course/v1/question_courses', params);
  }

  /**
   * Binds the tag first, so that a tab can later ask with page and size alone and needs to know
   * nothing of `opening`.
   */
  private askTab = (tag: number) => (page: number, per: number) => {
    const { opening } = this;
    // Only page 0 of the tag that was asked for with the questions may use the held reply. With
    // nothing held, `opening?.tag` is undefined and differs from any number, so the request goes
    // out as usual.
    if (page || opening?.tag !== tag) return this.askCourses(tag, page, per);
    // The reply is handed out once. If it stayed, a tab asking for page 0 again would get the old
    // courses instead of fresh ones.
    this.opening = undefined;
    return opening.reply;
  };

  private onSelectSort = ({ id, name }: FilterOption) => {
    this.dropDownParams = { sort: name, sortID: id };
    this.showAnew();
  };

  private onToggleAge = () => {
    this.ageGroup = this.ageGroup === 1 ? 2 : 1;
    // Question and order belong to the age just left, so both go back to their start before the
    // refresh.
    this.checkCateID = 0;
    this.dropDownParams = { sort: '', sortID: BY_DEFAULT };
    this.showAnew();
  };

  private showAnew() {
    // `opening` records only its tag, not the order or age it was asked with. A reply left over
    // from before the change would pass the test in `askTab`, so it has to go first.
    this.opening = undefined;
    this._refresh();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { options } = this.data;
    const tags = withAll(this.ageGroup === 1 ? options?.zero : options?.six);
    // The first tab opens if the current question is not among the tags of this age. `onChangeTab`
    // keeps `checkCateID` up to date, so a new order, which changes the key, comes back to the
    // same question.
    const shown = tags.findIndex(({ id }) => id === this.checkCateID);
    return (
      <View style={styles.page}>
        <QuestionCourseBar parent={this} ageGroup={this.ageGroup} onToggleAge={this.onToggleAge} />
        <SwipeTabs
          // Another order builds anew what is shown; the other tabs follow when they are.
          key={`${this.ageGroup}/${this.dropDownParams.sortID}`}
          tabs={tags.map((tag) => ({ name: String(tag.id), page: this.renderItem(tag) }))}
          initialPage={Math.max(shown, 0)}
          renderTabBar={({ activeTab, goToPage }) => (
            <ChoiceBar choices={tags} active={activeTab} onChoose={goToPage} />
          )}
          onChangeTab={(index) => (this.checkCateID = tags[index]!.id)}
        />
      </View>
    );
  }

  private renderItem({ id }: FilterOption) {
    return (
      <>
        {this.renderHeader()}
        <QuestionCoursePage parent={this} ask={this.askTab(id)} />
      </>
    );
  }

  private renderHeader() {
    const { sort, sortID } = this.dropDownParams;
    return (
      <OrderDropDown
        data={ordersOf(this.data.sort, BY_DEFAULT)}
        name={sort || DEFAULT_ORDER}
        chosenID={sortID}
        onSelect={this.onSelectSort}
      />
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white } });
