import { Area } from '@/core/Area';

import { AliPay, buyThrough, WeChatPay } from './channels';
import type { Purchase } from './Checkout';
import type { WalletOrder } from './Pay';
import type { OrFailure, PayOrder, PayType } from './records';
import { askForPayment, placeOrder } from './requests';

type Id = string | number;

const PATH = '/wallet/recharge';
const channels = { alipay: AliPay, weixin: WeChatPay };

/** Orders and pays growth coins. */
export class RechargePay<Props extends object = object, PageData = unknown> extends Area<
  Props,
  PageData
> {
  async order(pay_type: PayType, goods_id: Id): Promise<OrFailure<WalletOrder & { goods_id: Id }>> {
    const params = { action: 'buy', pay_type, goods_id };
    const order = await placeOrder<WalletOrder>(this, PATH, params);
    return order.error ? order : { ...order, pay_type, goods_id };
  }

  buy(order: PayOrder) {
    return buyThrough(channels, order);
  }

  /** Tells the service that nothing was paid. */
  cancelPay(recharge_id: Id, em = '') {
    return this.queryOnce(PATH, { action: 'cancel', recharge_id, em });
  }

  /** Whether the order is paid; with `more` 0 it asks just once. */
  sync(recharge_id: Id, more?: number) {
    return askForPayment(() => this.query(PATH, { action: 'sync', recharge_id }, 10_000), more);
  }

  /** How an order is paid that was placed. */
  payment() {
    return {
      buy: (order) => this.buy(order),
      sync: ({ recharge_id }, more) => this.sync(recharge_id, more),
      cancel: ({ recharge_id }, errMsg) => this.cancelPay(recharge_id, errMsg),
      endsUnpaid: true,
    } satisfies Partial<Purchase<WalletOrder>>;
  }
}
