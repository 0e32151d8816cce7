/*
 * Lists all hits of one source per tab, loaded page by page. `ResultTab` holds what the four tabs
 * share: it asks its `path` for a page of hits and draws either a `ResultList` or the empty page.
 * The list hands each row back to its tab, so a new source needs little more than a path and a
 * `renderRow`. The lecture tab adds a popup for sharing.
 */
import { createRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { LivePosterPopup } from '@/common/share/LivePosterPopup';
import type { CourseEntry } from '@/common/util/courseEntry';
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Variable } from '@/design/Variable';
import type { KitQuestion } from '@/page/kit/records';
import { ParentingItem } from '@/page/kit/sections/ParentingItem';
import type { LectureEntry } from '@/page/live/records';

import type { Found, FoundCourses, FoundPack, FoundPacks } from '../records';
import { SearchCourseRow } from './SearchCourseRow';
import { SearchEmpty } from './SearchEmpty';
import { SearchLiveRow } from './SearchLiveRow';
import { SearchPackRow } from './SearchPackRow';

type Props = { term: string };

/** All that one source has found. */
abstract class ResultTab<Row, Reply extends object = Found<Row>> extends PagedPage<
  Row,
  Reply,
  Props,
  Props
> {
  protected abstract readonly path: string;
  protected override useStyle = true;
  override per = 15;
  protected listStyle?: object;

  abstract renderRow(row: Row): ReactElement;

  /**
   * The term is sent with every page, so that later pages continue the same search.
   */
  override askPage(page: number, per: number) {
    return this.query<Reply>(this.path, { page, per, keyword: this.props.term });
  }

  override renderPage() {
    if (this.dataList?.length) return <ResultList parent={this} style={this.listStyle} />;
    // Lecture and kit replies have no such field in their type, hence the cast. Where it is
    // undefined, `SearchEmpty` turns to the courses kept from the last search without any.
    const { reco_courses } = (this.data ?? {}) as FoundCourses;
    return <SearchEmpty parent={this} data={reco_courses} />;
  }
}

class ResultList extends PagedList<unknown, { parent: ResultTab<unknown>; style?: object }> {
  /**
   * Adds the style of the tab to the inherited props; only the kit tab sets one.
   */
  override selfProps() {
    return { ...super.selfProps(), style: this.props.style };
  }

  override renderSeparator() {
    return null;
  }

  /**
   * One list class serves four kinds of rows, so `item` is unknown here; the tab that gets it back
   * knows its type.
   */
  override renderRow({ item }: ListRow<unknown>) {
    return this.owner.renderRow(item);
  }
}

export class SearchCourseTab extends ResultTab<CourseEntry, FoundCourses> {
  protected override readonly path = '/course/v1/search';

  /**
   * Course replies keep their rows in `courses`, not in `list` like the others, so this tab has to
   * say where they are.
   */
  override rowsOf(reply?: FoundCourses) {
    return reply?.courses;
  }

  override renderRow(course: CourseEntry) {
    return <SearchCourseRow data={course} term={this.props.term} />;
  }
}

export class SearchPackTab extends ResultTab<FoundPack, FoundPacks> {
  protected override readonly path = '/course_pack/v1/search';

  override renderRow(pack: FoundPack) {
    return <SearchPackRow parent={this} data={pack} term={this.props.term} />;
  }
}

export class SearchLiveTab extends ResultTab<LectureEntry> {
  protected override readonly path = '/live/v1/search';
  private posters = createRef<LivePosterPopup>();

  private share = (id: number) => this.posters.current?.share(id);

  override renderRow(lecture: LectureEntry) {
    return <SearchLiveRow parent={this} data={lecture} onShare={this.share} />;
  }

  /**
   * One popup serves all rows and stands beside the list, so it stays mounted when rows scroll
   * away or the empty page takes the list's place.
   */
  override renderPage() {
    return (
      <View style={styles.fill}>
        {super.renderPage()}
        <LivePosterPopup ref={this.posters} parent={this} />
      </View>
    );
  }
}

export class SearchKitTab extends ResultTab<KitQuestion> {
  protected override readonly path = '/silk_bag/v1/search';
  /**
   * `styles` is defined further down, which works because a field is set when an instance is made,
   * after the module has run. A static field would be read too early.
   */
  protected override listStyle = styles.cards;

  override renderRow(question: KitQuestion) {
    return <ParentingItem parent={this} data={question} hideLine term={this.props.term} />;
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cards: { paddingTop: 12, backgroundColor: Variable.background_normal },
});
