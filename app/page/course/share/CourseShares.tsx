/*
 * Decides how a course is passed on and opens the matching popup. The page calls share or donate;
 * both send a visitor to the login first and hold the player before anything opens. The poster's
 * way asks the service for the share data, keeps it for the analytics and only then shows the
 * popup, which reports the chosen channel back here.
 */
import { createRef } from 'react';

import { oneWish } from '@/common/util/oneWish';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Analytics } from '@/platform/analytics';

import type { CourseShareInfo } from '../records';
import { mayGive } from '../rules';
import type { SectionProps } from '../sections/SectionProps';
import { GivingShare } from './GivingShare';
import { MiniSnapShare } from './MiniSnapShare';
import { ShareDonate } from './ShareDonate';

/** The player has paused by then, and the phone stands upright again. */
const GIFT_DELAY_MS = 200;
const GIFT_DELAY_AFTER_FULL_SCREEN_MS = 500;

/** The ways of a course to friends: as a poster, as a gift course's card, as a member's gift. */
export class CourseShares extends Area<SectionProps> {
  /**
   * The last share data received. The analytics read their name and age group from it, so it has
   * to be set before an event is tracked.
   */
  private shared?: CourseShareInfo;
  private giftShareModal = createRef<GivingShare>();
  private shareModal = createRef<MiniSnapShare>();
  private shareDonate = createRef<ShareDonate>();

  override renderArea() {
    const { parent } = this.props;
    return (
      <>
        <GivingShare ref={this.giftShareModal} parent={parent} />
        <MiniSnapShare ref={this.shareModal} parent={this} course={parent.data} />
        <ShareDonate ref={this.shareDonate} parent={this} course={parent.data} />
      </>
    );
  }

  share(): void {
    const { parent } = this.props;
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    parent.holdPlay();
    const { info, is_blue } = parent.data;
    // A member gets the poster even for a gift course; the gift card is for the others.
    if (info.is_gift && !is_blue) this.giftShareModal.current?.show();
    else void this.sharePoster();
  }

  private sharePoster = oneWish(async () => {
    const { info } = this.props.parent.data;
    const { result, data } = await this.query<CourseShareInfo>('/newshare/course', {
      action: 'info',
      course_id: info.course_id,
    });
    // The answer may come when the user has left or another page lies on top. It is dropped then,
    // and neither event nor popup follows.
    if (result.error !== 0 || !data || this.hasLeft || !this.isOnTop()) return;
    // The course's id is added because the popup needs it later to report a successful share.
    this.shared = { ...data, courseID: info.course_id };
    Analytics.track('click_share', {
      ...this.shareProperties(),
      share_content_id: info.course_id,
    });
    this.shareModal.current?.show(this.shared);
  });

  /** The share sheet tells through which channel the poster goes. */
  _shareChannelSensor(label: string): void {
    Analytics.track('click_share_channel', {
      ...this.shareProperties(),
      share_channel_name: label,
    });
  }

  /**
   * Only '6岁+' becomes '6+'. Any other group, and a missing one, counts as '0-6'.
   */
  private shareProperties = () => ({
    share_content_type: '课程',
    share_page_name: '课程播放页',
    share_content_name: this.shared?.name,
    share_content_age: this.shared?.age_group_new === '6岁+' ? '6+' : '0-6',
  });

  donate(): void {
    const { parent } = this.props;
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    const { fullScreen, data } = parent;
    // Checked before the player is held, so a course that may not be given plays on.
    if (!mayGive(data)) return;
    parent.holdPlay();
    setTimeout(
      () => this.shareDonate.current?.show(),
      fullScreen ? GIFT_DELAY_AFTER_FULL_SCREEN_MS : GIFT_DELAY_MS,
    );
  }
}
