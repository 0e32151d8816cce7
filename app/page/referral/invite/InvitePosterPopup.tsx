/*
 * Shows an invitation's posters in a popup with a sheet for saving and sharing, and tracks what
 * the user picks there. The invitation (shown) and the poster carousel (swipe) come from the base
 * class. The sheet gets this class's handlers, which send the analytics first and then pass the
 * work on to the base class. The outcome of a share comes back through endShare.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { POSTER_WIDTH, PosterSwipe } from '@/common/share/PosterSwipe';
import { SHARE_TARGET, type ShareResult, type ShareTargetID } from '@/common/share/Share';
import { SwipePosterPopup } from '@/common/share/SwipePosterPopup';
import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { QrCode } from '@/platform/QrCode';
import { Images } from '@/res/images';

import type { Invitation } from './records';
import { CHANNEL, friendsPage } from './rules';

/** Smaller on narrow phones, where it would cover the picture. */
const QR_CODE = Math.min(72, 0.3 * POSTER_WIDTH);

/** The posters by which the user invites friends, to be saved or shared. */
export class InvitePosterPopup extends SwipePosterPopup<Invitation, { onShareFailed: () => void }> {
  /**
   * The style comes after the spread, so it replaces a style of the base class as a whole; the two
   * aren't merged.
   */
  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: Variable.white_two } };
  }

  /**
   * Tracked before the save starts, so the event counts attempts, including those that fail.
   */
  private savePoster = (label: string) => {
    this.tellChannel(label);
    return this.saveImage();
  };

  private sharePoster = (target: ShareTargetID, label: string) => {
    // Not awaited, so a slow or failed report doesn't hold up the share.
    void this.sendReport('/report/invite', { type: 8 });
    if (target === SHARE_TARGET.WEIXIN) Analytics.track('invite_click_share_friend_button');
    this.tellChannel(label);
    return this.shareData(target);
  };

  private tellChannel(label: string) {
    // The position counts from one: index 2 is sent as 第3张, and a carousel that isn't mounted
    // counts as 第1张. An empty event_name gets the fallback too, not just a missing one.
    Analytics.track('invite_click_share_channel', {
      invite_page_name: this.shown?.event_name || '后台未设置',
      invite_page_channel_num: CHANNEL,
      share_pic_location: `第${(this.swipe.current?.getCurrentIndex() ?? 0) + 1}张`,
      share_channel_name: label,
    });
  }

  /**
   * The base class handles the result first; the owner of the popup hears only of codes other than
   * 0.
   */
  private endShare = (result: ShareResult) => {
    this.shareCallback(result);
    if (result.errCode !== 0) this.props.onShareFailed();
  };

  override renderHeader() {
    return <PlainTitleBar title="" backIcon="PopupClose" onBack={() => this.close()} />;
  }

  /**
   * The assertion on shown holds because renderBody, which hands this to the carousel, returns
   * early when nothing is shown.
   */
  private renderQrCode = () => (
    <View style={styles.code}>
      <QrCode value={friendsPage(this.shown!)} size={QR_CODE} />
    </View>
  );

  override renderBody() {
    if (!this.shown) return null;
    return (
      <>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.posters}>
          <PosterSwipe
            ref={this.swipe}
            data={this.shown.imgs?.map((url) => ({ url }))}
            defaultPoster={Images.invite_poster_default}
            renderQrCode={this.renderQrCode}
          />
        </ScrollView>
        {this.renderSheet({
          isShowSaveCancel: false,
          isHideTitle: true,
          saveImage: this.savePoster,
          shareData: this.sharePoster,
          shareCallback: this.endShare,
        })}
      </>
    );
  }
}

/**
 * The padding of the code adds 8 to each dimension, so a code of 72 sits in a white frame of 80.
 */
const styles = StyleSheet.create({
  /** The foot of the posters scrolls clear of the sheet. */
  posters: { paddingTop: 24, paddingBottom: 150 },
  code: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    padding: 4,
    borderRadius: 5,
    backgroundColor: Variable.white,
  },
});
