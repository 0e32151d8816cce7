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
    if (this.param.reload) this.bar.current?.start();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <SearchBar
          ref={this.bar}
          parent={this}
          placeholder={this.placeholder}
          keyword={this.param.keyword}
          onSearch={(text) => text && void this.search(text)}
        />
        {this.renderResult()}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.background_new } });
