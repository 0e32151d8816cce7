/*
 * The title bar above the two lists of questions, with the tabs as its title and a search button
 * at the right. It holds no tab state: the active tab, the way to change it and the progress are
 * passed from the props to TabBar. Only the search is handled here.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { TabBar } from '@/common/widgets/tabs/TabBar';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

type Props = {
  activeTab: number;
  goToPage: (index: number) => void;
  progress: SharedValue<number>;
};

const NAMES = ['问题求助', '专家支招'];

/** The two kinds of questions, and the way to search them. */
export class AnswerTabBar extends Area<Props> {
  /**
   * The tap is tracked first, then the search page is opened.
   */
  private search = () => {
    Analytics.track('click_search_button', { click_search_button_page: '问答tab-搜索' });
    this.naviTo('Search');
  };

  override renderArea() {
    const { activeTab, goToPage, progress } = this.props;
    return (
      <PlainTitleBar
        title={
          <TabBar names={NAMES} activeTab={activeTab} goToPage={goToPage} progress={progress} />
        }
        right={
          <TouchableOpacity
            style={styles.search}
            accessibilityRole="button"
            accessibilityLabel="搜索"
            onPress={this.search}
          >
            <IconFont name="NewSearch" size={22} color={Variable.black_five} />
          </TouchableOpacity>
        }
      />
    );
  }
}

/**
 * With the icon of 22 the padding makes a touch area of 44 by 44.
 */
const styles = StyleSheet.create({ search: { padding: 11 } });
