/*
 * Puts the user's lists of questions and answers into swipeable tabs, with a link to the other
 * parents' questions. Whether the expert tab appears depends on two requests: the user's own
 * expert questions and, from that request's callback, the expert top data. Both results meet in
 * the tabs getter, which rendering and onChangeTab() share, so that an index means the same tab in
 * both.
 */
import { StyleSheet, Text, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import { TabBar } from '@/common/widgets/tabs/TabBar';
import { Page } from '@/core/Page';
import { NaviRefresh } from '@/core/refreshRegistries';
import { Common } from '@/core/stores/Common';
import { Variable } from '@/design/Variable';
import { MyExpertHome } from '@/page/expert/MyExpertHome';
import type { ExpertQuestionRecord, ExpertTopData } from '@/page/expert/records';

import { AnswerHome } from './AnswerHome';
import { AskHome } from './AskHome';
import { QuestionHome } from './QuestionHome';

type Asked = { list?: ExpertQuestionRecord[] };

/** What the user has asked and answered, and the way to the other parents' questions. */
export class QuestionAnswerNavi extends Page<object, Asked | null> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  private rootData: ExpertTopData = {};
  private allTabs = [
    { name: 'QuestionHome', title: '我的答疑', page: <QuestionHome parent={this} /> },
    { name: 'MyExpertHome', title: '专家支招', page: <MyExpertHome parent={this} /> },
    { name: 'AskHome', title: '我的提问', page: <AskHome parent={this} /> },
    { name: 'AnswerHome', title: '我的回答', page: <AnswerHome parent={this} /> },
  ];

  override loadRemoteData() {
    // The list serves only to tell whether there are any questions, so a small page is enough.
    return {
      req: this.query<Asked>('/expert/v1/own_questions', { page: 0, per: 2 }),
      callback: () => void this.loadRound(),
    };
  }

  private async loadRound() {
    const { result, data } = await this.query<ExpertTopData>('/expert/v1/top');
    // On a failure rootData stays as it was; while it is still empty, the remaining number counts
    // as 0.
    if (result?.error !== 0 || !data) return;
    this.rootData = data;
    this._refresh();
  }

  /** The experts' tab is for those who have asked them, or may. */
  private get tabs() {
    // One past question or a remain_num above 0 is enough. With neither, three tabs are left and
    // index 1 is AskHome instead of MyExpertHome.
    const hasExperts = !!this.data?.list?.length || (this.rootData.info?.remain_num ?? 0) > 0;
    return this.allTabs.filter(({ name }) => hasExperts || name !== 'MyExpertHome');
  }

  /** What was opened from here may have changed what this tab shows; the next return reloads it, too. */
  private onChangeTab = (index: number) => {
    const { name } = this.tabs[index]!;
    Common.setAskRouteName(name);
    NaviRefresh.triggerIn(name);
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // The key below goes from 3 to 4 when the expert tab joins, which mounts SwipeTabs afresh
    // instead of keeping an index that now means another tab.
    const { tabs } = this;
    return (
      <View style={styles.page}>
        <PlainTitleBar parent={this} title="我的问答" right={this.renderHelp()} />
        <SwipeTabs
          key={tabs.length}
          tabs={tabs}
          onChangeTab={this.onChangeTab}
          renderTabBar={(bar) => <TabBar names={tabs.map(({ title }) => title)} {...bar} />}
        />
      </View>
    );
  }

  /**
   * The explicit false matters: AnswerTabHome falls back on the stored naviExpert only for null or
   * undefined, so this link begins with the parents' tab even when that is set.
   */
  private renderHelp() {
    return (
      <Text
        style={styles.help}
        accessibilityRole="button"
        onPress={() => this.naviTo('AnswerTabHome', { naviExpert: false })}
      >
        问题求助
      </Text>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  help: { padding: 13, fontSize: Variable.font14, color: Variable.light_oragge },
});
