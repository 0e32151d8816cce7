import { StandingOrders } from '@/core/stores/StandingOrders';
import { UniqueCode } from '@/core/stores/UniqueCode';

import {
  PENDING,
  type OrFailure,
  type Paid,
  type PayChannelResult,
  type PayFailure,
  type PayType,
  type PlacedOrder,
} from './records';
import { askAbout, buyCovered, cancelOrder, isCovered } from './requests';

/**
 * An order belongs to the parent, not to a screen or a run of the app. It stands until its success was shown, the
 * service calls it cancelled, or the parent cancels it. Whoever leaves before the answer, loses it or closes the app
 * taps "pay" again, on whatever screen, and the service is asked first. What it calls paid is celebrated, what it
 * calls cancelled is ordered anew, and without its word nothing is sold. When it still waits for the money:
 *
 * | the vendor …         | who wants the same           | who wants another channel, coupon, class … |
 * | -------------------- | ---------------------------- | ------------------------------------------ |
 * | refused              | pays that order              | orders, once that one is cancelled         |
 * | said nothing         | pays that order              | as above, or after a minute                |
 * | called it processing | pays that order in a minute  | as above, in a minute                      |
 * | called it paid       | pays that order in a minute  | has to wait                                |
 *
 * With coins there is no vendor: the request that buys is sent again, and the service carries it out once.
 */

/** By then the service has heard of a payment, if there was one. */
const MINUTE_MS = 60_000;

/** At the vendor's, who may have taken the money. */
type Visit = {
  /** When the parent came back. Missing until somebody has: the app may be closed meanwhile. */
  endedAt?: number;
  /** "refused" is the service's word on coins, after an answer that was lost: it counts when it lasts a minute. */
  says?: 'processing' | 'paid' | 'refused';
};

type Standing = {
  placedAt: number;
  wish?: string;
  order: PlacedOrder;
  /** The last one that may have paid it. */
  visit?: Visit;
};

const isRecent = (visit?: Visit) =>
  visit !== undefined && Date.now() - (visit.endedAt ?? Infinity) < MINUTE_MS;

/** One purchase, step by step: what a screen's pay client does for it. */
export type Purchase<Order extends PlacedOrder = PlacedOrder> = {
  /**
   * What needs another order when it changes: goods, coupon, channel, and the amount that the screen shows.
   * Without it, the one that stands will do.
   */
  wish?: string;
  /** Named where the pay string is made for each visit: there any channel pays the same order. */
  channel?: PayType;
  /** Whether that order is given up for this one. By default any is. */
  replaces?(order: PlacedOrder): boolean;
  /** One that the service has, though this phone may not know it. */
  placed?: PlacedOrder;
  order(): Promise<OrFailure<Order>>;
  /** Gets what the vendor reads, where the order itself didn't bring it. */
  prepare?(order: Order): Promise<OrFailure<Order>>;
  /** Pays in the vendor's app or page. Coins need none. */
  buy?(order: Order): Promise<PayChannelResult>;
  /** It is cancelled as soon as the vendor says that nothing was paid. Others can be paid later. */
  endsUnpaid?: boolean;
  /**
   * The service has the money. May come late; false when nobody is there to see it. Then the order goes on
   * standing, and the next tap shows that it is paid.
   */
  onPaid(status: Paid, order: Order): unknown;
};

/** What to tell the user, if anything, and who had the last word; nobody when it didn't come to a payment. */
export type Ending = Partial<Omit<PayFailure, 'error'>> & { by?: 'vendor' | 'service' };

const asEnding = ({ msg, pending }: Omit<PayFailure, 'error'>): Ending => ({
  msg,
  pending,
  by: 'service',
});

/** An order that the service doesn't wait for: paid, or cancelled, which leaves the way free; or nobody knows. */
const outcomeOf = (status: PayFailure | undefined): Ending | undefined => {
  if (!status) return {};
  return status.pending && asEnding(status);
};

/** By user and by what is sold. */
const checkouts = new Map<string, Checkout>();

/** The payments for one thing that is sold. It outlives screens and pop-ups. */
export class Checkout {
  /** Who leaves the screen that sells it and comes back finds the same one. */
  static of(what: string): Checkout {
    const key = `${UniqueCode.uniqueCode}/${what}`;
    const checkout = checkouts.get(key) ?? new Checkout(what);
    checkouts.set(key, checkout);
    return checkout;
  }

  /** Under what an order is remembered, if it is. */
  static async nameOf(isMeant: (order: PlacedOrder) => boolean): Promise<string | undefined> {
    const orders = StandingOrders.ofUser<Standing>();
    await orders.read();
    return Object.keys(orders.all).find((what) => isMeant(orders.all[what]!.order));
  }

  private orders = StandingOrders.ofUser<Standing>();
  /** The order is read, asked about or placed: the next tap waits for that, and goes on with the same. */
  private preparing: Promise<unknown> = this.orders.read();
  private asking = new WeakMap<Standing, Promise<Paid | PayFailure>>();
  /** Tells the screen of the last tap: the one that placed the order may be gone. */
  private onPaid: Purchase['onPaid'] = () => false;

  constructor(private readonly what: string) {}

  /** The user waits no longer, neither for the service nor for a vendor who may never answer. */
  stop = (): void => {};

  private get standing(): Standing | undefined {
    return this.orders.all[this.what];
  }

  private get soFar(): Ending {
    return this.standing?.visit ? { msg: PENDING, pending: 'unanswered' } : {};
  }

  async pay<Order extends PlacedOrder>(purchase: Purchase<Order>): Promise<Ending> {
    this.stop(); // only the last tap leads to the vendor
    const stopped = new Promise<Ending>((resolve) => (this.stop = () => resolve(this.soFar)));
    const ready = await Promise.race([this.inTurn(() => this.prepare(purchase)), stopped]);
    if (!('order' in ready)) return ready;
    const paid = purchase.buy ? this.visitVendor(ready, purchase) : this.confirm(ready);
    return Promise.race([paid, stopped]);
  }

  /**
   * Asks about the order that stands. Ends with what has become of it, or with nothing when the way is free: to
   * pay it if the same is wanted, else to do anything else.
   */
  settle(purchase: Omit<Purchase, 'order'>): Promise<Ending | undefined> {
    return this.inTurn(() => this.askFirst(purchase));
  }

  /** The user has cancelled or deleted the order. */
  forget(): void {
    this.orders.keep(this.what);
  }

  private inTurn<T>(work: () => Promise<T>): Promise<T> {
    const done = this.preparing.then(work);
    this.preparing = done.catch(() => undefined);
    return done;
  }

  private async askFirst(purchase: Omit<Purchase, 'order'>): Promise<Ending | undefined> {
    const { wish, channel, placed, replaces } = purchase;
    this.onPaid = (status, order) => purchase.onPaid(status, order);
    if (placed && !this.standing) this.keep({ placedAt: Date.now(), order: placed });
    const { standing } = this;
    if (!standing) return undefined;
    // Whoever taps is back from the vendor's, though nobody has noticed the return.
    if (standing.visit) this.note(standing, { endedAt: Date.now(), ...standing.visit });
    const status = await this.ask(standing);
    if (status?.pending !== 'waiting') return outcomeOf(status);

    const { order, visit } = standing;
    const isWished = wish === undefined || wish === standing.wish;
    const isSame = isWished && (!channel || channel === order.pay_type);
    const isTaken = visit?.says && (isRecent(visit) || (visit.says === 'paid' && !isSame));
    if (isTaken) return asEnding(status);
    if (isSame) return undefined;
    if (order.cancel && (replaces?.(order) ?? true)) {
      await cancelOrder(order);
      const cancelled = await this.ask(standing, 0);
      if (cancelled?.pending !== 'waiting') return outcomeOf(cancelled);
    }
    if (isRecent(visit)) return asEnding(status);
    if (!isWished) this.forget();
    return undefined;
  }

  /** The order that stands or a new one, ready for the vendor; or why there is none. */
  private async prepare(purchase: Purchase): Promise<Standing | Ending> {
    const end = await this.askFirst(purchase);
    if (end) return end;
    if (!this.standing) {
      const order = await purchase.order();
      if (order.error) return { msg: order.msg };
      this.keep({ placedAt: Date.now(), wish: purchase.wish, order });
    }
    const standing = this.standing!;
    const ready = await purchase.prepare?.(standing.order);
    if (ready?.error) return { msg: ready.msg };
    if (ready) this.keep(Object.assign(standing, { order: ready }));
    return standing;
  }

  /** Ends with the vendor's answer or, when there is none, soon after the user has come back. */
  private async visitVendor(standing: Standing, purchase: Purchase): Promise<Ending> {
    const { order } = standing;
    const { stop } = this;
    const last = this.setOut(standing);
    const result = await purchase.buy!(order);
    if (!result.error || result.pending === 'waiting') {
      const says = result.error ? 'processing' : 'paid';
      this.note(standing, { endedAt: Date.now(), says, ...standing.visit });
      return this.confirm(standing);
    }
    if (this.stop !== stop) return {}; // the user is trying again: this "no" is out of date
    if (result.pending) {
      this.note(standing, { endedAt: Date.now(), ...standing.visit });
      return result.msg ? this.confirm(standing) : {};
    }
    this.note(standing, last);
    const isAsked = last || result.isDoubtful;
    if (isAsked) {
      const status = await this.ask(standing);
      if (status?.pending !== 'waiting') return status ? asEnding(status) : {};
      if (last?.says === 'paid' || isRecent(last)) return asEnding(status);
      if (this.stop !== stop) return {};
    }
    if (purchase.endsUnpaid) void this.inTurn(async () => cancelOrder(order, result.errMsg));
    return { msg: result.msg, by: isAsked ? 'service' : 'vendor' };
  }

  /** What the service says after a payment. */
  private async confirm(standing: Standing): Promise<Ending> {
    const status = await this.ask(standing);
    return status ? asEnding(status) : {};
  }

  /** Ends with why the order isn't paid; with nothing when it is, or was settled by somebody else. */
  private async ask(standing: Standing, more = isRecent(standing.visit) ? 3 : 0) {
    const question = this.asking.get(standing) ?? this.question(standing, more);
    this.asking.set(standing, question);
    const status = await question.finally(() => this.asking.delete(standing));
    if (this.standing !== standing) return undefined;
    if (status.error) {
      if (!status.pending) this.forget();
      return status;
    }
    if (this.onPaid(status, standing.order) !== false) this.forget();
    return undefined;
  }

  private async question(standing: Standing, more: number): Promise<Paid | PayFailure> {
    const { order } = standing;
    if (!isCovered(order)) return askAbout(order, more);
    if (standing.visit?.says === 'paid') return { process: 'success' }; // which nobody has seen
    const last = this.setOut(standing);
    const status = await buyCovered(order);
    if (status.error && !status.pending) {
      if (!last) return status;
      // The answer that was lost may have been a yes.
      this.note(standing, last.says ? last : { endedAt: Date.now(), says: 'refused' });
      return { ...status, pending: 'waiting' };
    }
    this.note(standing, { endedAt: Date.now(), says: status.error ? undefined : 'paid' });
    return status;
  }

  /** The money is asked for, and the app may be closed before the answer. Ends with the visit before. */
  private setOut(standing: Standing): Visit | undefined {
    const { visit } = standing;
    this.note(standing, visit?.says === 'paid' ? { says: 'paid' } : {});
    return visit;
  }

  private note(standing: Standing, visit: Visit | undefined) {
    standing.visit = visit;
    if (this.standing === standing) this.keep(standing);
  }

  private keep(standing: Standing) {
    this.orders.keep(this.what, standing);
  }
}
