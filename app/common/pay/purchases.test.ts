/*
 * Takes each kind of purchase through each way a payment can end, using a fake service and a
 * stubbed Alipay. A first tap on a `Checkout` places and pays an order; its message, `onPaid` and
 * any withdrawal are checked. A second tap then shows whether the standing order is used again or
 * another one is placed. `answer` replaces the requests of `Base` and records in `service` what
 * the checks read, so that object must be reset before each case.
 */
import { Base } from '@/core/Base';
import { AlipayModule } from '@/platform/alipay';

import { Checkout, type Purchase } from './Checkout';
import { OrderPay, type UnifiedOrder } from './OrderPay';
import { Pay, type WalletOrder } from './Pay';
import { PENDING } from './records';
import { RechargePay } from './RechargePay';

/** The service's side of one purchase: what was ordered and withdrawn, and how the last order stands. */
const service = { orders: 0, withdrawn: 0, process: 'waiting' };

/** Answers all clients alike: their requests differ in path and names only. */
async function answer(path: string, { action = '' }: { action?: string }) {
  const isQuestion = action === 'sync' || path.endsWith('payAsk');
  // One reply carries the order's fields both at the top and under `result`, so that it suits
  // clients that read either shape.
  const data = isQuestion
    ? { process: service.process }
    : { recharge_id: 7, order_id: 7, pay_str: 'order', result: { order_id: 7, pay_str: 'order' } };
  // Some orders are recognised by their action and others by their path; questions and
  // cancellations are not counted.
  if (action === 'buy' || /orderSub|payOrd|buy_expert_month|buycoursepack/.test(path))
    service.orders++;
  // Once withdrawn, the order reads as "canceled", which `readStatus` reports without `pending`,
  // so the next tap is free to order anew.
  if (action === 'cancel') Object.assign(service, { withdrawn: 1, process: 'canceled' });
  return { result: { error: 0 }, data };
}

const pay = new Pay({});
const recharge = new RechargePay({});
const orderPay = new OrderPay({});

type PurchaseSteps = Omit<Purchase<UnifiedOrder | WalletOrder>, 'onPaid'>;

const inWallet = { buy: pay.buy, endsUnpaid: true };
/**
 * Spread over the reply in the two sales below, as `Checkout` needs a channel and a `sync` request
 * that the reply doesn't contain.
 */
const placed = { pay_type: 'alipay', sync: orderPay.sync_zxk(7, 35) } as const;

const sales: Record<string, PurchaseSteps> = {
  'a membership': { ...inWallet, order: () => pay.order('alipay', 1000, '', '', 0) },
  'a course pack': { ...inWallet, order: () => pay.orderCourseBag('alipay', 1, '') },
  'the expert month': { ...inWallet, order: () => pay.orderExpert('alipay') },
  'growth coins': { ...inWallet, order: () => recharge.order('alipay', 1) },
  'a consultation': {
    ...orderPay.payment(35, 'alipay', ''),
    order: async () => ({ ...(await orderPay.order(1, 2, 3, 500, 'alipay')), ...placed }),
  },
  'a special course': {
    ...orderPay.payment(36, 'alipay', ''),
    order: async () => ({ ...(await orderPay.order_zxk(31, 36, '')), ...placed }),
  },
};

type Ending = {
  /** What Alipay answers; nothing when it never does. */
  status?: string;
  /**
   * What the service says of the order during the first tap, whatever the vendor claims.
   */
  process: string;
  /**
   * The `msg` that the first tap ends with; a paid one has none.
   */
  message?: string;
  isPaid?: boolean;
  /** The next tap needs another order, at least where the service has withdrawn the first. */
  next?: 'new order' | 'new order if withdrawn';
};

/**
 * Endings without `next` leave open whether money was taken, so the second tap must not place
 * another order.
 */
const endings: Record<string, Ending> = {
  paid: { status: '9000', process: 'success', isPaid: true, next: 'new order' },
  failed: {
    ...{ status: '4000', process: 'waiting', message: '支付失败' },
    next: 'new order if withdrawn',
  },
  cancelled: {
    ...{ status: '6001', process: 'waiting', message: '交易取消' },
    next: 'new order if withdrawn',
  },
  'processing for long': { status: '8000', process: 'waiting', message: PENDING },
  unanswered: { process: 'waiting', message: PENDING },
};

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(service, { orders: 0, withdrawn: 0 });
  // Replaced on the prototype, so that the clients above and the separate `Base` that
  // `requests.ts` uses for payments all reach the same fake service.
  for (const way of ['query', 'queryOnce'] as const)
    jest.spyOn(Base.prototype, way).mockImplementation(answer as never);
});
afterEach(() => jest.useRealTimers());

describe.each(Object.entries(sales))('%s', (name, sale) => {
  test.each(Object.entries(endings))('%s', async (end, ending) => {
    const { status, process, message, isPaid, next } = ending;
    // Set for each case because `beforeEach` leaves it alone, and the case before may have left
    // "canceled" or "success" behind.
    service.process = process;
    const answered = jest.spyOn(AlipayModule, 'pay');
    answered.mockReturnValue(status ? Promise.resolve({ status }) : new Promise(() => {}));
    const onPaid = jest.fn();
    const checkout = new Checkout(`${name}, ${end}`);
    const tap = () => checkout.pay({ ...sale, onPaid });

    const first = tap();
    await jest.advanceTimersByTimeAsync(10_000);
    // A vendor that never answers gives the tap nothing to end on, so it is stopped before its
    // result is awaited.
    if (!status) checkout.stop();
    expect((await first).msg).toBe(message);
    expect(onPaid).toHaveBeenCalledTimes(isPaid ? 1 : 0);
    const isWithdrawn = next === 'new order if withdrawn' && Boolean(sale.endsUnpaid);
    expect(service.withdrawn).toBe(isWithdrawn ? 1 : 0);

    // The money turns up between the taps: the second one must find it and call `onPaid` instead
    // of selling again.
    if (message === PENDING) service.process = 'success';
    void tap();
    await jest.advanceTimersByTimeAsync(0);
    // After a "no", a sale with `endsUnpaid` has had its order withdrawn and reaches 2; one
    // without it pays the same order again and stays at 1.
    expect(service.orders).toBe(next === 'new order' || isWithdrawn ? 2 : 1);
    if (message === PENDING) expect(onPaid).toHaveBeenCalledTimes(1);
  });
});
