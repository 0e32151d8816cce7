/*
 * Sells memberships for money, coins or both. `order` works out the price and places the order for
 * two paths: `buyNewVip` lets money cover what the coins don't, while `/wallet/buyvip` demands
 * that coins cover it all. The buyer then asks for the state of the order with "sync" or gives it
 * up, both by the id that "buy" returned.
 */
import {
  cancelOrder,
  couponOf,
  Goods,
  orderOf,
  paymentOf,
  placeOrder,
  processOf,
  purseOf,
} from '../bank';
import { MEMBERSHIPS } from '../content/memberships';
import { type Call, Refusal, type Replies } from '../frame';
import { newVipInfo } from './membership';

function order(call: Call, isCovered = false) {
  const { account } = call;
  const id = call.number('goods_vip_id');
  const goods = MEMBERSHIPS[id as keyof typeof MEMBERSHIPS];
  if (!goods) throw new Refusal('会员商品不存在');
  const coupon = couponOf(account, call.text('coupon_id'));
  // `blue_phone` must be sent, but may be empty: that counts as 0 and brings no referral discount.
  const referral = Number(call.text('blue_phone')) ? goods.referral : 0;
  const off = (coupon?.deduction_price ?? 0) + call.number('up_price', 0) + referral;
  // Discounts add up and may exceed the price, which then stops at 0.
  const rest = Math.max(0, goods.price - off);
  // Coins go first. If 100 are due and the balance is 30, `coins` is 30 and `pay_price` 70.
  const coins = Math.min(rest, purseOf(account).balance);
  // Refused before `placeOrder`, so no order is left behind.
  if (isCovered && coins < rest) throw new Refusal('成长币余额不足');
  return placeOrder(account, {
    goods_type: Goods.membership,
    goods_id: id,
    goods_name: goods.name,
    goods_price: goods.price,
    pay_price: rest - coins,
    coupon,
    coins,
  });
}

function buyNewVip(call: Call) {
  const action = call.text('action');
  if (action === 'info') return newVipInfo(call);
  if (action === 'success') return {};
  if (action === 'buy') {
    const isWeb = call.text('wap') === 'true';
    const placed = order(call);
    const payment = paymentOf(call, placed, isWeb, 'action=vipRecharge&action1=vipError');
    return { recharge_id: placed.id, ...payment };
  }
  if (action === 'sync') return processOf(orderOf(call.account, call.number('recharge_id')));
  // Any other action cancels. These two values aren't used, but reading them makes a missing one a
  // fault and keeps them out of `unread`.
  call.text('em');
  call.text('coupon_id');
  cancelOrder(orderOf(call.account, call.number('order_id')));
  return {};
}

export const replies: Replies = {
  '/wallet/buynewvip': buyNewVip,
  '/wallet/buyvip': (call) => {
    call.text('action');
    order(call, true);
    return {};
  },
};
