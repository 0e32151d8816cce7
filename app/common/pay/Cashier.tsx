import { createRef } from 'react';

import { LoadingFull } from '@/common/widgets/popups/LoadingFull';
import { Area } from '@/core/Area';
import { LoginToken } from '@/core/stores/LoginToken';

import { Checkout, type Ending, type Purchase } from './Checkout';
import type { Paid } from './records';
import { renewPurchases } from './renewPurchases';

/** The screens that show what was bought load anew, too. */
const renewing = <Sale extends Pick<Purchase<never>, 'onPaid'>>(sale: Sale): Sale => ({
  ...sale,
  onPaid(status: Paid, order: never) {
    renewPurchases();
    return sale.onPaid(status, order);
  },
});

/**
 * Takes the payments of the screen that draws it: covers it while one is under way, and tells how it ended.
 * `what` is sold names the `Checkout`.
 */
export class Cashier extends Area {
  private loading = createRef<LoadingFull>();
  /** While a payment is under way. */
  private checkout?: Checkout;

  pay<Order extends object>(what: string, purchase: Purchase<Order>): Promise<Ending> {
    return this.watch(what, (checkout) => checkout.pay(renewing(purchase)));
  }

  /**
   * Does what needs no payment, as to buy what coins and coupon cover, unless an order of before was paid after
   * all or still may be.
   */
  settle(
    what: string,
    earlier: Pick<Purchase<never>, 'wish' | 'onPaid'>,
    act: () => Promise<Ending>,
  ): Promise<Ending> {
    return this.watch(what, async (checkout) => {
      const end = await checkout.settle(renewing(earlier));
      return end ?? act().finally(renewPurchases);
    });
  }

  private async watch(what: string, work: (checkout: Checkout) => Promise<Ending>) {
    this.loading.current?.show();
    if (this.checkout) return {}; // a second tap, before the first was covered
    this.checkout = Checkout.of(what);
    const end = await work(this.checkout).finally(() => {
      this.checkout = undefined;
      this.loading.current?.hide();
    });
    // Whom the service has signed out meanwhile is to read that, and nothing else.
    if (!LoginToken.getToken()) return {};
    this.showMsg(end.msg);
    return end;
  }

  override renderArea() {
    const onClose = () => this.checkout?.stop();
    return <LoadingFull ref={this.loading} text="交易进行中..." onClose={onClose} />;
  }
}
