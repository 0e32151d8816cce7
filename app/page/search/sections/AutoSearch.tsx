/*
 * Draws suggestions for the typed text in up to three labelled sections. The rows arrive ready in
 * `found`, and nothing is fetched or kept here. `renderSection` lays out each list and is given
 * the handler that opens its rows. A tap on a row goes straight to that record's page, while the
 * button under a long list records a result tab and then runs `onSearch`.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Marked } from '@/common/widgets/bars/Marked';
import { Area } from '@/core/Area';
import { Common } from '@/core/stores/Common';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { dismissKeyboard } from '@/platform/keyboard';

import type { ResultTabName, SearchSuggestions, Suggestion } from '../records';

type Props = {
  /** The text as it is typed so far. */
  term: string;
  found: SearchSuggestions;
  onSearch: () => void;
};

const fromPage = '搜索页面';

/** What has the typed text in its name, to be opened at once. */
export class AutoSearch extends Area<Props> {
  /**
   * The tab is recorded before `onSearch` runs, so whatever the search opens can already read
   * which tab was wanted.
   */
  private onNavi(tab: ResultTabName) {
    Common.record('searchNavi', tab);
    this.props.onSearch();
  }

  private onNaviCourse = ({ id }: Suggestion) =>
    this.naviTo('LearnDetail', { courseID: id, fromPage });

  private onNaviLive = ({ id }: Suggestion) => this.naviTo('LiveDetailHome', { liveID: id });

  /**
   * A visitor gets the login first, with this page and the id handed along as the target. The
   * other two handlers open their pages without asking who the user is.
   */
  private onNaviKit = ({ id }: Suggestion) => {
    if (LoginState.getVisitorState()) this.showLogin({ name: 'QuestionDetail', params: { id } });
    else this.naviTo('QuestionDetail', { id, fromPage });
  };

  /**
   * "handled" lets a tap reach a row while the keyboard is up; by default the first tap would just
   * close the keyboard. Scrolling the list closes it through `onScroll`.
   */
  override renderArea() {
    const { courses, lives, silk_bag } = this.props.found;
    return (
      <ScrollView
        style={styles.panel}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={100}
        onScroll={dismissKeyboard}
      >
        {this.renderSection('课程', courses, this.onNaviCourse, { shown: 7, tab: 'Course' })}
        {this.renderSection('讲座', lives, this.onNaviLive)}
        {this.renderSection('锦囊', silk_bag, this.onNaviKit, { shown: 3, tab: 'ParentingTip' })}
      </ScrollView>
    );
  }

  /**
   * Without `more`, `slice(0, undefined)` keeps every row, so lives are listed in full and get no
   * button. With `shown: 7`, eight courses give seven rows and the button, while exactly seven
   * give seven rows and no button.
   */
  private renderSection(
    label: string,
    rows: Suggestion[] | null | undefined,
    open: (row: Suggestion) => void,
    more?: { shown: number; tab: ResultTabName },
  ) {
    // A list that is null, undefined or empty drops the whole section, so no label stands alone.
    if (!rows?.length) return null;
    return (
      <View style={styles.section}>
        <Text style={styles.label}>{label}</Text>
        <View style={styles.rows}>
          {rows.slice(0, more?.shown).map((row) => (
            <TouchableOpacity
              key={row.id}
              activeOpacity={0.7}
              accessibilityRole="button"
              onPress={() => open(row)}
            >
              <Text style={styles.row} numberOfLines={1}>
                <Marked text={row.name} term={this.props.term} />
              </Text>
            </TouchableOpacity>
          ))}
          {more && rows.length > more.shown && (
            <TouchableOpacity
              style={styles.more}
              activeOpacity={0.7}
              accessibilityRole="button"
              onPress={() => this.onNavi(more.tab)}
            >
              <Text style={styles.moreText}>查看更多</Text>
            </TouchableOpacity>
          )}
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: Variable.background_normal },
  section: {
    flexDirection: 'row',
    marginBottom: 8,
    paddingVertical: 6,
    paddingHorizontal: 16,
    backgroundColor: Variable.white,
  },
  label: { width: 44, fontSize: Variable.font13, lineHeight: 44, color: Variable.basalt_grey },
  rows: { flex: 1 },
  row: { fontSize: Variable.font15, lineHeight: 44, color: Variable.black_five },
  more: {
    alignSelf: 'flex-start',
    marginTop: 4,
    marginBottom: 10,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: '#FFF4EE',
  },
  moreText: { fontSize: Variable.font12, lineHeight: 28, color: Variable.light_oragge },
});
