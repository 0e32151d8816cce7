import { Checkout, type Purchase } from '@/common/pay/Checkout';
import { CONSULTATION, OrderPay, type UnifiedOrder } from '@/common/pay/OrderPay';
import type { OrFailure, Paid, PayOrder, PayType, PlacedOrder } from '@/common/pay/records';
import type { Params } from '@/core/types';
import { emit } from '@/platform/events';
import { isIOS } from '@/platform/system';

type Id = string | number;
type Booked = UnifiedOrder & { hour?: Id };

/** Cancels (1) or deletes (2) an order. */
export const CHANGE = '/consult/v1/orderUp';
const ACTIONS = 'action=zixun&action1=repay';

/** Open screens must not go on offering what was paid, cancelled or replaced. */
function renewOrders() {
  emit('refreshV1Order');
  emit('refreshV1OrderDetail');
}

/** What a consultation that was ordered is remembered by: its counsellor, unless it was booked elsewhere. */
const nameOf = async (order_id: Id) =>
  (await Checkout.nameOf((order) => String(order.order_id) === String(order_id))) ??
  `consultation ${order_id}`;

/** One that is deleted is over: its counsellor can be booked again. */
export const forgetOrder = async (order_id: Id) => Checkout.of(await nameOf(order_id)).forget();

/** Pays consultations, at once or later. The screen draws the `Cashier`. */
export class ConsultPay<Param extends object = Params, Data = unknown> extends OrderPay<
  Param,
  Data
> {
  /**
   * Books an hour with a counsellor. Whoever wants another one hears first what became of the last, which stays
   * booked.
   */
  protected book(
    counsellor: Id,
    hour: Id,
    method: PayType,
    purchase: { wish: string; order(): Promise<OrFailure<PayOrder & { order_id: Id }>> },
  ): Promise<void> {
    const order = async (): Promise<OrFailure<Booked>> => {
      const placed = await purchase.order();
      // If it was placed, it is there to be paid.
      if (placed.error && placed.pending) this.showOrders();
      if (placed.error) return placed;
      renewOrders();
      return { ...placed, hour, ...this.requests(placed.order_id) };
    };
    const replaces = (last: Partial<Booked>) => last.hour === hour;
    return this.pay(`counsellor ${counsellor}`, method, { ...purchase, order, replaces });
  }

  /** Pays an order that stands, unless the service has cancelled it. */
  protected async payAgain(order_id: Id, pay_type: PayType): Promise<void> {
    const placed = { order_id, pay_type, ...this.requests(order_id) };
    const order = async () => {
      renewOrders();
      return { error: true, msg: '交易取消' } as const;
    };
    await this.pay(await nameOf(order_id), pay_type, { placed, order });
  }

  private async pay(
    what: string,
    method: PayType,
    purchase: Omit<Purchase<UnifiedOrder>, 'onPaid'>,
  ) {
    const { by } = await this.cashier.current!.pay(what, {
      ...this.payment(CONSULTATION, method, ACTIONS),
      ...purchase,
      onPaid: this.onPaid,
    });
    // The service knows the order, and how it stands: there nobody orders it again.
    if (by === 'service' || (by && isIOS)) this.showOrders();
  }

  private showOrders() {
    if (this.isOnTop()) this.naviAndResetTo1('MyConsultation');
  }

  private onPaid = (isHere: boolean, _status: Paid, { order_id }: PlacedOrder): void => {
    if (isHere) return this.naviAndResetTo2('PayResult', { order_id, btnText: '支付成功' });
    this.showMsg('支付成功');
    renewOrders();
  };

  private requests(order_id: Id): PlacedOrder {
    const cancel = { path: CHANGE, params: { order_id, action: 1 } };
    return { sync: this.sync_zxk(order_id, CONSULTATION), cancel };
  }

  /** Cancels an order, unless it was paid after all or still may be. */
  protected async cancel(order_id: Id): Promise<void> {
    const placed = { order_id, ...this.requests(order_id) };
    const sale = { wish: 'none', placed, onPaid: this.onPaid };
    await this.cashier.current?.settle(await nameOf(order_id), sale);
    renewOrders();
  }
}
