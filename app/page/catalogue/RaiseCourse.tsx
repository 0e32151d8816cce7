/*
 * Lists college courses by age group, college and order. All three live in `dropDownParams`: the
 * controls call `choose` with the part that changes, and `askCourses` turns the whole into a
 * request. The controls follow a new choice at once, while the list waits until `shownChoice` has
 * the same age and college.
 */
import { StyleSheet, View } from 'react-native';

import { Empty } from '@/common/widgets/parts/Empty';
import { ChoiceBar } from '@/common/widgets/tabs/ChoiceBar';
import { Page } from '@/core/Page';
import type { AgeGroupCode } from '@/core/stores/AgeGroup';
import { Variable } from '@/design/Variable';

import type { CollegeCourses, FilterOption } from './listRecords';
import { DEFAULT_ORDER, ordersOf, startingAge, withAll } from './listRules';
import { RaiseCourseList } from './lists/CategoryCoursePage';
import { ChosenCourses } from './lists/ChosenCourses';
import { CourseListHeader } from './sections/CourseListHeader';
import { OrderDropDown } from './sections/OrderDropDown';

type Params = {
  /** The college to start with. */
  id?: number | string;
};

/**
 * Spread into the first choice and into each change of age, so that both begin with the same
 * order. The empty name makes the drop-down show `DEFAULT_ORDER`.
 */
const BY_DEFAULT = { sort: '', sortID: 0 };

/** The courses of the colleges. */
export class RaiseCourse extends ChosenCourses<
  { ageGroup: AgeGroupCode; checkCateID: number; sort: string; sortID: number },
  CollegeCourses,
  Params
> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  protected override firstChoice() {
    // `Number` turns an id such as "5" into 5 for the strict comparison in `renderCate`; a missing
    // or unreadable one becomes 0, the same value that a change of age goes back to.
    return { ageGroup: startingAge(), checkCateID: Number(this.param.id) || 0, ...BY_DEFAULT };
  }

  /**
   * Without an argument this asks for the current choice, otherwise for the one given. The
   * request's `sort` carries the id of the order; the `sort` of the choice is only its name for
   * display.
   */
  protected override askCourses({ ageGroup, checkCateID, sortID } = this.dropDownParams) {
    const params = { age_group: ageGroup, sort: sortID, college_id: checkCateID };
    return this.query<CollegeCourses>('/course/v1/college_course_list', params);
  }

  protected override didMount() {
    this.noticePageRefresh('CollegeHome');
    this.noticePageRefresh('CollegeDetail');
  }

  private onToggleAge = () => {
    // The college goes back to 0 because each age has its own list of colleges, and an id from one
    // list need not occur in the other. The order starts over as well.
    const ageGroup = this.dropDownParams.ageGroup === 1 ? 2 : 1;
    this.choose({ ageGroup, checkCateID: 0, ...BY_DEFAULT });
  };

  private onSelectSort = ({ id, name }: FilterOption) => this.choose({ sort: name, sortID: id });

  override renderPage() {
    this.statusBarBlackWhite();
    const { ageGroup, sort, sortID } = this.dropDownParams;
    return (
      <View style={styles.page}>
        <CourseListHeader parent={this} ageGroup={ageGroup} onToggleAge={this.onToggleAge} />
        {this.renderCate()}
        <OrderDropDown
          data={ordersOf(this.data?.sort)}
          name={sort || DEFAULT_ORDER}
          chosenID={sortID}
          onSelect={this.onSelectSort}
        />
        {this.renderList()}
      </View>
    );
  }

  private renderCate() {
    const { ageGroup, checkCateID } = this.dropDownParams;
    const options = this.data?.options;
    // Age group 1 takes the colleges under `zero`, the other one those under `six`.
    const colleges = withAll(ageGroup === 1 ? options?.zero : options?.six);
    return (
      <ChoiceBar
        choices={colleges}
        active={colleges.findIndex(({ id }) => id === checkCateID)}
        activeStyle={styles.college}
        lineWidth={20}
        onChoose={(index) => this.choose({ checkCateID: colleges[index]!.id })}
      />
    );
  }

  /** Under the name of a college stand no courses of another one. */
  private renderList() {
    const { ageGroup, checkCateID } = this.dropDownParams;
    const shown = this.shownChoice;
    // The order is left out of the comparison on purpose: a new order keeps the present rows on
    // screen until others arrive, while going from college 3 to college 5 brings up the loading
    // view. If nothing has been shown yet, `shown?.ageGroup` is undefined and differs from either
    // age, so the second test can do without `?.`.
    if (shown?.ageGroup !== ageGroup || shown.checkCateID !== checkCateID)
      return this.renderLoading();
    if (!this.dataList?.length) return <Empty desc="暂无课程" />;
    return <RaiseCourseList parent={this} />;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  college: { fontWeight: 'bold', color: Variable.black_five },
});
