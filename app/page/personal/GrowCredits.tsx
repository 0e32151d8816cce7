/*
 * Shows the rules for credits as a web page from `H5_HOST` under the app's own title bar, so their
 * wording comes from the web and this screen has no data to load.
 */
import { StyleSheet, View } from 'react-native';

import { WebFrame } from '@/common/web/WebFrame';
import { H5_HOST } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

/** How credits are earned and spent. */
export class GrowCredits extends Page {
  static override navigationOptions = Page.SubNaviHeader('积分细则');

  override renderPage() {
    return (
      <View style={styles.page}>
        <WebFrame url={`${H5_HOST}/#/app/grade/rule`} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 30, paddingHorizontal: 20, backgroundColor: Variable.white },
});
