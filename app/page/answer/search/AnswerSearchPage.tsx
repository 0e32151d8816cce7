import type { ReactNode } from 'react';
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

  protected abstract readonly placeholder: string;
  protected abstract search(keyword: string): Promise<void>;
  protected abstract renderResult(): ReactNode;

  /** A link may bring another text while the screen is open, which gets a field of its own. */
  private onNewBar = (bar: SearchBar | null) => {
    if (this.param.reload) bar?.start();
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const { keyword } = this.param;
    return (
      <View style={styles.page}>
        <SearchBar
          key={keyword}
          ref={this.onNewBar}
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
