import { UniqueCode } from '@/core/stores/UniqueCode';
import type { ResponseEnvelope } from '@/core/types';

import { followTrip } from './appTrip';
import {
  PENDING,
  type OrFailure,
  type Paid,
  type PayChannelResult,
  type PayFailure,
} from './records';

/**
 * An order stands until the service calls it paid or cancelled, and while it stands it is the one that is
 * paid: vendors take the money for an order only once. What is known of it meanwhile decides how often the
 * next tap on "pay" asks the service (`more` after the first time), and what follows when that still waits.
 */
const KNOWN = {
  /** Nobody has paid: it has just been placed, or the vendor says so. */
  unpaid: { more: 0, next: 'pay it' },
  /** As above, and the service was told to cancel it. */
  withdrawn: { more: 0, next: 'order anew' },
  /** It is with a vendor, who hasn't said how it ended and may never do. */
  open: { more: 3, next: 'pay it' },
  /** The vendor has taken the money, or is about to. */
  taken: { more: 3, next: 'wait' },
} as const;

/** One purchase, step by step: what a screen's pay client does for it. */
export type Purchase<Order> = {
  /** What needs another order when it changes: channel, coupon, hour. Without it, the one that stands will do. */
  wish?: string;
  order(): Promise<OrFailure<Order>>;
  /** Gets what the vendor reads, where the order itself didn't bring it. */
  prepare?(order: Order): Promise<OrFailure<Order>>;
  /** Pays in the vendor's app or page. */
  buy(order: Order): Promise<PayChannelResult>;
  /** Asks whether the order is paid: until that is settled, or `more` times after the first. */
  sync(order: Order, more: number): Promise<Paid | PayFailure>;
  cancel?(order: Order, errMsg?: string): Promise<ResponseEnvelope>;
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

type Standing = {
  purchase: Purchase<unknown>;
  order: { error?: undefined };
  known: keyof typeof KNOWN;
  asking?: Promise<Paid | PayFailure>;
};

/** By user and by what is sold. */
const checkouts = new Map<string, Checkout>();
const keyOf = (what: string) => `${UniqueCode.uniqueCode}/${what}`;

/** The payments for one thing that is sold. It outlives screens and pop-ups, and is forgotten with the app. */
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

  private standing?: Standing;
  /** An order is asked about or placed: the next tap waits for that, and goes on with the same order. */
  private preparing: Promise<unknown> = Promise.resolve();

  /** The user waits no longer, neither for the service nor for a vendor who may never answer. */
  stop = (): void => {};

  private get soFar(): Ending {
    return this.standing ? { msg: PENDING, pending: 'unanswered' } : {};
  }

  async pay<Order>(purchase: Purchase<Order>): Promise<Ending> {
    this.stop(); // only the last tap leads to the vendor
    const stopped = new Promise<Ending>((resolve) => (this.stop = () => resolve(this.soFar)));
    const prepared = this.preparing.then(() => this.prepare(purchase));
    this.preparing = prepared.catch(() => undefined);
    const ready = await Promise.race([prepared, stopped]);
    return 'order' in ready ? Promise.race([this.visitVendor(ready), stopped]) : ready;
  }

  /**
   * Asks about the order that stands. Ends with what has become of it, or with nothing when the way is free: to
   * pay it if the wish is the same, else to do anything else, because it was cancelled.
   */
  async settle<Order>({ wish, onPaid }: Pick<Purchase<Order>, 'wish' | 'onPaid'>) {
    const { standing } = this;
    if (!standing) return undefined;
    // The screen that placed it may be gone: this one hears of its end.
    standing.purchase = { ...standing.purchase, onPaid } as Purchase<unknown>;
    const status = await this.ask(standing);
    if (!status) return {};
    if (!status.pending) return undefined;
    const { next } = KNOWN[standing.known];
    if (status.pending === 'unanswered' || next === 'wait') return asEnding(status);
    const isSame = wish === undefined || wish === standing.purchase.wish;
    return isSame && next === 'pay it' ? undefined : this.cancel(standing);
  }

  /** The order that stands or a new one, ready for the vendor; or why there is none. */
  private async prepare(purchase: Purchase<unknown>): Promise<Standing | Ending> {
    const end = await this.settle(purchase);
    if (end) return end;
    const order = this.standing?.order ?? (await purchase.order());
    if (order.error) return { msg: order.msg };
    const standing = (this.standing ??= { purchase, order, known: 'unpaid' });
    standing.purchase = { ...purchase, wish: purchase.wish ?? standing.purchase.wish };
    const ready = (await purchase.prepare?.(order)) ?? order;
    return ready.error ? { msg: ready.msg } : Object.assign(standing, { order: ready });
  }

  /** Ends with the vendor's answer or, when there is none, soon after the user has come back. */
  private visitVendor(standing: Standing): Promise<Ending> {
    const { purchase, order } = standing;
    const mayBePaid = standing.known === 'open';
    standing.known = 'open';
    const trip = followTrip();
    const answered = purchase.buy(order).then(async (result) => {
      if (!result.error || result.pending === 'waiting') {
        standing.known = 'taken';
        return this.confirm(standing);
      }
      if (result.pending) return {}; // left without a word
      if (standing.purchase !== purchase) return {}; // the user is trying again: this "no" is out of date
      standing.known = 'unpaid';
      if (mayBePaid || (result.isDoubtful && trip.hasLeft)) {
        if (trip.hasLeft) await trip.back;
        return this.confirm(standing, result);
      }
      if (purchase.endsUnpaid) {
        standing.known = 'withdrawn';
        void purchase.cancel?.(order, result.errMsg);
      }
      return { msg: result.msg, by: 'vendor' as const };
    });
    const returned = trip.back.then(() =>
      standing.known === 'open' ? this.confirm(standing) : answered,
    );
    return Promise.race([answered, returned]);
  }

  /** What the service says after a visit to the vendor; while it waits for money, the vendor's "no" counts. */
  private async confirm(standing: Standing, refusal?: PayFailure): Promise<Ending> {
    const status = await this.ask(standing);
    if (!status) return {};
    return asEnding((status.pending === 'waiting' && refusal) || status);
  }

  /** Ends with why the order isn't paid; with nothing when it is, or was settled by somebody else. */
  private async ask(standing: Standing): Promise<PayFailure | undefined> {
    const { purchase, order, known } = standing;
    standing.asking ??= purchase
      .sync(order, KNOWN[known].more)
      .finally(() => (standing.asking = undefined));
    const status = await standing.asking;
    if (this.standing !== standing) return undefined;
    if (status.error && status.pending) return status;
    this.standing = undefined;
    if (status.error) return status;
    if ((await standing.purchase.onPaid(status, order)) === false) this.standing ??= standing;
    return undefined;
  }

  /** Another order will take its place. */
  private async cancel(standing: Standing): Promise<Ending | undefined> {
    const reply = await standing.purchase.cancel?.(standing.order);
    if (reply?.result?.error) return { msg: reply.result.msg };
    this.standing = undefined;
    return undefined;
  }
}

const asEnding = ({ msg, pending }: Omit<PayFailure, 'error'>): Ending => ({
  msg,
  pending,
  by: 'service',
});
