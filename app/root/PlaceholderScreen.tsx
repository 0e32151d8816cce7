import { StyleSheet, Text, View } from 'react-native';

import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

/** Stands in for every screen that is still to be built. */
export class PlaceholderScreen extends Page {
  static override navigationOptions = Page.SubNaviHeader('敬请期待');

  override renderPage() {
    return (
      <View style={styles.page}>
        <Text style={styles.title}>这个页面正在建设中</Text>
        <Text style={styles.route}>{this.ownRoute()}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Variable.white,
  },
  title: { fontSize: Variable.font17, color: Variable.greyish_brown },
  route: { marginTop: 8, fontSize: Variable.font12, color: Variable.warm_grey },
});
