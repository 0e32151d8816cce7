/*
 * Switches the area below a search bar between hot words, suggestions and results, with `panel` as
 * the one value that decides. Typing goes through `onAutoSearch`, which waits and then has
 * `suggest` ask for suggestions; submitting goes through `search`, which ends that wait and shows
 * the results. These fields are plain ones, not React state, so the handlers call `_refresh` after
 * changing them. A hot word or suggestion that is picked goes to the bar, not straight to
 * `search`.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchBar } from '@/common/widgets/bars/SearchBar';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { SearchHistory } from '@/core/stores/SearchHistory';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { dismissKeyboard } from '@/platform/keyboard';

import type { HotWord, SearchSuggestions } from './records';
import { SearchResultArea } from './results/SearchResultArea';
import { AutoSearch } from './sections/AutoSearch';
import { SearchHotPanel } from './sections/SearchHotPanel';

type Param = {
  /** "search" searches for the keyword again: the user has signed in meanwhile. */
  type?: string;
  keyword?: string;
  /** Draws the open screen anew before the reply is there. */
  reload?: boolean;
};

/** Finds courses, course packs, lectures and parenting kits. */
export class Search extends Page<Param, { list?: HotWord[] }> {
  static override navigationOptions = Page.NoneNaviHeader();

  private bar = createRef<SearchBar>();
  private results = createRef<SearchResultArea>();
  /** Below the bar; nothing until the first suggestions are there. */
  private panel: 'hot' | 'suggestions' | 'results' | undefined = 'hot';
  private hotData: HotWord[] = [];
  /** What the suggestions are for. */
  private autoSearchKey = '';
  private suggestions: SearchSuggestions = {};
  /** What the results are for. */
  private searchKey = '';
  private asking?: ReturnType<typeof setTimeout>;

  override loadRemoteData() {
    return { req: this.query<{ list?: HotWord[] }>('/search/v1/hot'), callback: this.begin };
  }

  /**
   * The ref is empty unless the results are drawn; there is nothing to pass on then.
   */
  override renew(param?: Partial<Param>) {
    super.renew(param);
    this.results.current?.renew();
  }

  /** The words of the first reply stay. */
  private begin = () => {
    // An empty reply does not count as the first: the length stays 0, so a later reply can still
    // fill the list.
    if (!this.hotData.length) this.hotData = this.data?.list ?? [];
  };

  onClickHot = (term: string): void => this.bar.current?.searchFor(term);

  private onAutoSearch = (text: string) => {
    clearTimeout(this.asking);
    // Blank input becomes the empty string, which stands for no term. Other text is kept
    // untrimmed, just as it is sent, because `suggest` compares the two.
    this.autoSearchKey = text.trim() && text;
    if (this.autoSearchKey) {
      // Suggestions on screen stay until newer ones replace them; coming from hot words or
      // results, the area is blank meanwhile.
      if (this.panel !== 'suggestions') this.panel = undefined;
      Analytics.track('search_association_page_click_search', { search_content: text });
      // Each change restarts the 300 ms: with changes at 0, 100 and 200 ms there is one request,
      // at 500 ms.
      this.asking = setTimeout(() => void this.suggest(text), 300);
      this.whenLeaving(() => clearTimeout(this.asking));
    } else this.panel = 'hot';
    this._refresh();
  };

  private async suggest(keyword: string) {
    const { result, data } = await this.query<SearchSuggestions>('/search/v1/lenovo', { keyword });
    // Replies may come late or out of order. Once "ab" has become "abc", the reply for "ab" no
    // longer matches the key and is dropped.
    if (result?.error !== 0 || keyword !== this.autoSearchKey) return;
    this.suggestions = data ?? {};
    this.panel = 'suggestions';
    this._refresh();
  }

  private search = (text: string) => {
    // A comma parts two terms, as in the history: the last one is searched for.
    const term = text.split(',').findLast((one) => one.trim());
    if (!term) {
      this.showMsg('请输入关键字');
      return;
    }
    GA.event('EVENT_CLICK_SEARCH_KEYWORD', text);
    dismissKeyboard();
    clearTimeout(this.asking);
    // Clearing the timer stops a request that is still waiting; emptying the key also drops a
    // reply that is already on its way. Without both, suggestions could replace the results.
    this.autoSearchKey = '';
    SearchHistory.setHistory(text);
    // Whoever signs in from here comes back to the same results.
    if (LoginState.getVisitorState())
      this.props.navigation?.setParams({ type: 'search', keyword: text, page: 'Expert' });
    // The history and the event get the whole text, the results only the last term.
    this.searchKey = term;
    this.panel = 'results';
    this._refresh();
  };

  private onCancel = () =>
    Analytics.track('click_cancel_search', { cancel_search_page: '搜索联想页点击取消' });

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <SearchBar
          ref={this.bar}
          parent={this}
          placeholder="搜索您感兴趣的问题"
          keyword={this.param.keyword}
          searchesAtOnce={this.param.type === 'search' && !!this.param.keyword}
          onSearch={this.search}
          onText={this.onAutoSearch}
          onCancel={this.onCancel}
        />
        {this.renderPanel()}
      </View>
    );
  }

  private renderPanel() {
    const { panel, autoSearchKey, suggestions } = this;
    if (panel === 'hot')
      return <SearchHotPanel parent={this} words={this.hotData} onSearch={this.onClickHot} />;
    if (panel === 'suggestions')
      return (
        <AutoSearch
          parent={this}
          term={autoSearchKey}
          found={suggestions}
          onSearch={() => this.bar.current?.start()}
        />
      );
    return panel && <SearchResultArea ref={this.results} parent={this} term={this.searchKey} />;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
});
