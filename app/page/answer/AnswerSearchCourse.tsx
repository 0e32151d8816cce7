/*
 * Searches courses by a typed text and hands the tapped one over. search() fetches the first batch
 * into found, loadMore() appends further pages to it, and renderResult() picks loading, result or
 * hint from isSearching and found. Both requests remember the text they were sent for and drop
 * their reply if searchKey has changed since. A tapped course goes to AnswerCourseList, then
 * AnswerReply is notified and the screen closes.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { CourseEntry } from '@/common/util/courseEntry';
import { SearchHint } from '@/common/widgets/bars/SearchHint';
import { Button } from '@/common/widgets/parts/Button';
import { GA } from '@/core/GA';
import { AgeGroup } from '@/core/stores/AgeGroup';
import { Loading } from '@/core/views/Loading';
import { Variable } from '@/design/Variable';

import { AnswerCourseList } from './AnswerCourseList';
import { CourseSearchRow } from './reply/CourseSearchRow';
import { AnswerSearchPage } from './search/AnswerSearchPage';

type Found = { total?: number; course?: CourseEntry[]; reco_course?: CourseEntry[] };

const PER = 5;

/** Finds a course to suggest with an answer. */
export class AnswerSearchCourse extends AnswerSearchPage {
  protected readonly placeholder = '搜索课程、话题';
  private isSearching = false;
  private searchKey = '';
  private found?: Found;
  /**
   * The page loadMore() asks for next: 1 after a search, then one higher after each page that
   * arrives. A failed load leaves it, so the next tap asks for the same page.
   */
  private coursePage = 1;
  private hasMore = false;

  protected async search(text: string) {
    this.isSearching = true;
    this.searchKey = text;
    // With found cleared, a loadMore() that ends during this search has nothing to append to and
    // returns.
    this.found = undefined;
    this._refresh();
    const { result, data } = await this.query<Found>('/searcher/scan', {
      key_string: text,
      age_group: AgeGroup.getNonDefaultAgeGroup(),
    });
    // A reply to an older text leaves isSearching alone, since that flag now belongs to the newer
    // search.
    if (text !== this.searchKey) return;
    this.isSearching = false;
    if (result?.error === 0) {
      const count = data?.course?.length ?? 0;
      GA.event(GA.CATE_HOME, 'ClickSearchResult', text, count);
      // An empty object stands for a successful search without data, which renders as no course
      // found. On an error found stays undefined and the hint returns.
      this.found = data ?? {};
      this.coursePage = 1;
      this.hasMore = count >= PER && (data?.total ?? 0) > count;
    }
    this._refresh();
  }

  private loadMore = async () => {
    const { searchKey } = this;
    const { result, data } = await this.query<Found>('/searcher/more', {
      key_string: searchKey,
      type: 'course',
      page: this.coursePage,
    });
    if (result?.error !== 0 || searchKey !== this.searchKey || !this.found) return;
    const courses = data?.course ?? [];
    const before = this.found.course ?? [];
    const course = [...before, ...courses];
    // A short page or a reached total ends the list. With a total of 12, 5 rows become 10 and the
    // button stays; then 2 more arrive, fewer than PER, and it goes.
    this.hasMore = courses.length >= PER && course.length < (this.found.total ?? 0);
    this.coursePage++;
    this.found = { ...this.found, course };
    this._refresh();
  };

  private pick = (course: CourseEntry) => {
    AnswerCourseList.addCourse(course, this);
    this.noticePageRefresh('AnswerReply', {}, true);
    this.closeScreen();
  };

  protected renderResult() {
    if (this.isSearching) return <Loading />;
    if (this.found) return this.renderFound(this.found);
    return <SearchHint text="找一门合适的课程，和您的回答一起推荐" />;
  }

  private renderFound({ course }: Found) {
    if (!course?.length) return <Text style={styles.none}>没有找到相对应的课程</Text>;
    return (
      <ScrollView keyboardShouldPersistTaps="handled">
        <Text style={styles.heading}>为您找到以下课程</Text>
        {course.map((one) => (
          <CourseSearchRow key={one.course_id} data={one} onPress={() => this.pick(one)} />
        ))}
        {this.hasMore && (
          <Button small outlined text="加载更多" style={styles.more} onPress={this.loadMore} />
        )}
        <View style={styles.end} />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  heading: {
    marginTop: 10,
    paddingHorizontal: 16,
    paddingTop: 16,
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
    backgroundColor: Variable.white,
  },
  none: {
    marginTop: 10,
    paddingVertical: 40,
    textAlign: 'center',
    fontSize: Variable.font14,
    color: Variable.warm_grey,
    backgroundColor: Variable.white,
  },
  more: { alignSelf: 'center', marginTop: 16 },
  end: { height: 40 },
});
