import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import { Page } from '@/core/Page';
import { Common } from '@/core/stores/Common';
import { Variable } from '@/design/Variable';
import { ExpertNoTitleHome } from '@/page/expert/ExpertNoTitleHome';

import { AnswerTabBar } from './feed/AnswerTabBar';
import { HelpAnswerHome } from './HelpAnswerHome';

type Param = {
  /** Whether it begins with what experts have answered; false also where Home has asked for that. */
  naviExpert?: unknown;
};

/** What parents ask each other, and what they ask the experts. */
export class AnswerTabHome extends Page<Param> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  private help = createRef<HelpAnswerHome>();
  private pages = [
    { name: 'help', page: <HelpAnswerHome ref={this.help} parent={this} /> },
    { name: 'expert', page: <ExpertNoTitleHome parent={this} /> },
  ];
  private firstPage = (this.param.naviExpert ?? Common.get('naviExpert')) ? 1 : 0;

  protected override didMount() {
    if (this.firstPage) Common.record('naviExpert', null);
  }

  /** Somebody asked, answered or cared meanwhile. */
  override renew() {
    this.help.current?.renew();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <SwipeTabs
          tabs={this.pages}
          initialPage={this.firstPage}
          renderTabBar={(bar) => <AnswerTabBar parent={this} {...bar} />}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white } });
