import { createRef } from 'react';

import { LoadingFull } from '@/common/widgets/popups/LoadingFull';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { LoginToken } from '@/core/stores/LoginToken';

import { Checkout, type Ending, type Purchase } from './Checkout';
import type { Paid, PlacedOrder } from './records';
import { renewPurchases } from './renewPurchases';

type Props = {
  /** Covers nothing: the button that pays waits alone, and the user may go on. */
  isBare?: boolean;
};

/** A purchase as a screen hands it over. */
export type Sale<Order extends PlacedOrder = PlacedOrder> = Omit<Purchase<Order>, 'onPaid'> & {
  /**
   * The service has the money. Who isn't here any more is told by a toast: only `isHere` opens a success screen.
   * False when that is still to be seen.
   */
  onPaid(isHere: boolean, status: Paid, order: Order): unknown;
};

/**
 * Takes the payments of the screen that draws it: covers it while one is under way, and tells how it ended.
 * `what` is sold names the `Checkout`.
 */
export class Cashier extends Area<Props> {
  private loading = createRef<LoadingFull>();
  /** While a payment is under way. */
  private checkout?: Checkout;

  async pay<Order extends PlacedOrder>(what: string, sale: Sale<Order>): Promise<Ending> {
    const purchase = { ...sale, onPaid: this.heardBy(sale.onPaid) };
    return (await this.watch(what, (checkout) => checkout.pay(purchase))) ?? {};
  }

  /** Before an order is given up: ends with why it can't be, or with nothing when it is cancelled or gives way. */
  settle(what: string, sale: Omit<Sale, 'order'>): Promise<Ending | undefined> {
    const purchase = { ...sale, onPaid: this.heardBy(sale.onPaid) };
    return this.watch(what, (checkout) => checkout.settle(purchase));
  }

  private heardBy<Order extends PlacedOrder>(onPaid: Sale<Order>['onPaid']) {
    return (status: Paid, order: Order): boolean => {
      renewPurchases();
      const isAwaited = this.checkout && !this.hasLeft && !this.props.isBare;
      const isSeen = onPaid(Boolean(isAwaited) || this.isOnTop(), status, order) !== false;
      if (!isSeen) this.showMsg('支付成功');
      return isSeen;
    };
  }

  private async watch(
    what: string,
    work: (checkout: Checkout) => Promise<Ending | undefined>,
  ): Promise<Ending | undefined> {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return {};
    }
    this.loading.current?.show();
    if (this.checkout) return {}; // a second tap, before the first was covered
    this.checkout = Checkout.of(what);
    const end = await work(this.checkout).finally(() => {
      this.checkout = undefined;
      this.loading.current?.hide();
    });
    // Whom the service has signed out meanwhile is to read that, and nothing else.
    if (!LoginToken.getToken()) return {};
    this.showMsg(end?.msg);
    return end;
  }

  override renderArea() {
    if (this.props.isBare) return null;
    const onClose = () => this.checkout?.stop();
    return <LoadingFull ref={this.loading} text="交易进行中..." onClose={onClose} />;
  }
}
