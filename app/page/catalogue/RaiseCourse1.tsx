/*
 * Shows a swipeable tab for each category, taken from the `list` parameter and not from a reply.
 * Each tab holds a `CategoryCoursePage` that gets the age group and its category id. `checkCateID`
 * follows the visible tab, so a later render can find the tab again, and a change of age resets it
 * and refreshes.
 */
import { StyleSheet, View } from 'react-native';

import { PortraitOnFocus } from '@/common/widgets/media/PortraitOnFocus';
import { ChoiceBar } from '@/common/widgets/tabs/ChoiceBar';
import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import { Variable } from '@/design/Variable';

import { categoriesFor } from './listRules';
import { CategoryCoursePage } from './lists/CategoryCoursePage';
import { CourseTabs, type TabParams } from './lists/CourseTabs';
import { CourseListHeader } from './sections/CourseListHeader';

type Params = TabParams & {
  /** The categories of both ages, in JSON. */
  list?: string;
};

/** The courses of the categories that a link names: a tab for each. */
export class RaiseCourse1 extends CourseTabs<unknown, Params> {
  /**
   * Both fields are set before `_refresh`, so that it works with the new age. The category returns
   * to 0 because the categories are picked by age.
   */
  private onToggleAge = () => {
    this.ageGroup = this.ageGroup === 1 ? 2 : 1;
    this.checkCateID = 0;
    this._refresh();
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const { ageGroup } = this;
    const categories = categoriesFor(ageGroup, this.param.list);
    // An id that is not among the categories gives -1, which `Math.max` turns into the first tab.
    // The key of the tabs joins age and page id: going from "1/5" to "2/5" mounts them anew and
    // lets `initialPage` count again, whereas a swipe changes only `checkCateID` and leaves them
    // mounted.
    const shown = categories.findIndex(({ id }) => id === this.checkCateID);
    return (
      <View style={styles.page}>
        <PortraitOnFocus />
        <CourseListHeader parent={this} ageGroup={ageGroup} onToggleAge={this.onToggleAge} />
        <SwipeTabs
          key={`${ageGroup}/${this.param.id}`}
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
