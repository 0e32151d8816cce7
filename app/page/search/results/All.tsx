/*
 * Shows the first few hits of four sources on one scrolling page, with a button that leads to the
 * tab of a source when it has more. The courses come with the page's own load; its callback then
 * starts `loadAll`, which asks the other sources in turn. `take` redraws after each reply, so
 * sections appear one by one. `isSearching` and `hasMissed` matter only while all four lists are
 * empty: they decide between the loading sign, the error and the empty page.
 */
import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { LivePosterPopup } from '@/common/share/LivePosterPopup';
import type { CourseEntry } from '@/common/util/courseEntry';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { loadWhenShown } from '@/core/refreshRegistries';
import { Common } from '@/core/stores/Common';
import { Loading } from '@/core/views/Loading';
import { Variable } from '@/design/Variable';
import type { KitQuestion } from '@/page/kit/records';
import { ParentingItem } from '@/page/kit/sections/ParentingItem';
import type { LectureEntry } from '@/page/live/records';

import type { Found, FoundCourses, FoundPack, ResultTabName } from '../records';
import { SearchCourseRow } from './SearchCourseRow';
import { SearchEmpty } from './SearchEmpty';
import { SearchLiveRow } from './SearchLiveRow';
import { SearchPackRow } from './SearchPackRow';

type Props = { term: string; onOpen: (tab: ResultTabName) => void };

/** The first hits of every source. */
export class All extends Page<Props, FoundCourses, Props> {
  protected override useStyle = true;
  private posters = createRef<LivePosterPopup>();
  private dataList: CourseEntry[] = [];
  private liveList: LectureEntry[] = [];
  private specialList: FoundPack[] = [];
  private parentingList: KitQuestion[] = [];
  /**
   * True from the course reply until the last source has been asked, so that the empty page does
   * not show while hits may still come.
   */
  private isSearching = false;
  private hasMissed = false;
  /** Where the user wants to see more, picked among the suggestions. */
  private wanted = Common.get('searchNavi') as ResultTabName | null;

  protected override didMount() {
    // The field above has already read the value, so the stored one can go; otherwise the next
    // instance of this page would jump to the same tab.
    if (this.wanted) Common.record('searchNavi', null);
  }

  /**
   * Asks for the first page of 15 only. That is enough here, as no section draws more than six
   * rows, and a surplus just has to show that there is more.
   */
  private ask<Reply>(path: string) {
    return this.query<Reply>(path, { page: 0, per: 15, keyword: this.props.term });
  }

  override loadRemoteData() {
    const req = this.ask<FoundCourses>('/course/v1/search');
    return { req, callback: () => void this.loadAll() };
  }

  /** One source after the other; one that fails is left out. */
  private async loadAll() {
    this.dataList = this.data?.courses ?? [];
    // Kept on the class, where the empty pages of other sources find it when their own reply
    // recommends nothing.
    if (!this.dataList.length) SearchEmpty.recommendCourse = this.data?.reco_courses;
    if (this.wanted) this.props.onOpen(this.wanted);
    // Forgotten after one use: this method runs again after each reload and must not move the user
    // to that tab a second time.
    this.wanted = null;
    this.isSearching = true;
    // Each run judges its sources anew, so a failure in an earlier run does not lead to the error
    // page now.
    this.hasMissed = false;
    await this.take<LectureEntry>('/live/v1/search', (list) => (this.liveList = list));
    // Answers of experts and parents are searched as well, but have no section here.
    await this.ask('/expert/v1/search');
    await this.ask('/qanda/v1/search');
    await this.take<FoundPack>('/course_pack/v1/search', (list) => (this.specialList = list));
    await this.take<KitQuestion>('/silk_bag/v1/search', (list) => (this.parentingList = list));
    this.isSearching = false;
    this._refresh();
  }

  private async take<Row>(path: string, keep: (list: Row[]) => void) {
    // With `hasLeft` set, the request and the redraw are both skipped. It is checked anew for each
    // source, so leaving midway spares the rest.
    if (this.hasLeft) return;
    const { result, data } = await this.ask<Found<Row>>(path);
    // A success without a list counts as no hits and empties the section, whereas an error leaves
    // the older rows in place.
    if (result?.error === 0) keep(data?.list ?? []);
    else this.missSource();
    this._refresh();
  }

  /** What was shown of it stays, and the next showing asks again. */
  private missSource() {
    this.hasMissed = true;
    loadWhenShown(this);
  }

  private onShareLive = (id: number) => this.posters.current?.share(id);

  override renderPage() {
    const { term } = this.props;
    const { dataList, specialList, liveList, parentingList } = this;
    if (![dataList, specialList, liveList, parentingList].some(({ length }) => length)) {
      // Comes before the check for a miss: one failed source does not rule out hits from those
      // still to be asked.
      if (this.isSearching) return <Loading useStyle />;
      // Nothing found and at least one source failed: the empty page would claim more than is
      // known.
      if (this.hasMissed) return this.renderErr();
      return <SearchEmpty parent={this} data={this.data?.reco_courses} />;
    }
    return (
      <View style={styles.fill}>
        <ScrollView style={styles.page}>
          {this.renderSection('课程', 'Course', dataList, 6, (course) => (
            <SearchCourseRow key={course.id} data={course} term={term} />
          ))}
          {this.renderSection('专栏', 'Special', specialList, 2, (pack) => (
            <SearchPackRow key={pack.id} parent={this} data={pack} term={term} />
          ))}
          {this.renderSection('讲座', 'Live', liveList, 2, (lecture) => (
            <SearchLiveRow
              key={lecture.id}
              parent={this}
              data={lecture}
              onShare={this.onShareLive}
            />
          ))}
          {this.renderSection('育儿锦囊', 'ParentingTip', parentingList, 2, (question, index) => (
            <ParentingItem
              key={question.id}
              parent={this}
              data={question}
              index={index}
              term={term}
            />
          ))}
        </ScrollView>
        <LivePosterPopup ref={this.posters} parent={this} />
      </View>
    );
  }

  /**
   * Draws at most `shown` rows under a title. For courses, where `shown` is 6, seven rows give six
   * and the button, while six rows give no button.
   */
  private renderSection<Row>(
    title: string,
    tab: ResultTabName,
    rows: Row[],
    shown: number,
    renderRow: (row: Row, index: number) => ReactNode,
  ) {
    // A source without hits leaves no title behind.
    if (!rows.length) return null;
    return (
      <View style={styles.section}>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        {rows.slice(0, shown).map(renderRow)}
        {rows.length > shown && (
          <Button
            outlined
            text="查看更多"
            style={styles.more}
            onPress={() => this.props.onOpen(tab)}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, backgroundColor: Variable.background_normal },
  section: { marginBottom: 8, paddingBottom: 14, backgroundColor: Variable.white },
  title: {
    marginTop: 18,
    marginBottom: 4,
    marginHorizontal: 16,
    fontSize: Variable.font18,
    fontWeight: '600',
    color: Variable.black_five,
  },
  more: { alignSelf: 'stretch', marginTop: 14, marginHorizontal: 16 },
});
