import { Area } from '@/core/Area';
import { isIOS } from '@/platform/system';

import { AliPay, buyThrough, WeChatPay } from './channels';
import type { Purchase } from './Checkout';
import type { OrFailure, PayOrder, PayType } from './records';
import { askForPayment, placeOrder } from './requests';

export type WalletOrder = PayOrder & { recharge_id: string | number };
type Id = string | number;

const PATH = '/wallet/buynewvip';
const channels = { alipay: AliPay, weixin: WeChatPay };

/** Orders and pays memberships, course packs and the expert month. Their pay lists extend it. */
export class Pay<Props extends object = object, PageData = unknown> extends Area<Props, PageData> {
  /** `coupon_id` is the coupon's id, -1 for none wanted or an empty text for none offered. */
  order(pay_type: PayType, goods_vip_id: Id, coupon_id: Id, blue_phone: string, up_price: number) {
    const params = { action: 'buy', pay_type, goods_vip_id, coupon_id, blue_phone, up_price };
    return this.place(PATH, { ...params, wap: isIOS }, { pay_type, goods_vip_id });
  }

  orderCourseBag(pay_type: PayType, cp_id: Id, coupon_id: Id) {
    const more = { pay_type, goods_vip_id: cp_id };
    return this.place('/wallet/buycoursepack', { pay_type, cp_id, coupon_id }, more);
  }

  orderExpert(pay_type: PayType) {
    return this.place('/wallet/buy_expert_month', { pay_type }, { pay_type });
  }

  buy(order: PayOrder) {
    return buyThrough(channels, order);
  }

  /** Tells the service that nothing was paid, whatever was ordered. */
  cancelPay(order_id: Id, coupon_id: Id, em = '') {
    return this.queryOnce(PATH, { action: 'cancel', order_id, coupon_id, em });
  }

  /** Whether the order is paid; with `more` 0 it asks just once. */
  sync(recharge_id: Id, more?: number) {
    return askForPayment(() => this.query(PATH, { action: 'sync', recharge_id }, 10_000), more);
  }

  /** How an order is paid that was placed with that coupon. */
  payment(coupon_id: Id) {
    return {
      buy: (order) => this.buy(order),
      sync: ({ recharge_id }, more) => this.sync(recharge_id, more),
      cancel: ({ recharge_id }, errMsg) => this.cancelPay(recharge_id, coupon_id, errMsg),
      endsUnpaid: true,
    } satisfies Partial<Purchase<WalletOrder>>;
  }

  private async place<More extends object>(
    path: string,
    params: object,
    more: More,
  ): Promise<OrFailure<WalletOrder & More>> {
    const order = await placeOrder<WalletOrder>(this, path, params);
    return order.error ? order : { ...order, ...more };
  }
}
