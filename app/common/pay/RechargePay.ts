/*
 * Places orders for growth coins with the service and pays them through a vendor. `order` returns
 * the placed order together with its `sync` and `cancel` requests, which are only built here:
 * whoever holds the order sends them later. `buy` hands that order to the channel that its
 * `pay_type` names.
 */
import { Area } from '@/core/Area';

import { AliPay, buyThrough, WeChatPay } from './channels';
import type { WalletOrder } from './Pay';
import type { KeptRequest, OrFailure, PayOrder, PayType } from './records';
import { placeOrder } from './requests';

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
    // A failed order goes back as it is, before the two requests are built from its `recharge_id`.
    if (order.error) return order;
    const { recharge_id } = order;
    const [sync, cancel] = [this.sync(recharge_id), this.cancelPay(recharge_id)];
    return { ...order, pay_type, goods_id, sync, cancel };
  }

  buy(order: PayOrder) {
    return buyThrough(channels, order);
  }

  /** Tells the service that nothing was paid. */
  cancelPay(recharge_id: Id, em = ''): KeptRequest {
    // `em` stays empty unless a caller gives one; `cancelOrder` puts its own reason over it.
    return { path: PATH, params: { action: 'cancel', recharge_id, em } };
  }

  /** Asks whether the order is paid. */
  sync(recharge_id: Id): KeptRequest {
    return { path: PATH, params: { action: 'sync', recharge_id }, timeout: 10_000 };
  }
}
