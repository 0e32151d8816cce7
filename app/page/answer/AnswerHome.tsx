/*
 * Lists the answers the user has written, page by page, and lets each be opened or deleted. The
 * screen supplies the request for a page and chooses between the list and an empty notice. Each
 * row holds its own deletion, and once that is done it has the list's owner drop the item, so the
 * answers need not be loaded again.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { deleteOwn, restOf } from '@/common/util/deleteOwn';
import { plainText } from '@/common/util/plainText';
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { Empty } from '@/common/widgets/parts/Empty';
import { Area } from '@/core/Area';
import { Page } from '@/core/Page';
import { Common } from '@/core/stores/Common';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { answerDeletion } from './deletions';
import { confirm } from './detail/confirm';
import { mineStyles } from './feed/mineStyles';
import { writtenOn } from './feed/writtenOn';
import { QaListPage } from './QaListPage';
import type { OwnAnswer } from './records';

/** What the user has answered. */
export class AnswerHome extends QaListPage<OwnAnswer> {
  static override navigationOptions = Page.SubNaviHeader('我的回答');

  protected readonly tab = 'AnswerHome';

  override askPage(page: number, per: number) {
    return this.query<{ list?: OwnAnswer[] }>('/qanda/myans', { page, per });
  }

  override renderPage() {
    // A missing list and one with no entries both show the empty notice.
    return this.dataList?.length ? <AnswerList parent={this} /> : <Empty />;
  }
}

class AnswerList extends PagedList<OwnAnswer> {
  override selfProps() {
    return { ...super.selfProps(), style: mineStyles.list };
  }

  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<OwnAnswer>) {
    // The row knows nothing of the list; dropping the item is handed to it as a callback.
    return <AnswerRow parent={this} data={item} onDeleted={() => this.owner.drop(item)} />;
  }
}

class AnswerRow extends Area<{ data: OwnAnswer; onDeleted: () => void }> {
  /**
   * Made once, from the first props. The same object goes to deleteOwn and to restOf, which styles
   * the row, so a row must not be reused for another answer.
   */
  private deletion = answerDeletion(this.props.data.ask_id, this.props.data.ans_id);

  private onPress = () => {
    // Set before leaving, so that the name is in place when the detail screen opens.
    Common.setAskRouteName('AnswerHome');
    this.naviTo('AnswerDetail', { askID: this.props.data.ask_id });
  };

  /**
   * Nothing is deleted before the user confirms. onDeleted is looked up when the deletion ends, so
   * the props of that moment count.
   */
  private onDelete = () =>
    confirm('确定要删除吗？', () => deleteOwn(this, this.deletion, () => this.props.onDeleted()));

  override renderArea() {
    const { ask_title, ans_content, like_num, time_create } = this.props.data;
    return (
      <TouchableOpacity
        style={[mineStyles.row, restOf(this.deletion)]}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        <View style={styles.head}>
          <Text style={[mineStyles.title, styles.title]} numberOfLines={1}>
            {ask_title}
          </Text>
          <TouchableOpacity
            hitSlop={12}
            accessibilityRole="button"
            accessibilityLabel="删除"
            onPress={this.onDelete}
          >
            <IconFont name="DeleteHistory" size={18} color={Variable.warm_grey} />
          </TouchableOpacity>
        </View>
        <Text style={mineStyles.content} numberOfLines={3}>
          {plainText(ans_content)}
        </Text>
        <View style={mineStyles.foot}>
          <Text style={mineStyles.fact}>{`${like_num}人赞同 `}</Text>
          <Text style={mineStyles.fact}>{`回答时间：${writtenOn(time_create)}`}</Text>
        </View>
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 12 },
  title: { flex: 1 },
});
