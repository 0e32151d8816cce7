/*
 * Loads the record of one expert's column by id and shows the web page it names. The same record
 * decides whether ColumnLock is laid over the page, and each navigation in the web view may change
 * the title in the header.
 */
import { StyleSheet, View } from 'react-native';

import { openPageLink } from '@/core/outsideLinks';
import { Page } from '@/core/Page';
import { ErrorView } from '@/core/views/ErrorView';
import { Variable } from '@/design/Variable';
import { WebView, type WebNavigation } from '@/platform/WebView';

import { ColumnLock } from './column/ColumnLock';
import type { ExpertColumnData } from './records';

type Param = {
  id: number | string;
  /** In place of what the pages call themselves. */
  title?: string;
};

/** A web page of one expert's column. Some are for members only. */
export class ExpertDetailHome extends Page<Param, ExpertColumnData> {
  static override navigationOptions = Page.SubNaviHeader('加载中...');

  protected override readonly neededParams = ['id'];
  private title = 'Venlora';

  override loadRemoteData() {
    const { id } = this.param;
    return { req: this.query<ExpertColumnData>('/column/exDetail', { id }), need: true };
  }

  /**
   * Locked needs both: no membership and is_free exactly 0. A column without is_free therefore
   * stays open to everyone.
   */
  private get isLocked() {
    const { is_vip, info } = this.data;
    return !is_vip && info.is_free === 0;
  }

  /**
   * The title given to the screen wins, then the web page's own, then the last one shown. Without
   * a given title, a page called A followed by one with no title leaves A in the header.
   */
  private onNavigation = ({ title }: WebNavigation) => {
    this.title = this.param.title || title || this.title;
    this.setHeader({ title: this.title });
  };

  private renderError = () => <ErrorView refresh={() => this.refresh()} />;

  override renderPage() {
    this.statusBarBlackWhite();
    const { info, name, sns_wx } = this.data;
    return (
      <View style={styles.page}>
        <WebView
          source={{ uri: info.app_url }}
          onNavigation={this.onNavigation}
          onAppLink={openPageLink}
          renderError={this.renderError}
        />
        {this.isLocked && <ColumnLock parent={this} name={name} account={sns_wx} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white } });
