/*
 * Hands the route's `url` to the platform's PDF view, which fills a white page below the header.
 */
import { StyleSheet, View } from 'react-native';

import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { PdfView } from '@/platform/PdfView';

/** A document under a plain title bar, which shows the route's `title`. */
export class Pdf extends Page<{ url: string; title?: string }> {
  static override navigationOptions = Page.SubNaviHeader('');

  protected override readonly neededParams = ['url'];

  override renderPage() {
    // This runs with every render and not just on mounting, so a later render applies the status
    // bar's look again.
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PdfView uri={this.param.url} style={styles.document} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: Variable.white },
  document: { flex: 1, width: '100%' },
});
