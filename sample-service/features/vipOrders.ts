import {
  cancelOrder,
  couponOf,
  makeMember,
  orderOf,
  payString,
  placeOrder,
  processOf,
  purseOf,
} from '../bank';
import { MEMBERSHIPS } from '../content/memberships';
import { type Call, Refusal, type Replies } from '../frame';

function order(call: Call) {
  const { account } = call;
  const id = call.number('goods_vip_id');
  const goods = MEMBERSHIPS[id as keyof typeof MEMBERSHIPS];
  if (!goods) throw new Refusal('会员商品不存在');
  const coupon = couponOf(account, call.text('coupon_id'));
  const referral = Number(call.text('blue_phone')) ? goods.referral : 0;
  const off = (coupon?.deduction_price ?? 0) + call.number('up_price') + referral;
  const rest = Math.max(0, goods.price - off);
  const coins = Math.min(rest, purseOf(account).balance);
  return placeOrder(account, {
    goods_type: 1,
    goods_id: id,
    goods_name: goods.name,
    goods_price: goods.price,
    pay_price: rest - coins,
    coupon,
    coins,
    deliver: () => makeMember(account, goods.vip),
  });
}

function buyNewVip(call: Call) {
  const action = call.text('action');
  if (action === 'buy') {
    call.text('wap');
    const placed = order(call);
    return { recharge_id: placed.id, pay_str: payString(placed, call.text('pay_type')) };
  }
  if (action === 'sync') return processOf(orderOf(call.account, call.number('recharge_id')));
  call.text('em');
  call.text('coupon_id');
  cancelOrder(orderOf(call.account, call.number('order_id')));
  return {};
}

export const replies: Replies = {
  '/wallet/buynewvip': buyNewVip,
  '/wallet/buyvip': (call) => {
    order(call);
    return {};
  },
};
