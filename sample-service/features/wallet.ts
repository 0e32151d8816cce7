/*
 * Sells coins for money and courses for coins. `recharge` places an order whose `deliver` step
 * fills the purse, and later calls follow or cancel it by its id. `buyCourse` shows price, coupons
 * and balance on "info" and otherwise places an order paid from that purse. Orders, coupons and
 * balances all live in the bank; this code keeps no state.
 */
import type { CoinPurchaseInfo, RechargeInfo } from '@/page/wallet/records';

import {
  cancelOrder,
  couponOf,
  couponsFor,
  Goods,
  orderOf,
  payString,
  placeOrder,
  processOf,
  purseOf,
} from '../bank';
import { courseWith } from '../content/courses';
import { type Call, Refusal, type Replies } from '../frame';

/**
 * Prices are in thousandths of a yuan, so 6 yuan become 6000. The ids follow the order of the
 * list, from 1, so inserting an amount shifts those after it.
 */
const OFFERS = [6, 30, 68, 128, 298, 648, 998].map((yuan, index) => ({
  id: index + 1,
  price: yuan * 1000,
}));

const PRICE = 19_900;

function recharge(call: Call) {
  const { account } = call;
  const action = call.text('action');
  if (action === 'info')
    return {
      balance: purseOf(account).balance,
      goods: OFFERS,
      pay_method: ['weixin', 'alipay'],
    } satisfies RechargeInfo;
  if (action === 'buy') {
    const offer = OFFERS.find(({ id }) => id === call.number('goods_id'));
    if (!offer) throw new Refusal('充值金额不存在');
    const order = placeOrder(account, {
      goods_type: Goods.coins,
      goods_id: offer.id,
      goods_name: '成长币充值',
      goods_price: offer.price,
      pay_price: offer.price,
      // Placing the order doesn't itself add the coins here; the balance grows when this callback
      // runs, by as much as the price.
      deliver: () => void (purseOf(account).balance += offer.price),
    });
    return { recharge_id: order.id, pay_str: payString(order, call.text('pay_type')) };
  }
  // Looked up once for both remaining cases: "sync" reports on the order, any other action cancels
  // it.
  const order = orderOf(account, call.number('recharge_id'));
  if (action === 'sync') return processOf(order);
  call.text('em');
  cancelOrder(order);
  return {};
}

function buyCourse(call: Call) {
  const { account } = call;
  const course = courseWith(call.number('course_id'));
  if (!course) throw new Refusal('课程不存在');
  if (call.text('action') === 'info')
    return {
      course: {
        name: course.name,
        thumb: call.address(`/media/cover/${course.id}.png`),
        price: PRICE,
      },
      coupon: couponsFor(account, PRICE),
      pay_list: [{ price: purseOf(account).balance }],
      goods_vip_month: 98_000,
    } satisfies CoinPurchaseInfo;
  // Reached by any action but "info".
  const coupon = couponOf(account, call.text('coupon_id'));
  // No money is due, so `pay_price` is 0 and the coins carry the whole price less the coupon: a
  // deduction of 5000 leaves 14,900. A larger coupon than the price leaves 0.
  placeOrder(account, {
    goods_type: Goods.course,
    goods_id: course.id,
    goods_name: course.name,
    goods_price: PRICE,
    pay_price: 0,
    coupon,
    coins: Math.max(0, PRICE - (coupon?.deduction_price ?? 0)),
  });
  return {};
}

export const replies: Replies = {
  '/wallet/recharge': recharge,
  '/wallet/buycourse': buyCourse,
};
