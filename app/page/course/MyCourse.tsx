/*
 * Lists the courses received as gifts page by page, each with a note on how long it can be
 * watched, or an empty view when there are none. The page asks for the records, and the list class
 * turns each into a course row.
 */
import { StyleSheet } from 'react-native';

import { CourseWeek } from '@/common/widgets/lists/CourseWeek';
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Variable } from '@/design/Variable';

import type { ReceivedGift } from './records';
import { watchableUntil } from './rules';

/** The courses that friends gave to the user, each to be watched for a while. */
export class MyCourse extends PagedPage<ReceivedGift> {
  static override navigationOptions = PagedPage.SubNaviHeader('我的课程');

  override per = 15;

  override askPage(page: number, per: number) {
    return this.query<{ list?: ReceivedGift[] }>('/promote/v1/my_rce', { page, per });
  }

  override renderPage() {
    // Covers a list that is undefined as well as an empty one.
    if (this.dataList?.length) return <ReceivedCourseList parent={this} />;
    return <Empty desc="暂无课程！" backgroundColor={Variable.white_four} topNum={76} />;
  }
}

class ReceivedCourseList extends PagedList<ReceivedGift> {
  /**
   * The own style comes after the inherited props, or theirs would win.
   */
  override selfProps() {
    return { ...super.selfProps(), style: styles.list };
  }

  override renderSeparator() {
    return null;
  }

  /**
   * A record has two parts: `course` feeds the row itself, while `receive` only supplies the
   * expiry for the note.
   */
  override renderRow({ item: { course, receive } }: ListRow<ReceivedGift>) {
    return (
      <CourseWeek
        parent={this}
        data={course}
        note={watchableUntil(receive.expire)}
        fromPage="我的课程"
      />
    );
  }
}

const styles = StyleSheet.create({ list: { backgroundColor: Variable.white } });
