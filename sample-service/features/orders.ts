/*
 * Lists an account's purchases, shows one in detail and takes the sign-up form for a class.
 * ordersOf decides which orders count, and the list, the detail and signUp all start from it.
 * purchase makes the part that list and detail share. The values sent with a form are kept by
 * order id and come back in the detail of a paid special course.
 */
import type { ClassSignupForm, PurchasedOrderDetail, PurchasedOrders } from '@/page/order/records';

import { perAccount } from '../accounts';
import { Goods, type Order, purseOf } from '../bank';
import { type Call, Refusal, type Replies } from '../frame';
import { giftAddresses } from './benefits';

const STATES = { open: '待支付', processing: '支付处理中', paid: '已完成', canceled: '已取消' };

/** The scene that the goods show elsewhere, too. */
function sceneOf({ goods_type, goods_id, goods_type_r = 0 }: Order): number {
  // Packs and special courses have their numbers shifted: pack 3 gets cover 63, a special course
  // with goods_type_r 2 gets 8, and one without it gets 6.
  if (goods_type === Goods.pack) return goods_id + 60;
  if (goods_type === Goods.special) return goods_type_r + 6;
  return goods_id;
}

function termOf({ goods_type, days }: Order): string {
  if (goods_type !== Goods.membership) return '永久有效';
  // Missing or zero days stand for the full term.
  return days ? `${days}天` : '12个月';
}

/**
 * pay_price is sent as 0 unless the order is paid.
 */
const purchase = ({ address }: Call, order: Order) => ({
  thumb: address(`/media/cover/${sceneOf(order)}.png`),
  pay_price: order.state === 'paid' ? order.pay_price : 0,
  pay_type: order.isGranted ? 3 : 1,
  goods_type: order.goods_type,
  goods_id: order.goods_id,
  goods_type_r: order.goods_type_r,
});

/**
 * The order is part of the form: signUp reads the fields by place, and signupForm finds the stored
 * values by the same index.
 */
const ASKED = [
  ['name', '学员姓名'],
  ['phone', '联系电话'],
  ['receiver_location', '所在地区'],
  ['receiver_loc_code', '地区编码'],
  ['address', '详细地址'],
] as const;

/** What was sent for the class of each order. */
const signups = perAccount(() => new Map<number, string[]>());

const signupForm = (values: string[] = []): ClassSignupForm => ({
  list: ASKED.map(([key, name], place) => ({ key, name, value: values[place] ?? '' })),
  add_note: '请填写报名信息，教材将寄往该地址',
  up_note: '报名信息已提交，如需修改请联系班主任',
});

function signUp(call: Call) {
  const order = ordersOf(call).find(({ id }) => id === call.number('id_str'));
  if (!order) throw new Refusal('订单不存在');
  call.number('cp_class_id');
  for (const note of ['add_note', 'up_note']) call.text(`form_json[${note}]`);
  // Each row must carry the key and name of its place. A wrong one throws before the values are
  // stored, so an earlier sign-up stays as it was; a complete form replaces it.
  const values = ASKED.map(([key, name], place) => {
    if (call.text(`${place}[key]`) !== key || call.text(`${place}[name]`) !== name)
      throw new Refusal('报名信息有误');
    return call.text(`${place}[value]`);
  });
  signups(call.account).set(order.id, values);
  return {};
}

/** Recharges are no purchases of goods, and consultations have a list of their own. */
const ordersOf = ({ account }: Call) =>
  purseOf(account).orders.filter(
    ({ goods_type }) => goods_type !== Goods.coins && goods_type !== Goods.consultation,
  );

function detail(call: Call): PurchasedOrderDetail {
  const id = call.number('id');
  const order = ordersOf(call).find((own) => own.id === id);
  if (!order) throw new Refusal('订单不存在');
  const isPaid = order.state === 'paid';
  // Spreading false adds nothing, so the post fields are absent unless the order is paid and of
  // the type in question.
  return {
    ...purchase(call, order),
    goods_name: order.goods_name,
    goods_term: termOf(order),
    goods_price: order.goods_price,
    complete_time: order.complete_time,
    help_url: order.goods_type === Goods.special ? call.address('/h5/#/contract') : '',
    pay_id_str: String(order.id),
    ...(isPaid &&
      order.goods_type === Goods.membership && {
        // The camp comes with a gift pack.
        post_status: order.goods_id === 1000 ? 1 : 0,
        prime_key_id: order.id,
        post_detail: giftAddresses(call.account).get(order.id),
      }),
    ...(isPaid &&
      order.goods_type === Goods.special && {
        post_detail: signupForm(signups(call.account).get(id)),
      }),
  };
}

export const replies: Replies = {
  '/pay/v1/purchased_orders': (call): PurchasedOrders => ({
    list: ordersOf(call).map((order) => ({
      ...purchase(call, order),
      id: order.id,
      name: order.goods_name,
      status_str: STATES[order.state],
      create_time: order.create_time,
    })),
  }),
  '/pay/v1/purchased_order_detail': detail,
  '/course_pack/v2/specialOrderPostInfo?methodGet=get': (call) => {
    call.number('cp_class_id');
    // Called without values, so every field of the form is empty.
    return signupForm();
  },
  '/course_pack/v2/specialOrderPostSub': signUp,
};
