import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchBar } from '@/common/widgets/bars/SearchBar';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

type Param = {
  keyword?: string;
  /** Searches for it at once. */
  reload?: unknown;
};

/** A search field with what it has found. */
export abstract class AnswerSearchPage extends Page<Param> {
  static override navigationOptions = Page.NoneNaviHeader();

  private bar = createRef<SearchBar>();

  protected abstract readonly placeholder: string;
  protected abstract search(keyword: string): Promise<void>;
  protected abstract renderResult(): ReactNode;

  protected override didMount() {
    this.searchAtOnce();
  }

  override componentDidUpdate() {
    this.searchAtOnce();
  }

  /** A link may bring another text while the screen is open. */
  private searchAtOnce() {
    if (this.param.reload) this.bar.current?.start();
    this.param.reload = undefined;
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { keyword } = this.param;
    return (
      <View style={styles.page}>
        <SearchBar
          key={keyword}
          ref={this.bar}
          parent={this}
          placeholder={this.placeholder}
          keyword={keyword}
          onSearch={(text) => text && void this.search(text)}
        />
        {this.renderResult()}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.background_new } });
