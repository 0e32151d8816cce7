/*
 * Tries out the list widgets with made-up courses from `course` and `range`. The paged exports
 * extend `PretendPage`, whose `askPage` answers after a delay, and change just `total` or `fails`;
 * `CourseList` gets the page as `parent` and draws the rows. The rest covers long and sticky
 * lists, pulling to refresh, rows in sight, swiped rows and a list within a scroll view.
 */
import { Component } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { CourseEntry } from '@/common/util/courseEntry';
import { Course } from '@/common/widgets/lists/Course';
import { List, type ListRow, type ViewableChanges } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { SwipeRow } from '@/common/widgets/lists/SwipeRow';
import { UI } from '@/common/widgets/lists/UI';
import { ViewableList } from '@/common/widgets/lists/ViewableList';
import { Button } from '@/common/widgets/parts/Button';
import type { ResponseEnvelope } from '@/core/types';
import { AppToast } from '@/root/overlays/AppToast';

type Reply = { list?: CourseEntry[] };

/**
 * The fields follow from the number, so a row looks the same wherever it turns up. Number 20 is
 * free (20 % 4 is 0), has no thumb (20 % 5 is 0), is no gift, has status 2 and repeats its phrase
 * three times. `load` goes into the name to tell a refreshed row from the one before.
 */
const course = (number: number, load = 1): CourseEntry => ({
  id: number,
  course_id: number,
  name: `第${number}课 ${'如何让孩子主动写作业'.repeat((number % 3) + 1)}（第${load}次加载）`,
  thumb: number % 5 ? `/media/cover/${number % 40}.png` : '',
  is_free: number % 4 === 0,
  is_gift: number % 7 === 0,
  status: number % 3,
  process: 40,
  desc: '3-6岁,15分钟',
  stats_learned: number * 1234,
  stats_shared: '',
});

/**
 * `from` is left out and `to` included: `range(10, 20)` gives the courses 11 to 20. A `from` at or
 * beyond `to` gives an empty list.
 */
const range = (from: number, to: number, load?: number) =>
  Array.from({ length: Math.max(0, to - from) }, (_none, place) => course(from + place + 1, load));

/** Answers as a slow service would, without one. */
class PretendPage extends PagedPage<CourseEntry, Reply> {
  total = 34;
  private loads = 0;
  /**
   * An arrow field, which subclasses replace with one of their own; it is looked up with each
   * request, after construction.
   */
  protected fails = (_page: number) => false;

  /**
   * Pages count from 0. With 34 rows and 10 per page, page 3 covers 30 to min(34, 40) and so
   * brings four rows. `loads` rises with page 0 alone, so the pages after a refresh carry the same
   * number as its first.
   */
  override async askPage(page: number, per: number): Promise<ResponseEnvelope<Reply>> {
    if (!page) this.loads++;
    await new Promise((resolve) => setTimeout(resolve, 700));
    // Asked after the wait, so a failure takes as long as an answer. It comes as an envelope with
    // an error code and no data, not as an exception.
    if (this.fails(page)) {
      this.showMsg('无法连接到服务器，请稍后再试');
      return { result: { error: 500 } };
    }
    const list = range(page * per, Math.min(this.total, (page + 1) * per), this.loads);
    return { result: { error: 0 }, data: { list } };
  }

  override renderPage() {
    return (
      <View style={styles.page}>
        <CourseList parent={this} />
        <AppToast />
      </View>
    );
  }
}

class CourseList extends PagedList<CourseEntry> {
  override renderRow({ item }: ListRow<CourseEntry>) {
    return <Course data={item} showProcess />;
  }
}

/** 34 rows in pages of 10. */
export default class Paged extends PretendPage {}

export class Empty extends PretendPage {
  override total = 0;
}

export class Short extends PretendPage {
  override total = 3;
}

/** Every second request for a later page fails. */
export class Failing extends PretendPage {
  private asked = 0;
  /**
   * For page 0 the `&&` stops before the counter. After that the first request makes it 1 and
   * fails, the second makes it 2 and passes, so asking again for a failed page succeeds.
   */
  protected override fails = (page: number) => page > 0 && ++this.asked % 2 === 1;
}

export class FailingAtOnce extends PretendPage {
  /**
   * Here page 0 fails too, which leaves the list without any rows to keep.
   */
  protected override fails = () => true;
}

const courses = range(0, 100);

class LongList extends List<CourseEntry> {
  override renderRow({ item }: ListRow<CourseEntry>) {
    return <Course data={item} />;
  }
}

/** The third row stays in sight while the rest scrolls. */
export class Sticky extends LongList {
  /**
   * Supplies the rows from within the class, where `Rows2000` hands them over as `data`.
   */
  override getData = () => courses;

  override renderHeader() {
    return <Text style={styles.video}>标题</Text>;
  }

  override selfProps() {
    // The header takes index 0, so 3 is the third row. Without a header it would be the fourth.
    return { ...super.selfProps(), stickyHeaderIndices: [3] };
  }
}

export class Rows2000 extends Component {
  /**
   * Gives the text above the list access to `scrollToTop`.
   */
  private list: LongList | null = null;

  override render() {
    return (
      <View style={styles.page}>
        <Text style={styles.top} onPress={() => this.list?.scrollToTop()}>
          回到顶部
        </Text>
        <LongList ref={(list) => void (this.list = list)} data={range(0, 2000)} />
      </View>
    );
  }
}

/** Turns for a second after a pull. */
export const Scroll = () => (
  <PullRefreshScrollView onRefresh={(done) => setTimeout(done, 1000)}>
    <View style={styles.pieces}>
      {UI.bestScore()}
      {UI.circle(17, 11, 1)}
      {UI.circle(40, 20, '十', { backgroundColor: '#32aef5' })}
      {UI.dropRefreshViewPreLoading('下拉刷新')}
      {UI.getFlatListPullView()}
    </View>
    {range(0, 8).map((entry) => (
      <Course key={entry.course_id} data={entry} />
    ))}
  </PullRefreshScrollView>
);

class Playing extends ViewableList<{ id: number }, { tell: (inSight: string) => void }> {
  /**
   * Passes on the keys as one string, such as '3,4,5', which the parent puts into its state and
   * shows above the list.
   */
  override onViewableItemsChanged({ viewableItems }: ViewableChanges) {
    this.props.tell(viewableItems.map(({ key }) => key).join());
  }

  override renderRow({ item }: ListRow<{ id: number }>) {
    return <Text style={styles.video}>{item.id}</Text>;
  }
}

/** Tells which rows are in sight, once it was scrolled. */
export class Viewable extends Component<object, { inSight: string }> {
  override state = { inSight: '' };
  /**
   * Kept in a field so that the list gets the same array whenever `inSight` changes; one made in
   * `render` would look like new data after every report.
   */
  private rows = range(0, 100).map(({ course_id: id }) => ({ id }));

  override render() {
    return (
      <View style={styles.page}>
        <Text style={styles.top}>{this.state.inSight}</Text>
        <Playing data={this.rows} tell={(inSight) => this.setState({ inSight })} />
      </View>
    );
  }
}

/** Swiped to the left a row uncovers its button, and the one before goes back. */
export const Swiped = () => (
  <View style={styles.pieces}>
    {range(0, 4).map((entry) => (
      <SwipeRow
        key={entry.course_id}
        button={<Button text="删除" color="#FF4D4D" style={styles.delete} />}
      >
        <Course data={entry} />
      </SwipeRow>
    ))}
  </View>
);

/**
 * Its own scrolling is off, which leaves the gesture, and with it the pull to refresh, to the
 * scroll view around it.
 */
class InnerList extends LongList {
  override selfProps() {
    return { ...super.selfProps(), scrollEnabled: false };
  }
}

/** A list that scrolls with what stands around it. */
export const InScrollView = () => (
  <PullRefreshScrollView onRefresh={(done) => setTimeout(done, 1000)}>
    <Text style={styles.top}>标题</Text>
    <InnerList data={range(0, 30)} />
  </PullRefreshScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  top: { padding: 12, textAlign: 'center' },
  video: { height: 200, padding: 16, fontSize: 24, backgroundColor: '#f6f8fb' },
  delete: { height: '100%', borderRadius: 8 },
  pieces: { alignItems: 'center', gap: 12, padding: 16 },
});
