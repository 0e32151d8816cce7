import { Base } from '@/core/Base';
import { AlipayModule } from '@/platform/alipay';

import { Checkout, type Purchase } from './Checkout';
import { OrderPay } from './OrderPay';
import { Pay } from './Pay';
import { PENDING, type PayOrder } from './records';
import { RechargePay } from './RechargePay';

/** The service's side of one purchase: what was ordered and withdrawn, and how the last order stands. */
const service = { orders: 0, withdrawn: 0, process: 'waiting' };

/** Answers all clients alike: their requests differ in path and names only. */
async function answer(path: string, { action = '' }: { action?: string }) {
  const isQuestion = action === 'sync' || path.endsWith('payAsk');
  const data = isQuestion
    ? { process: service.process }
    : { recharge_id: 7, order_id: 7, pay_str: 'order', result: { order_id: 7, pay_str: 'order' } };
  if (action === 'buy' || /orderSub|payOrd|buy_expert_month|buycoursepack/.test(path))
    service.orders++;
  if (action === 'cancel') service.withdrawn++;
  return { result: { error: 0 }, data };
}

const pay = new Pay({});
const recharge = new RechargePay({});
const orderPay = new OrderPay({});

type AnyPurchase = Pick<Purchase<PayOrder>, 'order' | 'sync' | 'cancel'>;

const ofWallet = (order: AnyPurchase['order']): AnyPurchase => ({
  order,
  sync: ({ recharge_id = '' }, more) => pay.sync(recharge_id, more),
  cancel: ({ recharge_id = '' }) => void pay.cancelPay(recharge_id, ''),
});

async function withPayString(
  placed: { order_id?: string | number; error?: true; msg?: string },
  goods_type: number,
) {
  const { order_id = '' } = placed;
  const given = await orderPay.payStr_zxk(order_id, 'alipay', goods_type);
  return given.error ? given : { pay_type: 'alipay' as const, order_id, pay_str: given.pay_str };
}

const purchases: Record<string, AnyPurchase> = {
  'a membership': ofWallet(() => pay.order('alipay', 1000, '', '', 0)),
  'a course pack': ofWallet(() => pay.orderCourseBag('alipay', 1, '')),
  'the expert month': ofWallet(() => pay.orderExpert('alipay')),
  'growth coins': {
    order: () => recharge.order('alipay', 1),
    sync: ({ recharge_id = '' }, more) => recharge.sync(recharge_id, more),
    cancel: ({ recharge_id = '' }) => void recharge.cancelPay(recharge_id),
  },
  'a consultation': {
    order: async () => withPayString(await orderPay.order(1, 2, 3, 500, 'alipay'), 35),
    sync: ({ order_id = '' }, more) => orderPay.sync(order_id, more),
  },
  'a special course': {
    order: async () => withPayString(await orderPay.order_zxk(31, -99, ''), -99),
    sync: ({ order_id = '' }, more) => orderPay.sync_zxk(order_id, -99, more),
  },
};

type Ending = {
  /** What Alipay answers; nothing when it never does. */
  status?: string;
  process: string;
  message?: string;
  isPaid?: boolean;
  /** Orders in all after a second tap, by when an order that was on its way has been paid. */
  orders: number;
};

const endings: Record<string, Ending> = {
  paid: { status: '9000', process: 'success', isPaid: true, orders: 2 },
  failed: { status: '4000', process: 'waiting', message: '支付失败', orders: 2 },
  cancelled: { status: '6001', process: 'waiting', message: '交易取消', orders: 2 },
  'processing for long': { status: '8000', process: 'waiting', message: PENDING, orders: 1 },
  unanswered: { process: 'waiting', message: PENDING, orders: 1 },
};

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(service, { orders: 0, withdrawn: 0 });
  for (const way of ['query', 'queryOnce'] as const)
    jest.spyOn(Base.prototype, way).mockImplementation(answer as never);
});
afterEach(() => jest.useRealTimers());

describe.each(Object.entries(purchases))('%s', (_name, purchase) => {
  test.each(Object.entries(endings))('%s', async (_end, ending) => {
    const { status, process, message, isPaid, orders } = ending;
    service.process = process;
    const answered = jest.spyOn(AlipayModule, 'pay');
    answered.mockReturnValue(status ? Promise.resolve({ status }) : new Promise(() => {}));
    const onPaid = jest.fn();
    const checkout = new Checkout();
    const tap = () => checkout.pay({ ...purchase, buy: (order) => pay.buy(order), onPaid });

    const first = tap();
    await jest.advanceTimersByTimeAsync(10_000);
    if (!status) checkout.stop();
    expect(await first).toBe(message);
    expect(onPaid).toHaveBeenCalledTimes(isPaid ? 1 : 0);
    const isOver = Boolean(message) && message !== PENDING;
    expect(service.withdrawn).toBe(isOver && purchase.cancel ? 1 : 0);

    if (message === PENDING) service.process = 'success';
    void tap();
    await jest.advanceTimersByTimeAsync(0);
    expect(service.orders).toBe(orders);
    if (message === PENDING) expect(onPaid).toHaveBeenCalledTimes(1);
  });
});
