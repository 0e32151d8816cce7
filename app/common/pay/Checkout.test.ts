import type { AppState } from '@/platform/appLife';
import { emit } from '@/platform/events';

import { Checkout, type Purchase } from './Checkout';
import { PENDING, type Paid, type PayChannelResult, type PayFailure } from './records';

/** The app is left for the vendor's, or in front again. */
const tell = (state: AppState) => emit('phone:appState', state);

type Order = { id: number };
type Status = Paid | PayFailure;

// What the service says.
const paid: Paid = { process: 'success' };
const waiting: PayFailure = { error: true, msg: PENDING, pending: 'waiting' };
const busy: PayFailure = { error: true, msg: '系统繁忙', pending: 'unanswered' };
const cancelled: PayFailure = { error: true, msg: '交易取消' };
// What a vendor says.
const took: PayChannelResult = { error: false, msg: '支付成功' };
const processing: PayChannelResult = { error: true, msg: PENDING, pending: 'waiting' };
const refused: PayChannelResult = { error: true, msg: '支付失败', errMsg: '{}' };
const doubted: PayChannelResult = { ...refused, isDoubtful: true };
const closed: PayChannelResult = { error: true, pending: 'unanswered' };
const nothing = new Promise<never>(() => {});

/** A purchase whose vendor and service answer as told, the last answer for ever. */
function purchase(vendor: (PayChannelResult | Promise<PayChannelResult>)[], service: Status[]) {
  const next = <T>(answers: T[]) => (answers.length > 1 ? answers.shift()! : answers[0]!);
  let placed = 0;
  return {
    order: jest.fn(async () => ({ id: ++placed })),
    buy: jest.fn(async (_order: Order) => {
      const answer = next(vendor);
      if (answer !== closed) tell('background');
      setTimeout(() => tell('active'));
      return answer;
    }),
    sync: jest.fn(async (_order: Order, _more: number) => next(service)),
    cancel: jest.fn(async (_order: Order, _errMsg?: string) => ({ result: { error: 0, msg: '' } })),
    onPaid: jest.fn((_status: Paid, _order: Order): unknown => undefined),
  } satisfies Purchase<Order>;
}

async function msgOf(ending: Promise<{ msg?: string } | undefined>) {
  await jest.advanceTimersByTimeAsync(2000);
  return (await ending)?.msg;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['paid', took, [paid], undefined, 'orders anew'],
  ['in processing, then paid', processing, [paid], undefined, 'orders anew'],
  ['taken, and never settled', took, [waiting], PENDING, 'waits'],
  ['taken, and settled later', took, [waiting, paid], PENDING, 'celebrates'],
  ['taken, while the service refuses to tell', took, [busy, paid], '系统繁忙', 'celebrates'],
  ['taken, and cancelled by the service', took, [cancelled], '交易取消', 'orders anew'],
  ['refused by the vendor', refused, [waiting], '支付失败', 'pays it again'],
  ['refused, and nobody can be asked', refused, [busy], '支付失败', 'waits'],
  ['refused, though the service knows better', doubted, [paid], undefined, 'orders anew'],
  ['refused, and the service knows no better', doubted, [waiting], '支付失败', 'pays it again'],
  ['paid, and the vendor is silent', nothing, [paid], undefined, 'orders anew'],
  ['not paid, and the vendor is silent', nothing, [waiting], PENDING, 'pays it again'],
  ['left in a web page that was closed', closed, [waiting], undefined, 'pays it again'],
  ['paid in a web page that was closed', closed, [paid], undefined, 'celebrates'],
])('an order that is %s', async (_case, vendor, service, told, next) => {
  const checkout = new Checkout();
  const one = purchase([vendor, nothing], [...service]);
  expect(await msgOf(checkout.pay(one))).toBe(told);

  const before = { orders: one.order.mock.calls.length, ends: one.onPaid.mock.calls.length };
  void checkout.pay(one);
  await jest.advanceTimersByTimeAsync(0);
  const [isNew, isPaid] = [one.order, one.onPaid].map(({ mock }, place) => {
    return mock.calls.length > [before.orders, before.ends][place]!;
  });
  const isVisited = one.buy.mock.calls.length > 1;
  const seen = isNew
    ? 'orders anew'
    : isPaid
      ? 'celebrates'
      : isVisited
        ? 'pays it again'
        : 'waits';
  expect(seen).toBe(next);
  expect(one.cancel).not.toHaveBeenCalled();
});

test('a vendor’s "no" is told at once, or after one question when it may be wrong', async () => {
  const [sure, unsure] = [purchase([refused], [waiting]), purchase([doubted], [waiting])];
  expect(await new Checkout().pay(sure)).toEqual({ msg: '支付失败', by: 'vendor' });
  await jest.advanceTimersByTimeAsync(0);
  expect(sure.sync).not.toHaveBeenCalled();
  const ending = new Checkout().pay(unsure);
  await jest.advanceTimersByTimeAsync(1499);
  expect(unsure.sync).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(await ending).toEqual({ msg: '支付失败', by: 'service' });
  expect(unsure.sync.mock.calls).toEqual([[{ id: 1 }, 0]]);
});

test('what vendors refuse is withdrawn where the service wants it, and ordered anew', async () => {
  const checkout = new Checkout();
  const one = { ...purchase([refused, took], [cancelled, paid]), endsUnpaid: true };
  expect(await msgOf(checkout.pay(one))).toBe('支付失败');
  expect(one.cancel.mock.calls).toEqual([[{ id: 1 }, '{}']]);
  expect(await msgOf(checkout.pay(one))).toBe(undefined);
  expect(one.buy.mock.calls).toEqual([[{ id: 1 }], [{ id: 2 }]]);
});

test.each([
  ['is cancelled first', nothing, waiting, 0, 2],
  ['stands when it can’t be cancelled', nothing, waiting, 2000, 1],
  ['is waited for while its money is on the way', took, waiting, 0, 1],
  ['is celebrated when it was paid after all', nothing, paid, 0, 1],
])('when another thing is wanted, the order %s', async (_case, vendor, status, error, orders) => {
  const checkout = new Checkout();
  const one = purchase([vendor, nothing], [waiting, status]);
  one.cancel.mockResolvedValue({ result: { error, msg: '' } });
  await msgOf(checkout.pay({ ...one, wish: 'nine o’clock' }));
  void checkout.pay({ ...one, wish: 'ten o’clock' });
  await jest.advanceTimersByTimeAsync(0);
  expect(one.order).toHaveBeenCalledTimes(orders);
  expect(one.cancel).toHaveBeenCalledTimes(vendor === nothing && status === waiting ? 1 : 0);
  expect(one.onPaid).toHaveBeenCalledTimes(status === paid ? 1 : 0);
});

test('a double tap places one order', async () => {
  const checkout = new Checkout();
  const one = purchase([took], [paid]);
  await Promise.all([checkout.pay(one), checkout.pay(one)]);
  expect(one.order).toHaveBeenCalledTimes(1);
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test('whoever stops waiting for an order, and taps again, pays that one', async () => {
  const checkout = new Checkout();
  const one = purchase([took], [waiting, paid]);
  one.order.mockImplementationOnce(
    () => new Promise((resolve) => setTimeout(() => resolve({ id: 1 }), 5000)),
  );
  const first = checkout.pay(one);
  await jest.advanceTimersByTimeAsync(1000);
  checkout.stop();
  expect(await first).toEqual({});
  const second = checkout.pay(one);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await second).toEqual({});
  for (const step of [one.order, one.buy, one.onPaid]) expect(step).toHaveBeenCalledTimes(1);
});

test('an order without a pay string is not placed twice', async () => {
  const checkout = new Checkout();
  const prepare = jest.fn(async (order: Order) => order);
  const one = { ...purchase([took], [waiting, paid]), prepare };
  prepare.mockResolvedValueOnce({ error: true, msg: '系统繁忙' } as never);
  expect(await checkout.pay(one)).toEqual({ msg: '系统繁忙' });
  expect(await msgOf(checkout.pay(one))).toBe(undefined);
  expect(one.order).toHaveBeenCalledTimes(1);
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test('an answer that comes after the user stopped waiting still counts', async () => {
  const checkout = new Checkout();
  let answer!: (result: PayChannelResult) => void;
  const one = purchase([new Promise((resolve) => (answer = resolve))], [paid]);
  const ending = checkout.pay(one);
  await jest.advanceTimersByTimeAsync(0);
  checkout.stop();
  expect((await ending).msg).toBe(PENDING);
  answer(took);
  await jest.advanceTimersByTimeAsync(0);
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test('a late "no" of one visit means nothing while the order is paid in the next', async () => {
  const checkout = new Checkout();
  let answer!: (result: PayChannelResult) => void;
  const late = new Promise<PayChannelResult>((resolve) => (answer = resolve));
  const one = { ...purchase([late, nothing], [waiting]), endsUnpaid: true };
  expect(await msgOf(checkout.pay(one))).toBe(PENDING);
  const again = checkout.pay(one);
  await jest.advanceTimersByTimeAsync(0);
  expect(one.buy).toHaveBeenCalledTimes(2);
  answer(refused);
  expect(await msgOf(again)).toBe(PENDING);
  expect(one.cancel).not.toHaveBeenCalled();
});

test('what was paid when its screen had gone is shown by the next one that sells it', async () => {
  const [first, second] = [purchase([took], [paid]), purchase([took], [paid])];
  first.onPaid.mockReturnValue(false);
  await Checkout.of('a pack').pay(first);
  await Checkout.of('a pack').pay(second);
  expect(second.order).not.toHaveBeenCalled();
  expect(second.onPaid).toHaveBeenCalledWith(paid, { id: 1 });
  await Checkout.of('another pack').pay(second);
  expect(second.order).toHaveBeenCalled();
});
