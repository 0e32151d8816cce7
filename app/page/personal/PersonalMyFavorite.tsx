/*
 * Places two lists side by side as tabs that can be swiped, under a shared title bar. The page
 * loads nothing itself: it holds a ref to each list and passes a request to renew on to both.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import { TabBar } from '@/common/widgets/tabs/TabBar';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { PersonalCareAnser } from './favourites/PersonalCareAnser';
import { PersonalFavoriteCourse } from './favourites/PersonalFavoriteCourse';

/** What the user keeps: courses and episodes, and other parents' questions. */
export class PersonalMyFavorite extends Page {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  private courses = createRef<PersonalFavoriteCourse>();
  private questions = createRef<PersonalCareAnser>();

  /** Courses may have been added or dropped on their pages, which ask for this. */
  override renew() {
    // Both lists are renewed, whichever tab is in view; one that is not mounted has a null ref and
    // is skipped.
    this.courses.current?.renew();
    this.questions.current?.renew();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // The names in the tab bar are matched to the pages by place alone, so both arrays must keep
    // the same order.
    return (
      <View style={styles.page}>
        <PlainTitleBar parent={this} title="收藏与关心" />
        <SwipeTabs
          tabs={[
            { name: 'course', page: <PersonalFavoriteCourse ref={this.courses} parent={this} /> },
            { name: 'answer', page: <PersonalCareAnser ref={this.questions} parent={this} /> },
          ]}
          renderTabBar={(bar) => <TabBar names={['课程', '问答']} {...bar} />}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
});
