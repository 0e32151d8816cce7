import type { PayListEntry } from '@/common/pay/balance';
import type { CouponRecord } from '@/core/types';
import type { WebPaySwitch } from '@/page/vip/records';

/** The reply of "/coupon/list": every coupon of the user. */
export type CouponReply = { coupon?: CouponRecord[] | null };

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

/** What the service tells before a purchase with growth coins. */
export type CoinOffer = {
  /** The first is proposed. */
  coupon?: CouponRecord[] | null;
  pay_list?: PayListEntry[] | null;
  /** The price of a membership for one month. */
  goods_vip_month?: number;
};

/** The reply of "/wallet/buycourse". */
export type CoinPurchaseInfo = CoinOffer & {
  course: { name: string; thumb: string; price?: number };
};
