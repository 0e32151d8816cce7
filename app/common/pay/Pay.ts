import { Area } from '@/core/Area';
import { isIOS } from '@/platform/system';

import { AliPay, buyThrough, WeChatPay } from './channels';
import type { KeptRequest, OrFailure, PayOrder, PayType, PlacedOrder } from './records';
import { placeOrder } from './requests';

export type WalletOrder = PlacedOrder & PayOrder & { recharge_id: string | number };
type Id = string | number;

const PATH = '/wallet/buynewvip';
const channels = { alipay: AliPay, weixin: WeChatPay };

/** Orders and pays memberships, course packs and the expert month. Their pay lists extend it. */
export class Pay<Props extends object = object, PageData = unknown> extends Area<Props, PageData> {
  /** `coupon_id` is the coupon's id, -1 for none wanted or an empty text for none offered. */
  order(pay_type: PayType, goods_vip_id: Id, coupon_id: Id, blue_phone: string, up_price: number) {
    const params = {
      action: 'buy',
      pay_type,
      goods_vip_id,
      coupon_id,
      blue_phone,
      up_price,
      wap: isIOS,
    };
    return this.place(PATH, params, { pay_type, goods_vip_id });
  }

  orderCourseBag(pay_type: PayType, cp_id: Id, coupon_id: Id) {
    const more = { pay_type, goods_vip_id: cp_id };
    const params = { pay_type, cp_id, coupon_id };
    return this.place('/wallet/buycoursepack', params, more);
  }

  orderExpert(pay_type: PayType) {
    return this.place('/wallet/buy_expert_month', { pay_type }, { pay_type });
  }

  buy(order: PayOrder) {
    return buyThrough(channels, order);
  }

  /** Tells the service that nothing was paid, whatever was ordered. */
  cancelPay(order_id: Id, coupon_id: Id, em = ''): KeptRequest {
    return { path: PATH, params: { action: 'cancel', order_id, coupon_id, em } };
  }

  /** Asks whether the order is paid. */
  sync(recharge_id: Id): KeptRequest {
    return { path: PATH, params: { action: 'sync', recharge_id }, timeout: 10_000 };
  }

  private async place<More extends object>(
    path: string,
    params: { pay_type: PayType; coupon_id?: Id },
    more: More,
  ): Promise<OrFailure<WalletOrder & More>> {
    const order = await placeOrder<WalletOrder>(this, path, params);
    if (order.error) return order;
    const { recharge_id } = order;
    const cancel = this.cancelPay(recharge_id, params.coupon_id ?? '');
    return { ...order, ...more, sync: this.sync(recharge_id), cancel };
  }
}
