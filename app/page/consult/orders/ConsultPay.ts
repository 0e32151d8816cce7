import { Checkout, type Purchase } from '@/common/pay/Checkout';
import { CONSULTATION, OrderPay, type UnifiedOrder } from '@/common/pay/OrderPay';
import type { Paid, PayType } from '@/common/pay/records';
import type { Params } from '@/core/types';
import { emit } from '@/platform/events';
import { isIOS } from '@/platform/system';

type Id = string | number;

/** Cancels (1) or deletes (2) an order. */
export const CHANGE = '/consult/v1/orderUp';
const ACTIONS = 'action=zixun&action1=repay';
/** What a consultation that was ordered is remembered by, on whichever screen it is paid. */
const nameOf = (order_id: Id) => `consultation ${order_id}`;

/** Open screens must not go on offering what was paid or replaced. */
function renewOrders() {
  emit('refreshV1Order');
  emit('refreshV1OrderDetail');
}

/** Pays consultations, at once or later. The screen draws the `Cashier`. */
export class ConsultPay<Param extends object = Params, Data = unknown> extends OrderPay<
  Param,
  Data
> {
  /** Books an hour with a counsellor. Whoever wants another one hears first what became of the last. */
  protected book(
    counsellor: Id,
    method: PayType,
    purchase: Pick<Purchase<UnifiedOrder>, 'wish' | 'order'>,
  ): Promise<void> {
    const what = `counsellor ${counsellor}`;
    const order = async () => {
      const placed = await purchase.order();
      if (placed.error) return placed;
      Checkout.of(what).keepFor(nameOf(placed.order_id));
      renewOrders(); // this one may replace another
      return placed;
    };
    return this.pay(what, method, { ...purchase, order });
  }

  /** Pays an order that stands. */
  protected payAgain(order_id: Id, pay_type: PayType): Promise<void> {
    return this.pay(nameOf(order_id), pay_type, { order: async () => ({ order_id, pay_type }) });
  }

  private async pay(
    what: string,
    method: PayType,
    purchase: Pick<Purchase<UnifiedOrder>, 'wish' | 'order'>,
  ) {
    const { by } = await this.cashier.current!.pay(what, {
      ...this.payment(CONSULTATION, method, ACTIONS),
      ...purchase,
      cancel: ({ order_id }) => this.queryOnce(CHANGE, { order_id, action: 1 }),
      onPaid: this.onPaid,
    });
    // The service knows the order, and how it stands: there nobody orders it again.
    const isListed = by === 'service' || (by && isIOS);
    if (isListed && this.isOnTop()) this.naviAndResetTo1('MyConsultation');
  }

  private onPaid = (_status: Paid, { order_id }: { order_id: Id }): void => {
    if (!this.hasLeft) return this.naviAndResetTo2('PayResult', { order_id, btnText: '支付成功' });
    this.showMsg('支付成功');
    renewOrders();
  };

  /** Cancels an order, unless it was paid after all or still may be. */
  protected async cancel(order_id: Id): Promise<void> {
    const earlier = { onPaid: this.onPaid };
    await this.cashier.current?.settle(nameOf(order_id), earlier, async () => {
      await this.submit(CHANGE, { order_id, action: 1 });
      renewOrders(); // also when it was refused: they tell how it stands
      return {};
    });
  }
}
