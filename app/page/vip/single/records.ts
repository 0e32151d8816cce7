/*
 * Describes the reply that a membership purchase starts from, and the expert columns it can carry.
 * `NewVipInfo` demands just `goods_vip`; the other parts may be absent, and some may come as null,
 * so code that reads them needs a fallback.
 */
import type { PayListEntry } from '@/common/pay/balance';
import type { CourseEntry } from '@/common/util/courseEntry';
import type { CouponRecord } from '@/core/types';
import type { AbilityTopic } from '@/page/college/records';
import type { CampRecord } from '@/page/personal/service/records';

import type { BlueInfo, MembershipGoods, WebPaySwitch } from '../records';

/** A picture that leads somewhere. */
type Offering = { url: string; action?: string };

export type ExpertColumn = {
  id: number;
  thumb: string;
  title: string;
  sub_title: string;
  view_num: number;
  /** 0: for members only. */
  is_free?: number;
};

/** What "/wallet/buynewvip" tells before a purchase. */
export type NewVipInfo = {
  goods_vip: MembershipGoods[];
  coupon?: CouponRecord[] | null;
  blue?: BlueInfo | null;
  pay_list?: PayListEntry[] | null;
  user_info?: { name?: string; avatar?: string; loc?: string };
  /** `expire_at` in Unix seconds. */
  vip?: { is_vip?: boolean | number; expire_at?: number };
  wap_pay?: WebPaySwitch;
  banner?: Offering;
  course?: CourseEntry[];
  dev_ccate?: AbilityTopic[];
  /**
   * Three fields of a camp are typed here, so reading another from this reply doesn't compile.
   */
  camp?: Pick<CampRecord, 'id' | 'thumb' | 'tag'>[];
  expert?: ExpertColumn[];
  instructor?: Offering;
};
