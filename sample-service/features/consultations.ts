/*
 * Serves the consultation pages: the filter and list of counsellors, their calendars, and the
 * orders for their hours. Bookings live in one array per account, which booking adds to and
 * deleting splices, so the handlers depend on getting the same array back on each call. The
 * calendar isn't stored: it is worked out from the clock, the counsellor's lecturer number and the
 * account's own bookings, and an order is checked against that same calculation. Unpaid orders
 * expire when their details are put together, as nothing here runs on a timer.
 */
import { Paid, Pattern, patternText } from '@/page/consult/codes';
import type {
  Booking,
  ConsultantProfile,
  ConsultantRecord,
  ConsultDate,
  ConsultOption,
  ConsultOrderDetail,
  ConsultTop,
} from '@/page/consult/records';

import { type Account, perAccount } from '../accounts';
import { cancelOrder, Goods, type Order, placeOrder } from '../bank';
import {
  CHILD_AGES,
  COUNSELLORS,
  type CounsellorPlan,
  LEVELS,
  PATTERNS,
  ROOM,
  WORRIES,
} from '../content/counsellors';
import { lecturerOf } from '../content/people';
import { type Call, Fault, Refusal, type Replies } from '../frame';

const DAY = 86_400;
const DAYS = 14;
const WINDOW = 1_800;
const HOURS = [9, 10, 14, 16, 19, 20];
const PERIODS = ['上午', '下午', '晚上'];
/** Beijing is ahead of Greenwich by so much. */
const AHEAD = 8 * 3600;

const now = () => Math.floor(Date.now() / 1000);
/**
 * Midnight in Beijing as Unix seconds, 0 being today and 1 tomorrow. Adding AHEAD before rounding
 * down and taking it off afterwards makes the day change at 00:00 in Beijing; without it the
 * change would come at 08:00 there.
 */
const dayAt = (place: number) => Math.floor((now() + AHEAD) / DAY + place) * DAY - AHEAD;
/**
 * The date is shifted, so only its UTC getters may be read; they then show Beijing's calendar
 * whatever the server's time zone is.
 */
const asDate = (day: number) => new Date((day + AHEAD) * 1000);
const two = (number: number) => String(number).padStart(2, '0');
/**
 * The result is a place in PERIODS counted from 1: hour 9 gives 1, 14 gives 2 and 19 gives 3.
 */
const periodOf = (hour: number) => (hour < 12 ? 1 : hour < 18 ? 2 : 3);
/**
 * A slot's id is its start in Unix seconds, so the id that a client sends back can be kept as the
 * time of the booking.
 */
const timeID = (day: number, hour: number) => day + hour * 3600;

type Booked = {
  order: Order;
  plan: CounsellorPlan;
  /** When it begins. */
  time: number;
  pattern: number;
  kind: number;
  /** How far the counsellor is with it, and the questionnaire of the parent. */
  accepted: number;
  /**
   * 0 means that there is none, which `detail` reports as a `q_status` of -1.
   */
  questionnaire: number;
};

/** Who has been here for more than a week has one consultation ahead and one behind. */
const bookingsOf = perAccount(({ id, phone, kind }: Account): Booked[] => {
  if (!phone || kind.days < 7) return [];
  const known = (place: number, days: number, hour: number, accepted: number): Booked => {
    const plan = COUNSELLORS[place]!;
    const { price } = LEVELS[plan.level - 1]!;
    // The first was ordered 4 days ago, the second 6 days and 7,000 seconds ago.
    const create_time = now() - (4 + place * 2) * DAY - place * 7_000;
    return {
      order: {
        id: id * 10 + 7 + place,
        goods_type: Goods.consultation,
        goods_id: place + 1,
        goods_name: '家庭咨询',
        goods_price: price,
        pay_price: price,
        state: 'paid',
        create_time,
        complete_time: create_time + 30,
      },
      plan,
      time: timeID(dayAt(days), hour),
      pattern: place ? Pattern.video : Pattern.face,
      kind: 2,
      accepted,
      questionnaire: 12 + place,
    };
  };
  // One is three days ahead at 19:00, the other was two days ago at 20:00 and counts as done.
  return [known(0, 3, 19, 0), known(1, -2, 20, 1)];
});

const priceOf = ({ level }: CounsellorPlan) => LEVELS[level - 1]!.price;

function planOf(id: number): CounsellorPlan {
  const plan = COUNSELLORS[id - 1];
  if (!plan) throw new Refusal('咨询师不存在');
  return plan;
}

/** What isn't paid within half an hour is cancelled. */
function expire({ order }: Booked): void {
  // At exactly 1,800 seconds the order is cancelled, the same moment at which `p_duration` in
  // `detail` reaches 0.
  if (order.state === 'open' && now() - order.create_time >= WINDOW) cancelOrder(order);
}

/**
 * Two days of work are followed by one off, shifted by the lecturer number. On day 20,000 since
 * 1970 lecturer 1 is off, as 20,001 divides by 3, while lecturer 2 works.
 */
const worksOn = (plan: CounsellorPlan, day: number) =>
  (Math.floor((day + AHEAD) / DAY) + plan.lecturer) % 3 !== 0;
/**
 * Odd lecturer numbers get 9, 14 and 19 o'clock, even ones 10, 16 and 20.
 */
const hoursOf = (plan: CounsellorPlan) => HOURS.filter((_, place) => (place + plan.lecturer) % 2);

function daysOf({ account }: Call, plan: CounsellorPlan): ConsultDate[] {
  // Plans are compared by identity, so a booking has to hold the very object from COUNSELLORS. An
  // open order doesn't take its slot yet.
  const taken = bookingsOf(account).filter(
    (one) => one.plan === plan && ['processing', 'paid'].includes(one.order.state),
  );
  // The calendar starts tomorrow; today can't be booked.
  return Array.from({ length: DAYS }, (_, place) => dayAt(place + 1)).map((day) => {
    const list = hoursOf(plan).map((hour) => {
      const id = timeID(day, hour);
      const isFree = worksOn(plan, day) && !taken.some(({ time }) => time === id);
      return {
        id,
        status: isFree ? -1 : 0,
        s_time: `${two(hour)}:00`,
        e_time: `${two(hour)}:50`,
        duration: 50,
      };
    });
    return { ...dated(day), num: list.filter(({ status }) => status === -1).length, list };
  });
}

const dated = (day: number) => {
  const date = asDate(day);
  const name = `${two(date.getUTCMonth() + 1)}.${two(date.getUTCDate())}`;
  return { id: day, name, weekday: date.getUTCDay() };
};

/**
 * The id is the place in COUNSELLORS plus 1, which `planOf` turns back into the plan.
 */
function counsellor(call: Call, plan: CounsellorPlan): ConsultantRecord {
  const { name } = lecturerOf(plan.lecturer);
  return {
    id: COUNSELLORS.indexOf(plan) + 1,
    name,
    avatar: call.address(`/media/avatar/${plan.lecturer}.png`),
    level: plan.level,
    level_name: LEVELS[plan.level - 1]!.name.slice(0, 2),
    level_price: priceOf(plan),
    pattern: plan.pattern,
    pattern_name: PATTERNS[plan.pattern - 1]!,
    loc_name: plan.pattern === Pattern.video ? '' : '北京',
    certificate_name: plan.certificates,
    tag_name: plan.worries.map((worry) => WORRIES[worry - 1]!),
  };
}

function profile(call: Call): ConsultantProfile {
  const plan = planOf(call.number('consult_id'));
  const { intro } = lecturerOf(plan.lecturer);
  return {
    info: {
      ...counsellor(call, plan),
      training_name: plan.trainings,
      introduction: `<p>${intro}</p><p>${plan.about}</p>`,
      profile_img: call.address(`/media/portrait/${plan.lecturer}.png`),
    },
    date: daysOf(call, plan),
    pay: { method: ['weixin', 'alipay'] },
  };
}

/** The ids that a group of the filter was asked with; none for any. */
function wanted(call: Call, name: string): number[] {
  const text = call.text(name);
  return text === '' || text === '-1' ? [] : text.split(',').map(Number);
}

function list(call: Call): { list: ConsultantRecord[] } {
  // The names must stay in the order of the variables on the left, since they are matched by place
  // alone.
  const [ages, worries, levels, patterns, dates, periods] = [
    ...['age', 'tag', 'level', 'pattern', 'date', 'period'].map((name) => wanted(call, name)),
  ] as [number[], number[], number[], number[], number[], number[]];
  // Within a group one common id is enough, and an empty group lets everybody through; the groups
  // themselves must all fit.
  const fits = (ids: number[], own: number[]) => !ids.length || ids.some((id) => own.includes(id));
  const found = COUNSELLORS.filter(
    (plan) =>
      fits(ages, plan.ages) &&
      fits(worries, plan.worries) &&
      fits(levels, [plan.level]) &&
      fits(patterns, plan.pattern === 3 ? [1, 2, 3] : [plan.pattern]) &&
      fits(periods, hoursOf(plan).map(periodOf)) &&
      (!dates.length || dates.some((day) => worksOn(plan, day))),
  );
  return { list: call.pageOf(found).map((plan) => counsellor(call, plan)) };
}

const options = (names: readonly string[]): ConsultOption[] =>
  names.map((name, place) => ({ id: place + 1, name }));

/**
 * Works back from the start to its Beijing midnight. The hour comes out whole because slots begin
 * on the hour: 68,400 seconds after midnight is 19, shown as 19:00 to 19:50.
 */
const whenOf = ({ time }: Booked) => {
  const day = Math.floor((time + AHEAD) / DAY) * DAY - AHEAD;
  const date = asDate(day);
  const hour = two((time - day) / 3600);
  return {
    date: `${date.getUTCFullYear()}.${two(date.getUTCMonth() + 1)}.${two(date.getUTCDate())}`,
    s_time: `${hour}:00`,
    e_time: `${hour}:50`,
  };
};

/**
 * Prices are kept in thousandths of a yuan, hence the division by 1,000. A date is marked -1 when
 * at least one counsellor works then, whether or not hours are left.
 */
const top = (call: Call): ConsultTop => ({
  option: {
    age: options(CHILD_AGES),
    tag: options(WORRIES),
    level: LEVELS.map(({ price }, place) => ({
      id: place + 1,
      name: `${price / 1000}元`,
    })),
    pattern: [2, 1, 3].map((id) => ({ id, name: PATTERNS[id - 1]! })),
    period: options(PERIODS),
    date: Array.from({ length: DAYS }, (_, place) => ({
      ...dated(dayAt(place + 1)),
      status: COUNSELLORS.some((plan) => worksOn(plan, dayAt(place + 1))) ? -1 : 0,
    })),
  },
  booking: bookingsOf(call.account)
    .filter(({ order, accepted }) => order.state === 'paid' && accepted !== 1)
    .map((booked): Booking => {
      const { id, c_name, c_avatar, c_level, pattern, q_id, q_status } = detail(call, booked);
      const { date, s_time, e_time } = whenOf(booked);
      const date_format = `${date} ${s_time}-${e_time}`;
      return { id, c_name, c_avatar, c_level, pattern, q_id, q_status, date_format };
    }),
});

const STATES = {
  open: Paid.unpaid,
  processing: Paid.unpaid,
  paid: Paid.paid,
  canceled: Paid.cancelled,
};

/**
 * Expiry comes first, so that the state read below is the one after a cancellation. A finished
 * consultation shows as done instead of paid. An open order made 600 seconds ago has 1,200 left in
 * `p_duration`.
 */
function detail(call: Call, booked: Booked): ConsultOrderDetail {
  expire(booked);
  const { order, plan, pattern, accepted, questionnaire } = booked;
  const { name, avatar, level_name } = counsellor(call, plan);
  return {
    id: order.id,
    c_name: name,
    c_avatar: avatar,
    c_level: plan.level,
    c_level_name: level_name,
    pattern,
    pattern_name: patternText(pattern),
    ...whenOf(booked),
    create_time: order.create_time,
    duration: 50,
    amount: order.goods_price,
    p_amount: order.pay_price,
    p_status: accepted === 1 ? Paid.done : STATES[order.state],
    p_kind: booked.kind,
    p_duration: Math.max(0, order.create_time + WINDOW - now()),
    z_status: accepted,
    z_address: pattern === Pattern.face ? ROOM : '',
    q_id: questionnaire,
    q_status: questionnaire ? 0 : -1,
  };
}

function book(call: Call) {
  call.text('ex_code');
  const plan = planOf(call.number('consultant_id'));
  const time = call.number('time_id');
  const slots = daysOf(call, plan).flatMap((day) => day.list ?? []);
  // Looking the time up in a fresh calendar covers everything at once: the range of days, the
  // counsellor's hours, days off and slots the account already holds.
  if (!slots.some(({ id, status }) => id === time && status === -1))
    throw new Refusal('该时段已被预约，请重新选择');
  const pattern = call.number('pattern');
  if (plan.pattern !== Pattern.both && pattern !== plan.pattern)
    throw new Fault('the counsellor doesn’t meet parents in this way');
  const price = priceOf(plan);
  // The client sends whole yuan: 600 matches a price of 600,000. A differing amount stops the
  // order before it is placed.
  if (call.number('amount') * 1000 !== price) throw new Refusal('价格已更新，请重新下单');
  const order = placeOrder(call.account, {
    goods_type: Goods.consultation,
    goods_id: COUNSELLORS.indexOf(plan) + 1,
    goods_name: '家庭咨询',
    goods_price: price,
    pay_price: price,
  });
  const kind = call.number('pay_type');
  // The newest booking goes first, which is the order that the list of orders is answered in.
  bookingsOf(call.account).unshift({
    ...{ order, plan, time, pattern, kind },
    accepted: -1,
    questionnaire: 0,
  });
  return { result: { order_id: order.id } };
}

/**
 * Searches the caller's own bookings only, so the order number of another account is refused like
 * an unknown one.
 */
function bookedAs(call: Call): Booked {
  const id = call.number('order_id');
  const found = bookingsOf(call.account).find(({ order }) => order.id === id);
  if (!found) throw new Refusal('订单不存在');
  return found;
}

function change(call: Call) {
  const booked = bookedAs(call);
  const { order } = booked;
  const isDeleted = call.number('action') === 2;
  // Action 2 deletes and needs a cancelled order; any other action cancels and needs an open one.
  // An open order therefore has to be cancelled before it can be deleted, and a paid one allows
  // neither.
  if (order.state !== (isDeleted ? 'canceled' : 'open')) throw new Refusal('订单状态已更新');
  if (!isDeleted) cancelOrder(order);
  else bookingsOf(call.account).splice(bookingsOf(call.account).indexOf(booked), 1);
  return {};
}

const assistant = ({ address }: Call) => address('/media/qr/assistant.png?text=assistant');

export const replies: Replies = {
  '/consult/v1/top': top,
  '/consult/v1/list': list,
  '/consult/v1/detail': profile,
  '/consult/v1/orderSub': book,
  '/consult/v1/order': (call) => ({
    list: call.pageOf(bookingsOf(call.account)).map((booked) => detail(call, booked)),
  }),
  '/consult/v1/orderDetail': (call) => ({
    info: detail(call, bookedAs(call)),
    wx_img: assistant(call),
  }),
  '/consult/v1/orderUp': change,
  '/consult/v1/help': (call) => ({ result: { wx_img: assistant(call) } }),
};
