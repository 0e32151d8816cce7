/*
 * Loads the topics for one age group and lists them below a bar with a switch between the two
 * ages. The age lives in a field of the page: the request and the bar both read it, and the switch
 * changes it without writing to the AgeGroup store.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { Page } from '@/core/Page';
import { AgeGroup, type AgeGroupCode } from '@/core/stores/AgeGroup';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';

import type { AbilityList } from './records';
import { Dev } from './sections/Dev';
import { LearnHomeBar } from './sections/LearnHomeBar';

const SCROLL_AFTER_MS = 300;

/** The hot topics for an age, which the parent may change for this screen alone. */
export class LearnHome extends Page<{ goToBottom?: unknown }, AbilityList> {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * Visitors start with age group 1, whatever the store holds.
   */
  ageGroup: AgeGroupCode = LoginState.getVisitorState() ? 1 : AgeGroup.getAgeGroupCode();
  private list = createRef<PullRefreshScrollView>();

  /**
   * Scrolls down only if the page was opened with goToBottom, after a short wait. The timer is
   * cleared on leaving, and the optional call covers a list that is not mounted yet.
   */
  protected override didMount() {
    if (!this.param.goToBottom) return;
    const timer = setTimeout(() => this.list.current?.scrollToEnd(), SCROLL_AFTER_MS);
    this.whenLeaving(() => clearTimeout(timer));
  }

  override loadRemoteData() {
    const params = { age_group: this.ageGroup };
    return { req: this.query<AbilityList>('/course/v1/ability_list', params), need: true };
  }

  onPullRefresh = (done?: () => void) => this.refreshNoLoading({}, done);

  /**
   * Turns 1 into 2 and anything else into 1. The first redraw shows the new age in the bar at
   * once; the second call fetches the topics that go with it.
   */
  private toggleAge = () => {
    this.ageGroup = this.ageGroup === 1 ? 2 : 1;
    this._refresh();
    this.refreshNoLoading();
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <LearnHomeBar parent={this} ageGroup={this.ageGroup} onToggleAge={this.toggleAge} />
        <PullRefreshScrollView ref={this.list} onRefresh={this.onPullRefresh}>
          <Dev parent={this} topics={this.data.list} />
        </PullRefreshScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
});
