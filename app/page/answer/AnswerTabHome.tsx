import { createRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/PlainTitleBar';
import { Page } from '@/core/Page';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { HelpAnswerHome } from './HelpAnswerHome';

/** What parents ask, and the way to search it. */
export class AnswerTabHome extends Page {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  private help = createRef<HelpAnswerHome>();

  /** Somebody asked, answered or cared meanwhile. */
  override refreshNoLoading(): true {
    this.help.current?.refreshNoLoading();
    return true;
  }

  private search = () => {
    Analytics.track('click_search_button', { click_search_button_page: '问答tab-搜索' });
    this.naviTo('Search');
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PlainTitleBar
          title="问题求助"
          right={
            <TouchableOpacity
              style={styles.search}
              accessibilityRole="button"
              accessibilityLabel="搜索"
              onPress={this.search}
            >
              <IconFont name="NewSearch" size={22} color="#333" />
            </TouchableOpacity>
          }
        />
        <HelpAnswerHome ref={this.help} parent={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  search: { padding: 11 },
});
