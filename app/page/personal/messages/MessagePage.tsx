/*
 * Lays out a screen of messages as a title bar, an optional notice and then the list or an empty
 * hint. Subclasses supply the texts and the list, while the rows come from the paged base class.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { MsgEmpty } from '@/common/widgets/parts/Empty';
import { Variable } from '@/design/Variable';

/** What the screens of messages have in common. */
export abstract class MessagePage<Row, Reply = { list?: Row[] }> extends PagedPage<Row, Reply> {
  static override navigationOptions = PagedPage.NoneNaviHeader();

  protected abstract title: string;
  /** Says that there are no messages. */
  protected abstract emptyText: string;

  /**
   * Stands above both the list and the empty hint, so a notice shows even without messages. By
   * default there is none.
   */
  protected renderNotice(): ReactNode {
    return null;
  }

  protected abstract renderList(): ReactNode;

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PlainTitleBar title={this.title} />
        {this.renderNotice()}
        {this.dataList?.length ? this.renderList() : <MsgEmpty text={this.emptyText} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white_four } });
