import type { MembershipLevel } from '@/core/types';

/** What "/pay/v1/customer_service_info" tells about the membership just bought. */
export type CustomerServiceInfo = {
  goods_vip_id: MembershipLevel;
  /** 0: nothing is sent by post. */
  post_status: number;
  order_id: number | string;
  /** The picture by which the member adds the teacher or the customer service in WeChat. */
  qr_code: string;
};

/** Where the gift pack of a membership is sent. */
export type GiftAddress = {
  name: string;
  phone: string;
  /** As in "北京市-北京市-海淀区"; -1 while none is chosen. */
  location: string | -1;
  /** The county's. */
  code: string;
  address: string;
};

/** The reply of "/wallet/viprights": `url` is the picture of a card. */
export type VipRightsReply = { vip_rights?: VipRight[] | null };
export type VipRight = { url: string };
