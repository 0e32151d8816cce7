import { setImmediate } from 'node:timers';

import { Base } from '@/core/Base';

import { Checkout, type Purchase } from './Checkout';
import type { PayChannelResult, PayType, PlacedOrder } from './records';
import { covered } from './requests';

// A parent taps "pay" again and again, for this and that, leaves, closes the app and sets the clock; vendors, service
// and line do what they can do. Each walk is another one, and the same in each run. Of the walks that end in the same
// fault, the shortest is printed. `WALKS=30000 FROM=1` chooses others.

/** How several things are sold under one name. */
type Kind = {
  /** Coins cover some purchases, and settle orders. */
  hasCoins?: boolean;
  canCancel?: boolean;
  /** An order can be paid through either channel. */
  anyChannel?: boolean;
  sale?: Partial<Purchase>;
};
const KINDS: Record<string, Kind> = {
  memberships: { hasCoins: true, canCancel: true, sale: { endsUnpaid: true } },
  'classes of a special course': { anyChannel: true },
  'hours of counsellors': { anyChannel: true, canCancel: true, sale: { leavesOthers: true } },
};

type Wanted = { goods: string; terms: string };

/** What the service knows, and what is true. */
type Order = Wanted & {
  id: number;
  state: 'waiting' | 'success' | 'canceled';
  /** The vendor that has the money; the service may not have heard of it. */
  payer?: PayType;
  /** That vendor has said so. */
  isAnnounced?: boolean;
  /** The parent has seen the success screen, or was told. */
  isKnown?: boolean;
};
const isPaid = ({ payer, state }: Order) => Boolean(payer) || state === 'success';
const nameOf = ({ id, goods, terms }: Order) => `#${id} (${goods}${terms})`;

type Reply = { result: { error: number; msg: string }; data?: object };
const reply = (error: number, data?: object): Reply => ({ result: { error, msg: 'busy' }, data });
const LOST = reply(-1001);
const BUSY = reply(2000);

const never = new Promise<never>(() => {});
const sleep = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Numbers from 0 to 1 that look like chance; a seed always gives the same. */
function chanceOf(seed: number) {
  let state = seed * 2_654_435_761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    const mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    const more = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((more ^ (more >>> 14)) >>> 0) / 2 ** 32;
  };
}

class Walk {
  readonly log: string[] = [];
  readonly faults = new Set<string>();
  private readonly began = performance.now(); // no change of the clock touches it
  private readonly chance: () => number;

  private orders: Order[] = [];
  /** With coins, by the id of the request. */
  private bought = new Map<string, Order>();

  private checkout!: Checkout;
  /** Counts the starts of the app: what an earlier one has asked for is never answered. */
  private start = 0;
  private isClosed = false;
  private isAtVendor = false;
  private tapped?: Wanted;
  /** At the end nothing is lost any more, and the parent looks at what is shown. */
  private isCalm = false;

  constructor(
    private readonly what: string,
    private readonly seed: number,
    private readonly kind: Kind,
  ) {
    this.chance = chanceOf(seed);
  }

  private pick<T>(...of: T[]): T {
    return of[Math.floor(this.chance() * of.length)]!;
  }

  private say(text: string) {
    const seconds = ((performance.now() - this.began) / 1000).toFixed(1);
    this.log.push(`${seconds.padStart(7)} s  ${text}`);
  }

  private expectNo(fault: string, isSo: unknown) {
    if (!isSo) return;
    this.faults.add(fault);
    this.say(`!!! ${fault}`);
  }

  async run() {
    this.answerRequests();
    await this.openApp();
    for (let taps = this.pick(1, 2, 3, 4, 5, 6); taps; taps--) {
      this.tap(this.pick('A', 'A', 'B'));
      await this.wait(this.pick(300, 3000, 10_000, 30_000, 70_000));
      await this.disturb();
    }
    this.isCalm = true;
    await this.wait(150_000);
    await this.expectAWayOut(this.pick('A', 'B'));
  }

  private async disturb() {
    const deed = this.pick('leave', 'leave', 'close', 'clock', ...Array<string>(6).fill('stay'));
    if (deed === 'leave') {
      this.say('the parent waits no longer');
      this.checkout.stop();
    }
    if (deed === 'close') {
      this.say('the app is closed');
      await this.openApp();
    }
    if (deed === 'clock') {
      this.say('the clock is set back by 3 hours');
      jest.setSystemTime(Date.now() - 3 * 3_600_000);
    }
  }

  /** Whoever goes on tapping comes to a vendor or a success screen, after a minute at most. */
  private async expectAWayOut(goods: string) {
    const before = this.log.length;
    const isOut = () => /opens for|success screen/.test(this.log.slice(before).join());
    for (let taps = 0; taps < 4 && !isOut(); taps++) {
      this.tap(goods);
      await this.wait(30_000);
    }
    this.expectNo('a dead end', !isOut());
  }

  private async wait(ms: number) {
    await sleep(ms);
    while (this.isAtVendor) await sleep(1000);
  }

  private async openApp() {
    this.isClosed = true;
    await sleep(3000);
    this.isClosed = false;
    this.start++;
    this.checkout = new Checkout(`${this.what} ${this.seed}`);
    await sleep(1);
  }

  // The service, and the line to it.

  private answerRequests() {
    const answer = (way: 'query' | 'queryOnce' | 'submit', work: (params: never) => unknown) =>
      jest
        .spyOn(Base.prototype, way)
        .mockImplementation(((_path: string, params: never) => work(params)) as never);
    const orderOf = ({ id }: { id: number }) => this.orders[id - 1]!;
    answer('query', (params) => this.send(() => reply(0, { process: orderOf(params).state })));
    answer('queryOnce', (params) => this.send(() => this.cancel(orderOf(params))));
    answer('submit', (params: Wanted & { req_id: string }) => {
      this.expectNo('coins are to pay what was not tapped', params.goods !== this.tapped?.goods);
      return this.send(() => this.payWithCoins(params));
    });
  }

  /** Requests and answers may be slow, refused or lost. */
  private async send(carryOut: () => Reply): Promise<Reply> {
    const { start } = this;
    await sleep(this.pick(50, 300, 2000));
    const luck = this.isCalm ? 0.5 : this.chance();
    const isHeard = luck >= 0.1;
    const answer = isHeard && (luck < 0.15 ? BUSY : carryOut());
    const isAnswered = answer && luck <= 0.9;
    if (!isAnswered) await sleep(9000);
    if (start !== this.start || this.isClosed) return never;
    return isAnswered ? answer : LOST;
  }

  private place({ goods, terms }: Wanted, state: Order['state']): Order {
    const order: Order = { id: this.orders.length + 1, goods, terms, state };
    this.orders.push(order);
    return order;
  }

  private cancel(order: Order): Reply {
    if (!isPaid(order)) order.state = 'canceled';
    this.say(`the service is to cancel ${nameOf(order)}: ${order.state}`);
    return reply(0);
  }

  private payWithCoins({ req_id, ...wanted }: Wanted & { req_id: string }): Reply {
    if (this.bought.has(req_id)) return reply(0);
    const isAgain = this.untold.some(({ goods }) => goods === wanted.goods);
    const order = this.place(wanted, 'success');
    this.bought.set(req_id, order);
    this.say(`coins pay ${nameOf(order)}`);
    this.expectNo('coins pay a second time', isAgain);
    return reply(0);
  }

  /** What is paid, though the parent doesn't know. */
  private get untold() {
    return this.orders.filter((order) => isPaid(order) && !order.isKnown);
  }

  // The vendors.

  /** Ends with what the vendor says; with nothing when the app is closed there. */
  private async visit(order: Order, channel: PayType, wanted: Wanted, isCalm: boolean) {
    this.say(`${channel} opens for ${nameOf(order)}`);
    const isOther = order.goods !== wanted.goods || order.terms !== wanted.terms;
    this.expectNo('a vendor opens for what was not tapped', isOther);
    const others = this.untold.filter((other) => other !== order);
    const isAgain =
      others.some(({ goods }) => goods === order.goods) || (order.payer ?? channel) !== channel;
    this.expectNo('a vendor opens for a second payment', isAgain);
    const isUntold = others.some(({ state, payer }) => state === 'success' && payer);
    this.expectNo('a vendor opens before an earlier payment is told', isCalm && isUntold);
    const isUnderWay = others.some(({ state, isAnnounced }) => state === 'waiting' && isAnnounced);
    const isEarly = isUnderWay && !this.kind.sale?.leavesOthers;
    this.expectNo('a vendor opens while another payment is under way', isEarly);

    await sleep(this.pick(1000, 5000, 30_000));
    const isSlow = this.chance() < 0.3;
    const hasPaid = this.decide(order, channel, isSlow ? 100_000 : undefined);
    const no: PayChannelResult = { error: true, msg: 'no' };
    const silent: PayChannelResult = { error: true, msg: 'silence', pending: 'unanswered' };
    const processing: PayChannelResult = { error: true, msg: 'processing', pending: 'waiting' };
    const paid: PayChannelResult[] = [{ error: false, msg: '' }, processing];
    const answers = hasPaid ? paid : [no];
    const isLong = hasPaid && isSlow;
    const answer = isLong ? processing : this.pick(undefined, silent, ...answers, ...answers);
    order.isAnnounced ||= hasPaid && answers.includes(answer!);
    if (answer !== silent) return answer;
    const later = this.goBack(order, channel).then((isPaid) => (isPaid ? this.pick(...paid) : no));
    return { ...silent, later: () => later };
  }

  /** Who has only looked in at the app may pay at the vendor's all the same, unless there is a newer order. */
  private async goBack(order: Order, channel: PayType): Promise<boolean> {
    const { start } = this;
    await sleep(this.pick(2000, 20_000, 90_000));
    if (start !== this.start || this.isClosed) return never;
    const isLast = this.orders.findLast(({ goods }) => goods === order.goods) === order;
    return (isLast && this.decide(order, channel)) || order.payer === channel;
  }

  /** Whether the parent pays there. The service hears of it at once, soon or after `delay`. */
  private decide(order: Order, channel: PayType, delay = this.pick(0, 1000, 20_000, 45_000)) {
    const isFree = order.state === 'waiting' && !order.payer;
    const deeds = ['pays', 'pays', 'leaves', 'leaves', this.kind.hasCoins ? 'has coins' : 'leaves'];
    const deed = isFree ? this.pick(...deeds) : 'leaves';
    this.say(`the parent ${deed}`);
    if (deed === 'has coins') order.state = 'success'; // the service settles it, and the vendor refuses
    if (deed !== 'pays') return false;
    order.payer = channel;
    void sleep(delay).then(() => (order.state = 'success'));
    return true;
  }

  // The parent, and the screen that sells.

  private tap(goods: string) {
    const { start, kind } = this;
    const wanted = { goods, terms: this.pick('', '', ' with a coupon') };
    const channel = this.pick<PayType>('weixin', 'weixin', 'alipay');
    const hasEnough = kind.hasCoins && this.chance() < 0.3;
    this.say(`tap on "pay" for ${goods}${wanted.terms}, by ${hasEnough ? 'coins' : channel}`);
    this.tapped = wanted;
    const purchase: Purchase = {
      ...(hasEnough ? covered('', wanted) : this.byVendor(wanted, channel)),
      goods,
      onPaid: (_status, placed, isTapped) => this.tell(this.orderOf(placed), goods, isTapped),
    };
    void this.checkout.pay(purchase).then(({ msg }) => {
      if (start !== this.start) return;
      this.say(`the parent reads: ${msg}`);
      const isWrong = msg === 'no' && this.untold.some((order) => order.goods === goods);
      this.expectNo('"failed", though it is paid', isWrong);
    });
  }

  private byVendor(wanted: Wanted, channel: PayType): Omit<Purchase, 'onPaid'> {
    const { isCalm, kind } = this;
    return {
      terms: kind.anyChannel ? wanted.terms : wanted.terms + channel,
      order: async () => {
        const { result, data } = await this.send(() => reply(0, this.place(wanted, 'waiting')));
        if (!data) return { error: true, msg: result.msg };
        const request = { path: '', params: { id: (data as Order).id } };
        return { sync: request, ...(kind.canCancel && { cancel: request }) };
      },
      buy: async (placed) => {
        if (this.isClosed) return never;
        this.isAtVendor = true;
        const answer = await this.visit(this.orderOf(placed), channel, wanted, isCalm);
        if (!answer) {
          this.say('the app is closed at the vendor’s');
          await this.openApp();
        }
        this.isAtVendor = false;
        return answer ?? never;
      },
      ...(kind.anyChannel && {
        channel,
        prepare: async (order) => ({ ...order, pay_type: channel }),
      }),
      ...kind.sale,
    };
  }

  private orderOf({ sync }: PlacedOrder): Order {
    const { id, req_id } = sync.params as { id: number; req_id?: string };
    return req_id ? this.bought.get(req_id)! : this.orders[id - 1]!;
  }

  /** The screen hears that an order is paid. False when the parent is elsewhere, and sees a toast at most. */
  private tell(order: Order, goods: string, isTapped: boolean): boolean {
    const isSeen = !isTapped || this.isCalm || this.chance() < 0.8;
    const sign = isTapped ? (isSeen ? 'success screen' : 'toast') : 'words';
    this.say(`${sign} for ${nameOf(order)}`);
    this.expectNo('a success that nobody has paid', !isPaid(order));
    this.expectNo('a success for what was not tapped', isTapped && order.goods !== goods);
    order.isKnown ||= isSeen || !!this.kind.sale?.leavesOthers; // there a toast will do
    return isSeen;
  }
}

test.each(Object.entries(KINDS))('%s', async (what, kind) => {
  const { WALKS = 1000, FROM = 1 } = process.env;
  const shortest = new Map<string, string[]>();
  jest.useFakeTimers();
  for (let seed = Number(FROM); seed < Number(FROM) + Number(WALKS); seed++) {
    jest.clearAllTimers();
    jest.setSystemTime(new Date(2026, 0, seed));
    const { log, faults } = await walked(new Walk(what, seed, kind));
    for (const fault of faults)
      if (log.length < (shortest.get(fault)?.length ?? Infinity))
        shortest.set(fault, [`${fault}, as in walk ${seed}:`, ...log]);
  }
  jest.useRealTimers();
  expect([...shortest.values()].flat().join('\n')).toBe('');
});

/** Goes a walk to its end; each wait takes no time. */
async function walked(walk: Walk): Promise<Walk> {
  let isOver = false;
  const walking = walk.run().finally(() => (isOver = true));
  while (!isOver) {
    jest.advanceTimersToNextTimer();
    await Promise.race([walking, new Promise((resolve) => setImmediate(resolve))]);
  }
  return walk;
}
