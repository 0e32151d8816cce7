import { createRef } from 'react';

import { SharePopup, type ShareCard } from '@/common/share/SharePopup';
import { ageGroupLabel } from '@/core/ageGroupLabel';
import { Area } from '@/core/Area';
import { Analytics } from '@/platform/analytics';

import type { LiveLecture } from './records';

/** Shares lectures as cards. `page` names the screen for the analytics. */
export class LectureShare extends Area<{ page: string }> {
  private lecture?: LiveLecture;
  private popup = createRef<SharePopup>();

  /** Shares the lecture, or another one that its page lists. */
  async share(lecture: LiveLecture, id = lecture.id): Promise<void> {
    const card = { type: 1, id };
    const { result, data } = await this.query<ShareCard>('/promote/v1/wx_share_card', card);
    if (result.error !== 0 || !data || !this.isOnTop()) return;
    this.lecture = lecture;
    if (id === lecture.id)
      Analytics.track('click_share', { ...this.properties(lecture), share_content_id: id });
    this.popup.current?.show(data);
  }

  /** The share sheet tells through which channel the card goes. */
  _shareChannelSensor(label: string): void {
    if (!this.lecture) return;
    const properties = { ...this.properties(this.lecture), share_channel_name: label };
    Analytics.track('click_share_channel', properties);
  }

  private properties = ({ name, age_group }: LiveLecture) => ({
    share_content_type: '讲座',
    share_page_name: this.props.page,
    share_content_name: name,
    share_content_age: ageGroupLabel(age_group),
  });

  override renderArea() {
    return <SharePopup ref={this.popup} parent={this} />;
  }
}
