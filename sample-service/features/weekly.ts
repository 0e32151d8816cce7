/*
 * Runs the weekly sharing of a poster: the task of the week, the upload of a screenshot, the
 * record of past weeks and a shelf of goods. All of it hangs on the week number, counted from
 * `FIRST_WEEK`, which serves as the task's id and as the key of `screenshots`. An upload sets that
 * entry, and from then on the task and the record show the week with status 1. Earlier weeks are
 * not read from there but derived from the account's age and the posters in its history.
 */
import dayjs from 'dayjs';

import type { Goods, WeeklyShareInfo, WeeklyShareUpload, WeeklyTask } from '@/page/weekly/records';

import { type Account, perAccount } from '../accounts';
import { WEEK_POSTER } from '../content/rewards';
import { type Call, Refusal, type Replies } from '../frame';
import { deedsOf, learningDay } from '../history';
import { courseOf } from './course';

/**
 * A Monday, and it has to stay one: weeks change on this weekday, and `periodOf` takes it for the
 * first day.
 */
const FIRST_WEEK = dayjs('2025-01-06');

/** Everything that goes by weeks counts them alike. */
export const weekOf = (day: dayjs.Dayjs) => day.diff(FIRST_WEEK, 'week') + 1;
/**
 * Worked out anew at each call, so a service that runs past Sunday night moves on to the next
 * week.
 */
const thisWeek = () => weekOf(dayjs());

/**
 * The reverse of `weekOf`: week 2 begins one week after the first Monday and gives "01.13-01.19".
 */
function periodOf(week: number): string {
  const monday = FIRST_WEEK.add(week - 1, 'week');
  return `${monday.format('MM.DD')}-${monday.add(6, 'day').format('MM.DD')}`;
}

const nameOf = (week: number) => ({
  id: week,
  name: `第${week}期 周周分享`,
  activity_time: periodOf(week),
});

/** The screenshot of this week, which nobody here ever gets round to reviewing. */
const screenshots = perAccount(() => new Map<number, string>());

/** The weeks that an account has seen whole; a poster that wasn't approved had no time on it. */
function pastUploads(account: Account): WeeklyShareUpload[] {
  // Each poster's time is turned into its week number, to be compared with the weeks below.
  const approved = deedsOf(account, 'poster').map(({ time }) => weekOf(dayjs.unix(time)));
  // Only full weeks count: an account of 20 days gets two rows, last week first.
  return Array.from({ length: Math.floor(account.kind.days / 7) }, (_, place) => {
    const week = thisWeek() - place - 1;
    // Status 0 is an approved week, -2 one without an approved poster, which also gets a note with
    // the reason.
    const isApproved = approved.includes(week);
    return {
      ...nameOf(week),
      status: isApproved ? 0 : -2,
      time_create: dayjs()
        .subtract(place + 1, 'week')
        .format('YYYY-MM-DD 20:15'),
      notes: isApproved ? '' : '截图里看不到发布时间，请保留2小时后再截图',
    };
  });
}

function uploadsOf(account: Account): WeeklyShareUpload[] {
  const week = thisWeek();
  const past = pastUploads(account);
  // The row of this week stands in front of the past ones, which keeps the newest first, and is
  // left out until something was uploaded.
  if (!screenshots(account).has(week)) return past;
  return [{ ...nameOf(week), status: 1, time_create: dayjs().format('YYYY-MM-DD HH:mm') }, ...past];
}

function taskOf(call: Call): WeeklyTask {
  const week = thisWeek();
  const course = courseOf(1);
  const image = screenshots(call.account).get(week);
  // The id is the week, and the client has to send it back with the upload.
  return {
    id: week,
    banner: call.address('/media/steps/1.png'),
    rule_url: call.address('/wap/weekly/rules'),
    status: image ? 1 : 0,
    upload_image: image ?? '',
    notes: '',
    reward_integral: WEEK_POSTER,
    activity_time: periodOf(week),
    poster_image: [1, 2, 3].map((id) => call.address(`/media/week/${id}.png`)),
    content_type: 'course',
    content_id: course.id,
    content_name: course.name,
    content_invite: [
      '以前一到写作业我就上火，现在学会了先等三分钟。这门课送给同样在努力的你。',
      '每天十五分钟，和孩子一起长大。扫码就能听，推荐给正在带娃的朋友！',
      '原来不是孩子不听话，是我没听懂他的话。这周的课太值了。',
    ],
    user: {
      nick_name: `我是${call.account.nick}`,
      instruction: `已在 Venlora 学习${learningDay(call.account)}天`,
      desc: '扫码和我一起学',
    },
  };
}

const GOODS: [picture: string, name: string, desc: string, price: string][] = [
  ['notebook', '亲子共读手账', '一年五十二周，记下每本书', '39.00'],
  ['blocks', '原木积木 60 粒', '三岁起，搭出大世界', '89.00'],
  ['bear', '晚安小熊', '陪孩子自己睡的好朋友', '59.00'],
  ['lamp', '护眼阅读灯', '三档亮度，睡前刚刚好', '129.00'],
];

/**
 * Ids follow the order of `GOODS`, from 1.
 */
const goods = (call: Call): Goods[] =>
  GOODS.map(([picture, name, desc, goods_price], place) => ({
    id: place + 1,
    image: call.address(`/media/goods/${picture}.png`),
    name,
    desc,
    goods_price,
  }));

/** Sharing the week's poster for credits. */
export const replies: Replies = {
  '/column/v1/weekly_share_home': (call): WeeklyShareInfo => ({
    info: taskOf(call),
    shop: { goods_list: goods(call), h5_shop_url: call.address('/h5/#/sc') },
  }),

  '/column/v1/weekly_share_qrcode': (call) => {
    // The invitation has a query of its own; unencoded, its parts could be taken for parameters of
    // the picture's address.
    const link = encodeURIComponent(call.address(`/wap/invited?ut=${call.account.id}`));
    return { qr_code: call.address(`/media/qr/week.png?text=${link}`) };
  },

  '/column/v1/weekly_share_upload': (call) => {
    // A task opened on Sunday and sent in on Monday carries last week's id and is refused, so a
    // screenshot can't land in the wrong week.
    if (call.number('id') !== thisWeek()) throw new Refusal('本期活动已结束');
    // A second upload in the same week replaces the first.
    screenshots(call.account).set(thisWeek(), call.text('image'));
  },

  '/column/v1/weekly_share_record': (call) => ({ list: call.pageOf(uploadsOf(call.account)) }),
};
