/*
 * Serves the payment of an order and the question of how it stands; both find the order by account
 * and id and treat special courses apart from the rest.
 */
import { Goods, orderOf, paymentOf, processOf } from '../bank';
import type { Call, Replies } from '../frame';
import { helpOf } from './specialCourses';

function pay(call: Call) {
  for (const name of ['in_wx', 'is_mini_app', 'openid', 'goods_type']) call.text(name);
  const order = orderOf(call.account, call.number('order_id'));
  const isSpecial = order.goods_type === Goods.special;
  const actions = isSpecial ? 'action=zxk&action1=repay_zxk' : 'action=zixun&action1=repay';
  // is_wap comes as text, and the text false would count as true without the comparison.
  return { result: paymentOf(call, order, call.text('is_wap') === 'true', actions) };
}

function ask(call: Call) {
  call.number('order_kind');
  const order = orderOf(call.account, call.number('order_id'));
  const help = order.goods_type === Goods.special ? helpOf(order) : undefined;
  return { ...processOf(order), help };
}

/** The payments of special courses and consultations. */
export const replies: Replies = { '/global/pay/paySub': pay, '/global/pay/payAsk': ask };
