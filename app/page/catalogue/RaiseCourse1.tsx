import { StyleSheet, View } from 'react-native';

import { ChoiceBar } from '@/common/widgets/ChoiceBar';
import { PortraitOnFocus } from '@/common/widgets/PortraitOnFocus';
import { SwipeTabs } from '@/common/widgets/SwipeTabs';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { categoriesFor, startingAge } from './listRules';
import { CategoryCoursePage } from './lists/CategoryCoursePage';
import { CourseListHeader } from './sections/CourseListHeader';

type Params = {
  /** The category to start with. */
  id?: number | string;
  /** The categories of both ages, in JSON. */
  list?: string;
};

/** The courses of the categories that a link names: a tab for each. */
export class RaiseCourse1 extends Page<Params> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  ageGroup = startingAge();
  checkCateID = Number(this.param.id) || 0;

  protected override didMount() {
    this.noticePageRefresh('CollegeHome');
    this.noticePageRefresh('CollegeDetail');
  }

  private onToggleAge = () => {
    this.ageGroup = this.ageGroup === 1 ? 2 : 1;
    this.checkCateID = 0;
    this._refresh();
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const { ageGroup } = this;
    const categories = categoriesFor(ageGroup, this.param.list);
    const shown = categories.findIndex(({ id }) => id === this.checkCateID);
    return (
      <View style={styles.page}>
        <PortraitOnFocus />
        <CourseListHeader parent={this} ageGroup={ageGroup} onToggleAge={this.onToggleAge} />
        <SwipeTabs
          key={ageGroup}
          tabs={categories.map(({ id }) => ({
            name: String(id),
            page: <CategoryCoursePage parent={this} ageGroup={ageGroup} ccate={id} />,
          }))}
          initialPage={Math.max(shown, 0)}
          renderTabBar={({ activeTab, goToPage }) => (
            <ChoiceBar choices={categories} active={activeTab} onChoose={goToPage} />
          )}
          onChangeTab={(index) => (this.checkCateID = categories[index]!.id)}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white } });
