/*
 * Shows the feed of questions with the hot tags above it and a button for asking. The feed comes
 * from askPage(); whenever its first page is taken, the tags are fetched as well and passed down
 * as hotData to the list's header.
 */
import { StyleSheet, View } from 'react-native';

import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Page } from '@/core/Page';
import { withWebToken } from '@/core/schemeLink';
import { LoginToken } from '@/core/stores/LoginToken';
import { Variable } from '@/design/Variable';

import { AskButton } from './feed/AskButton';
import { HotQuestion } from './feed/HotQuestion';
import { QuestionList } from './feed/QuestionList';
import type { HotTag, QaFeedPage, QaListEntry } from './records';
import { questionID } from './rules';

/** What parents ask each other, the newest first. */
export class HelpAnswerHome extends PagedPage<QaListEntry, QaFeedPage> {
  static override navigationOptions = Page.SubNaviHeader('问题求助');

  /** Missing while they are awaited for the first time. */
  private hotData?: HotTag[];

  protected override idOf = questionID;

  override askPage(page: number, per: number) {
    return this.query<QaFeedPage>('/qanda/home', { page, per, op_type: 9 });
  }

  protected override takePage(page: number) {
    super.takePage(page);
    // Only page 0 fetches the tags, so scrolling on does not repeat the request. It is not
    // awaited, and the questions need not wait for it.
    if (!page) void this.loadTags();
  }

  private async loadTags() {
    const { result, data } = await this.query<{ list?: HotTag[] }>('/qanda/v1/tags');
    if (result?.error === 0 && data?.list) this.hotData = data.list;
    // A failed request keeps the tags shown earlier. After a failed first one, the empty list
    // tells waiting from having none.
    this.hotData ??= [];
    this._refresh();
  }

  override renderPage() {
    return (
      <View style={styles.page}>
        <HelpQuestionList parent={this} hotData={this.hotData} />
        <AskButton parent={this} />
      </View>
    );
  }
}

class HelpQuestionList extends QuestionList<{ hotData?: HotTag[] }> {
  protected override openBanner(action: string) {
    super.openBanner(withWebToken(action, LoginToken.getWebUS()));
  }

  override renderHeader() {
    return <HotQuestion parent={this} data={this.props.hotData} />;
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.background_new } });
