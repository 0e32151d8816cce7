import { Checkout, type Purchase } from './Checkout';
import { PENDING, type Paid, type PayChannelResult, type PayFailure } from './records';

type Order = { recharge_id: number };
const paid: Paid = { process: 'success' };
const waiting: PayFailure = { error: true, msg: PENDING, pending: 'waiting' };
const unanswered: PayFailure = { error: true, msg: PENDING, pending: 'unanswered' };
const refused: PayFailure = { error: true, msg: '交易取消' };
const took: PayChannelResult = { error: false, msg: '支付成功' };
const broke: PayChannelResult = { error: true, msg: '支付失败', errMsg: '{}' };
const processing: PayChannelResult = { error: true, msg: PENDING, pending: 'waiting' };
const silent: PayChannelResult = { error: true, msg: PENDING, pending: 'unanswered' };

/** A purchase whose vendor and service answer as told, the last answer for ever. */
function purchase(channel: (PayChannelResult | 'never' | 'web')[], service: (Paid | PayFailure)[]) {
  const next = <T>(answers: T[]) => (answers.length > 1 ? answers.shift()! : answers[0]!);
  let placed = 0;
  return {
    order: jest.fn(async () => ({ recharge_id: ++placed })),
    buy: jest.fn(() => {
      const answer = next(channel);
      if (answer === 'web') return undefined;
      return answer === 'never' ? new Promise<never>(() => {}) : Promise.resolve(answer);
    }),
    sync: jest.fn(async (_order: Order, _more?: number) => next(service)),
    cancel: jest.fn(),
    onPaid: jest.fn(),
  } satisfies Purchase<Order>;
}

test.each([
  ['paid', took, paid, undefined, 1, 0],
  ['broken off', broke, waiting, '支付失败', 0, 1],
  ['processing, then paid', processing, paid, undefined, 1, 0],
  ['processing for long', processing, waiting, PENDING, 0, 0],
  ['taken, but nobody could be asked', took, unanswered, PENDING, 0, 0],
  ['refused by the service', took, refused, '交易取消', 0, 0],
])('%s', async (_case, channel, service, message, successes, cancels) => {
  const one = purchase([channel], [service]);
  expect(await new Checkout().pay(one)).toBe(message);
  expect(one.onPaid).toHaveBeenCalledTimes(successes);
  expect(one.cancel).toHaveBeenCalledTimes(cancels);
});

test.each([
  ['was paid after all', ['never'] as const, [paid], 1, undefined],
  ['was not paid', ['never', took] as const, [waiting, paid], 2, undefined],
  ['is still processing', [processing] as const, [waiting], 1, PENDING],
  ['was left in the vendor’s app', [silent, took] as const, [waiting, waiting, paid], 2, undefined],
  ['can’t be asked about', ['never'] as const, [unanswered], 1, PENDING],
  [
    'was taken, though the service didn’t confirm it',
    [took] as const,
    [refused, paid],
    1,
    undefined,
  ],
  ['was left in a web page', ['web'] as const, [paid], 1, undefined],
])(
  'the next tap asks first: an order that %s',
  async (_case, channel, service, orders, message) => {
    const checkout = new Checkout();
    const one = purchase([...channel], [...service]);
    const first = checkout.pay(one);
    await new Promise(process.nextTick);
    checkout.stop();
    await first;
    expect(await checkout.pay(one)).toBe(message);
    expect(one.order).toHaveBeenCalledTimes(orders);
    expect(one.onPaid).toHaveBeenCalledTimes(message ? 0 : 1);
  },
);

test('a double tap places one order', async () => {
  const checkout = new Checkout();
  const one = purchase([took], [paid]);
  await Promise.all([checkout.pay(one), checkout.pay(one)]);
  expect(one.order).toHaveBeenCalledTimes(1);
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test('an answer that comes after the user stopped waiting still counts', async () => {
  const checkout = new Checkout();
  const one = purchase([took], [paid]);
  let answer!: (result: PayChannelResult) => void;
  one.buy.mockReturnValue(new Promise((resolve) => (answer = resolve)) as never);
  const first = checkout.pay(one);
  await new Promise(process.nextTick);
  checkout.stop();
  expect(await first).toBe(PENDING);
  answer(took);
  await new Promise(process.nextTick);
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test('what a web page reported as paid is not ordered again while the service waits', async () => {
  const checkout = new Checkout();
  const one = purchase(['web'], [waiting]);
  await checkout.pay(one);
  checkout.expectMoney();
  expect(await checkout.pay(one)).toBe(PENDING);
  expect(one.order).toHaveBeenCalledTimes(1);
});

test('who leaves the screen and comes back does not pay again, and sees how the first payment ended', async () => {
  const [first, second] = [purchase([took], [waiting, paid]), purchase([took], [paid])];
  expect(await Checkout.of('a pack').pay(first)).toBe(PENDING);
  expect(await Checkout.of('a pack').pay(second)).toBe(undefined);
  expect(second.order).not.toHaveBeenCalled();
  expect(second.onPaid).toHaveBeenCalledWith(paid, { recharge_id: 1 });
  await Checkout.of('another pack').pay(second);
  expect(second.order).toHaveBeenCalled();
});
