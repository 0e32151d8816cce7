/*
 * Shows study records page by page, in an order the user can switch, or a hint and a way to the
 * courses if there are none. `sort` goes out with each page request; `changeOrder` sets it, drops
 * the data and starts over. The minutes are shown without records too, so a reply is needed in
 * either case.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { StudyRecord, StudyRecords } from './listRecords';
import { LearnRecordHeader } from './record/LearnRecordHeader';
import { LearnRecordList } from './record/LearnRecordList';

/** What the user has learned, and how long. */
export class LearnRecord extends PagedPage<StudyRecord, StudyRecords> {
  static override navigationOptions = Page.SubNaviHeader('学习记录');

  /** "0" or "1", see `ORDERS`. */
  sort = '0';

  override askPage(page: number, per: number) {
    return this.query<StudyRecords>('/newlearn/record', { sort: this.sort, page, per });
  }

  override loadRemoteData() {
    // A falsy result of the inherited method is passed on as it is; otherwise a copy is returned
    // with `need` set. The reply is needed because `renderEmpty` reads `this.data.minutes` without
    // a check.
    const hook = super.loadRemoteData();
    return hook && { ...hook, need: true };
  }

  override rowsOf(reply: StudyRecords | undefined) {
    return reply?.record;
  }

  /**
   * `sort` must be set before `refresh`, since `askPage` reads it from the field when it builds
   * the request. "0" and "1" are strings here and go out as such.
   */
  changeOrder(sort: string): void {
    this.sort = sort;
    // Rows of the old order under the name of the new one would be worse than an error view.
    this.data = undefined!;
    this.refresh();
  }

  override renderPage() {
    return this.dataList?.length ? <LearnRecordList parent={this} /> : this.renderEmpty();
  }

  private renderEmpty() {
    return (
      <View style={styles.page}>
        <LearnRecordHeader minutes={this.data.minutes} />
        <Image source={Images.pic_studyrecord_noresults} style={styles.picture} />
        <Text style={styles.text}>还没有学习记录呢~</Text>
        <Button text="前往看课" style={styles.button} onPress={() => this.naviTo('LearnHome')} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: Variable.white },
  picture: { width: 160, height: 160, marginTop: 24 },
  text: { fontSize: Variable.font14, lineHeight: 20, color: Variable.basalt_grey },
  button: { width: 160, marginTop: 24 },
});
