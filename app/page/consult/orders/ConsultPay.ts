import { Checkout, type Purchase } from '@/common/pay/Checkout';
import { CONSULTATION, OrderPay, type UnifiedOrder } from '@/common/pay/OrderPay';
import type { OrFailure, Paid, PayOrder, PayType, PlacedOrder } from '@/common/pay/records';
import type { Params } from '@/core/types';
import { emit } from '@/platform/events';
import { isIOS } from '@/platform/system';

import type { ConsultOrder, ConsultOrderDetail } from '../records';
import { channelOf } from '../rules';

type Id = string | number;

/** Cancels (1) or deletes (2) an order. */
export const CHANGE = '/consult/v1/orderUp';
const ACTIONS = 'action=zixun&action1=repay';

/** Open screens must not go on offering what was paid, cancelled or replaced. */
function renewOrders() {
  emit('refreshV1Order');
  emit('refreshV1OrderDetail');
}

/** All hours with all counsellors. */
const CONSULTATIONS = 'consultation';

/** One that is deleted is over: nobody needs to ask about it. */
export const forgetOrder = (order_id: Id) => Checkout.of(CONSULTATIONS).forget(order_id);

/** Pays consultations, at once or later. The screen draws the `Cashier`. */
export class ConsultPay<Param extends object = Params, Data = unknown> extends OrderPay<
  Param,
  Data
> {
  /** Books an hour with a counsellor. Others that wait for their money stay booked. */
  protected book(
    method: PayType,
    purchase: {
      goods: string;
      terms: string;
      order(): Promise<OrFailure<PayOrder & { order_id: Id }>>;
    },
  ): Promise<void> {
    const order = async (): Promise<OrFailure<UnifiedOrder>> => {
      const placed = await purchase.order();
      // If it was placed, it is there to be paid.
      if (placed.error && placed.pending) this.showOrders();
      if (placed.error) return placed;
      renewOrders();
      return { ...placed, ...this.placed(placed.order_id) };
    };
    return this.pay(method, { ...purchase, order });
  }

  /** Pays an order that stands through the channel chosen last, unless the service has cancelled it. */
  protected async payAgain({ id, p_kind }: ConsultOrder | ConsultOrderDetail): Promise<void> {
    const placedWith = channelOf(p_kind);
    if (!placedWith) {
      this.showMsg('支付方式不正确');
      return;
    }
    const method = (await Checkout.of(CONSULTATIONS).lastChannel(id)) ?? placedWith;
    const order = async () => {
      renewOrders();
      return { error: true, msg: '交易取消' } as const;
    };
    await this.pay(method, { placed: this.placed(id), order });
  }

  private async pay(method: PayType, purchase: Omit<Purchase<UnifiedOrder>, 'onPaid'>) {
    const { by } = await this.cashier.current!.pay(CONSULTATIONS, {
      ...this.payment(CONSULTATION, method, ACTIONS),
      ...purchase,
      leavesOthers: true,
      onPaid: this.onPaid,
    });
    // The order is there to be paid. Only who has left Alipay, or has closed a page, chooses another way at once.
    if (by === 'service' || (by && (isIOS || method === 'weixin'))) this.showOrders();
  }

  private showOrders() {
    if (this.isOnTop()) this.naviAndResetTo1('MyConsultation');
  }

  private onPaid = (isHere: boolean, _status: Paid, { order_id }: PlacedOrder): boolean => {
    if (isHere) this.naviAndResetTo2('PayResult', { order_id, btnText: '支付成功' });
    else renewOrders();
    return isHere;
  };

  private placed(order_id: Id): PlacedOrder {
    const cancel = { path: CHANGE, params: { order_id, action: 1 } };
    return { order_id, sync: this.sync_zxk(order_id, CONSULTATION), cancel };
  }

  /** Cancels an order, unless it was paid after all or still may be. */
  protected async cancel(order_id: Id): Promise<void> {
    const sale = { placed: this.placed(order_id), onPaid: this.onPaid };
    await this.cashier.current?.cancel(CONSULTATIONS, sale);
    renewOrders();
  }
}
