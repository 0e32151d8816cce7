/*
 * Places orders for consultations and special courses, and supplies the steps by which `Checkout`
 * pays them. Ordering yields an `order_id`; `payment` then gives a `prepare` that fetches the pay
 * string for that id, and a `buy` that uses it, in a web page on iOS and through the vendor's
 * channel elsewhere. A failed request comes back as a value with `error` set, which callers must
 * check before they read anything else.
 */
import { createRef } from 'react';

import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { isIOS } from '@/platform/system';

import type { Cashier } from './Cashier';
import { AliPay, buyThrough, OrderWeChatPay } from './channels';
import type { Purchase } from './Checkout';
import { payInPage } from './payInPage';
import type { KeptRequest, OrFailure, PayOrder, PayType, PlacedOrder } from './records';
import { placeOrder } from './requests';

type Id = string | number;
type PayString = { pay_str: string; amount?: number; wx_web_pay_url?: string };
export type UnifiedOrder = PlacedOrder & PayOrder & { order_id: Id };

/** The kind of order that consultations are. Special courses name their own. */
export const CONSULTATION = 35;
const channels = { alipay: AliPay, weixin: OrderWeChatPay };

/** Orders and pays consultations and special courses. The screens that sell them extend it. */
export class OrderPay<Param extends object = Params, Data = unknown> extends Page<Param, Data> {
  protected cashier = createRef<Cashier>();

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
    // The id comes inside `result` and is lifted to where `prepare` reads it. The channel is kept
    // by name: for Alipay the service was sent 1, but the order says "alipay".
    return reply.error ? reply : { ...reply, order_id: reply.result.order_id, pay_type };
  }

  order_zxk(goods_id: Id, goods_type: Id, user_coupon_id: Id) {
    const params = { goods_id, goods_type, user_coupon_id };
    // Here the reply has `order_id` at its top level already, so nothing needs lifting.
    return placeOrder<{ order_id: Id }>(this, '/global/pay/payOrd', params);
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
    // `pay_str` is lifted for the order, while `result` stays because `payment` takes the WeChat
    // address from it.
    return reply.error ? reply : { ...reply, pay_str: reply.result.pay_str };
  }

  buy(order: PayOrder) {
    return buyThrough(channels, order);
  }

  /** Asks whether the order is paid. */
  sync_zxk(order_id: Id, order_kind: Id): KeptRequest {
    // Sends nothing: it describes the question as plain data, which an order can carry along until
    // it is asked.
    return { path: '/global/pay/payAsk', params: { order_id, order_kind }, timeout: 5000 };
  }

  /** How an order is paid that was placed. `actions` are what the page of iPhones posts at its end. */
  payment(kind: Id, pay_type: PayType, actions: string) {
    return {
      channel: pay_type,
      // Runs at each tap that gets as far as paying, also for an order that stands already. So one
      // placed for WeChat and now to be paid through Alipay keeps its `order_id`, but gets a new
      // pay string and `pay_type`. The result is a new object, which `Checkout` keeps in place of
      // the old one.
      prepare: async (order: UnifiedOrder): Promise<OrFailure<UnifiedOrder>> => {
        const payment = await this.payStr_zxk(order.order_id, pay_type, kind);
        if (payment.error) return payment;
        const { pay_str, result } = payment;
        return { ...order, pay_type, pay_str, wx_web_pay_url: result.wx_web_pay_url };
      },
      // Needs the order that `prepare` returned, as only that one is sure to have the pay string.
      buy: (order) => (isIOS ? payInPage(this, order, actions) : this.buy(order)),
    } satisfies Partial<Purchase<UnifiedOrder>>;
  }
}
