/*
 * Fills in the header and body of a poster popup for one course pack. The inherited `shown` holds
 * the pack's share info, and everything drawn in the body comes from it: the posters, the QR code
 * and the reward line. The posters go to `PosterSwipe` through the inherited `swipe` ref, and the
 * inherited `renderSheet` is drawn after the scroll view, so it doesn't scroll with the posters.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';

import { PosterSwipe } from '@/common/share/PosterSwipe';
import { SwipePosterPopup } from '@/common/share/SwipePosterPopup';
import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';
import { isIOS } from '@/platform/system';
import { Images } from '@/res/images';

import type { CoursePackShareInfo } from '../records';

/** Posters that invite friends to a course pack, to be saved or shared. */
export class CoursePackSharePopup extends SwipePosterPopup<CoursePackShareInfo> {
  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: Variable.white_two } };
  }

  /**
   * The `!` rests on `renderBody`, which hands this function on only once `shown` is set.
   */
  private renderQrCode = () => (
    <CacheImage source={{ uri: this.shown!.wx_qr_code }} hideBackground style={styles.qrCode} />
  );

  override renderHeader() {
    return <PlainTitleBar title="邀请好友一起学习" onBack={() => this.close()} />;
  }

  /**
   * `Boolean(is_blue)` matters: a bare 0 before `&&` would be rendered as text outside a `Text`,
   * which React Native refuses. Without `blue`, the reward line shows 0.
   */
  override renderBody() {
    if (!this.shown) return null;
    const { img_list, is_blue, blue } = this.shown;
    return (
      <>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <PosterSwipe
            ref={this.swipe}
            data={img_list}
            defaultPoster={Images.pack_poster_default}
            renderQrCode={this.renderQrCode}
          />
          {Boolean(is_blue) && (
            <Text style={styles.reward}>
              {`您正在享受Quillet权益\n您最高可获得${blue?.income ?? 0}元收益`}
            </Text>
          )}
        </ScrollView>
        {this.renderSheet()}
      </>
    );
  }
}

const isWide = Variable.wWdith > 375;
/**
 * Worked out once, when the module loads. A width of exactly 375 isn't wide, so the side is 45 *
 * scaleW, yet the reward line, which tests for less than 375, gets the larger margin of 28.
 */
const QR_CODE = (isWide ? 55 : 45) * Variable.scaleW;

const styles = StyleSheet.create({
  content: { paddingTop: isIOS ? 88 : 54, paddingBottom: 150 },
  qrCode: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: QR_CODE,
    height: QR_CODE,
    borderRadius: 7,
  },
  reward: {
    marginTop: Variable.wWdith < 375 ? 15 : 28,
    fontSize: Variable.font14,
    lineHeight: 22,
    textAlign: 'center',
    color: Variable.dark_grey,
  },
});
