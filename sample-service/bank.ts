import { MembershipLevel, type CouponRecord } from '@/core/types';

import { type Account, inDays, perAccount } from './accounts';
import { type Call, Refusal } from './frame';

/** What an order is for. Amounts in thousandths of a yuan. */
type OrderedGoods = {
  goods_type: number;
  goods_id: number;
  /** The special course of a class. */
  goods_type_r?: number;
  goods_name: string;
  goods_price: number;
  /** What is left to pay after coupon, balance and discounts. */
  pay_price: number;
  coupon?: CouponRecord;
  /** Growth coins that go with the payment. */
  coins?: number;
  /** Hands over what was bought. */
  deliver?: () => void;
};

export type Order = OrderedGoods & {
  id: number;
  state: 'open' | 'processing' | 'paid' | 'canceled';
  /** Unix seconds, like the next. */
  create_time: number;
  complete_time: number;
  /** Opened by the service, without a payment. */
  isGranted?: true;
};

type Purse = { balance: number; coupons: (CouponRecord & { status: number })[]; orders: Order[] };

const coupon = (
  id: number,
  name: string,
  price: number,
  from: number,
  days: number,
  status = 0,
) => ({
  id,
  name,
  price,
  deduction_price: price,
  deduction_condition: from,
  expire_at: inDays(days),
  status,
});

/** What a parent bought before today; one who has just joined, nothing. */
function earlierOrders({ id, phone, kind }: Account): Order[] {
  if (!phone || kind.fresh) return [];
  const order = (
    place: number,
    days: number,
    [goods_type, goods_id, goods_name, price]: [number, number, string, number],
    more: Partial<Order> = {},
  ): Order => {
    const time = inDays(-days);
    return {
      id: id * 10 + place,
      goods_type,
      goods_id,
      goods_name,
      goods_price: price,
      pay_price: price,
      state: 'paid',
      create_time: time,
      complete_time: time + 40,
      ...more,
    };
  };
  const isCamp = kind.vip === MembershipLevel.camp;
  const membership = isCamp ? '家庭教育陪跑营年度会员' : '课程年度会员';
  return [
    order(1, 2, [6, 3, '青春期沟通密码', 168_000]),
    order(2, 9, [-99, 31, '正面管教父母特训班', 1_299_500], { goods_type_r: 5 }),
    order(3, 12, [6, 2, '亲子共读一年计划', 129_000], { state: 'canceled', complete_time: 0 }),
    order(4, 20, [2, 4, '新人见面礼课程', 0], { isGranted: true }),
    ...(kind.vip === MembershipLevel.none
      ? []
      : [order(5, 25, [1, isCamp ? 1000 : 1001, membership, isCamp ? 1_980_000 : 365_000])]),
  ];
}

/** Coins, coupons and orders of an account. */
export const purseOf = perAccount((account): Purse => {
  const { id, phone } = account;
  return {
    balance: phone ? 20_000 : 0,
    coupons: phone
      ? [
          coupon(id * 10 + 1, '会员立减券', 50_000, 300_000, 20),
          coupon(id * 10 + 2, '新人学习券', 5_000, 9_900, 7),
          coupon(id * 10 + 3, '陪跑营专享券', 200_000, 1_000_000, 60),
          coupon(id * 10 + 4, '周年庆优惠券', 30_000, 199_000, -3, -1),
          coupon(id * 10 + 5, '亲子阅读券', 9_900, 19_900, 30, 1),
        ]
      : [],
    orders: earlierOrders(account),
  };
});

/** Whether an account has paid for something or was given it. */
export const owns = (account: Account, type: number, goods: number) =>
  purseOf(account).orders.some(
    ({ goods_type, goods_id, state }) =>
      goods_type === type && goods_id === goods && state === 'paid',
  );

/** The coupon that a purchase names: its id, -1 for none wanted, an empty text for none offered. */
export function couponOf(account: Account, id: string): CouponRecord | undefined {
  if (id === '' || id === '-1') return undefined;
  const found = purseOf(account).coupons.find((own) => String(own.id) === id && own.status === 0);
  if (!found) throw new Refusal('优惠券不可用');
  return found;
}

const orders = new Map<number, { order: Order; account: Account }>();
let lastID = 70_000;

function complete({ order, account }: { order: Order; account: Account }) {
  if (order.state === 'paid') return;
  order.state = 'paid';
  order.complete_time = Math.floor(Date.now() / 1000);
  const purse = purseOf(account);
  purse.balance -= order.coins ?? 0;
  for (const own of purse.coupons) if (own.id === order.coupon?.id) own.status = 1;
  order.deliver?.();
}

/** Notes an order. One with nothing left to pay is complete at once. */
export function placeOrder(account: Account, sale: OrderedGoods): Order {
  const purse = purseOf(account);
  if ((sale.coins ?? 0) > purse.balance) throw new Refusal('成长币余额不足');
  const create_time = Math.floor(Date.now() / 1000);
  const order: Order = { ...sale, id: ++lastID, state: 'open', create_time, complete_time: 0 };
  purse.orders.unshift(order);
  orders.set(order.id, { order, account });
  if (!sale.pay_price) complete({ order, account });
  return order;
}

/** What the vendor's app gets to read. */
export const payString = ({ id, pay_price, goods_name }: Order, payType: string) =>
  payType === 'alipay'
    ? `out_trade_no=${id}&total_amount=${pay_price / 1000}&subject=${goods_name}`
    : `appid=wx0123456789abcdef&partnerid=1900000109&prepayid=${id}&noncestr=${id * 7}&timestamp=${Math.floor(Date.now() / 1000)}&package=Sign%3DWXPay&sign=${id * 13}`;

/** How an order is paid. iPhones do it in a web page, which posts one of `actions` for the outcome. */
export function paymentOf(call: Call, order: Order, isWeb: boolean, actions: string) {
  const payType = call.text('pay_type');
  const wx_web_pay_url = call.address('/wap/pay');
  const pay_str =
    isWeb && payType === 'alipay'
      ? `${wx_web_pay_url}?order_id=${order.id}&${actions}`
      : payString(order, payType);
  return { pay_str, wx_web_pay_url };
}

export function orderOf(account: Account, id: number): Order {
  const known = orders.get(id);
  if (known?.account !== account) throw new Refusal('订单不存在');
  return known.order;
}

const PROCESS = { open: 'waiting', processing: 'waiting', paid: 'success', canceled: 'canceled' };

/** How far a payment is, in the words of all status replies. */
export const processOf = (order: Order) => ({ process: PROCESS[order.state] });

export function cancelOrder(order: Order) {
  if (order.state === 'open') order.state = 'canceled';
}

/** A vendor tells the bank how a payment ended; one in processing is paid some seconds later. */
export function settle(id: number, fate: string) {
  const known = orders.get(id);
  if (!known) return;
  if (fate === 'paid') complete(known);
  if (fate === 'refunded') known.order.state = 'canceled';
  if (fate !== 'processing' || known.order.state === 'paid') return;
  known.order.state = 'processing';
  setTimeout(() => complete(known), 30_000).unref();
}

/** Vendors take the money for an order once. */
export const isPaid = (id: number) => orders.get(id)?.order.state === 'paid';

/** What a phone number has ordered, oldest first, and how it stands. */
export const ordersFrom = (phone: string) =>
  [...orders.values()]
    .filter(({ account }) => account.phone === phone)
    .map(({ order: { id, goods_id, state } }) => ({ id, goods_id, state }));

/** Lets a membership begin or go on for a year. */
export function makeMember(account: Account, vip: MembershipLevel) {
  account.kind = { ...account.kind, vip, endsIn: undefined };
}
