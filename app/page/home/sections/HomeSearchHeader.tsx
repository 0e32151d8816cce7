/*
 * Draws a bar with a search field that is really a button, and a bell with an unread dot. The dot
 * follows the `HOMETIPS` event, whose value is kept in a field and drawn after a refresh. Visitors
 * who press the bell are sent to the login instead of their messages.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { UnreadDot } from '@/common/widgets/parts/UnreadDot';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

/** The way to the search and to the user's messages, above everything that Home shows. */
export class HomeSearchHeader extends Area {
  /**
   * False until the first event arrives, so the header starts without a dot. Opening the messages
   * doesn't change it; the next event does.
   */
  private has_msg = false;

  protected override didMount() {
    this.listen('HOMETIPS', (has_msg) => {
      this.has_msg = has_msg;
      // `has_msg` is a plain field and not React state, so without this call the dot and the
      // spoken label would stay as they were.
      this._refresh();
    });
  }

  override renderArea() {
    return (
      <View style={styles.header}>
        <TouchableOpacity
          style={styles.search}
          activeOpacity={0.8}
          accessibilityRole="search"
          onPress={this.openSearch}
        >
          <IconFont name="NewSearch" size={14} color={Variable.basalt_grey} />
          <Text style={styles.hint} numberOfLines={1}>
            搜索你感兴趣的问题
          </Text>
        </TouchableOpacity>
        <TouchableOpacity
          style={styles.bell}
          hitSlop={10}
          accessibilityRole="button"
          accessibilityLabel={this.has_msg ? '消息，有未读' : '消息'}
          onPress={this.openMessages}
        >
          <IconFont name="Msg" size={Variable.font24} color={Variable.black_five} />
          {this.has_msg && <UnreadDot />}
        </TouchableOpacity>
      </View>
    );
  }

  private openSearch = () => {
    Analytics.track('click_search_button', { click_search_button_page: '首页搜索栏' });
    this.naviTo('Search');
  };

  private openMessages = () => {
    if (LoginState.getVisitorState()) this.showLogin();
    else this.naviTo('PersonalMessage');
  };
}

/**
 * In React Native a height includes the padding. The status bar's height is therefore added to
 * both, which leaves 44 for the search field and the bell below it.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: Variable.barHeight,
    height: Variable.barHeight + 44,
    paddingHorizontal: 12,
    backgroundColor: Variable.white,
  },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: '#F3F5F7',
  },
  hint: { flex: 1, marginLeft: 6, fontSize: Variable.font13, color: Variable.basalt_grey },
  bell: { marginLeft: 14 },
});
