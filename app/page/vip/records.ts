import type { PayListEntry } from '@/common/pay/balance';
import type { CouponRecord, MembershipLevel } from '@/core/types';

/** On iPhones the service may let a purchase run in its own web page. */
export type WebPaySwitch = { show?: boolean; pay_url?: string };

/** One membership on offer. Amounts in thousandths of a yuan. */
export type MembershipGoods = {
  id: number;
  name: string;
  /** For a year. */
  price: number;
  desc?: string;
  /** What a course member is spared when moving up to the camp. */
  course_deduct_price?: number;
  /** 3 is the year card, in the lists of the single-tier page. */
  type?: number | string;
};

/** What a recommendation saves its buyer, in thousandths of a yuan. */
export type BlueInfo = {
  is_blue?: boolean;
  /** On the camp or the only tier. */
  blue_cash?: number;
  /** On the course tier. */
  blue_course_cash?: number;
};

/** `action` is a link, or "#" for none. */
export type MembershipBanner = { id: number; url: string; action: string };

/** The reply of "/pay/v1/pay_info". */
export type MembershipPayInfo = {
  user?: { vip?: MembershipLevel };
  /** The camp, then the course membership: the other way round than the tier index. */
  vips: MembershipGoods[];
  coupon?: CouponRecord[] | null;
  blue?: BlueInfo | null;
  pay_list?: PayListEntry[] | null;
  /** type 1: the campaign's look, with two texts for the tag and the button. */
  style?: { type?: number; button_text?: string[] };
  op_course?: MembershipBanner[] | null;
  op_senior?: MembershipBanner[] | null;
};

/** What "/pay/v1/customer_service_info" tells about the membership just bought. */
export type CustomerServiceInfo = {
  goods_vip_id: MembershipLevel;
  /** 0: nothing is sent by post. */
  post_status: number;
  order_id: number | string;
  /** The picture by which the member adds the teacher or the customer service in WeChat. */
  qr_code: string;
};

/** The reply of "/wallet/viprights": `url` is the picture of a card. */
export type VipRightsReply = { vip_rights?: VipRight[] | null };
export type VipRight = { url: string };
