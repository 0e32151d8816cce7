import { setImmediate } from 'node:timers';

import { Base } from '@/core/Base';

import { Checkout, type Purchase } from './Checkout';
import type { PayChannelResult, PayType, PlacedOrder } from './records';
import { covered } from './requests';

// A parent taps "pay" again and again, for this and that, leaves, closes the app and sets the clock; vendors, service
// and line do what they can do. Each walk is another one, and the same in each run. Of the walks that end in the same
// fault, the shortest is printed. WALKS and FROM choose others.

/** What was ordered or bought. */
type Order = {
  id: number;
  goods: string;
  terms: string;
  state: 'waiting' | 'success' | 'canceled';
  /** The vendor that has the money; the service may not have heard of it. */
  payer?: string;
  /** The parent has seen the success screen, or was told. */
  isKnown?: boolean;
};

/** How several things are sold under one name. */
const KINDS = {
  memberships: { hasCoins: true, canCancel: true, sale: { endsUnpaid: true } },
  'classes of a special course': { anyChannel: true },
  'hours of counsellors': { anyChannel: true, canCancel: true, sale: { leavesOthers: true } },
} satisfies Record<string, Kind>;
type Kind = {
  /** Coins cover some purchases, and settle orders. */
  hasCoins?: boolean;
  canCancel?: boolean;
  /** An order can be paid through either channel. */
  anyChannel?: boolean;
  sale?: Partial<Purchase>;
};

function chanceOf(seed: number) {
  let state = seed * 2_654_435_761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    const mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    const more = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((more ^ (more >>> 14)) >>> 0) / 2 ** 32;
  };
}

const never = new Promise<never>(() => {});
const sleep = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
type Reply = { result: { error: number; msg: string }; data?: object };
const reply = (error: number, data?: object): Reply => ({ result: { error, msg: 'busy' }, data });

async function walk(what: string, seed: number, kind: Kind) {
  const { hasCoins, canCancel, anyChannel, sale } = kind;
  const chance = chanceOf(seed);
  const happens = (share: number) => chance() < share;
  const pick = <T>(...of: T[]) => of[Math.floor(chance() * of.length)]!;
  const began = performance.now(); // no change of the clock touches it
  const log: string[] = [];
  const say = (text: string) =>
    log.push(`${((performance.now() - began) / 1000).toFixed(1).padStart(7)} s  ${text}`);
  const faults = new Set<string>();
  const expectNo = (fault: string, isSo: unknown) =>
    isSo && faults.add(fault) && say(`!!! ${fault}`);

  const orders: Order[] = [];
  const bought = new Map<string, Order>(); // with coins, by the id of the request
  const orderOf = ({ sync }: PlacedOrder) => {
    const { id, req_id } = sync.params as { id: number; req_id?: string };
    return req_id ? bought.get(req_id)! : orders[id - 1]!;
  };
  const place = (goods: string, terms: string, state: Order['state']) => {
    const order: Order = { id: orders.length + 1, goods, terms, state };
    orders.push(order);
    return order;
  };
  const nameOf = ({ id, goods, terms }: Order) => `#${id} (${goods}${terms})`;
  const isPaid = ({ payer, state }: Order) => Boolean(payer) || state === 'success';
  const unknown = () => orders.filter((order) => isPaid(order) && !order.isKnown);

  /** Counts the starts of the app; what a closed one has asked for is never answered there. */
  let start = 1;
  let isClosed = false;
  let isCalm = false;
  let isAtVendor = false;
  let tapped = { goods: '', terms: '', isCalm };
  let checkout: Checkout;
  const open = async () => {
    isClosed = true;
    await sleep(3000);
    isClosed = false;
    start++;
    checkout = new Checkout(`${what} ${seed}`);
    await sleep(1);
  };
  await open();

  async function send(carryOut: () => Reply): Promise<never> {
    const asker = start;
    await sleep(pick(50, 300, 2000));
    const luck = isCalm ? 1 : chance();
    const answer = luck < 0.1 ? reply(-1001) : luck < 0.15 ? reply(2000) : carryOut();
    const isLost = luck < 0.1 || (luck > 0.9 && luck < 1);
    if (isLost) await sleep(9000);
    if (asker !== start || isClosed) return never;
    return (isLost ? reply(-1001) : answer) as never;
  }
  const service = (way: 'query' | 'queryOnce', answer: (params: never) => Reply) =>
    jest
      .spyOn(Base.prototype, way)
      .mockImplementation(((_path: string, params: never) => send(() => answer(params))) as never);
  service('query', ({ id }: { id: number }) => reply(0, { process: orders[id - 1]!.state }));
  service('queryOnce', ({ id }: { id: number }) => {
    const order = orders[id - 1]!;
    if (!isPaid(order)) order.state = 'canceled';
    say(`the service is to cancel ${nameOf(order)}: ${order.state}`);
    return reply(0);
  });
  type Coins = { req_id: string; goods: string; terms: string };
  jest.spyOn(Base.prototype, 'submit').mockImplementation((_path, params) => {
    const { req_id, goods, terms } = params as Coins;
    const isTapped = goods === tapped.goods;
    return send(() => {
      if (bought.has(req_id)) return reply(0);
      const isAgain = unknown().some((order) => order.goods === goods);
      bought.set(req_id, place(goods, terms, 'success'));
      say(`coins pay ${nameOf(bought.get(req_id)!)}`);
      expectNo('coins pay what was not tapped', !isTapped);
      expectNo('coins pay a second time', isAgain);
      return reply(0);
    });
  });

  async function visit(order: Order, channel: PayType, wanted: typeof tapped) {
    say(`${channel} opens for ${nameOf(order)}`);
    const isOther = order.goods !== wanted.goods || order.terms !== wanted.terms;
    expectNo('a vendor opens for what was not tapped', isOther);
    const others = unknown().filter((other) => other !== order);
    const isAgain = others.some(({ goods }) => goods === order.goods);
    expectNo(
      'a vendor opens for a second payment',
      isAgain || (order.payer ?? channel) !== channel,
    );
    const isUntold = others.some((other) => other.state === 'success' && other.payer);
    expectNo('a vendor opens before an earlier payment is told', wanted.isCalm && isUntold);
    await sleep(pick(1000, 5000));
    const isFree = order.state === 'waiting' && !order.payer;
    const deed: string | false | undefined = isFree
      ? pick<string | false | undefined>(
          'pays',
          'pays',
          'leaves',
          'leaves',
          hasCoins && 'has coins',
        )
      : 'leaves';
    say(`the parent ${deed || 'leaves'}`);
    if (deed === 'has coins') order.state = 'success'; // the service settles it, and the vendor refuses
    if (deed === 'pays') {
      order.payer = channel;
      void sleep(pick(0, 1000, 20_000, 45_000)).then(() => (order.state = 'success'));
    }
    const paid = [
      { error: false, msg: '' },
      { error: true, msg: 'processing', pending: 'waiting' },
    ];
    const silent = { error: true, msg: 'silence', pending: 'unanswered' };
    const said = deed === 'pays' ? paid : [{ error: true, msg: 'no' }];
    return pick(undefined, silent, ...said, ...said) as PayChannelResult | undefined;
  }

  function tap(goods: string) {
    const wanted = { goods, terms: pick('', '', ' with a coupon'), isCalm };
    const { terms } = wanted;
    const asker = start;
    const channel = pick<PayType>('weixin', 'weixin', 'alipay');
    const hasEnough = hasCoins && happens(0.3);
    say(`tap on "pay" for ${goods}${terms}, by ${hasEnough ? 'coins' : channel}`);
    tapped = wanted;

    const byVendor: Omit<Purchase, 'onPaid'> = {
      terms: anyChannel ? terms : terms + channel,
      async order() {
        const { result, data } = (await send(() =>
          reply(0, place(goods, terms, 'waiting')),
        )) as Reply;
        if (!data) return { error: true, msg: result.msg };
        const request = { path: '', params: { id: (data as Order).id } };
        return { sync: request, ...(canCancel && { cancel: request }) };
      },
      async buy(placed) {
        isAtVendor = true;
        const answer = await visit(orderOf(placed), channel, wanted);
        if (!answer) {
          say('the app is closed at the vendor’s');
          await open();
        }
        isAtVendor = false;
        return answer ?? never;
      },
      ...(anyChannel && { channel, prepare: async (order) => ({ ...order, pay_type: channel }) }),
      ...sale,
    };
    const purchase: Purchase = {
      ...(hasEnough ? covered('', { goods, terms }) : byVendor),
      goods,
      onPaid(_status, placed, isTapped) {
        const order = orderOf(placed);
        const isSeen = !isTapped || isCalm || happens(0.8);
        say(`${isTapped ? (isSeen ? 'success screen' : 'toast') : 'words'} for ${nameOf(order)}`);
        expectNo('a success that nobody has paid', !isPaid(order));
        expectNo('a success for what was not tapped', isTapped && order.goods !== goods);
        order.isKnown ||= isSeen || !!sale?.leavesOthers; // there a toast will do
        return isSeen;
      },
    };
    void checkout.pay(purchase).then(({ msg }) => {
      if (asker !== start) return;
      say(`the parent reads: ${msg}`);
      const isWrong = msg === 'no' && unknown().some((order) => order.goods === goods);
      expectNo('"failed", though it is paid', isWrong);
    });
  }
  const wait = async (ms: number) => {
    await sleep(ms);
    while (isAtVendor) await sleep(1000);
  };

  for (let taps = pick(1, 2, 3, 4, 5, 6); taps; taps--) {
    tap(pick('A', 'A', 'B'));
    await wait(pick(300, 3000, 10_000, 30_000, 70_000));
    const next = pick('stop', 'stop', 'close', 'clock', ...Array(6).fill('stay'));
    if (next !== 'stay')
      say({ stop: 'back', close: 'the app is closed', clock: '3 hours back' }[next as 'stop']);
    if (next === 'stop') checkout!.stop();
    if (next === 'close') await open();
    if (next === 'clock') jest.setSystemTime(Date.now() - 3 * 3_600_000);
  }
  isCalm = true; // then whoever goes on tapping waits a minute at most
  await wait(150_000);
  const [goods, before] = [pick('A', 'B'), log.length];
  const isOver = () => /opens for|success screen/.test(log.slice(before).join());
  for (let taps = 0; taps < 4 && !isOver(); taps++) {
    tap(goods);
    await wait(30_000);
  }
  expectNo('a dead end', !isOver());
  return { faults, log };
}

test.each<[string, Kind]>(Object.entries(KINDS))('%s', async (what, kind) => {
  const { WALKS = 1000, FROM = 1 } = process.env;
  const found = new Map<string, string[]>();
  jest.useFakeTimers();
  for (let seed = Number(FROM); seed < Number(FROM) + Number(WALKS); seed++) {
    jest.clearAllTimers();
    jest.setSystemTime(new Date(2026, 0, seed));
    let end: Awaited<ReturnType<typeof walk>> | undefined;
    const walking = walk(what, seed, kind).then((result) => (end = result));
    while (!end) {
      jest.advanceTimersToNextTimer();
      await Promise.race([walking, new Promise((resolve) => setImmediate(resolve))]);
    }
    for (const fault of end.faults)
      if (end.log.length < (found.get(fault)?.length ?? Infinity))
        found.set(fault, [`${fault}, as in walk ${seed}:`, ...end.log]);
  }
  jest.useRealTimers();
  expect([...found.values()].flat().join('\n')).toBe('');
});
