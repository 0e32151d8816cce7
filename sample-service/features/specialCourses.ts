import dayjs from 'dayjs';

import type { SpecialOrderParams } from '@/page/special/order/records';
import type { CourseClass, SpecialCourseRecord } from '@/page/special/records';

import { type Account, inDays } from '../accounts';
import { couponOf, couponsFor, Goods, type Order, placeOrder, ownedBy } from '../bank';
import { EXAM_SCORE, SPECIALS, type SpecialPlan } from '../content/specials';
import { type Call, Fault, Refusal, type Replies } from '../frame';

/** What they are called while they are ordered. */
const ORDER_KIND = 36;

export function specialOf(id: number): SpecialPlan {
  const course = SPECIALS.find((plan) => plan.id === id);
  if (!course) throw new Refusal('课程不存在');
  return course;
}

/** The order by which an account has joined a course; its `goods_id` is the class. */
export const joined = (account: Account, { id }: SpecialPlan): Order | undefined =>
  ownedBy(account, Goods.special).find(({ goods_type_r }) => goods_type_r === id);

export const isTrainedFor = (account: Account, training: number): boolean =>
  SPECIALS.some((plan) => plan.training === training && joined(account, plan));

/** The training that an account has joined, if any. */
export const trainingOf = (account: Account): SpecialPlan | undefined =>
  SPECIALS.find((plan) => plan.training && joined(account, plan));

/** When a class begins, as it is told today or was when somebody joined it. */
const beginOf = (place: number, toldAt = inDays(0)) =>
  dayjs.unix(toldAt).add(12 + place * 30, 'day');

/** When the class of an account began or will begin; the next one for who has joined none. */
export function beginFor(account: Account, plan: SpecialPlan): dayjs.Dayjs {
  const order = joined(account, plan);
  return order ? beginOf(plan.classes.indexOf(order.goods_id), order.create_time) : beginOf(0);
}

const dateText = (day: dayjs.Dayjs) => day.format('YYYY年M月D日');

const classOf = (call: Call, id: number, place: number): CourseClass => ({
  id,
  name: dateText(beginOf(place)),
  tips: place ? '名额充足' : '仅剩12席',
  city: ['杭州', '上海', '成都'][place % 3]!,
  qr_code_tc: call.address(`/media/qr/class.png?text=class-${id}`),
  qr_code_tc_desc: '扫码添加班主任，领取开课资料',
  url_e_contract: call.address('/h5/#/contract'),
});

/** The best coupon that the account has for it. */
const proposedCoupon = (account: Account, { price }: SpecialPlan) =>
  couponsFor(account, price * 1000).sort((one, other) => other.price - one.price)[0];

/** The result of the exam, which comes at the end of the class. */
export const scoreOf = (account: Account, plan: SpecialPlan): string | undefined =>
  beginFor(account, plan).add(8, 'week').isBefore(dayjs()) ? EXAM_SCORE : undefined;

export function specialCourse(call: Call, plan: SpecialPlan): SpecialCourseRecord {
  const { account, address } = call;
  const { id, training, isAtOnce, classes, title, sub_title, desc, price, price_value } = plan;
  const order = joined(account, plan);
  const score = scoreOf(account, plan);
  const picture = address(`/media/cover/${id + 6}.png`);
  return {
    ...{ id, title, sub_title, desc, price, price_value, buy_num: plan.buy_num },
    date_format: order || classes.length ? dateText(beginFor(account, plan)) : '',
    url_img: address(`/media/special/page-${id}.png`),
    url_imgs: [address(`/media/cover/${id + 7}.png`), address(`/media/cover/${id + 8}.png`)],
    url_img_list: address(`/media/special/${id}.png`),
    url_img_list_o: picture,
    url: address(`/wap/special?id=${id}`),
    chapter_num: plan.courses.length,
    button_status: order ? 3 : isAtOnce ? 1 : 2,
    button_name: order ? '去学习' : '立即报名',
    button_tips: order ? '' : '限时优惠',
    coupon: order ? undefined : proposedCoupon(account, plan),
    child: classes.map((one, place) => classOf(call, one, place)),
    class_fixed: isAtOnce ? -1 : 0,
    is_trial: id % 2,
    qr_code_zx: address('/media/qr/adviser.png?text=adviser'),
    qr_code_tc: order ? address(`/media/qr/class.png?text=class-${order.goods_id}`) : '',
    qr_code_tc_desc: '扫码添加班主任，领取开课资料',
    qr_code_tc_group_desc: '添加班主任',
    score: score ? `<div><font size="5">${score}分</font><br>恭喜通过考核</div>` : '',
    department_id: training ? 2 : 1,
    occupation_status: trainingOf(account)?.training ?? 0,
    goods_type: ORDER_KIND,
  };
}

function orderClass(call: Call) {
  const { account } = call;
  const id = call.number('goods_id');
  const plan = SPECIALS.find(({ classes }) => classes.includes(id));
  if (!plan) throw new Refusal('班期不存在');
  if (call.number('goods_type') !== ORDER_KIND)
    throw new Fault('goods_type is no special course’s');
  const coupon = couponOf(account, call.text('user_coupon_id'));
  const price = plan.price * 1000;
  const order = placeOrder(account, {
    goods_type: Goods.special,
    goods_id: id,
    goods_type_r: plan.id,
    goods_name: plan.title,
    goods_price: price,
    pay_price: Math.max(0, price - (coupon?.deduction_price ?? 0)),
    coupon,
  });
  return { order_id: order.id };
}

/** What a paid order leads to: trainings begin in their centres, other courses on their own pages. */
export function helpOf({ id, goods_id, goods_type_r }: Order): SpecialOrderParams {
  const { id: goods_type, training } = specialOf(goods_type_r!);
  return { order_id: id, goods_id, goods_type, redirect: training ? 20 + training : 10 };
}

export const replies: Replies = {
  '/course_pack/v2/specialCourseDetail?methodGet=get': (call) =>
    specialCourse(call, specialOf(call.number('id'))),
  '/global/pay/payOrd': orderClass,
};
