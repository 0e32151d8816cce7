/*
 * Derives nearly everything about a lecture from its plan: start, status, sale mode, kind and
 * length follow from the id and age, while reservations are kept per account and purchases are
 * asked of the bank. Small helpers work these out and feed four record shapes, of which
 * liveLecture builds on lectureEntry. The replies find lectures, refuse what is not allowed, and
 * answer with such records, a playlist, an order or a reservation.
 */
import dayjs from 'dayjs';

import type { LivePosters } from '@/common/share/LivePosterPopup';
import { MembershipLevel } from '@/core/types';
import type {
  BuyLiveData,
  LectureEntry,
  LectureStatus,
  LiveKind,
  LiveLecture,
  LiveListData,
  PreviewLecture,
  RelatedLecture,
  Reservation,
} from '@/page/live/records';

import { type Account, perAccount } from '../accounts';
import { couponOf, couponsFor, Goods, owns, placeOrder, purseOf, vipOf } from '../bank';
import { type LecturePlan, LECTURES } from '../content/lectures';
import { lecturerOf } from '../content/people';
import { type Call, Fault, Refusal, type Replies, Stream } from '../frame';
import { playlist, QUALITIES } from '../media/stream';
import { materialFor } from './material';

/**
 * Lecture ids by account. The reserve reply adds to the set, statusOf reads it for lectures 2 to
 * 7, and messages.ts makes notices from it.
 */
export const reserved = perAccount(() => new Set<number>());

const DAY = 86_400;
const started = Math.floor(Date.now() / 1000 / 3600) * 3600;
/**
 * setHours gives milliseconds, the start times are in seconds. startOf adds days to this: lecture
 * 3 starts 3 - 1 = 2 evenings later, lecture 8 gets (7 - 8) * 3 = -3 days.
 */
const evening = new Date().setHours(20, 0, 0, 0) / 1000;

/** The first lecture is live when the service starts, six follow evening by evening, the others are over. */
export const startOf = ({ id }: LecturePlan) =>
  id === 1 ? started : evening + (id <= 7 ? id - 1 : (7 - id) * 3) * DAY;

/**
 * Goes by the id and not by the clock. The limits 1 and 7 are those of startOf, and kindOf uses 7
 * as well, so a change must reach all three.
 */
function statusOf(lecture: LecturePlan, account: Account): LectureStatus {
  if (lecture.id === 1) return 2;
  if (lecture.id > 7) return 3;
  return reserved(account).has(lecture.id) ? 4 : 1;
}

/** Every third lecture is for camp members only, and one of them is open to all for now. */
const saleOf = ({ id }: LecturePlan) => ({ mode: id % 3 === 0 ? 1 : 0, open: id === 6 });

export const whenText = (time: number) => dayjs.unix(time).format('M月D日 HH:mm');

/** 1 by the founder of the service, 2 by another expert. */
const typeOf = ({ lecturer }: LecturePlan) => (lecturer === 1 ? 1 : 2);

export const previewLectures = (call: Call): PreviewLecture[] =>
  LECTURES.slice(0, 4).map((lecture) => ({
    id: lecture.id,
    name: lecture.name,
    status: statusOf(lecture, call.account),
    type: typeOf(lecture),
    sell_mode: saleOf(lecture).mode,
    temporary: saleOf(lecture).open,
    age_group: lecture.age,
    ahchor_name: lecturerOf(lecture.lecturer).name,
    anchor_head_portrai: call.address(`/media/avatar/${lecture.lecturer}.png`),
    start_time: whenText(startOf(lecture)),
  }));

/**
 * liveLecture spreads this record, so a field added here is sent there too.
 */
export const lectureEntry = (call: Call, lecture: LecturePlan): LectureEntry => ({
  id: lecture.id,
  name: lecture.name,
  img: call.address(`/media/lecture/${lecture.id}.png`),
  status: statusOf(lecture, call.account),
  type: typeOf(lecture),
  sell_mode: saleOf(lecture).mode,
  temporary: saleOf(lecture).open,
  age_group: lecture.age,
  ahchor_name: lecturerOf(lecture.lecturer).name,
});

export const relatedLecture = (call: Call, lecture: LecturePlan): RelatedLecture => ({
  id: lecture.id,
  name: lecture.name,
  img: call.address(`/media/lecture/${lecture.id}.png`),
  age_group: lecture.age,
  temporary: saleOf(lecture).open,
  a_nm: lecturerOf(lecture.lecturer).name,
  t_st: startOf(lecture),
  s_md: saleOf(lecture).mode,
  stu: statusOf(lecture, call.account),
});

/** All lectures: first those of the same categories, and of these the ones for that age. */
export function lecturesLike(categories: string[], age: 1 | 2): LecturePlan[] {
  // From 0 to 3. The category weighs 2 and the age 1, so a lecture of a wanted category for the
  // other age (2) still comes before one that fits only the age (1). A lecture without an age
  // suits both.
  const fit = (lecture: LecturePlan) =>
    2 * Number(categories.includes(lecture.category)) + Number(!lecture.age || lecture.age === age);
  // toSorted leaves LECTURES untouched, and equal scores keep its order.
  return LECTURES.toSorted((one, other) => fit(other) - fit(one));
}

/** The kinds of lectures, in the order of the list. */
const KINDS: LiveKind[] = [
  { id: 11, name: '近期直播' },
  { id: 12, name: '幼儿成长' },
  { id: 13, name: '学龄陪伴' },
  { id: 14, name: '家庭关系' },
];

/**
 * The id goes first: lecture 5 is of kind 11 whatever its age, lecture 9 with age 2 would be of
 * kind 13. Each lecture gets exactly one kind, so the unpaged list has no doubles.
 */
const kindOf = ({ id, age }: LecturePlan) => (id <= 7 ? 11 : age === 1 ? 12 : age === 2 ? 13 : 14);

const TRIAL_SECONDS = 120;

function lectureOf(id: number): LecturePlan {
  const lecture = LECTURES.find((plan) => plan.id === id);
  if (!lecture) throw new Refusal('讲座不存在');
  return lecture;
}

const mayWatch = (account: Account, lecture: LecturePlan) =>
  vipOf(account) === MembershipLevel.camp || owns(account, Goods.lecture, lecture.id);

/**
 * In seconds, from 3,000 to 4,320 in steps of 120: lecture 5 lasts 3,600, lecture 12 is back at
 * 3,000.
 */
const lengthOf = ({ id }: LecturePlan) => 3_000 + (id % 12) * 120;

/**
 * Some fields vary with the id. Both tests for multiples of 5 must stay alike, so that has_content
 * is -1 exactly when live_content is left out.
 */
export const liveLecture = (call: Call, lecture: LecturePlan): LiveLecture => {
  const { id, name } = lecture;
  const { intro, ...lecturer } = lecturerOf(lecture.lecturer);
  return {
    ...lectureEntry(call, lecture),
    type: typeOf(lecture),
    kind_id: kindOf(lecture),
    time_start: whenText(startOf(lecture)),
    is_vip: mayWatch(call.account, lecture),
    review_status: id % 4 === 0 ? 0 : 1,
    address: call.address(`/wap/live?id=${id}`),
    video: { defi: QUALITIES, size: Math.ceil(lengthOf(lecture) / 10) },
    detail_desc:
      id % 2 === 1
        ? `<p>${lecturer.name}，${lecturer.title}。${intro}</p><p>这一场，我们只聊<strong>《${name}》</strong>。没有大道理，只有可以马上试的方法。</p><p>听完以后，从家里最近的一件小事开始试试。</p>`
        : '',
    point: ['看见孩子和父母各自的需要', '从家里的一件小事开始试试', '不顺利的时候，怎样重新开始'],
    has_content: id % 5 === 0 ? -1 : 1,
    live_content: id % 5 === 0 ? undefined : materialFor(call, lecture),
  };
};

function lectureList(call: Call): LiveListData {
  const { account } = call;
  const user = { name: account.nick, avatar: call.avatar(), vip: vipOf(account) };
  const schedule = call.address('/wap/schedule?from=lectures');
  const about = { user, point: [], schedule };
  if (call.optional('condition') === 'delete_pagination') {
    call.number('kind_id');
    const inOrder = KINDS.flatMap((one) => LECTURES.filter((plan) => kindOf(plan) === one.id));
    return { ...about, list: inOrder.map((lecture) => liveLecture(call, lecture)) };
  }
  if (call.number('status') !== 1) throw new Fault('only ended lectures come page by page');
  const type = call.number('type');
  // The request calls ended lectures status 1, statusOf calls them 3. Filtering comes before
  // pageOf, so a page is cut from matching lectures only.
  const ended = LECTURES.filter(
    (lecture) => statusOf(lecture, account) === 3 && typeOf(lecture) === type,
  );
  return { ...about, list: call.pageOf(ended).map((lecture) => liveLecture(call, lecture)) };
}

/** The HLS list of a recording: the whole of it or, as scene 9999, the trial. */
function stream(call: Call): Stream {
  const lecture = lectureOf(call.number('live_id'));
  const scene = call.number('scene_id');
  if (scene !== 0 && scene !== 9999) throw new Fault(`there is no scene ${scene}`);
  if (!QUALITIES.some(({ id }) => id === call.text('defi')))
    throw new Fault(`there is no quality "${call.text('defi')}"`);
  // Refused only when the whole recording is asked for and the lecture is restricted, not open and
  // not the account's to watch. Lecture 3 needs the camp or a purchase, lecture 6 is open, and
  // scene 9999 passes this check for every lecture.
  const { mode, open } = saleOf(lecture);
  if (!scene && mode && !open && !mayWatch(call.account, lecture))
    throw new Refusal('本场直播为陪跑营专享');
  const seconds = scene ? TRIAL_SECONDS : lengthOf(lecture);
  return new Stream('application/vnd.apple.mpegurl', playlist(seconds, call.address));
}

const PRICE = 9_900;

/**
 * One path serves two steps: action info only quotes price, coupons and balance, any other action
 * places the order.
 */
function buyLecture(call: Call) {
  const { account } = call;
  const lecture = lectureOf(call.number('live_id'));
  if (call.text('action') === 'info')
    return {
      live: { name: lecture.name, chapter: whenText(startOf(lecture)), price: PRICE },
      coupon: couponsFor(account, PRICE),
      pay_list: [{ type: 'balance', price: purseOf(account).balance }],
      goods_vip_month: 98_000,
    } satisfies BuyLiveData;
  const coupon = couponOf(account, call.text('coupon_id'));
  // The price goes into coins, hence pay_price 0. A coupon of 2,000 leaves 7,900 coins, and one
  // above 9,900 leaves 0 instead of a negative amount. The type and id given here are the ones
  // mayWatch asks owns about.
  placeOrder(account, {
    goods_type: Goods.lecture,
    goods_id: lecture.id,
    goods_name: lecture.name,
    goods_price: PRICE,
    pay_price: 0,
    coupon,
    coins: Math.max(0, PRICE - (coupon?.deduction_price ?? 0)),
  });
  return {};
}

export const replies: Replies = {
  '/live/v1/kinds': () => ({ list: KINDS }),
  '/live/v1/list': lectureList,
  '/live/live_detail_v2': (call) => liveLecture(call, lectureOf(call.number('id'))),
  '/res/livem3u8?methodGet=get': stream,
  '/wallet/buylive': buyLecture,

  '/live/reserve_v2': (call): Reservation => {
    const lecture = LECTURES.find(({ id }) => id === call.number('id'));
    if (!lecture || statusOf(lecture, call.account) === 3) throw new Refusal('该讲座不能预约');
    const sale = saleOf(lecture);
    if (sale.mode && !sale.open && vipOf(call.account) !== MembershipLevel.camp)
      throw new Refusal('本场直播为陪跑营专享');
    // Asked before the add, or the answer would be 1 every time. A first call returns 0, a
    // repeated one returns 1 and leaves the set as it was.
    const before = reserved(call.account).has(lecture.id);
    reserved(call.account).add(lecture.id);
    return { status: before ? 1 : 0 };
  },

  '/qrcode/share': (call): LivePosters => {
    const lecture = LECTURES.find(({ id }) => id === call.number('id'));
    if (call.text('type') !== 'live' || !lecture) throw new Refusal('分享内容不存在');
    return {
      imgs: [{ url: call.address(`/media/invitation/${lecture.id}.png`) }],
      invite_url: call.address('/wap/'),
      invite_params: `live=${lecture.id}&ut=${call.account.id}`,
    };
  },
};
