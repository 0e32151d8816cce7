import { createRef } from 'react';

import { LoadingFull } from '@/common/widgets/popups/LoadingFull';
import { Area } from '@/core/Area';
import type { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { LoginToken } from '@/core/stores/LoginToken';
import { emit } from '@/platform/events';

import { Checkout, isDeclined, type Ending, type Purchase } from './Checkout';
import type { Paid, PlacedOrder } from './records';
import { renewPurchases } from './renewPurchases';

type Props = {
  /** The screen that sells. */
  parent: Pick<Page<object>, 'data' | 'comesToRest'>;
  /** Covers nothing: the button that pays waits alone, and the user may go on. */
  isBare?: boolean;
};

/** A purchase as a screen hands it over. */
export type Sale<Order extends PlacedOrder = PlacedOrder> = Omit<Purchase<Order>, 'onPaid'> & {
  /**
   * The service has the money. Only `isHere` opens a success screen: elsewhere, and when other goods were tapped
   * meanwhile, a toast tells. False when the success screen is still to be seen.
   */
  onPaid(isHere: boolean, status: Paid, order: Order): unknown;
};

/**
 * Takes the payments of the screen that draws it: covers it while one is under way, and tells how it ended.
 * `what` is sold names the `Checkout`.
 */
export class Cashier extends Area<Props> {
  private loading = createRef<LoadingFull>();
  private checkout?: Checkout;

  async pay<Order extends PlacedOrder>(what: string, sale: Sale<Order>): Promise<Ending> {
    const { parent: screen } = this.props;
    const shown = JSON.stringify(screen.data);
    const order = async () => {
      await screen.comesToRest();
      // Another price has come since the tap: the user is to see it first.
      return JSON.stringify(screen.data) === shown ? sale.order() : ({ error: true } as const);
    };
    const purchase: Purchase<Order> = { ...sale, order, onPaid: this.heardBy(sale.onPaid) };
    const { buy } = sale;
    // Who has gone on while the order was placed wants no vendor.
    if (buy) purchase.buy = async (order) => (this.isInView ? buy(order) : { error: true });
    return this.watch(what, (checkout) => checkout.pay(purchase));
  }

  /** Gives up an order that was placed, and tells why when it can't be. */
  async cancel(what: string, sale: Pick<Sale, 'placed' | 'onPaid'>): Promise<void> {
    const purchase = { ...sale, onPaid: this.heardBy(sale.onPaid) };
    await this.watch(what, (checkout) => checkout.cancel(purchase));
  }

  /** A payment is under way. */
  get isBusy(): boolean {
    return this.checkout !== undefined;
  }

  /** The user sees what is sold here. A link may have turned the screen to something else. */
  private get isInView(): boolean {
    return !this.hasLeft && this.isOnTop();
  }

  private heardBy<Order extends PlacedOrder>(onPaid: Sale<Order>['onPaid']) {
    return (status: Paid, order: Order, isTapped: boolean): boolean => {
      renewPurchases();
      const isHere = isTapped && this.isInView;
      const isSeen = onPaid(isHere, status, order) !== false;
      if (!isHere) this.showMsg('您之前的订单已支付成功');
      return isSeen || !isTapped;
    };
  }

  private async watch(
    what: string,
    work: (checkout: Checkout) => Promise<Ending>,
  ): Promise<Ending> {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return {};
    }
    this.loading.current?.show();
    if (this.isBusy) return {}; // a second tap, before the first was covered
    emit('PaymentBegan');
    this.checkout = Checkout.of(what);
    const end = await work(this.checkout).finally(() => {
      this.checkout = undefined;
      this.loading.current?.hide();
    });
    // Whom the service has signed out meanwhile is to read that, and nothing else.
    if (!LoginToken.getToken()) return {};
    // Over another screen, it would be taken for what was bought there.
    if (this.isInView) this.showMsg(end.msg);
    if (isDeclined(end)) this.renewScreen();
    return end;
  }

  override renderArea() {
    if (this.props.isBare) return null;
    const onClose = () => this.checkout?.stop();
    return <LoadingFull ref={this.loading} text="交易进行中..." onClose={onClose} />;
  }
}
