import { LoginToken } from '@/core/stores/LoginToken';
import { StandingOrders } from '@/core/stores/StandingOrders';
import { UniqueCode } from '@/core/stores/UniqueCode';

import { followTrip } from './appTrip';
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
 * An order belongs to the parent's account, not to a screen or a run of the app. It stands until its success was
 * shown, the service calls it cancelled, or the parent cancels it. A tap on "pay" buys what the screen shows, and
 * nothing else: the service is first asked about every order that stands for what is sold there.
 *
 * | the service …       | the very goods that were tapped            | other goods                              |
 * | ------------------- | ------------------------------------------ | ---------------------------------------- |
 * | has the money       | their success screen opens                 | the parent reads that, and the tap ends  |
 * | has cancelled it    | are ordered anew                           | don't matter                             |
 * | says nothing        | nothing is sold                            | nothing is sold                          |
 * | waits for the money | are paid by that order; on other terms, it | are cancelled first                      |
 * |                     | is cancelled first                         |                                          |
 *
 * What can't be cancelled gives way a minute after the return from the vendor. What the vendor called processing or
 * paid is left alone until then, and what it called paid is never cancelled or replaced.
 *
 * With coins there is no vendor: asking is buying. The request is sent again for the same goods only, and the service
 * carries it out once.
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
  /** For which `Checkout`. */
  what: string;
  goods?: string | number;
  terms?: string;
  order: PlacedOrder;
  /** The last one that may have paid it. */
  visit?: Visit;
};

/** Coins were to pay it, and nobody knows whether they have. */
const isUnsettled = ({ order, visit }: Standing) => isCovered(order) && visit?.says !== 'paid';

const isRecent = (visit?: Visit) =>
  visit !== undefined && Date.now() - (visit.endedAt ?? Infinity) < MINUTE_MS;

/** One purchase, step by step: what a screen's pay client does for it. */
export type Purchase<Order extends PlacedOrder = PlacedOrder> = {
  /** Which of the things that are sold under one name: a membership, an hour, an amount. */
  goods?: string | number;
  /** What needs another order when it changes: coupon, price, channel. Without them, the one that stands will do. */
  terms?: string;
  /** Named where the pay string is made for each visit: there any channel pays the same order. */
  channel?: PayType;
  /** Orders for other goods stay as they are, and are paid another time. */
  leavesOthers?: boolean;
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
   * The service has the money, for the goods that were tapped last or for others. May come late; false when nobody
   * is there to see it. Then the order goes on standing, and the next tap shows that it is paid.
   */
  onPaid(status: Paid, order: Order, isTapped: boolean): unknown;
};

/** Names an order, by its id or by what it is for. */
type Wanted = Pick<Purchase, 'goods'> & { placed?: Pick<PlacedOrder, 'order_id'> };

/** A purchase on its way. It is over when the user waits no longer, or has tapped again. */
type Tap = Purchase & { isOver: boolean };

/** What to tell the user, if anything, and who had the last word; nobody when it didn't come to a payment. */
export type Ending = Partial<Omit<PayFailure, 'error'>> & { by?: 'vendor' | 'service' };

const asEnding = ({ msg, pending }: PayFailure): Ending => ({ msg, pending, by: 'service' });

/** An order that the service doesn't wait for: paid, or cancelled, which leaves the way free; or nobody knows. */
const outcomeOf = (status: PayFailure | undefined): Ending | undefined => {
  if (!status) return {};
  return status.pending && asEnding(status);
};

/** By user and by what is sold. */
const checkouts = new Map<string, Checkout>();

/** The payments for what is sold under one name. It outlives screens and pop-ups. */
export class Checkout {
  /** Who leaves the screen that sells it and comes back finds the same one. */
  static of(what: string): Checkout {
    const key = `${UniqueCode.account}/${what}`;
    const checkout = checkouts.get(key) ?? new Checkout(what);
    checkouts.set(key, checkout);
    return checkout;
  }

  private orders = StandingOrders.ofUser<Standing>();
  /** Orders are read, asked about or placed: the next tap waits for that, and goes on with the same. */
  private preparing: Promise<unknown> = this.orders.read();
  private asking = new WeakMap<Standing, Promise<PayFailure | undefined>>();
  /** The last one: its screen hears of every payment, as the one that placed the order may be gone. */
  private tap?: Tap;

  private end: (ending: Ending) => void = () => {};

  constructor(private readonly what: string) {}

  pay<Order extends PlacedOrder>(purchase: Purchase<Order>): Promise<Ending> {
    return this.begin(purchase as Purchase, async (tap) => {
      const ready = await this.inTurn(() => this.prepare(tap));
      if (!('order' in ready)) return ready;
      if (tap.isOver) return {};
      return tap.buy ? this.visitVendor(ready, tap) : this.confirm(ready);
    });
  }

  /** Gives up an order that was placed. Ends with why it can't be: it was paid, or still may be. */
  cancel(purchase: Pick<Purchase, 'placed' | 'onPaid'>): Promise<Ending> {
    const order = async () => ({ error: true }) as const;
    return this.begin({ ...purchase, terms: 'none', order }, (tap) =>
      this.inTurn(async () => (await this.settle(this.ownOf(tap)!, tap)) ?? {}),
    );
  }

  /** The user waits no longer, neither for the service nor for a vendor who may never answer. */
  stop(): void {
    const isOpen = this.tap && this.find(this.tap)?.visit;
    this.end(isOpen ? { msg: PENDING, pending: 'unanswered' } : {});
  }

  /** The user has deleted an order. */
  forget(order_id: PlacedOrder['order_id']): void {
    void this.inTurn(async () => this.orders.drop(this.find({ placed: { order_id } })));
  }

  private begin(purchase: Purchase, work: (tap: Tap) => Promise<Ending>): Promise<Ending> {
    this.end({});
    const tap = { ...purchase, isOver: false };
    this.tap = tap;
    const ended = new Promise<Ending>((resolve) => {
      this.end = (ending) => {
        tap.isOver = true;
        resolve(ending);
      };
    });
    return Promise.race([work(tap), ended]);
  }

  private inTurn<T>(work: () => Promise<T>): Promise<T> {
    const done = this.preparing.then(work);
    this.preparing = done.catch(() => undefined);
    return done;
  }

  private get standing(): Standing[] {
    return this.orders.all.filter(({ what }) => what === this.what);
  }

  /** The order for the very goods. */
  private find({ placed, goods }: Wanted): Standing | undefined {
    return this.standing.find((one) =>
      placed ? String(one.order.order_id) === String(placed.order_id) : one.goods === goods,
    );
  }

  private ownOf(tap: Tap): Standing | undefined {
    return this.find(tap) ?? (tap.placed && this.file(tap.placed));
  }

  /** The order that stands or a new one, ready for the vendor; or why there is none. */
  private async prepare(tap: Tap): Promise<Standing | Ending> {
    const end = await this.clearWay(tap);
    if (end || tap.isOver) return end ?? {};
    let standing = this.find(tap);
    if (!standing) {
      const order = await tap.order();
      if (order.error) return { msg: order.msg };
      standing = this.file(order, tap);
    }
    const ready = await tap.prepare?.(standing.order);
    if (ready?.error) return { msg: ready.msg };
    if (ready) this.orders.keep(Object.assign(standing, { order: ready }));
    return standing;
  }

  private async clearWay(tap: Tap): Promise<Ending | undefined> {
    const own = this.ownOf(tap);
    this.noteReturn();
    // To ask about what coins were to pay is to buy it. What can be paid later matters when a vendor was visited.
    const others = this.standing.filter(
      (one) => one !== own && !isUnsettled(one) && (one.visit || !tap.leavesOthers),
    );
    const isBoughtNow = own && isUnsettled(own) && !tap.buy;
    for (const standing of own && !isBoughtNow ? [own, ...others] : others) {
      const end = await this.settle(standing, tap);
      if (end) return end;
    }
    return undefined;
  }

  /** Asks about an order. Ends with nothing when it can be paid for what was tapped, or is out of its way. */
  private async settle(standing: Standing, tap: Tap): Promise<Ending | undefined> {
    if (tap.isOver) return {};
    const isOwn = standing === this.find(tap);
    const isLeft = !isOwn && tap.leavesOthers;
    const status = await this.ask(standing, isLeft ? 0 : undefined);
    if (status && isLeft) return undefined;
    if (status?.pending !== 'waiting') return outcomeOf(status);

    const { order, visit } = standing;
    const isWished = isOwn && (tap.terms === undefined || tap.terms === standing.terms);
    const isSame = isWished && (!visit || !tap.channel || tap.channel === order.pay_type);
    if (visit?.says && isRecent(visit)) return asEnding(status);
    if (isSame) return undefined;
    if (visit?.says === 'paid') return isOwn ? asEnding(status) : undefined;
    if (!isWished && order.cancel) {
      await cancelOrder(order);
      const left = await this.ask(standing, 0);
      if (left?.pending !== 'waiting') return outcomeOf(left);
    }
    // The service doesn't cancel what is being paid.
    if (isRecent(visit) || (isOwn && order.cancel && visit?.says)) return asEnding(status);
    if (isOwn && !isWished) this.orders.drop(standing);
    return undefined;
  }

  /** Ends with the vendor's answer or, when there is none, soon after the user has come back. */
  private async visitVendor(standing: Standing, tap: Tap): Promise<Ending> {
    const { order } = standing;
    const last = this.setOut(standing);
    const { visit } = standing;
    const result = await tap.buy!(order);
    if (!result.error || result.pending === 'waiting') {
      const says = result.error ? 'processing' : 'paid';
      this.note(standing, { endedAt: Date.now(), says, ...standing.visit });
      const end = await this.confirm(standing);
      if (end.pending) void this.askOnReturn(standing);
      return end;
    }
    if (standing.visit !== visit) return {}; // the user has gone there again: this is out of date
    if (result.pending) {
      this.note(standing, { endedAt: Date.now(), ...standing.visit });
      if (result.msg) return this.confirm(standing);
      void this.ask(standing, 0); // who has closed a page after paying waits for nothing
      return {};
    }
    this.note(standing, last);
    const status = await this.ask(standing); // coins may have settled it
    if (status?.pending !== 'waiting') return status ? asEnding(status) : {};
    if (last?.says === 'paid' || isRecent(last)) return asEnding(status);
    if (tap.isOver) return {};
    if (tap.endsUnpaid) void this.inTurn(async () => cancelOrder(order, result.errMsg));
    return { msg: result.msg, by: 'vendor' };
  }

  /** What the service says after a payment. */
  private async confirm(standing: Standing): Promise<Ending> {
    const status = await this.ask(standing);
    return status ? asEnding(status) : {};
  }

  /** The money may arrive when nobody waits any more: who comes back to the app finds what was bought. */
  private async askOnReturn(standing: Standing): Promise<void> {
    const token = LoginToken.getToken();
    do {
      await followTrip().back;
      if (token !== LoginToken.getToken() || !standing.visit?.says) return;
    } while ((await this.ask(standing))?.pending);
  }

  /** Ends with why the order isn't paid; with nothing when it is, or was settled by somebody else. */
  private ask(standing: Standing, more = isRecent(standing.visit) ? 3 : 0) {
    const answer =
      this.asking.get(standing) ??
      this.hear(standing, more).finally(() => this.asking.delete(standing));
    this.asking.set(standing, answer);
    return answer;
  }

  private async hear(standing: Standing, more: number): Promise<PayFailure | undefined> {
    const status = await this.question(standing, more);
    if (!this.standing.includes(standing)) return undefined;
    const isSettled = !status.error || !status.pending;
    if (isSettled && !isCovered(standing.order)) this.note(standing, undefined); // the vendor's word counts no more
    const isOver = status.error ? isSettled : this.tell(status, standing);
    if (isOver) this.orders.drop(standing);
    return status.error ? status : undefined;
  }

  private tell(status: Paid, standing: Standing): boolean {
    const tap = this.tap!;
    return tap.onPaid(status, standing.order, standing === this.find(tap)) !== false;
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

  /** Whoever taps is back from the vendor's, though nobody has noticed it, or by a clock that was wrong. */
  private noteReturn() {
    const now = Date.now();
    for (const standing of this.standing) {
      const { visit } = standing;
      if (!visit) continue;
      visit.endedAt = Math.min(visit.endedAt ?? now, now);
      this.orders.keep(standing);
    }
  }

  private note(standing: Standing, visit: Visit | undefined) {
    standing.visit = visit;
    if (this.standing.includes(standing)) this.orders.keep(standing);
  }

  private file(order: PlacedOrder, { goods, terms }: Partial<Tap> = {}): Standing {
    const standing = { placedAt: Date.now(), what: this.what, goods, terms, order };
    this.orders.keep(standing);
    return standing;
  }
}
