/*
 * Loads one college by its id and shows its header and courses in a list that can be pulled to
 * refresh. A bar lies beside that list and follows its scrolling, and a footer appears when the
 * reply asks for it. The same facts about the college go to analytics and to the footer.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { Page } from '@/core/Page';
import { Colour } from '@/design/Colour';
import { Analytics } from '@/platform/analytics';

import type { CollegeDetailData } from './records';
import { collegeFacts } from './rules';
import { CollegeCourseList } from './sections/CollegeCourseList';
import { CollegeDetailBar } from './sections/CollegeDetailBar';
import { CollegeDetailFooter } from './sections/CollegeDetailFooter';
import { CollegeDetailHeader } from './sections/CollegeDetailHeader';

type Param = {
  id?: number | string;
  /** Where the parent came from. */
  college_page?: string;
};

/** A college: what it is about, and all that it offers. */
export class CollegeDetail extends Page<Param, CollegeDetailData> {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * Scroll events go straight to the bar through this ref, so the page itself need not be drawn
   * again while the list moves.
   */
  private bar = createRef<CollegeDetailBar>();

  /** -1 for a link that names no college. */
  get checkCateID() {
    // Accepts numbers and numeric strings: "7" gives 7, while undefined, "abc" and 0 all give -1.
    return Number(this.param.id) || -1;
  }

  protected override didMount() {
    this.noticePageRefresh('CollegeHome');
  }

  override loadRemoteData() {
    const params = { college_id: this.checkCateID };
    return { req: this.query<CollegeDetailData>('/course/v2/college_detail', params), need: true };
  }

  onPullRefresh = (done?: () => void) => this.refreshNoLoading({}, done);

  /**
   * The event is sent from here because its facts need info from the reply. Each run of this
   * method sends it, so additional redraws add to the count.
   */
  override renderPage() {
    this.statusBarBlackWhite();
    const { info, vip_tip } = this.data;
    const facts = collegeFacts(info, this.checkCateID);
    Analytics.track('view_college_page', {
      ...facts,
      college_source_page: this.param.college_page,
    });
    return (
      <View style={styles.page}>
        <PullRefreshScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={(event) => this.bar.current?.follow(event)}
          onRefresh={this.onPullRefresh}
        >
          <CollegeDetailHeader parent={this} info={info} collegeID={this.param.id} />
          <CollegeCourseList parent={this} />
          <View style={styles.end} />
        </PullRefreshScrollView>
        <CollegeDetailBar ref={this.bar} parent={this} />
        {vip_tip?.is_show && <CollegeDetailFooter parent={this} facts={facts} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colour.page },
  end: { height: 74 },
});
