import { UniqueCode } from '@/core/stores/UniqueCode';

import {
  PENDING,
  type OrFailure,
  type Paid,
  type PayChannelResult,
  type PayFailure,
} from './records';

/** One purchase, step by step: what a screen's pay client does for it. */
export type Purchase<Order> = {
  order(): Promise<OrFailure<Order>>;
  /** Pays in the vendor's app. On iPhones it may open a web page instead, which says nothing here. */
  buy(order: Order): Promise<PayChannelResult> | void;
  /** Asks whether the order is paid: until that is settled or, with `more` 0, just once. */
  sync(order: Order, more?: number): Promise<Paid | PayFailure>;
  /** The vendor's app says that nothing was paid. */
  cancel?(order: Order, errMsg?: string): void;
  /** The service has the money. May come late, even when the screen has been left. */
  onPaid(status: Paid, order: Order): void | Promise<void>;
};

/** An order that may have been paid. */
type Open = {
  order: unknown;
  /** The vendor has taken the money, or says that it is about to. */
  isProcessing: boolean;
  sync(more?: number): Promise<Paid | PayFailure>;
  onPaid(status: Paid): void | Promise<void>;
};

/** By user and by what is sold. */
const checkouts = new Map<string, Checkout>();
const keyOf = (what: string) => `${UniqueCode.uniqueCode}/${what}`;

/**
 * The payments for one thing that is sold: one at a time, and nothing is paid twice. It outlives screens
 * and pop-ups, because it must remember an order whose end nobody has heard of.
 */
export class Checkout {
  /** Who leaves the screen that sells it and comes back finds the same one. */
  static of(what: string): Checkout {
    return checkouts.get(keyOf(what)) ?? new Checkout().keepFor(what);
  }

  /** Stands for this as well, from now on. */
  keepFor(what: string): this {
    checkouts.set(keyOf(what), this);
    return this;
  }

  private open?: Open;
  /** The service is being asked; while the vendor's app is open, it is not. */
  private isAsking = false;
  private stopWaiting?: (msg?: string) => void;

  /** Ends with what to tell the user, if anything, when there is nothing more to wait for. */
  async pay<Order>(purchase: Purchase<Order>): Promise<string | undefined> {
    const { open } = this;
    // The screen that placed it may be gone: this one hears of its end.
    if (open) open.onPaid = (status) => purchase.onPaid(status, open.order as Order);
    const order = await this.order(() => purchase.order());
    return 'error' in order && order.error ? order.msg : this.handOver(purchase, order as Order);
  }

  /** Places an order, unless one of before was paid after all or still may be. */
  async order<Order>(place: () => Promise<OrFailure<Order>>): Promise<OrFailure<Order>> {
    if (this.isAsking) return { error: true, msg: this.open && PENDING };
    this.stopWaiting?.(); // the user has come back from a vendor's app that didn't answer
    return this.alone(async () => (await this.settleEarlier()) ?? (await place()));
  }

  /** The user no longer waits for the vendor's app, which may never answer. */
  stop(): void {
    this.stopWaiting?.(PENDING);
  }

  /** The web page says that the money was taken, which the service may not know yet. */
  expectMoney(): void {
    if (this.open) this.open.isProcessing = true;
  }

  private async alone<T>(asking: () => Promise<T>): Promise<T> {
    this.isAsking = true;
    try {
      return await asking();
    } finally {
      this.isAsking = false;
    }
  }

  /** Whether an order of before was paid after all, or still may be: then there is no new one. */
  private async settleEarlier(): Promise<PayFailure | undefined> {
    const { open } = this;
    if (!open) return undefined;
    const status = await open.sync(0);
    if (this.open !== open) return { error: true }; // settled meanwhile by a late answer
    if (!status.error) {
      await this.succeed(open, status);
      return { error: true };
    }
    const isOnItsWay = status.pending && (open.isProcessing || status.pending === 'unanswered');
    if (isOnItsWay) return status;
    this.open = undefined;
    return undefined;
  }

  private async handOver<Order>(purchase: Purchase<Order>, order: Order) {
    const open: Open = {
      order,
      isProcessing: false,
      sync: (more) => purchase.sync(order, more),
      onPaid: (status) => purchase.onPaid(status, order),
    };
    this.open = open;
    const paying = purchase.buy(order);
    if (!paying) return undefined;
    const end = paying.then((result) => {
      if (this.open !== open) return undefined;
      open.isProcessing = !result.error || result.pending === 'waiting';
      if (!result.error || result.pending) return this.confirm(open);
      this.open = undefined;
      purchase.cancel?.(order, result.errMsg);
      return result.msg;
    });
    const stopped = new Promise<string | undefined>((resolve) => (this.stopWaiting = resolve));
    return Promise.race([end, stopped]);
  }

  private async confirm(open: Open): Promise<string | undefined> {
    return this.alone(async () => {
      const status = await open.sync();
      if (this.open !== open) return undefined;
      if (!status.error) await this.succeed(open, status);
      // When the vendor has taken the money, the next tap asks once more before it orders anew.
      else if (!status.pending && !open.isProcessing) this.open = undefined;
      return status.error && status.msg;
    });
  }

  private async succeed(open: Open, status: Paid): Promise<void> {
    this.open = undefined;
    await open.onPaid(status);
  }
}
