import { MembershipLevel, type CouponRecord } from '@/core/types';

import { type Account, inDays, perAccount } from './accounts';
import { WELCOME_COURSE } from './content/courses';
import { MEMBERSHIPS } from './content/memberships';
import { SPECIALS } from './content/specials';
import { type Call, Refusal } from './frame';

/** The kinds of goods, as orders number them. */
export const Goods = {
  membership: 1,
  course: 2,
  coins: 3,
  lecture: 4,
  pack: 6,
  expertMonth: 8,
  consultation: 35,
  special: -99,
} as const;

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
  /** How long a membership lasts that isn't for a year. */
  days?: number;
  /** Opened by the service, without a payment. */
  isGranted?: true;
  /** Hands over what isn't opened by the order itself. */
  deliver?: () => void;
};

export type Order = OrderedGoods & {
  id: number;
  state: 'open' | 'processing' | 'paid' | 'canceled';
  /** Unix seconds, like the next. */
  create_time: number;
  complete_time: number;
};

type Coupon = CouponRecord & { status: number };
type Purse = { balance: number; coupons: Coupon[]; orders: Order[] };

let lastCoupon = 9000;

const coupon = (name: string, price: number, from: number, days: number, status = 0): Coupon => ({
  id: ++lastCoupon,
  name,
  price,
  deduction_price: price,
  deduction_condition: from,
  expire_at: inDays(days),
  status,
});

/** Puts a coupon into the purse. */
export function giveCoupon(account: Account, ...terms: Parameters<typeof coupon>): Coupon {
  const given = coupon(...terms);
  purseOf(account).coupons.unshift(given);
  return given;
}

/** Who has joined only now gets the first one with the sign-in. */
function earlierCoupons({ phone, kind }: Account): Coupon[] {
  if (!phone || kind.fresh) return [];
  const { vip, days, couponEndsIn } = kind;
  return [
    ...(couponEndsIn ? [coupon('学习优惠券', 30_000, 199_000, couponEndsIn)] : []),
    coupon('学习立减券', 50_000, 300_000, 20),
    coupon('学习券', 5_000, 9_900, 7),
    coupon('大额立减券', 200_000, 1_000_000, 60),
    ...(days < 7 ? [] : [coupon('周年庆优惠券', 30_000, 199_000, -3, -1)]),
    ...(vip === MembershipLevel.camp ? [] : [coupon('亲子阅读券', 9_900, 19_900, 30, 1)]),
  ];
}

/** In days. */
const YEAR = 365;

/** What a parent has bought and got since joining, the newest first. */
function earlierOrders({ id, phone, kind }: Account): Order[] {
  if (!phone || kind.fresh) return [];
  const orders: Order[] = [];
  const order = (
    days: number,
    [goods_type, goods_id, goods_name, price]: [number, number, string, number],
    more: Partial<Order> = {},
  ) => {
    if (days > kind.days) return;
    const create_time = inDays(-days);
    orders.push({
      ...{ id: id * 10 + orders.length, goods_type, goods_id, goods_name },
      ...{ goods_price: price, pay_price: price, state: 'paid' },
      ...{ create_time, complete_time: create_time, ...more },
    });
  };
  // The camp has it anyway.
  if (kind.vip !== MembershipLevel.camp)
    order(2, [Goods.pack, 3, '青春期沟通密码', 168_000], { pay_price: 158_100 });
  order(9, [Goods.special, 31, '正面管教父母特训班', 1_299_500], { goods_type_r: 5 });
  order(12, [Goods.pack, 2, '亲子共读一年计划', 129_000], { state: 'canceled', complete_time: 0 });
  const training = SPECIALS.find((plan) => plan.training && plan.training === kind.training);
  if (training) {
    const { id: goods_type_r, classes, title, price } = training;
    order(120, [Goods.special, classes[0]!, title, price * 1000], { goods_type_r });
  }
  for (const [goods, { name, price, vip }] of Object.entries(MEMBERSHIPS)) {
    const days = kind.endsIn ? YEAR - kind.endsIn : Math.min(kind.days, 165);
    if (vip === kind.vip) order(days, [Goods.membership, Number(goods), name, price]);
  }
  order(kind.days, [Goods.course, WELCOME_COURSE.id, WELCOME_COURSE.name, 0], { isGranted: true });
  return orders;
}

/** Coins, coupons and orders of an account. */
export const purseOf = perAccount((account): Purse => ({
  balance: account.phone ? 20_000 : 0,
  coupons: earlierCoupons(account),
  orders: earlierOrders(account),
}));

/** What an account has paid or been given of one kind, the newest first. */
export const ownedBy = (account: Account, type: number): Order[] =>
  purseOf(account).orders.filter(
    ({ goods_type, state }) => goods_type === type && state === 'paid',
  );

export const owns = (account: Account, type: number, goods: number): boolean =>
  ownedBy(account, type).some(({ goods_id }) => goods_id === goods);

/** The membership that an account has now: the camp before the courses, and what lasts longest. */
export function membershipOf(account: Account) {
  const running = ownedBy(account, Goods.membership)
    .map(({ goods_id, goods_price, coupon: used, days = YEAR, complete_time: since }) => ({
      vip: MEMBERSHIPS[goods_id as keyof typeof MEMBERSHIPS].vip,
      since,
      until: since + days * 86_400,
      /** What it was worth to its buyer. */
      price: goods_price - (used?.deduction_price ?? 0),
    }))
    .filter(({ until }) => until > inDays(0))
    .sort((one, other) => other.until - one.until);
  return running.find(({ vip }) => vip === MembershipLevel.camp) ?? running[0];
}

/** When a membership ends, if that is so soon that the parent is reminded of it; else 0. */
export function endOf(account: Account): number {
  const until = membershipOf(account)?.until ?? 0;
  return until < inDays(15) ? until : 0;
}

export const vipOf = (account: Account): MembershipLevel =>
  membershipOf(account)?.vip ?? MembershipLevel.none;
export const isMember = (account: Account) => vipOf(account) !== MembershipLevel.none;

/** The coupons that can still be used, for a purchase of this price or any. */
export const couponsFor = (account: Account, price = Infinity) =>
  purseOf(account).coupons.filter(
    ({ status, deduction_condition }) => status === 0 && deduction_condition <= price,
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
  order.complete_time = inDays(0);
  const purse = purseOf(account);
  purse.balance = Math.max(0, purse.balance - (order.coins ?? 0)); // they may have been spent meanwhile
  for (const own of purse.coupons) if (own.id === order.coupon?.id) own.status = 1;
  order.deliver?.();
}

/** Notes an order. One with nothing left to pay is complete at once. */
export function placeOrder(account: Account, sale: OrderedGoods): Order {
  const purse = purseOf(account);
  if ((sale.coins ?? 0) > purse.balance) throw new Refusal('成长币余额不足');
  const create_time = inDays(0);
  const order: Order = { ...sale, id: ++lastID, state: 'open', create_time, complete_time: 0 };
  purse.orders.unshift(order);
  orders.set(order.id, { order, account });
  if (!sale.pay_price) complete({ order, account });
  return order;
}

type Gift = Pick<OrderedGoods, 'goods_type' | 'goods_id' | 'goods_name'> & Partial<OrderedGoods>;

/** Opens something without a payment. */
export const grant = (account: Account, gift: Gift) =>
  placeOrder(account, { goods_price: 0, ...gift, pay_price: 0, isGranted: true });

/** What the vendor's app gets to read. */
export const payString = ({ id, pay_price, goods_name }: Order, payType: string) =>
  payType === 'alipay'
    ? `out_trade_no=${id}&total_amount=${pay_price / 1000}&subject=${goods_name}`
    : `appid=wx0123456789abcdef&partnerid=1900000109&prepayid=${id}&noncestr=${id * 7}&timestamp=${inDays(0)}&package=Sign%3DWXPay&sign=${id * 13}`;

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
