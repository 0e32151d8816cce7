/*
 * Lists the gifts page by page, or shows an invitation to give when there are none. The page
 * supplies the request and chooses between the two views, while the list class only says how a row
 * looks. On opening, it also leaves a notice for the course page, so that the gift sheet comes up
 * there again.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Variable } from '@/design/Variable';

import type { GiftRecord } from './records';
import { MINUTE } from './rules';

/** The courses that the user gave away, and who claimed them. */
export class DonateCourseHome extends PagedPage<GiftRecord> {
  static override navigationOptions = PagedPage.SubNaviHeader('赠送记录');

  override per = 15;

  /**
   * The records are expected under `list` in the answer, which may be absent.
   */
  override askPage(page: number, per: number) {
    return this.query<{ list?: GiftRecord[] }>('/promote/v1/rList', { page, per });
  }

  /**
   * LearnDetail picks up `showDonate` in its `componentDidUpdate`, clears it and opens the sheet
   * once.
   */
  protected override didMount() {
    // Whoever goes back to the course may want to give it to somebody else.
    this.noticePageRefresh('LearnDetail', { showDonate: true }, true);
  }

  /**
   * A list that is undefined and one that is empty both lead to the invitation.
   */
  override renderPage() {
    if (this.dataList?.length) return <DonateCourseList parent={this} />;
    return (
      <Empty
        desc="还没有赠课记录，快去赠课给好友吧~"
        backgroundColor={Variable.white_four}
        topNum={76}
      />
    );
  }
}

class DonateCourseList extends PagedList<GiftRecord> {
  /**
   * The inherited props are spread first, so that this style replaces theirs.
   */
  override selfProps() {
    return { ...super.selfProps(), style: styles.list };
  }

  /**
   * The cards keep their distance through their own top margin of 12, so a separator would only
   * widen the gap.
   */
  override renderSeparator() {
    return null;
  }

  /**
   * `time` is read as seconds since 1970, not milliseconds: 60 stands for one minute after the
   * start of that year.
   */
  override renderRow({ item: { name, phone, time } }: ListRow<GiftRecord>) {
    return (
      <View style={styles.card}>
        <Text style={styles.course} numberOfLines={1}>
          赠送课程：{name}
        </Text>
        <Text style={styles.friend}>领取人手机号：{phone}</Text>
        <Text style={styles.time}>领取时间：{dayjs.unix(time).format(MINUTE)}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  list: { backgroundColor: Variable.white_four },
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    padding: 12,
    paddingTop: 16,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  course: { fontSize: Variable.font15, fontWeight: '600', color: Variable.black_five },
  friend: { marginTop: 16, fontSize: Variable.font14, color: Variable.black_five },
  time: {
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#edeef0',
    fontSize: Variable.font12,
    color: Variable.basalt_grey,
  },
});
