import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/Button';
import { Page } from '@/core/Page';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

/** Follows the purchase of a course pack, or of the expert month, which has no pack to lead to. */
export class BuyCourseSuccess extends Page<{ courseBagId?: number | string }> {
  static override navigationOptions = Page.SubNaviHeader('成功购买专栏');

  private onLearn = (): void => {
    const { courseBagId } = this.param;
    if (!courseBagId) {
      this.naviTo('ExpertHome');
      return;
    }
    this.noticePageRefresh('CourseBagDetail', { courseBagId });
    this.naviTo('CourseBagDetail', { courseBagId });
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <View style={styles.card}>
          <IconFont name="PrivacyChecked" size={52} color={Variable.boring_green} />
          <Text style={styles.title}>恭喜您购买成功</Text>
          <Button text="立即去学习" style={styles.button} onPress={this.onLearn} />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 12, backgroundColor: Variable.background_normal },
  card: {
    alignItems: 'center',
    paddingVertical: 32,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  title: {
    marginTop: 12,
    fontSize: Variable.font20,
    fontWeight: '600',
    color: Variable.black_three,
  },
  button: { width: 220, marginTop: 28 },
});
