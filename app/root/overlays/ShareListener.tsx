import { Area } from '@/core/Area';
import { Event } from '@/core/Event';
import { GA } from '@/core/GA';
import { ShareTargetStore, type ShareTarget } from '@/core/stores/ShareTargetStore';
import { submissionId } from '@/core/submissionId';

/** They show which cards were taken, and the credits for it. */
const SHOW_DAY_CARDS = ['Home', 'DayCardList', 'CreditsHome', 'PersonalHome'] as const;

/** Asks for what a share has earned, once it was sent. */
export class ShareListener extends Area {
  /** Settles a share that WeChat never reported: the app is back, so it is taken as sent. */
  static async triggerEvent(): Promise<void> {
    const target = await ShareTargetStore.getShareTarget();
    if (target && target.action) Event.trigger(Event.SHARE);
  }

  static recordGA(target: ShareTarget | '' | null): void {
    if (!target || !target.action) return;
    GA.event(ShareTargetStore.GAMap[target.action], target.action, target.platform);
  }

  protected override didMount() {
    this.listen(Event.SHARE, () => void this.settle());
  }

  private async settle() {
    // Taken now: the share sheet clears the store as soon as this event has been delivered.
    const target = await ShareTargetStore.getShareTarget();
    if (target) this.askRewards(target);
    ShareListener.recordGA(target);
    ShareTargetStore.updateShareTarget('');
  }

  private askRewards({ extra }: ShareTarget) {
    const { url, param } = extra;
    if (!param) return;
    if (url) void this.sendReport(url, { course_id: param.course_id, action: param.action });
    if (param.type) void this.askOneDayVip();
    if (param.expertShare) void this.unlockExpertAnswer(param.expert_id);
    if (param.daySign) void this.askDayCardCredits(param.id);
  }

  private async askOneDayVip() {
    // Each share earns a day, also while the last one isn't answered.
    const { result, data } = await this.submit<{ is_success?: boolean; msg?: string }>(
      '/activity_share/vip',
      { req_id: submissionId() },
    );
    if (result?.error !== 0) return;
    if (data?.is_success) this.showOneDayVip();
    else this.showMsg(data ? data.msg : '分享成功');
  }

  private async unlockExpertAnswer(question: unknown) {
    const { result } = await this.submit('/expert/v1/share_count_incr', { qus_id: question });
    if (result?.error === 0) this.showMsg('分享解锁成功');
    // Also when no answer came: they tell whether it is open.
    this.noticePageRefresh('ExpertHome');
    Event.trigger(Event.EXPERT);
  }

  private async askDayCardCredits(card: unknown) {
    const path = '/column/v1/daySign_share_do';
    const { result, data } = await this.submit<{ grade?: number }>(path, { id: card });
    if (result?.error === 0) this.showMsg(`分享成功 ${data?.grade ? `+${data.grade}积分` : ''}`);
    for (const screen of SHOW_DAY_CARDS) this.noticePageRefresh(screen);
  }
}
