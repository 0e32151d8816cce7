/*
 * Shows a day's card as a poster and brings up the share sheet after a short look. The poster's
 * data and the timer run side by side, and whichever comes last raises the sheet: the timer if the
 * sheet is already mounted, takeSheet otherwise. Sharing turns the mounted poster into the share
 * content, and closing the sheet leaves the page.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PosterView } from '@/common/share/PosterView';
import { SHARE_TARGET, type ShareResult, type ShareTargetID } from '@/common/share/Share';
import { ShareModal } from '@/common/share/ShareModal';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import type { DayCardShareInfo } from './records';
import { DayPoster } from './sections/DayPoster';

/** The poster is looked at before the share sheet comes. */
const LOOK_MS = 800;

/** A day's card as a poster. Who shares it takes the card, and gets credits for it. */
export class DayDetail extends Page<{ id: number | string }, DayCardShareInfo> {
  static override navigationOptions = Page.SubNaviHeader('育儿日签');

  protected override readonly neededParams = ['id'];
  private poster = createRef<PosterView>();
  private sheet: ShareModal | null = null;
  /**
   * Set once by the timer and never taken back; it tells takeSheet that the look is already over.
   */
  private wasLookedAt = false;

  override loadRemoteData() {
    const { id } = this.param;
    return {
      req: this.query<DayCardShareInfo>('/column/v1/daySign_share_info', { id }),
      need: true,
    };
  }

  /**
   * With data after 300 ms, the timer raises the sheet at 800. With data after 2000 ms, the timer
   * finds no sheet and only sets the flag.
   */
  protected override didMount() {
    const timer = setTimeout(() => {
      this.wasLookedAt = true;
      this.sheet?.raise();
    }, LOOK_MS);
    // Without this, the timer could still fire after the page has been left.
    this.whenLeaving(() => clearTimeout(timer));
  }

  /** A poster that had to be waited for brings its sheet along. */
  private takeSheet = (sheet: ShareModal | null) => {
    this.sheet = sheet;
    if (this.wasLookedAt) sheet?.raise();
  };

  private shareData = (target: ShareTargetID) => {
    const isChat = target === SHARE_TARGET.WEIXIN;
    GA.event(`EVENT_CLICK_SIGNIN_SHARE_${isChat ? 'FRIENDS' : 'CIRCLE'}`);
    return this.poster.current?.toShare({
      action: 'NewDayShareSuccess',
      extra: { param: { daySign: true, action: 'success', id: this.param.id } },
    });
  };

  /**
   * Only a failure is reported here; a success passes without a message.
   */
  private shareCallback = ({ errCode, msg }: ShareResult) => {
    if (errCode !== 0) this.showMsg(msg);
  };

  private onHide = () => this.naviBack();

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <PosterView ref={this.poster} radius={8}>
            <DayPoster info={this.data} />
          </PosterView>
        </ScrollView>
        <ShareModal
          ref={this.takeSheet}
          parent={this}
          backdrop={false}
          isShowSaveCancel
          shareData={this.shareData}
          shareCallback={this.shareCallback}
          onHide={this.onHide}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  /** The foot of the poster scrolls clear of the sheet. */
  content: { alignItems: 'center', paddingTop: 0.036 * Variable.wHeight, paddingBottom: 200 },
});
