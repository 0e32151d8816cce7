import type { CouponRecord } from '@/core/types';

/** The reply of "/coupon/list": every coupon of the user. */
export type CouponReply = { coupon?: CouponRecord[] | null };

/** On iPhones the service may let a purchase run in its own web page. */
export type WebPaySwitch = { show?: boolean; pay_url?: string };

/** One way to pay that the service counts with: the first of a list is the growth-coin balance. */
export type PayListEntry = { price: number };

/** What "/wallet/recharge" tells before a recharge. Amounts in thousandths of a yuan. */
export type RechargeInfo = {
  balance?: number;
  goods: RechargeOffer[];
  /** Ids of `PAY_METHODS`, in the order shown. */
  pay_method?: string[];
  wap_pay?: WebPaySwitch;
};

/** So many yuan for as many coins. */
export type RechargeOffer = { id: number; price: number };

/** What "/wallet/buycourse" tells before a purchase with growth coins; lectures have `live` instead. */
export type CoinPurchaseInfo = {
  course: { name: string; thumb: string; price?: number };
  /** The first is proposed. */
  coupon?: CouponRecord[] | null;
  pay_list?: PayListEntry[] | null;
  /** The price of a membership for one month. */
  goods_vip_month?: number;
};
