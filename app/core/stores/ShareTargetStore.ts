import { GA } from '../GA';
import { isRecord, StoredValue } from './StoredValue';

/** What a share earns once it was sent. */
export type ShareReward = {
  action?: string;
  course_id?: string | number;
  /** "shareVip": a one-day membership. */
  type?: string;
  /** Unlocks the expert answer `expert_id`. */
  expertShare?: boolean;
  expert_id?: string | number;
  /** Earns credits for the day card `id`. */
  daySign?: boolean;
  id?: string | number;
};

export type ShareTarget = {
  /** As in "CourseShareSuccess"; may be empty. */
  action: string;
  /** `url` is a server path that wants to know of the share. */
  extra: { url?: string; param?: ShareReward };
  /** "WEIXIN" for a chat, "WEIXIN_CIRCLE" for Moments. */
  platform: string;
};

/** The empty text once a share was settled. */
const pending = new StoredValue<ShareTarget | '' | null>('SHARE_v2', null, {
  asText: true,
  accepts: (stored) => stored === '' || isRecord((stored as ShareTarget).extra),
});

/** The share in progress: the user is in WeChat and may come back to an app that was ended meanwhile. */
export class ShareTargetStore {
  static readonly GAMap: Readonly<Record<string, string>> = {
    CourseShareSuccess: GA.CATE_LEARN,
    VipInviteShareSuccess: GA.CATE_PERSONAL,
    '365ShareSuccess': GA.CATE_DIARY,
    SolutionShareSuccess: GA.CATE_LEARN,
    EvalReportShareSuccess: GA.CATE_EVAL,
    AgentQRCodeShareSuccess: GA.CATE_PERSONAL,
    LiveInviteShareSuccess: GA.CATE_LIVE,
    GiftCourseShareSuccess: GA.CATE_LEARN,
    ColumnShareSuccess: GA.CATE_LEARN,
    BlueShareSuccess: GA.CATE_PERSONAL,
    BlueExpertShareSuccess: GA.CATE_PERSONAL,
  };

  static init = pending.load;

  static async getShareTarget(): Promise<ShareTarget | '' | null> {
    if (!pending.value) await this.init();
    return pending.value;
  }

  static updateShareTarget = (target: ShareTarget | ''): void => pending.set(target);
}
