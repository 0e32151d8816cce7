/*
 * Loads the user's own questions page by page and shows them as a list, or a notice when there are
 * none. The page does the asking and holds the reply; the inner list draws its rows and reads the
 * tip from its owner. The tip stands on top in both cases.
 */
import { StyleSheet, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { MembershipLevel } from '@/core/types';
import { Variable } from '@/design/Variable';

import { BuyVip } from './mine/BuyVip';
import { QuestionItem } from './mine/QuestionItem';
import { Tips } from './mine/Tips';
import type { ExpertQuestionRecord } from './records';

type Reply = {
  list?: ExpertQuestionRecord[];
  user_info?: { vip: MembershipLevel };
  srv_tip?: string;
};

/** What the user has asked the experts, as a screen of its own. */
export class ExpertMyQuestion extends PagedPage<ExpertQuestionRecord, Reply> {
  static override navigationOptions = PagedPage.SubNaviHeader('我的提问');

  override askPage(page: number, per: number) {
    return this.query<Reply>('/expert/v1/own_questions', { page, per });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        {this.dataList?.length ? <MyQuestionList parent={this} /> : this.renderEmpty()}
      </View>
    );
  }

  /**
   * Data may still be absent here, and taking fields out of null would throw, hence the empty
   * object. Without user_info the level is undefined, which is not camp, so the offer of
   * membership is shown.
   */
  private renderEmpty() {
    const { srv_tip, user_info } = this.data ?? {};
    return (
      <>
        <Tips srv_tip={srv_tip} />
        <Empty desc="暂时没有内容哦~" backgroundColor={Variable.background_normal} />
        {user_info?.vip !== MembershipLevel.camp && <BuyVip parent={this} />}
      </>
    );
  }
}

class MyQuestionList extends PagedList<ExpertQuestionRecord, { parent: ExpertMyQuestion }> {
  override renderHeader() {
    return <Tips srv_tip={this.owner.data?.srv_tip} />;
  }

  override renderSeparator() {
    return null;
  }

  /**
   * The parent given to an item is this list, not the page around it.
   */
  override renderRow({ item }: ListRow<ExpertQuestionRecord>) {
    return <QuestionItem parent={this} data={item} />;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
});
