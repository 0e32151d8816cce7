/*
 * Turns the checked tab of the course page into the rows of one list. The parent holds the state:
 * the tab, the course data and the notes loaded so far. getData makes rows of it, renderRow picks
 * a component by the kind of row, and the footer follows the tab as well. The user's access
 * decides whether the notes are cut short and whether scrolling asks for more.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { List, type ListRow } from '@/common/widgets/lists/List';
import { UI } from '@/common/widgets/lists/UI';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { CourseNoteRow } from '../records';
import { isOnTrial, tabsOf, type CourseTab } from '../rules';
import { CourseListTab } from './CourseListTab';
import { CourseNoteItem } from './CourseNoteItem';
import { CourseOverview } from './CourseOverview';
import { CourseTabHeader } from './CourseTabHeader';
import { DataPage } from './DataPage';
import { IntroPage } from './IntroPage';
import type { SectionProps } from './SectionProps';
import { SeeSpecial } from './SeeSpecial';

/**
 * Note has no entry because its rows are the notes themselves. A further tab needs one here, or
 * getData no longer compiles.
 */
const bodies = { Brief: IntroPage, CourseList: CourseListTab, Data: DataPage };

/** The tabs' names, the body of a tab, or a note: those make up the body of theirs. */
type Row = 'tabs' | keyof typeof bodies | CourseNoteRow;

/**
 * All that scrolls below the player. It is one list, so that of some hundred notes only those are
 * drawn which somebody reads.
 */
export class CourseBody extends List<Row, SectionProps> {
  private get tabs(): CourseTab[] {
    const { data, notes } = this.props.parent;
    return tabsOf(data.info, notes.list.length > 0);
  }

  /** A row of names is there when there is a choice. It stays in sight while the rest scrolls. */
  private get hasTabRow(): boolean {
    return this.tabs.length > 1;
  }

  /**
   * On trial, with ten notes loaded and a num of 3, the Note tab gives 'tabs' and three notes. The
   * Brief tab gives 'tabs' and 'Brief'.
   */
  override getData(): Row[] {
    const { titleBarChecked: tab } = this.props.parent;
    const body = tab === 'Note' ? this.shownNotes() : [tab];
    return this.hasTabRow ? ['tabs', ...body] : body;
  }

  /**
   * When num is missing, slice runs to the end and the whole list is shown.
   */
  private shownNotes() {
    const { notes } = this.props.parent;
    return this.seesAllNotes() ? notes.list : notes.list.slice(0, notes.num);
  }

  private seesAllNotes = () => !isOnTrial(this.props.parent.data.info);

  /**
   * The list counts its header as child 0, so the tab names, first among the rows, are child 1.
   * Without onEndReached, reaching the end of another tab or of a trial's notes asks for nothing.
   */
  override selfProps() {
    const readsNotes = this.props.parent.titleBarChecked === 'Note' && this.seesAllNotes();
    return {
      ...super.selfProps(),
      stickyHeaderIndices: this.hasTabRow ? [1] : [],
      onEndReached: readsNotes ? this.onPullRefresh : undefined,
    };
  }

  override loadNextPage() {
    void this.props.parent.notes.loadMore();
  }

  override isLastPage() {
    return this.props.parent.notes.isComplete;
  }

  override renderHeader() {
    const { parent } = this.props;
    return (
      <>
        <CourseOverview parent={parent} />
        <SeeSpecial parent={parent} />
      </>
    );
  }

  override renderSeparator() {
    return null;
  }

  /**
   * The order of the checks matters: once 'tabs' and the note objects are dealt with, just the
   * keys of bodies are left.
   */
  override renderRow({ item }: ListRow<Row>) {
    const { parent } = this.props;
    if (item === 'tabs') {
      const { titleBarChecked, onPressHeader } = parent;
      return <CourseTabHeader tabs={this.tabs} checked={titleBarChecked} onPress={onPressHeader} />;
    }
    if (typeof item === 'object') return <CourseNoteItem parent={parent} data={item} />;
    const Body = bodies[item];
    return <Body parent={parent} />;
  }

  /**
   * On trial the offer replaces both the retry and the end, since no further page is asked for.
   */
  override renderFooter() {
    const { titleBarChecked, notes } = this.props.parent;
    if (titleBarChecked !== 'Note') return <View style={styles.end} />;
    if (!this.seesAllNotes()) return this.renderMoreForMembers();
    return notes.hasMissedPage ? UI.getListRetry(() => this.loadNextPage()) : this.renderEnd();
  }

  private renderMoreForMembers() {
    return (
      <TouchableOpacity
        style={styles.more}
        activeOpacity={0.7}
        accessibilityRole="button"
        onPress={this.onBuyVip}
      >
        <Text style={styles.moreText}>开通会员可查看全部笔记内容</Text>
        <Image source={Images.pic_answer_more} style={styles.arrow} />
      </TouchableOpacity>
    );
  }

  /**
   * A visitor has to log in first; the video is stopped just for those who go on to the membership
   * page.
   */
  private onBuyVip = () => {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    this.props.parent.stopPlay(); // who joins has done with the trial
    this.naviTo('VipHome', { showCourseVip: true });
  };
}

const styles = StyleSheet.create({
  end: { height: 40 },
  more: { alignItems: 'center', paddingTop: 16, paddingBottom: 40 },
  moreText: { fontSize: Variable.font14, fontWeight: 'bold', color: Variable.light_oragge },
  arrow: { width: 24, height: 24 },
});
