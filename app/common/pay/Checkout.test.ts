/*
 * Drives a Checkout through payments with scripted answers from the vendor and the service, and
 * checks what the parent is told and what the next tap does. The network methods on Base.prototype
 * are replaced by spies, so the tests count questions, cancellations and coin payments instead of
 * sending them. Time is faked: nothing that waits on a timer goes on until a test advances the
 * clock. Most tests build a sale with purchase, let one payment end through msgOf, change the
 * script or the clock, and then classify another tap with seen. The script of the service is
 * shared, so building a second purchase replaces the replies for both.
 */
import { Base } from '@/core/Base';
import { StandingOrders } from '@/core/stores/StandingOrders';
import type { ResponseEnvelope } from '@/core/types';
import { emit } from '@/platform/events';

import { Checkout, isDeclined, type Purchase } from './Checkout';
import { PENDING, type Paid, type PayChannelResult, type PlacedOrder } from './records';
import { covered } from './requests';

/**
 * A nonzero error is a refusal or a lost request. The state of an order is read from data.process,
 * so the replies below with error 0 differ only there.
 */
const reply = (error: number, data?: object, msg = ''): ResponseEnvelope =>
  ({ result: { error, msg }, data }) as ResponseEnvelope;

// What the service says.
const paid = reply(0, { process: 'success' });
const waiting = reply(0, { process: 'waiting' });
const cancelled = reply(0, { process: 'canceled' });
const busy = reply(2000, undefined, '系统繁忙');
/**
 * Kept apart from busy because the coin tests turn on the difference: after busy alone the next
 * try gets a new req_id, after lost it must repeat the old one.
 */
const lost = reply(-1001, undefined, '服务请求超时');
// What a vendor says.
const took: PayChannelResult = { error: false, msg: '支付成功' };
/**
 * Here error is true although nothing was refused. What separates this answer from a refusal is
 * pending, and its two values lead to different waits below.
 */
const processing: PayChannelResult = { error: true, msg: PENDING, pending: 'waiting' };
const refused: PayChannelResult = { error: true, msg: '支付失败', errMsg: '{}' };
const silent: PayChannelResult = { error: true, msg: PENDING, pending: 'unanswered' };
/**
 * Carries no msg, unlike silent, so a payment left this way ends without a message where a silent
 * vendor ends with PENDING.
 */
const closed: PayChannelResult = { error: true, pending: 'unanswered', isClosed: true };
/**
 * Never settles and holds no state, so tables can share it. As a vendor's last answer it keeps a
 * visit open, and the call of buy is then all that can be observed of it.
 */
const nothing = new Promise<never>(() => {});

/** An answer that comes when it is told to. */
function lateAnswer() {
  // The Promise constructor runs its callback at once, so come is assigned before the function
  // returns; the exclamation mark tells the type checker so.
  let come!: (result: PayChannelResult) => void;
  const answer = new Promise<PayChannelResult>((resolve) => (come = resolve));
  return { answer, come };
}

/**
 * Shifts the given array itself: [waiting, paid] gives waiting once and paid from then on. The
 * list must hold at least one answer.
 */
const next = <T>(answers: T[]) => (answers.length > 1 ? answers.shift()! : answers[0]!);

/** Answers as told, the last answer for ever. */
const service = { says: [] as ResponseEnvelope[] };
/**
 * Questions about an order go through query, cancellations through queryOnce and coin payments
 * through submit, so the call counts of the three spies can be checked apart.
 */
const asked = jest.spyOn(Base.prototype, 'query');
const changed = jest.spyOn(Base.prototype, 'queryOnce');
const submitted = jest.spyOn(Base.prototype, 'submit');

/** A purchase whose vendor and service answer as told. */
function purchase(
  vendor: (PayChannelResult | Promise<PayChannelResult>)[],
  says: ResponseEnvelope[],
  canCancel = true,
) {
  // Copied because next consumes its list, and the caller's array should stay whole.
  service.says = [...says];
  let placed = 0;
  const order = async (): Promise<PlacedOrder> => {
    // Ids count up from 1 within one purchase. The same params go into sync and cancel, so a test
    // can tell from a request which order it concerns.
    const params = { id: ++placed };
    // With canCancel false this is false, and spreading false adds nothing: the order then has no
    // cancel request at all.
    const cancel = canCancel && { cancel: { path: 'cancel', params } };
    return { order_id: placed, sync: { path: 'ask', params }, ...cancel };
  };
  // The three steps are mocks, and a spread copy such as { ...one, terms: 'others' } shares them.
  // That is why seen can count on the original what a tap with the copy did.
  return {
    terms: 'this',
    order: jest.fn(order),
    buy: jest.fn(async (_order: PlacedOrder) => next(vendor)),
    onPaid: jest.fn((_status: Paid, _order: PlacedOrder, _isTapped: boolean): unknown => undefined),
  } satisfies Purchase;
}

let things = 0;
/**
 * A new name for each checkout keeps orders left standing by earlier tests out of the way. Tests
 * that want an order to be found again pass the same name twice.
 */
const checkoutOf = (what = `thing ${++things}`) => new Checkout(what);

/** All that is waited for but the minute. */
const PATIENCE = 20_000;
/**
 * Both events are sent, since a return needs a departure before it. The 20 s afterwards leave room
 * for the questions that the return sets off.
 */
async function comeBack() {
  emit('phone:appState', 'background');
  emit('phone:appState', 'active');
  await jest.advanceTimersByTimeAsync(PATIENCE);
}
async function msgOf(ending: Promise<{ msg?: string } | undefined>) {
  // The clock must move before the await: with fake timers, an ending that waits on one would
  // otherwise never come. The payment has to be started by the caller and to end within these 20
  // s.
  await jest.advanceTimersByTimeAsync(PATIENCE);
  return (await ending)?.msg;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but leaves implementations in place. Hence the two lines below set
  // theirs again, as some tests replace them.
  jest.clearAllMocks();
  asked.mockImplementation(async () => next(service.says) as never);
  changed.mockImplementation(async () => reply(0) as never);
});
afterEach(() => jest.useRealTimers());

type Seen = 'orders anew' | 'celebrates' | 'pays it again' | 'waits';

/** What a tap leads to. */
async function seen(one: ReturnType<typeof purchase>, tap: () => unknown): Promise<Seen> {
  // Counts are compared before and after, because the mocks have usually been called by an earlier
  // payment already.
  const { order, onPaid, buy } = one;
  const before = [order, onPaid, buy].map(({ mock }) => mock.calls.length);
  // Not awaited: the vendor may be one that never answers, and then the payment does not end
  // within the test.
  void tap();
  await jest.advanceTimersByTimeAsync(PATIENCE);
  const [isNew, isPaid, isVisited] = [order, onPaid, buy].map(
    ({ mock }, place) => mock.calls.length > before[place]!,
  );
  // The order of the cases matters. A new order usually leads on to the vendor or to a success, so
  // it is looked for first; a success hides a visit in the same way. "waits" means that none of
  // the three was called.
  return isNew ? 'orders anew' : isPaid ? 'celebrates' : isVisited ? 'pays it again' : 'waits';
}

// Columns: the vendor's answer, the replies of the service, the message of the first tap, and what
// a second tap does. In "settled later", the first tap uses up the four waiting replies and ends
// with PENDING; the fifth question, asked by the second tap, gets paid, which gives "celebrates".
// In "refuses to tell", one busy reply is enough to end the first tap.
test.each<[string, typeof nothing | PayChannelResult, ResponseEnvelope[], unknown, Seen]>([
  ['paid', took, [paid], undefined, 'orders anew'],
  ['in processing, then paid', processing, [paid], undefined, 'orders anew'],
  ['taken, and never settled', took, [waiting], PENDING, 'waits'],
  ['taken, and settled later', took, [...Array(4).fill(waiting), paid], PENDING, 'celebrates'],
  ['taken, while the service refuses to tell', took, [busy, paid], '系统繁忙', 'celebrates'],
  ['taken, and cancelled by the service', took, [cancelled], '交易取消', 'orders anew'],
  ['refused by the vendor', refused, [waiting], '支付失败', 'pays it again'],
  ['refused, and nobody can be asked', refused, [busy], '系统繁忙', 'waits'],
  ['refused, though the service knows better', refused, [paid], undefined, 'orders anew'],
  ['paid, and the vendor is silent', silent, [paid], undefined, 'orders anew'],
  ['not paid, and the vendor is silent', silent, [waiting], PENDING, 'pays it again'],
  ['left in a web page that was closed', closed, [waiting], undefined, 'pays it again'],
  ['paid in a web page that was closed', closed, [paid], undefined, 'orders anew'],
])('an order that is %s', async (_case, vendor, says, told, then) => {
  const checkout = checkoutOf();
  // The second visit gets no answer, so the second tap is judged by the step it reaches and not by
  // a further result.
  const one = purchase([vendor, nothing], says);
  expect(await msgOf(checkout.pay(one))).toBe(told);
  expect(await seen(one, () => checkout.pay(one))).toBe(then);
  // The same goods on the same terms give no reason to withdraw an order, not even one that was
  // refused.
  expect(changed).not.toHaveBeenCalled();
});

/** What a tap leads to at once, and what a minute later. */
type Ends = [Seen, Seen];
const [again, anew, wait]: Seen[] = ['pays it again', 'orders anew', 'waits'];

// Each pair holds the outcome of a tap at once and of one a minute later. An undefined reply marks
// an order built without a cancel request. Compare the rows silent and processing: a silent vendor
// lets other terms through at once by cancelling, while money in processing blocks them for the
// minute.
test.each<[string, PayChannelResult, ResponseEnvelope | undefined, Ends, Ends, Ends]>([
  // What the service says once it was told to cancel; then who wants the same, other terms, or other goods.
  ['refused', refused, cancelled, [again, again], [anew, anew], [anew, anew]],
  ['silent', silent, cancelled, [again, again], [anew, anew], [anew, anew]],
  ['silent, and it is kept', silent, waiting, [again, again], [wait, wait], [wait, wait]],
  ['processing', processing, cancelled, [wait, again], [wait, anew], [wait, anew]],
  ['processing, and it is kept', processing, waiting, [wait, again], [wait, wait], [wait, wait]],
  ['paid', took, cancelled, [wait, again], [wait, wait], [wait, wait]],
  // Special courses can't be cancelled.
  ['silent about a course', silent, undefined, [again, again], [wait, anew], [wait, anew]],
  ['processing a course', processing, undefined, [wait, again], [wait, wait], [wait, wait]],
])(
  'while the service waits for an order, and the vendor was %s',
  async (_case, vendor, afterCancel, ...ends) => {
    // Here wait is a number of milliseconds and hides the outcome of the same name. Each call
    // starts from a fresh checkout and purchase, so the six runs of a row do not influence one
    // another.
    const seenAfter = async (wait: number, wanted: Partial<Purchase>) => {
      const checkout = checkoutOf();
      const one = purchase([vendor, nothing], [waiting], afterCancel !== undefined);
      await msgOf(checkout.pay(one));
      await jest.advanceTimersByTimeAsync(wait);
      // The service changes its answer only once it is told to cancel. A checkout that ordered
      // anew without cancelling first would still find the old order waiting.
      changed.mockImplementation(async () => {
        service.says = [afterCancel!];
        return reply(0) as never;
      });
      return seen(one, () => checkout.pay({ ...one, ...wanted }));
    };
    const outcomes = [];
    // The order of the list matches the last three columns of the table: the same purchase, other
    // terms, other goods.
    for (const wanted of [{}, { terms: 'others' }, { goods: 'others' }])
      outcomes.push([await seenAfter(0, wanted), await seenAfter(60_000, wanted)]);
    expect(outcomes).toEqual(ends);
  },
);

test.each<[string, ResponseEnvelope, Pick<Purchase, 'leavesOthers'>, Seen]>([
  ['is paid', paid, {}, 'celebrates'],
  ['is cancelled', cancelled, {}, 'orders anew'],
  ['is unknown', busy, {}, 'waits'],
  ['is unknown, and can be paid later', busy, { leavesOthers: true }, 'orders anew'],
  ['waits for its money, and can be paid later', waiting, { leavesOthers: true }, 'orders anew'],
])('while the order for other goods %s', async (_case, says, more, end) => {
  const checkout = checkoutOf();
  // The first payment ends on busy, so the order stays unsettled when the tap for other goods
  // comes.
  const one = { ...purchase([took, nothing], [busy]), ...more };
  await msgOf(checkout.pay(one));
  service.says = [says];
  expect(await seen(one, () => checkout.pay({ ...one, goods: 'others' }))).toBe(end);
  // The payment found belongs to the earlier order, not to the goods just tapped, so isTapped is
  // false. Cashier then shows a toast instead of opening the success screen. The list covers both
  // taps, so it also proves that the first told of no payment.
  expect(one.onPaid.mock.calls.map(([, , isTapped]) => isTapped)).toEqual(
    end === 'celebrates' ? [false] : [],
  );
  expect(changed).not.toHaveBeenCalled();
});

test('a vendor’s "no" is told after one question', async () => {
  const one = purchase([refused], [waiting]);
  // Awaited without moving the clock: a refusal has to be told without waiting on a timer.
  expect(await checkoutOf().pay(one)).toEqual({ msg: '支付失败', by: 'vendor' });
  expect(asked).toHaveBeenCalledTimes(1);
});

test.each<[string, PayChannelResult, number]>([
  ['processing', processing, 1],
  ['paid', took, 4],
  ['silent', silent, 4],
])('of four questions, the parent waits for few: %s', async (_case, vendor, toldAfter) => {
  const checkout = checkoutOf();
  const one = purchase([vendor, nothing], [waiting]);
  const asks = () => asked.mock.calls.length;
  // Reads the counter at the moment the payment ends, while the questions may still go on. For
  // processing that is after 1 of 4; the other three are asked with nobody waiting.
  const ending = checkout.pay(one).then(asks);
  await jest.advanceTimersByTimeAsync(PATIENCE);
  expect([await ending, asks()]).toEqual([toldAfter, 4]);
  void checkout.pay(one);
  await jest.advanceTimersByTimeAsync(PATIENCE);
  // The second tap asks once, finds the order still waiting and goes to the vendor, which stays
  // silent for good: 4 + 1 = 5.
  expect(asks()).toBe(5);
});

test('money that was under way is asked about when the parent comes back to the app', async () => {
  const one = purchase([processing], [waiting]);
  expect(await msgOf(checkoutOf().pay(one))).toBe(PENDING);
  await comeBack();
  expect(one.onPaid).not.toHaveBeenCalled();
  service.says = [paid];
  await comeBack();
  // A return after the success was told must not tell it again, hence the second call and the
  // count of one.
  await comeBack();
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test('however often an order was tried, each return asks four questions', async () => {
  const checkout = checkoutOf();
  const one = purchase([silent], [waiting]);
  // Three visits to one order. If each visit kept its own listener, a return would ask 12
  // questions instead of 4.
  for (let visits = 0; visits < 3; visits++) await msgOf(checkout.pay(one));
  for (let returns = 0; returns < 3; returns++) {
    asked.mockClear();
    await comeBack();
    expect(asked).toHaveBeenCalledTimes(4);
  }
});

test('who stops waiting before an order is cancelled keeps it', async () => {
  const checkout = checkoutOf();
  const one = purchase([silent], [waiting]);
  await msgOf(checkout.pay(one));
  void checkout.pay({ ...one, terms: 'others' });
  // Left alone, this tap would withdraw the order within 20 s, as the table shows for a silent
  // vendor. After 1 s it has not got that far, and stopping must keep it from going on.
  await jest.advanceTimersByTimeAsync(1000);
  checkout.stop();
  await jest.advanceTimersByTimeAsync(PATIENCE);
  expect(changed).not.toHaveBeenCalled();
});

test('a tap that still waits for the one before buys nothing when another has come', async () => {
  const checkout = checkoutOf();
  const one = purchase([nothing], [waiting]);
  // All three taps come in one go, before any promise is resolved. Each gets its own mock around
  // the same order function, so the counts show which tap placed an order: only the last, and not
  // even the first.
  const taps = ['first', 'second', 'third'].map((goods) => {
    const order = jest.fn(one.order.getMockImplementation());
    void checkout.pay({ ...one, goods, order });
    return order;
  });
  await jest.advanceTimersByTimeAsync(PATIENCE);
  expect(taps.map(({ mock }) => mock.calls.length)).toEqual([0, 0, 1]);
});

test.each([
  ['silent', silent, '支付失败'],
  ['processing', processing, PENDING],
])('a "no" says little of what may have been paid before: %s', async (_case, first, later) => {
  const checkout = checkoutOf();
  const one = { ...purchase([first, refused], [waiting]), endsUnpaid: true };
  await msgOf(checkout.pay(one));
  // The refusal answers the second visit only. The first may still have taken the money, so the
  // parent reads PENDING, and the order is not withdrawn although endsUnpaid asks for it.
  expect(await msgOf(checkout.pay(one))).toBe(PENDING);
  expect(changed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await msgOf(checkout.pay(one))).toBe(later);
  // After a minute a silent visit no longer counts, so the refusal is told and the order cancelled
  // once. A visit called processing still counts, and nothing is cancelled.
  expect(changed).toHaveBeenCalledTimes(later === PENDING ? 0 : 1);
});

test.each<[string, PayChannelResult, number]>([
  ['paid', took, 0],
  ['processing', processing, 1],
])('what a vendor called %s is so after a silent visit, too', async (_case, vendor, cancels) => {
  const checkout = checkoutOf();
  const one = purchase([vendor, silent, nothing], [waiting]);
  // Both visits are followed by a minute, so the second is let through and gets the silent answer.
  // That answer must not weaken the first: after "paid" no cancellation is tried, after
  // "processing" one is tried and the order stands, because the service still says waiting.
  for (let visits = 0; visits < 2; visits++) {
    await msgOf(checkout.pay(one));
    await jest.advanceTimersByTimeAsync(60_000);
  }
  expect(await seen(one, () => checkout.pay({ ...one, terms: 'others' }))).toBe('waits');
  expect(changed).toHaveBeenCalledTimes(cancels);
});

test('the parent cancels an order, unless a vendor may have its money', async () => {
  const checkout = checkoutOf();
  const one = purchase([processing], [waiting]);
  await msgOf(checkout.pay(one));
  // The vendor is handed the order as it was placed, so the first argument of buy is the one to
  // cancel.
  const [[placed]] = one.buy.mock.calls as [[PlacedOrder]];
  const cancel = () => checkout.cancel({ placed, onPaid: one.onPaid });
  expect(await msgOf(cancel())).toBe(PENDING);
  expect(changed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
  // The first question finds the order still waiting, so the cancellation is sent; the next finds
  // it cancelled, and the ending is empty.
  service.says = [waiting, cancelled];
  expect(await cancel()).toEqual({});
  expect(changed).toHaveBeenCalledTimes(1);
});

test('what vendors refuse is withdrawn where the service wants it, and ordered anew', async () => {
  const checkout = checkoutOf();
  const one = { ...purchase([refused, took], [waiting, cancelled, paid]), endsUnpaid: true };
  expect(await msgOf(checkout.pay(one))).toBe('支付失败');
  // The vendor's errMsg travels as em beside the id of the order. The replies follow the steps:
  // waiting after the refusal, cancelled after the withdrawal, paid for the second order.
  expect(changed).toHaveBeenCalledWith('cancel', { id: 1, em: '{}' }, expect.anything());
  expect(await msgOf(checkout.pay(one))).toBe(undefined);
  expect(one.order).toHaveBeenCalledTimes(2);
});

test.each<[string, PayChannelResult, Seen]>([
  ['silent', silent, again],
  ['processing', processing, wait],
  ['paid', took, wait],
])('either channel pays an order, but not both: one was %s', async (_case, vendor, later) => {
  const checkout = checkoutOf();
  const one = purchase([vendor, nothing], [waiting]);
  const prepare = (pay_type: 'weixin' | 'alipay') => ({
    channel: pay_type,
    prepare: async (order: PlacedOrder) => ({ ...order, pay_type }),
  });
  // Only the channel differs between the two taps, so no new order is due. After a minute the
  // table above lets a paid or processing order go to the vendor again, but another channel stays
  // shut for it; only a silent visit opens the way.
  await msgOf(checkout.pay({ ...one, ...prepare('weixin') }));
  const other = () => checkout.pay({ ...one, ...prepare('alipay') });
  expect(await seen(one, other)).toBe(wait);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await seen(one, other)).toBe(later);
  expect(changed).not.toHaveBeenCalled();
});

test('a double tap places one order', async () => {
  const checkout = checkoutOf();
  const one = purchase([took], [paid]);
  // The second tap starts before the first has its order. It must join that one instead of placing
  // its own or telling the success twice.
  await Promise.all([checkout.pay(one), checkout.pay(one)]);
  expect(one.order).toHaveBeenCalledTimes(1);
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test('whoever stops waiting for an order, and taps again, pays that one', async () => {
  const checkout = checkoutOf();
  const one = purchase([took], [waiting, paid]);
  const { order } = one;
  const place = order.getMockImplementation()!;
  // Only the first call takes 5 s. A second order would be placed at once and show up in the
  // count.
  order.mockImplementationOnce(
    () => new Promise((resolve) => setTimeout(() => resolve(place()), 5000)),
  );
  const first = checkout.pay(one);
  await jest.advanceTimersByTimeAsync(1000);
  checkout.stop();
  expect(await first).toEqual({}); // no vendor has opened: there is no result to wait for
  // Tapped at 1 s, while the order is still on its way until 5 s. The tap takes over that order,
  // so order, buy and onPaid each run once.
  const second = checkout.pay(one);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await second).toEqual({});
  for (const step of [one.order, one.buy, one.onPaid]) expect(step).toHaveBeenCalledTimes(1);
});

test('an order without a pay string is not placed twice', async () => {
  const checkout = checkoutOf();
  const prepare = jest.fn(async (order: PlacedOrder) => order);
  const one = { ...purchase([took], [waiting, paid]), prepare };
  // Fails once, after the order was placed. The next tap prepares the same order again, so order
  // stays at one call.
  prepare.mockResolvedValueOnce({ error: true, msg: '系统繁忙' } as never);
  expect(await checkout.pay(one)).toEqual({ msg: '系统繁忙' });
  expect(await msgOf(checkout.pay(one))).toBe(undefined);
  expect(one.order).toHaveBeenCalledTimes(1);
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test('an answer that comes after the user stopped waiting still counts', async () => {
  const checkout = checkoutOf();
  const { answer, come } = lateAnswer();
  const one = purchase([answer], [paid]);
  const ending = checkout.pay(one);
  // Moves no time but lets pending promises run, so the vendor is open before the user stops. That
  // is why the ending is PENDING here, and empty where the user stopped before the order had come.
  await jest.advanceTimersByTimeAsync(0);
  checkout.stop();
  expect((await ending).msg).toBe(PENDING);
  come(took);
  await jest.advanceTimersByTimeAsync(0);
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test.each<[string, PayChannelResult, Seen]>([
  ['paid', took, 'waits'],
  ['processing', processing, 'waits'],
  ['silent', silent, 'waits'],
  ['refused', refused, 'orders anew'],
])('who has looked in here goes back to the vendor: %s', async (_case, then, other) => {
  const checkout = checkoutOf();
  const { answer, come } = lateAnswer();
  // The vendor is silent at first and promises a later answer. Without a cancel request, only what
  // is known of the visits decides whether other terms may replace the order.
  const one = purchase([{ ...silent, later: () => answer }, nothing], [waiting], false);
  expect(await msgOf(checkout.pay(one))).toBe(PENDING);
  await jest.advanceTimersByTimeAsync(60_000);
  come(then);
  await jest.advanceTimersByTimeAsync(PATIENCE);
  // Silence about such an order holds others back for a minute. The first silence is older than
  // that by now, yet the tap still waits: the minute starts again with the later answer. Only a
  // refusal frees the way at once.
  expect(await seen(one, () => checkout.pay({ ...one, terms: 'others' }))).toBe(other);
});

test('what vendors refuse is withdrawn, though the user has stopped waiting', async () => {
  const checkout = checkoutOf();
  const { answer, come } = lateAnswer();
  const one = { ...purchase([answer], [waiting]), endsUnpaid: true };
  void checkout.pay(one);
  await jest.advanceTimersByTimeAsync(0);
  checkout.stop();
  come(refused);
  await jest.advanceTimersByTimeAsync(PATIENCE);
  // The withdrawal hangs on the vendor's answer and not on someone waiting for the payment to end.
  expect(changed).toHaveBeenCalledTimes(1);
});

test('a late "yes" tells nothing new when the order was found paid meanwhile', async () => {
  const checkout = checkoutOf();
  const { answer, come } = lateAnswer();
  const one = purchase([answer], [paid]);
  void checkout.pay(one);
  await jest.advanceTimersByTimeAsync(0);
  // The second tap asks the service, finds the order paid and tells it. The vendor's answer to the
  // first visit is still open at that point.
  expect(await seen(one, () => checkout.pay(one))).toBe('celebrates');
  come(took);
  await jest.advanceTimersByTimeAsync(0);
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test('a late "no" of one visit means nothing while the order is paid in the next', async () => {
  const checkout = checkoutOf();
  const { answer, come } = lateAnswer();
  const one = { ...purchase([answer, nothing], [waiting]), endsUnpaid: true };
  void checkout.pay(one);
  await jest.advanceTimersByTimeAsync(0);
  void checkout.pay(one);
  await jest.advanceTimersByTimeAsync(PATIENCE);
  expect(one.buy).toHaveBeenCalledTimes(2);
  come(refused);
  await jest.advanceTimersByTimeAsync(0);
  // The refusal ends the first visit only. Cancelling now would take the order away from the
  // second, which is still open; for the same reason other terms have to wait.
  expect(changed).not.toHaveBeenCalled();
  expect(await seen(one, () => checkout.pay({ ...one, terms: 'others' }))).toBe('waits');
});

test('what was paid when its screen had gone is shown by the next one that sells it', async () => {
  const first = purchase([took], [paid]);
  // Returning false says that the success has not been seen. The payment is then kept under the
  // name of the goods.
  first.onPaid.mockReturnValue(false);
  await Checkout.of('a pack').pay(first);
  const second = purchase([took], [paid]);
  await Checkout.of('a pack').pay(second);
  // The kept payment is told through the callback of the new purchase, and no new order is placed.
  // Another name does not find it and orders as usual.
  expect(second.order).not.toHaveBeenCalled();
  expect(second.onPaid).toHaveBeenCalledTimes(1);
  await Checkout.of('another pack').pay(second);
  expect(second.order).toHaveBeenCalled();
});

test('what was paid while nobody looked is told once, though the vendor stays silent', async () => {
  const later = async (): Promise<PayChannelResult> => {
    // Each silent answer promises another one 5 s later, so several arrive within the 20 s. Each
    // is an occasion to find the order paid, but the success may be told only once although it
    // stays unseen.
    await new Promise((resolve) => setTimeout(resolve, PATIENCE / 4));
    return { ...silent, later };
  };
  const one = purchase([{ ...silent, later }], [paid]);
  one.onPaid.mockReturnValue(false);
  await msgOf(checkoutOf().pay(one));
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test('the "no" to one hour is told, though another one was found paid meanwhile', async () => {
  const checkout = checkoutOf();
  const { answer, come } = lateAnswer();
  const one = { ...purchase([processing, answer], [waiting]), leavesOthers: true };
  await msgOf(checkout.pay(one));
  const ending = checkout.pay({ ...one, goods: 'others' });
  await jest.advanceTimersByTimeAsync(PATIENCE);
  // Answers by order: id 1 belongs to the first goods and is paid, id 2 still waits. The refusal
  // that follows concerns id 2 and must reach the tap that waits for it.
  asked.mockImplementation(
    async (_path, params) => ((params as { id: number }).id === 1 ? paid : waiting) as never,
  );
  await comeBack();
  expect(one.onPaid).toHaveBeenCalledTimes(1);
  come(refused);
  expect(await msgOf(ending)).toBe('支付失败');
});

test('an hour that was paid while nobody looked is not in the way of another', async () => {
  const checkout = checkoutOf();
  const one = { ...purchase([took], [paid]), leavesOthers: true };
  one.onPaid.mockReturnValue(false);
  await checkout.pay(one);
  // New orders come first in what seen reports, so this shows only that the unseen payment blocks
  // nothing.
  expect(await seen(one, () => checkout.pay({ ...one, goods: 'others' }))).toBe('orders anew');
});

test('an order outlives the app, for a day', async () => {
  const one = purchase([nothing], [waiting]);
  // A new Checkout under the same name stands for another start of the app: it can know the order
  // only from what was stored.
  void checkoutOf('a course').pay(one);
  await jest.advanceTimersByTimeAsync(300_000);
  // Started anew: nobody knows how long the parent has been back from the vendor.
  expect(await seen(one, () => checkoutOf('a course').pay({ ...one, terms: 'another' }))).toBe(
    'waits',
  );
  expect(await seen(one, () => checkoutOf('a course').pay(one))).toBe('pays it again');
  // A full day on top of the minutes already passed, so the order is older than a day whichever
  // moment it is counted from.
  await jest.advanceTimersByTimeAsync(24 * 3_600_000);
  expect(await seen(one, () => checkoutOf('a course').pay(one))).toBe('orders anew');
});

// Columns: the replies to submit, the message of each tap, and the number of different req_ids
// sent. A lost request may have spent the coins, so its id is repeated even after later refusals;
// without a lost one, a refusal leads to a new id. In "nobody saw", the second tap reads no
// message, so the busy reply was never fetched.
test.each<[string, ResponseEnvelope[], (string | undefined)[], number]>([
  ['is done', [reply(0)], [undefined], 1],
  ['nobody saw', [reply(0), busy], [undefined, undefined], 1],
  ['is refused, and possible later', [busy, reply(0)], ['系统繁忙', undefined], 2],
  ['is lost, and sent again', [lost, reply(0)], [PENDING, undefined], 1],
  ['is lost, refused, and sent again', [lost, busy, reply(0)], [PENDING, '系统繁忙', undefined], 1],
  [
    'is lost, and refused twice',
    [lost, busy, busy, reply(0)],
    [PENDING, '系统繁忙', '系统繁忙', undefined],
    1,
  ],
])('a purchase with coins that %s', async (_case, replies, told, ids) => {
  submitted.mockImplementation(async () => next(replies) as never);
  const onPaid = jest.fn();
  if (_case === 'nobody saw') onPaid.mockReturnValueOnce(false);
  const what = `coins ${_case}`;
  for (const [tap, message] of told.entries()) {
    // Each tap comes a minute later from another start of the app, with another coupon.
    const sale = covered('/buy', { coupon_id: tap });
    // Each tap carries another coupon_id and comes from a new checkout. The repeated id must
    // therefore come from storage and not from equal params.
    expect((await checkoutOf(what).pay({ ...sale, onPaid })).msg).toBe(message);
    await jest.advanceTimersByTimeAsync(60_000);
  }
  const sent = submitted.mock.calls.map(([, params]) => (params as { req_id: string }).req_id);
  expect(new Set(sent).size).toBe(ids);
  // The last tap has to end in a success of its own, also when that success dates from an earlier
  // one.
  expect(onPaid).toHaveBeenLastCalledWith({ process: 'success' }, expect.anything(), true);
});

test('a vendor takes the place of coins that may be spent when they are refused for a minute', async () => {
  const replies = [lost, busy];
  submitted.mockImplementation(async () => next(replies) as never);
  const checkout = checkoutOf();
  const one = purchase([nothing], [waiting]);
  await checkout.pay({ ...covered('/buy', {}), onPaid: one.onPaid });
  // The minute runs from the first refusal, not from what was tapped meanwhile.
  await checkout.pay({ ...one, goods: 'others', order: async () => ({ error: true }) });
  // Five minutes alone do not release the coins: the next tap still waits, and only a tap more
  // than a minute after it may order.
  await jest.advanceTimersByTimeAsync(300_000);
  expect(await seen(one, () => checkout.pay(one))).toBe('waits');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await seen(one, () => checkout.pay(one))).toBe('orders anew');
});

test.each<[string, PayChannelResult]>([
  ['paid', took],
  ['processing', processing],
])('a "no" takes back no earlier visit that meanwhile was %s', async (_case, earlier) => {
  const checkout = checkoutOf();
  const { answer, come } = lateAnswer();
  const { answer: second, come: comeSecond } = lateAnswer();
  const one = {
    ...purchase([{ ...silent, later: () => answer }, second], [waiting]),
    endsUnpaid: true,
  };
  await msgOf(checkout.pay(one));
  // The minute is needed: sooner, the silent first visit alone would turn the refusal into
  // PENDING, and the test would prove nothing about its later answer.
  await jest.advanceTimersByTimeAsync(60_000);
  const ending = checkout.pay(one);
  await jest.advanceTimersByTimeAsync(PATIENCE);
  come(earlier);
  await jest.advanceTimersByTimeAsync(PATIENCE);
  comeSecond(refused);
  expect(await msgOf(ending)).toBe(PENDING);
  expect(changed).not.toHaveBeenCalled();
});

test('the "no" of the last visit is told when the one before has ended with it, too', async () => {
  const checkout = checkoutOf();
  const { answer, come } = lateAnswer();
  const { answer: second, come: comeSecond } = lateAnswer();
  const one = purchase([{ ...silent, later: () => answer }, second], [waiting]);
  await msgOf(checkout.pay(one));
  const ending = checkout.pay(one);
  await jest.advanceTimersByTimeAsync(PATIENCE / 2);
  // The first visit is refused at 10 s, while the second is open. No visit is then left that may
  // have paid, so the second refusal is told at once, without the minute that silence would need.
  come(refused);
  await jest.advanceTimersByTimeAsync(PATIENCE / 2);
  comeSecond(refused);
  expect(await msgOf(ending)).toBe('支付失败');
});

test('an order that got no answer is not taken for a refused one', async () => {
  const order = async () => ({ error: true, msg: '服务请求超时', pending: 'unanswered' }) as const;
  const ending = await checkoutOf().pay({ ...purchase([took], [paid]), order });
  expect(ending.msg).toBe('服务请求超时');
  // Cashier renews the screen after a declined ending. An order without an answer may have been
  // placed, so it must not count as declined.
  expect(isDeclined(ending)).toBe(false);
});

test('after an update and a restart, the money of an order is waited for', async () => {
  const [what, placedAt] = ['an old order', Date.now()];
  // The record is written out by hand, so the test fails when orders stored in this form are no
  // longer understood.
  const visit = { channel: 'weixin', says: 'processing', endedAt: placedAt };
  const kept = { what, placedAt, terms: 'this', order: { sync: { path: '', params: {} } }, visit };
  StandingOrders.ofUser<typeof kept>().keep(kept);
  const one = purchase([nothing], [waiting]);
  // The record holds no callback. This tap supplies onPaid, which the return to the app then uses.
  expect(await seen(one, () => checkoutOf(what).pay(one))).toBe('waits');
  service.says = [paid];
  await comeBack();
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test('what a vendor answers later counts, though the next visit has begun', async () => {
  const checkout = checkoutOf();
  const { answer, come } = lateAnswer();
  const { answer: later, come: comeLater } = lateAnswer();
  const one = purchase([answer, silent, nothing], [waiting], false);
  void checkout.pay(one);
  await jest.advanceTimersByTimeAsync(0);
  void checkout.pay(one);
  await jest.advanceTimersByTimeAsync(PATIENCE);
  expect(one.buy).toHaveBeenCalledTimes(2);
  // The first visit answers while the second has already ended in silence, and promises yet
  // another answer. That last one says paid, so other terms stay barred after the minute, when
  // silence alone would have let them through.
  come({ ...silent, later: () => later });
  await jest.advanceTimersByTimeAsync(PATIENCE);
  comeLater(took);
  await jest.advanceTimersByTimeAsync(60_000 + PATIENCE);
  expect(await seen(one, () => checkout.pay({ ...one, terms: 'others' }))).toBe('waits');
});

test('an order that was replaced is not forgotten: the parent may pay it at the vendor’s', async () => {
  const checkout = checkoutOf();
  const { answer, come } = lateAnswer();
  const one = purchase([{ ...silent, later: () => answer }, nothing], [waiting], false);
  await msgOf(checkout.pay(one));
  await jest.advanceTimersByTimeAsync(60_000);
  const other = { ...one, terms: 'others' };
  // The replacement fails, so no new order takes the place of the old one. The old visit is still
  // listened to, and its late "yes" is told once.
  one.order.mockResolvedValueOnce({ error: true, msg: '系统繁忙' } as never);
  expect(await msgOf(checkout.pay(other))).toBe('系统繁忙');
  service.says = [paid];
  come(took);
  await jest.advanceTimersByTimeAsync(PATIENCE);
  expect(one.onPaid).toHaveBeenCalledTimes(1);
});

test.each(['stops waiting', 'is refused there'])(
  'who %s at another channel has paid through the first',
  async (deed) => {
    const checkout = checkoutOf();
    const { answer, come } = lateAnswer();
    const one = purchase([{ ...silent, later: () => answer }, refused, nothing], [waiting]);
    const by = (pay_type: 'weixin' | 'alipay', wait = 0) => ({
      ...one,
      channel: pay_type,
      prepare: async (order: PlacedOrder) => {
        // Preparing takes 1 s, so stopping at 500 ms falls before the vendor opens. In the other
        // case the visit goes on and is refused.
        await new Promise((resolve) => setTimeout(resolve, wait));
        return { ...order, pay_type };
      },
    });
    await msgOf(checkout.pay(by('alipay')));
    await jest.advanceTimersByTimeAsync(60_000);
    void checkout.pay(by('weixin', 1000));
    await jest.advanceTimersByTimeAsync(500);
    if (deed === 'stops waiting') checkout.stop();
    await jest.advanceTimersByTimeAsync(PATIENCE);
    come(took);
    await jest.advanceTimersByTimeAsync(60_000 + PATIENCE);
    // The late "yes" belongs to alipay, so weixin stays shut although it was tried last. A record
    // that named the latest channel instead would swap the two outcomes and let the order be paid
    // twice.
    expect(await seen(one, () => checkout.pay(by('weixin')))).toBe('waits');
    expect(await seen(one, () => checkout.pay(by('alipay')))).toBe('pays it again');
  },
);
