import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { isIOS } from '@/platform/system';

import { afterWeChat } from './afterWeChat';
import { AliPay, buyThrough, OrderWeChatPay } from './channels';
import type { OrFailure, PayOrder, PayType } from './records';
import { askForPayment, placeOrder } from './requests';

type Id = string | number;
type PayString = { pay_str: string; amount?: number; wx_web_pay_url?: string };

/** The kind of order that consultations are. Special courses name their own. */
const CONSULTATION = 35;
const channels = { alipay: AliPay, weixin: OrderWeChatPay };

/** Orders and pays consultations and special courses. The screens that sell them extend it. */
export class OrderPay<Param extends object = Params, Data = unknown> extends Page<Param, Data> {
  /** `amount` in yuan. */
  async order(consultant_id: Id, time_id: Id, pattern: Id, amount: number, pay_type: PayType) {
    const reply = await placeOrder<{ result: { order_id: Id } }>(this, '/consult/v1/orderSub', {
      ex_code: '',
      consultant_id,
      time_id,
      pattern,
      amount,
      pay_type: pay_type === 'alipay' ? 1 : 2,
    });
    return reply.error ? reply : { ...reply, order_id: reply.result.order_id, pay_type };
  }

  order_zxk(goods_id: Id, goods_type: Id, user_coupon_id: Id) {
    const params = { goods_id, goods_type, user_coupon_id };
    return placeOrder<{ order_id: Id }>(this, '/global/pay/payOrd', params);
  }

  payStr(order_id: Id, pay_type: PayType) {
    return this.payStr_zxk(order_id, pay_type, CONSULTATION);
  }

  async payStr_zxk(
    order_id: Id,
    pay_type: PayType,
    goods_type: Id,
  ): Promise<OrFailure<{ result: PayString; pay_str: string }>> {
    const reply = await placeOrder<{ result: PayString }>(this, '/global/pay/paySub', {
      order_id,
      pay_type,
      in_wx: false,
      is_mini_app: false,
      is_wap: isIOS,
      openid: '',
      goods_type,
    });
    return reply.error ? reply : { ...reply, pay_str: reply.result.pay_str };
  }

  buy(order: PayOrder) {
    const pay = () => buyThrough(channels, order);
    return order.pay_type === 'weixin' ? afterWeChat(this, pay) : pay();
  }

  /** Whether a consultation is paid; with `more` 0 it asks just once. */
  sync(order_id: Id, more?: number) {
    return this.sync_zxk(order_id, CONSULTATION, more);
  }

  sync_zxk(order_id: Id, order_kind: Id, more?: number) {
    const params = { order_id, order_kind };
    return askForPayment(() => this.query('/global/pay/payAsk', params, 5000), more);
  }

  /** Whether a membership is paid that was ordered on an iPhone. */
  syncIos(recharge_id: Id) {
    const params = { action: 'sync', recharge_id };
    return askForPayment(() => this.query('/wallet/buynewvip', params, 10_000));
  }
}
