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
import { hasId, isFor, isRecent, stepFor, type Standing, type Visit, type Wish } from './rules';

/**
 * A tap on "pay" buys what the screen shows, and nothing else. An order belongs to the parent's account, not to a
 * screen or a run of the app. It stands until the parent has seen that it is paid, or nobody can pay it any more; for a
 * day at most. So each tap
 *
 * 1. asks the service about every order that stands for what is sold there: the tables of `stepFor` say what follows;
 * 2. takes the order that stands for the same goods, or places one;
 * 3. pays it at the vendor's, and asks the service what has come of that.
 *
 * With coins there is no vendor: asking is buying. The request is sent again for the same goods only, and the service
 * carries it out once.
 */

/** One purchase, step by step: what a screen's pay client does for it. */
export type Purchase<Order extends PlacedOrder = PlacedOrder> = Wish & {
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

/** A purchase on its way. It is over when the user waits no longer, or has tapped again. */
type Tap = Purchase & { isOver: boolean; token: string };

/** What to tell the user, if anything, and who had the last word; nobody when it didn't come to a payment. */
export type Ending = Partial<Omit<PayFailure, 'error'>> & { by?: 'vendor' | 'service' };

/** The service wouldn't sell it: the coupon may be gone, or the price another one. */
export const isDeclined = ({ msg, pending, by }: Ending): boolean =>
  !!msg && !pending && by !== 'vendor';

/** Tells why an order isn't paid. When it is, its screen has told that. */
const asEnding = (status: Status): Ending =>
  status ? { msg: status.msg, pending: status.pending, by: 'service' } : {};

/** Coins were to pay it, and nobody knows whether they have. */
const isBoughtByAsking = ({ order, visits: [attempt] }: Standing) =>
  isCovered(order) && attempt?.says !== 'paid';

/** Why an order isn't paid; nothing when it is, or was settled by somebody else. */
type Status = PayFailure | undefined;

/** The wait between questions: vendors take a moment to tell the service. */
const PAUSE_MS = 2000;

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
  private preparing: Promise<unknown> = this.read();
  private asking = new WeakMap<Standing, Promise<Status>>();
  private followed = new WeakSet<Standing>();
  /** The last one: its screen hears of every payment, as the one that placed the order may be gone. */
  private tap?: Tap;
  private end: (ending: Ending) => void = () => {};

  constructor(private readonly what: string) {}

  pay<Order extends PlacedOrder>(purchase: Purchase<Order>): Promise<Ending> {
    return this.begin(purchase as Purchase, async (tap) => {
      const ready = await this.inTurn(() => this.prepare(tap));
      if (!('order' in ready)) return ready;
      if (tap.isOver) return {};
      return tap.buy ? this.visitVendor(ready, tap) : asEnding(await this.ask(ready));
    });
  }

  /** Gives up an order that was placed. Ends with why it can't be: it was paid, or still may be. */
  cancel(purchase: Pick<Purchase, 'placed' | 'onPaid'>): Promise<Ending> {
    const order = async () => ({ error: true }) as const;
    // On terms that no order has, the one that stands is in the way.
    return this.begin({ ...purchase, terms: 'none', order }, (tap) =>
      this.inTurn(async () => {
        this.noteReturn();
        return (await this.clear(this.ownOf(tap)!, tap)) ?? {};
      }),
    );
  }

  /** The user waits no longer, neither for the service nor for a vendor who may never answer. */
  stop(): void {
    const isOpen = this.tap && this.find(this.tap)?.visits.length;
    this.end(isOpen ? { msg: PENDING, pending: 'unanswered' } : {});
  }

  /** The channel that an order was last to be paid through, when this phone knows it. */
  async lastChannel(id: PlacedOrder['order_id']): Promise<PayType | undefined> {
    await this.read();
    return this.standing.find((one) => hasId(one, id))?.order.pay_type;
  }

  /** The user has deleted an order. */
  forget(id: PlacedOrder['order_id']): void {
    void this.inTurn(async () => this.orders.drop(this.standing.find((one) => hasId(one, id))));
  }

  /** Orders that an earlier version has kept name one `visit`. Nobody has any a day after the update. */
  private async read(): Promise<void> {
    await this.orders.read();
    for (const standing of this.standing as (Standing & { visit?: Visit })[])
      standing.visits ??= standing.visit ? [standing.visit] : [];
  }

  private begin(purchase: Purchase, work: (tap: Tap) => Promise<Ending>): Promise<Ending> {
    this.end({});
    const tap = { ...purchase, isOver: false, token: LoginToken.getToken() };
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

  private find(tap: Tap): Standing | undefined {
    return this.standing.findLast((one) => isFor(one, tap) && !one.isReplaced);
  }

  private ownOf(tap: Tap): Standing | undefined {
    return this.find(tap) ?? (tap.placed && this.add(tap.placed));
  }

  private add(order: PlacedOrder, { goods, terms }: Partial<Tap> = {}): Standing {
    const standing = { placedAt: Date.now(), what: this.what, goods, terms, order, visits: [] };
    this.orders.keep(standing);
    return standing;
  }

  /** The order that stands or a new one, ready for the vendor; or why there is none. */
  private async prepare(tap: Tap): Promise<Standing | Ending> {
    const own = this.ownOf(tap);
    if (own && tap.channel) own.order.pay_type = tap.channel; // chosen, though it may have to wait
    this.noteReturn();
    for (const standing of this.inWayOf(tap, own)) {
      const end = await this.clear(standing, tap);
      if (end) return end;
    }
    if (tap.isOver) return {};
    let standing = this.find(tap);
    if (!standing) {
      const order = await tap.order();
      if (order.error) return { msg: order.msg, pending: order.pending };
      standing = this.add(order, tap);
    }
    const ready = await tap.prepare?.(standing.order);
    if (ready?.error) return { msg: ready.msg, pending: ready.pending };
    if (ready) this.orders.keep(Object.assign(standing, { order: ready }));
    return standing;
  }

  /** The orders to ask about before anything is bought: first the one for the same goods. */
  private inWayOf(tap: Tap, own?: Standing): Standing[] {
    // What can be paid another time matters when a vendor was visited.
    const others = this.standing.filter(
      (one) => one !== own && !isBoughtByAsking(one) && (one.visits.length || !tap.leavesOthers),
    );
    // What coins are to pay now is asked about last, as that buys it.
    const isFirst = own && (tap.buy || !isBoughtByAsking(own));
    return isFirst ? [own, ...others] : others;
  }

  /** Asks about an order, and gets it out of the way. Ends with what to tell when the tap can't go on. */
  private async clear(standing: Standing, tap: Tap): Promise<Ending | undefined> {
    if (tap.isOver) return {};
    let status = await this.ask(standing);
    let step = stepFor(standing, tap, status);
    if (step === 'cancel') {
      if (standing.visits.some(isRecent)) status = await this.askMore(standing, status);
      if (tap.isOver) return {};
      if (status?.pending === 'waiting') {
        await cancelOrder(standing.order);
        // The first of two answers may be to a question that was put before.
        status = await this.askMore(standing, this.ask(standing), 1);
      }
      step = stepFor(standing, tap, status, true);
    }
    if (step === 'replace') {
      // Who has only looked in here may still pay it at the vendor's.
      if (standing.visits.length) this.orders.keep(Object.assign(standing, { isReplaced: true }));
      else this.orders.drop(standing);
    }
    if (step !== 'end') return undefined;
    void this.follow(standing); // the app may have been started anew since the visit
    return asEnding(status);
  }

  /** Ends with the vendor's answer or, when there is none, soon after the user has come back. */
  private async visitVendor(standing: Standing, tap: Tap): Promise<Ending> {
    const { order } = standing;
    const visit: Visit = { channel: order.pay_type };
    this.note(standing, [...standing.visits, visit]); // the app may be closed before the answer

    const hear = async (result: PayChannelResult): Promise<Ending> => {
      const later = result.error ? result.later : undefined;
      if (!this.standing.includes(standing)) return {}; // it is paid, and told
      if (later && !standing.visits.includes(visit)) return {}; // told, though not yet seen
      if (!result.error || result.pending) {
        if (!result.error) visit.says = 'paid';
        else if (result.pending === 'waiting') visit.says = 'processing';
        if (later) void later().then(hear);
        else void this.follow(standing);
        return this.expectMoney(standing, visit);
      }

      // A "no" is about this visit: coins may have settled the order, or another visit may have paid it.
      const others = standing.visits.filter((one) => one !== visit);
      this.note(standing, others);
      const status = await this.ask(standing);
      if (status?.pending !== 'waiting' || others.some((one) => one.says || isRecent(one)))
        return asEnding(status);
      if (this.tap !== tap) return {}; // the next tap decides what becomes of it
      if (tap.endsUnpaid) void this.inTurn(async () => cancelOrder(order, result.errMsg));
      return { msg: result.msg, by: 'vendor' };
    };
    const result = await tap.buy!(order);
    const ending = hear(result);
    return result.error && result.isClosed ? {} : ending;
  }

  /** The vendor has the money, is about to, or has said nothing yet. */
  private async expectMoney(standing: Standing, visit: Visit): Promise<Ending> {
    visit.endedAt = Date.now();
    if (visit.says) standing.isReplaced = false;
    this.note(standing);
    const first = this.ask(standing);
    const last = this.askMore(standing, first);
    // What is in processing may take long: the other questions go on behind the parent.
    return asEnding(await (visit.says === 'processing' ? first : last));
  }

  /** The money may arrive when nobody waits any more: who comes back to the app finds what was bought. */
  private async follow(standing: Standing): Promise<void> {
    if (this.followed.has(standing) || isCovered(standing.order)) return; // asking would spend coins
    this.followed.add(standing);
    const isOpen = () => this.standing.includes(standing) && standing.visits.length > 0;
    for (await followTrip().back; isOpen(); await followTrip().back)
      void this.askMore(standing, this.ask(standing));
    this.followed.delete(standing);
  }

  /** Asks about an order; whoever asks meanwhile gets the same answer. */
  private ask(standing: Standing): Promise<Status> {
    const answer =
      this.asking.get(standing) ??
      this.findOut(standing).finally(() => this.asking.delete(standing));
    this.asking.set(standing, answer);
    return answer;
  }

  /** Asks some times more, while the service waits for the money. */
  private async askMore(
    standing: Standing,
    before: Status | Promise<Status>,
    more = 3,
  ): Promise<Status> {
    const status = await before;
    if (!more || status?.pending !== 'waiting') return status;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    return this.askMore(standing, this.ask(standing), more - 1);
  }

  /** What is paid is told, and what is settled stands no longer. */
  private async findOut(standing: Standing): Promise<Status> {
    const { order } = standing;
    // To who has signed out or is another one by now, the service knows no such order.
    if (this.tap!.token !== LoginToken.getToken()) return { error: true, pending: 'unanswered' };
    const hasCoins = isCovered(order);
    const status = await (hasCoins ? this.spendCoins(standing) : askAbout(order));
    if (!this.standing.includes(standing)) return undefined;
    if (status.error && status.pending) return status;
    if (!hasCoins) this.note(standing, []); // the vendors' words count no more
    const isOver = status.error || this.tell(status, standing);
    if (isOver) this.orders.drop(standing);
    return status.error ? status : undefined;
  }

  /** The last tap's screen hears it. False when nobody is there to see it. */
  private tell(status: Paid, standing: Standing): boolean {
    const tap = this.tap!;
    const isTapped = isFor(standing, tap);
    // What becomes of the tap would hide the words, or pay again. Hours don't wait for each other.
    if (isTapped || !tap.leavesOthers) this.end({});
    return tap.onPaid(status, standing.order, isTapped) !== false;
  }

  /** Sends the request that buys, unless it is known to have done so. */
  private async spendCoins(standing: Standing): Promise<Paid | PayFailure> {
    const [last] = standing.visits; // the only one
    if (last?.says === 'paid') return { process: 'success' }; // which nobody has seen
    this.note(standing, [{}]);
    const status = await buyCovered(standing.order);
    if (!status.error) this.note(standing, [{ says: 'paid' }]);
    if (!status.error || status.pending || !last) return status;
    // The answer that was lost may have been a yes.
    this.note(standing, [last.says ? last : { endedAt: Date.now(), says: 'refused' }]);
    return { ...status, pending: 'waiting' };
  }

  /** Whoever taps is back from the vendor's, though nobody has noticed it, or by a clock that was wrong. */
  private noteReturn() {
    const now = Date.now();
    for (const standing of this.standing) {
      for (const visit of standing.visits) visit.endedAt = Math.min(visit.endedAt ?? now, now);
      this.orders.keep(standing);
    }
  }

  private note(standing: Standing, visits = standing.visits) {
    standing.visits = visits;
    if (this.standing.includes(standing)) this.orders.keep(standing);
  }
}
