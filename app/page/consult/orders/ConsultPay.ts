import { createRef } from 'react';

import { Checkout } from '@/common/pay/Checkout';
import { OrderPay } from '@/common/pay/OrderPay';
import type { OrFailure, PayOrder, PayType } from '@/common/pay/records';
import type { LoadingFull } from '@/common/widgets/LoadingFull';
import { currentRoute } from '@/core/navigation';
import type { Params } from '@/core/types';
import { emit } from '@/platform/events';
import { isIOS } from '@/platform/system';

type Id = string | number;
type Placed = PayOrder & { order_id: Id };

/** Where a parent may be when a payment ends. */
const PAYING = ['PreOrder', 'MyConsultation', 'OrderDetail', 'PersonalPurchasedCourse'];

const nameOf = (order_id: Id) => `consultation ${order_id}`;
/** Its payment may have been begun on another screen. */
const checkoutOf = (order_id: Id) => Checkout.of(nameOf(order_id));

/** Pays consultations, at once or later. The screen draws the progress view. */
export class ConsultPay<Param extends object = Params, Data = unknown> extends OrderPay<
  Param,
  Data
> {
  protected loading = createRef<LoadingFull>();
  protected checkout?: Checkout;

  /** The parent no longer waits for the vendor's app. */
  protected stopWaiting = (): void => this.checkout?.stop();

  /** Pays an order that stands. */
  protected payAgain(order_id: Id, method: PayType): Promise<void> {
    return this.payWith(checkoutOf(order_id), method, async () => ({ order_id }));
  }

  protected async payWith(
    checkout: Checkout,
    method: PayType,
    place: () => Promise<OrFailure<{ order_id: Id }>>,
  ): Promise<void> {
    this.checkout = checkout;
    let hasAsked = false;
    const msg = await checkout.pay<Placed>({
      order: () => this.prepare(checkout, method, place),
      buy: (order) => {
        if (isIOS) return this.openWebPage(order);
        this.loading.current?.show();
        return this.buy(order);
      },
      sync: ({ order_id }, more) => {
        hasAsked ||= more !== 0;
        return this.sync(order_id, more);
      },
      onPaid: (_status, { order_id }) => {
        // The screen that began the payment may be gone, or lie under another: there it would be paid again.
        if (!this.hasLeft || PAYING.includes(currentRoute()?.name ?? ''))
          this.naviAndResetTo2('PayResult', { order_id, btnText: '支付成功' });
      },
    });
    this.loading.current?.hide();
    this.showMsg(msg);
    // The service knows the order, and how it stands: there nobody orders it again.
    if (msg && hasAsked && this.isOnTop()) this.naviAndResetTo1('MyConsultation');
  }

  private async prepare(
    checkout: Checkout,
    pay_type: PayType,
    place: () => Promise<OrFailure<{ order_id: Id }>>,
  ): Promise<OrFailure<Placed>> {
    const order = await place();
    if (order.error) return order;
    const { order_id } = order;
    checkout.keepFor(nameOf(order_id));
    const payment = await this.payStr(order_id, pay_type);
    if (payment.error) return payment;
    const { pay_str, result } = payment;
    return { order_id, pay_type, pay_str, wx_web_pay_url: result.wx_web_pay_url };
  }

  private openWebPage({ order_id, pay_type, pay_str = '', wx_web_pay_url }: Placed): void {
    const query = `?order_id=${order_id}&pay_str=${encodeURIComponent(pay_str)}&action=zixun&action1=repay`;
    const url = pay_type === 'alipay' ? pay_str : wx_web_pay_url && wx_web_pay_url + query;
    const onTaken = () => checkoutOf(order_id).expectMoney();
    if (url) this.naviTo('IosH5Pay', { url, order_id, payType: pay_type, onTaken });
  }

  /** Cancels (1) or deletes (2) an order, unless its payment is on its way. */
  protected async change(order_id: Id, action: 1 | 2): Promise<boolean> {
    const ended = await checkoutOf(order_id).order(async () => {
      const { result } = await this.queryOnce('/consult/v1/orderUp', { order_id, action });
      return result?.error === 0 ? { error: undefined } : { error: true as const };
    });
    if (ended.error) this.showMsg(ended.msg);
    else emit('refreshV1Order');
    return !ended.error;
  }
}
