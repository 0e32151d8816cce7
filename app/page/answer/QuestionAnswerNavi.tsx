import { StyleSheet, Text, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/PlainTitleBar';
import { SwipeTabs } from '@/common/widgets/SwipeTabs';
import { TabBar } from '@/common/widgets/TabBar';
import { Page } from '@/core/Page';
import { NaviRefresh } from '@/core/refreshRegistries';
import { Common } from '@/core/stores/Common';
import { Variable } from '@/design/Variable';

import { AnswerHome } from './AnswerHome';
import { AskHome } from './AskHome';
import { QuestionHome } from './QuestionHome';

/** What the user has asked and answered, and the way to the other parents' questions. */
export class QuestionAnswerNavi extends Page {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  private tabs = [
    { name: 'QuestionHome', title: '我的答疑', page: <QuestionHome parent={this} /> },
    { name: 'AskHome', title: '我的提问', page: <AskHome parent={this} /> },
    { name: 'AnswerHome', title: '我的回答', page: <AnswerHome parent={this} /> },
  ];

  /** What was opened from here may have changed what this tab shows; the next return reloads it, too. */
  private onChangeTab = (index: number) => {
    const { name } = this.tabs[index]!;
    Common.setAskRouteName(name);
    NaviRefresh.triggerIn(name);
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PlainTitleBar parent={this} title="我的问答" right={this.renderHelp()} />
        <SwipeTabs
          tabs={this.tabs}
          onChangeTab={this.onChangeTab}
          renderTabBar={(bar) => <TabBar names={this.tabs.map(({ title }) => title)} {...bar} />}
        />
      </View>
    );
  }

  private renderHelp() {
    return (
      <Text
        style={styles.help}
        accessibilityRole="button"
        onPress={() => this.naviTo('AnswerTabHome')}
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
