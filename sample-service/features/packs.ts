/*
 * Answers requests about course packs: the page of a single pack, its purchase and the picture
 * data for sharing it. The three handlers start from `cp_id`, which `packOf` turns into a plan or
 * refuses. What an account may open depends on purchases and membership in `../bank`, and its
 * progress on the learning status from `./course`. The entry and lesson builders are exported, so
 * that packs and lessons listed elsewhere can have the same shape.
 */
import type { CoursePackLesson } from '@/common/util/lessonPlan';
import type { CoursePackDetail, CoursePackRecord, CoursePackShareInfo } from '@/page/pack/records';

import type { Account } from '../accounts';
import {
  couponOf,
  couponsFor,
  Goods,
  isMember,
  owns,
  payString,
  placeOrder,
  purseOf,
  vipOf,
} from '../bank';
import { ALL_PACKS } from '../content/memberPacks';
import { coursesOfPack, learnersOf, type PackPlan, PACKS, priceFor } from '../content/packs';
import { type Call, Refusal, type Replies } from '../frame';
import { courseEntry, courseOf, learnStatus, totalLength } from './course';

/**
 * Throws instead of returning undefined, so the handlers can use the plan without a check of their
 * own.
 */
function packOf(id: number): PackPlan {
  const pack = ALL_PACKS.find((plan) => plan.id === id);
  if (!pack) throw new Refusal('专栏不存在');
  return pack;
}

/**
 * Membership doesn't count here, unlike in `isOpenPack`. `buy` relies on that difference to refuse
 * only a second purchase.
 */
export const hasBought = (account: Account, { id }: PackPlan) => owns(account, Goods.pack, id);

/** Whether a pack was bought, or comes with the membership. */
export const isOpenPack = (account: Account, pack: PackPlan) =>
  hasBought(account, pack) || (isMember(account) && !priceFor(vipOf(account), pack));

/** What a pack is in lists of packs, too. */
export const packEntry = (call: Call, pack: PackPlan) => ({
  id: pack.id,
  name: pack.name,
  desc: pack.desc,
  banner: call.address(`/media/upright/${pack.id + 60}.png`),
  is_public: 1,
  chapter_num: coursesOfPack(pack).length,
  buy_num: learnersOf(pack),
  price: pack.price,
  vip_price: pack.vipPrice,
});

/** A course as a lesson of something bigger, whose first one can be tried by who hasn't got it. */
export function courseLesson(call: Call, id: number, place: number): CoursePackLesson {
  const course = courseOf(id);
  const { name, time_desc, stats_learned } = courseEntry(call, course);
  const status = learnStatus(call.account, course);
  // A `place` of 0 gives `is_trial` 0, which marks the lesson that can be tried; other numbers
  // give 1. Status 3 is above 1 too, so a finished lesson also counts as started.
  return {
    sub_id: id,
    type: 1,
    link: '',
    desc: name,
    time_desc,
    duration: totalLength(course),
    stats_learned: Number(stats_learned),
    start_learn: status > 1,
    done: status === 3,
    is_trial: place ? 1 : 0,
  };
}

/**
 * Stands in the same list as the lessons but has no course behind it, hence `sub_id` 0 and a link
 * to a page. With `is_trial` 1 it isn't offered for trying.
 */
const homework = (name: string): CoursePackLesson => ({
  sub_id: 0,
  type: 3,
  link: 'pages/homework/homework',
  desc: name,
  stats_learned: 0,
  start_learn: false,
  done: false,
  is_trial: 1,
});

function detail(call: Call): CoursePackDetail {
  const { account } = call;
  const pack = packOf(call.number('cp_id'));
  const is_buy = hasBought(account, pack);
  const isOpen = isOpenPack(account, pack);
  const learned = coursesOfPack(pack).filter((course) => learnStatus(account, course) === 3);
  // For pack 3 the second part gets id 31, so ids stay distinct while no pack has more than ten
  // parts. For a closed pack `index + place` is 0 just for the first course of the first part; the
  // first course of the second part already gets 1. An open pack passes 1 throughout, as nothing
  // there needs a trial.
  const parts = pack.parts.map(([part_name, courses, task], index) => ({
    part_id: pack.id * 10 + index,
    part_name,
    lock: 0,
    list: [
      ...courses.map((id, place) => courseLesson(call, id, isOpen ? 1 : index + place)),
      ...(task ? [homework(task)] : []),
    ],
  }));
  // `learned_num` counts courses with status 3 alone, so one that was merely started doesn't add
  // to it. `is_hot` follows from the id: pack 4 gets 1 and pack 5 gets 0.
  const course_pack: CoursePackRecord = {
    ...packEntry(call, pack),
    age_group: pack.age,
    course_vip_price: pack.courseVipPrice,
    is_vip_free: pack.isForMembers ? 1 : 0,
    is_part: parts.length > 1 ? 1 : 0,
    thumbs: [1, 2].map((page) => call.address(`/media/pack/${pack.id}-${page}.png`)),
    banner_detail: call.address(`/media/wide/${pack.id + 60}.png`),
    now_c_num: coursesOfPack(pack).length,
    learned_num: learned.length,
    is_hot: pack.id % 2 ? 0 : 1,
  };
  // The shape of `courses` varies: a list of parts if there are several, otherwise the bare
  // lessons of the single part. `is_part` tells the client which it got. A member who has the pack
  // for free gets `is_buy` false but `is_authority` true.
  return {
    course_pack,
    courses: parts.length > 1 ? parts : parts[0]!.list,
    is_vip: isMember(account),
    is_buy,
    is_authority: isOpen,
    user_info: { vip: vipOf(account) },
    coupon: couponsFor(account),
    balance: purseOf(account).balance,
    wap_pay: { show: false, pay_url: '' },
  };
}

/**
 * The refusals in this function come before `placeOrder`, so a purchase turned down here leaves no
 * order behind.
 */
function buy(call: Call) {
  const { account } = call;
  const pack = packOf(call.number('cp_id'));
  const pay_type = call.text('pay_type');
  if (hasBought(account, pack)) throw new Refusal('您已购买过该专栏');
  const coupon = couponOf(account, call.text('coupon_id'));
  const price = priceFor(vipOf(account), pack);
  // The coupon's condition is held against the price at this account's membership level, not the
  // list price.
  if (coupon && coupon.deduction_condition > price) throw new Refusal('优惠券不满足使用条件');
  // With a price of 100, a coupon of 30 and a balance of 50, `rest` is 70, `coins` 50 and the
  // order's `pay_price` 20. A coupon worth more than the price brings `rest` to 0, not below.
  const rest = Math.max(0, price - (coupon?.deduction_price ?? 0));
  const coins = Math.min(rest, purseOf(account).balance);
  // A way to pay is needed only if the balance leaves something open.
  if (!pay_type && rest > coins) throw new Refusal('请选择支付方式');
  const order = placeOrder(account, {
    goods_type: Goods.pack,
    goods_id: pack.id,
    goods_name: pack.name,
    goods_price: pack.price,
    pay_price: rest - coins,
    coupon,
    coins,
  });
  // Depends on whether `pay_type` was sent, not on the amount left to pay.
  return pay_type ? { recharge_id: order.id, pay_str: payString(order, pay_type) } : {};
}

function share(call: Call): CoursePackShareInfo {
  const { account } = call;
  const { id } = packOf(call.number('cp_id'));
  // The address becomes a query value inside the QR address. Unencoded, its `&ut=` would be read
  // as a parameter of the outer address.
  const page = encodeURIComponent(call.address(`/wap/?pack=${id}&ut=${account.id}`));
  return {
    // The last pack has no posters of its own.
    img_list:
      id === PACKS.length
        ? []
        : [1, 2, 3].map((look) => ({ url: call.address(`/media/packPoster/${id}-${look}.png`) })),
    wx_qr_code: call.address(`/media/qr/pack.png?text=${page}`),
    is_blue: !!account.kind.referral,
    blue: { income: 58 },
  };
}

export const replies: Replies = {
  '/course_pack/detail': detail,
  '/wallet/buycoursepack': buy,
  '/newshare/coursepack': share,
};
