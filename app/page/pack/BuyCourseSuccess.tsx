/*
 * Confirms a purchase and offers one button to start learning. Where the button leads depends on
 * the courseBagId param alone: with one it opens that pack, without one the expert page.
 */
import { StyleSheet, View } from 'react-native';

import { SuccessCard } from '@/common/pay/SuccessCard';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

/** Follows the purchase of a course pack, or of the expert month, which has no pack to lead to. */
export class BuyCourseSuccess extends Page<{ courseBagId?: number | string }> {
  static override navigationOptions = Page.SubNaviHeader('成功购买专栏');

  /**
   * The id is tested for being falsy, so an empty text or 0 also leads to ExpertHome and no pack
   * is opened without a usable id.
   */
  private onLearn = (): void => {
    const { courseBagId } = this.param;
    if (!courseBagId) {
      this.naviTo('ExpertHome');
      return;
    }
    this.naviTo('CourseBagDetail', { courseBagId });
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <SuccessCard text="恭喜您购买成功">
          <Button text="立即去学习" style={styles.button} onPress={this.onLearn} />
        </SuccessCard>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 12, backgroundColor: Variable.background_normal },
  button: { width: 220, marginTop: 24 },
});
