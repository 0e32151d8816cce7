/*
 * Lists the user's own questions page by page and opens one when its row is tapped. AskHome
 * fetches the pages and shows either AskList or a notice when dataList is empty; AskList turns
 * each item into an AskRow. On a tap the row reports the click, notes AskHome as the tab to come
 * back to, and navigates to the detail page.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { plainText } from '@/common/util/plainText';
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { Common } from '@/core/stores/Common';

import { mineStyles } from './feed/mineStyles';
import { writtenOn } from './feed/writtenOn';
import { QaListPage } from './QaListPage';
import type { AskRecord } from './records';

/** What the user has asked. */
export class AskHome extends QaListPage<AskRecord> {
  static override navigationOptions = Page.SubNaviHeader('我的提问');

  /**
   * Must equal the name of this tab in QuestionAnswerNavi and the name AskRow stores, since
   * reloads go by that name.
   */
  protected readonly tab = 'AskHome';

  override askPage(page: number, per: number) {
    return this.query<{ list?: AskRecord[] }>('/qanda/myask', { page, per });
  }

  override renderPage() {
    return this.dataList?.length ? <AskList parent={this} /> : <Empty desc="暂无提问" />;
  }
}

class AskList extends PagedList<AskRecord> {
  override selfProps() {
    // style comes after the spread, so it replaces an inherited style rather than merging with it.
    return { ...super.selfProps(), style: mineStyles.list };
  }

  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<AskRecord>) {
    return <AskRow parent={this} data={item} />;
  }
}

class AskRow extends Area<{ data: AskRecord }> {
  private onPress = () => {
    const { id, title } = this.props.data;
    GA.event('EVENT_CLICK_MY_QA_POST', 'post', title);
    // Set before navigating, so the name is in place by the time the user returns from the
    // question.
    Common.setAskRouteName('AskHome');
    this.naviTo('AnswerDetail', { askID: id });
  };

  override renderArea() {
    // An empty or missing thumb draws no image at all, so no blank square is left beside the text.
    const { title, content, thumb, num_care, num_ans, time_create } = this.props.data;
    return (
      <TouchableOpacity
        style={mineStyles.row}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        <Text style={mineStyles.title} numberOfLines={1}>
          {title}
        </Text>
        <View style={styles.question}>
          <Text style={mineStyles.content} numberOfLines={3}>
            {plainText(content)}
          </Text>
          {thumb ? <CacheImage source={{ uri: thumb }} style={styles.picture} /> : null}
        </View>
        <View style={mineStyles.foot}>
          <Text style={mineStyles.fact}>{`${num_care}人关心  ${num_ans}个回答`}</Text>
          <Text style={mineStyles.fact}>{`提问时间：${writtenOn(time_create)}`}</Text>
        </View>
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  question: { flexDirection: 'row', gap: 12 },
  picture: { width: 64, height: 64, borderRadius: 8, overflow: 'hidden' },
});
