/*
 * Runs the campaign with free courses. An account goes through three states kept in progress: 0 at
 * first, 1 once it has received the courses of an age group, 2 once it has unlocked the coupons.
 * Each step looks at the state the one before has left, so the calls work only in the order
 * receive, unlock, prize.
 */
import type { CouponRecord } from '@/core/types';
import type {
  GiftCourses,
  RequiredCourseGift,
  RequiredCoursePrize,
  RequiredCourseShareInfo,
} from '@/page/home/records';

import { dayOf, inDays, perAccount } from '../accounts';
import { giveCoupon, Goods, grant } from '../bank';
import { type CoursePlan, COURSES } from '../content/courses';
import { parentOf } from '../content/people';
import { Refusal, type Replies } from '../frame';
import { did } from '../history';
import { courseEntry, learnStatus } from './course';

/**
 * Compared with the days of the account's kind: with 2 the campaign ends in 5 days, and from 7 on
 * the courses can't be received.
 */
const LAST_DAY = 7;

const progress = perAccount(() => ({ status: 0, age_group: 1, coupons: [] as CouponRecord[] }));

/** Three for each age. */
const gifts = COURSES.slice(0, 6);
/**
 * Splits into two groups: 1 matches courses of age 1, and every other number matches the rest.
 */
const isFor = (age_group: number) => (course: CoursePlan) =>
  (course.age === 1) === (age_group === 1);
/**
 * Turns the scale of learnStatus round for this reply: 3 becomes 0, 2 becomes 1 and 1 becomes 2.
 */
const LEARNED: Record<1 | 2 | 3, number> = { 1: 2, 2: 1, 3: 0 };

/**
 * Paired by place with parentOf, so moving a comment gives it another name.
 */
const COMMENTS = [
  '第一节课就把我说哭了，原来孩子闹脾气是在求助。',
  '老师讲得很接地气，当天晚上就用上了。',
  '和爱人一起听的，我们终于不再为了作业吵架。',
  '七天学完，孩子说妈妈最近温柔了好多。',
  '零基础也听得懂，通勤路上就能学。',
  '课程很实用，已经推荐给同事。',
  '以前总想着讲道理，现在先抱一抱。',
];

export const replies: Replies = {
  '/course/v1/required_course': (call): RequiredCourseGift => {
    call.optional('id');
    const { account } = call;
    const { status, age_group } = progress(account);
    // All six are offered until an age group is chosen, then only its three. The status_learn
    // below covers just these, and is 1 when each of them has learnStatus 3.
    const courses = status ? gifts.filter(isFor(age_group)) : gifts;
    return {
      courses: courses.map((course) => ({
        id: course.id,
        title: course.name,
        sub_title: course.about,
        thumb: call.address(`/media/cover/${course.id}.png`),
        age_group: course.age,
        status: LEARNED[learnStatus(account, course)],
      })),
      status: {
        status,
        age_group,
        status_learn: courses.every((course) => learnStatus(account, course) === 3) ? 1 : 0,
        days: dayOf(account),
        end_time: inDays(LAST_DAY - account.kind.days),
      },
      comments: COMMENTS.map((content, place) => ({ name: parentOf(place).name, content })),
    };
  },

  '/course/v1/required_course_recv': (call) => {
    const { account } = call;
    const age_group = call.number('age_group');
    const own = progress(account);
    // Asked before the deadline, so somebody who has received the courses gets 1 even after the
    // last day, and never a second grant.
    if (own.status) return { status: 1 };
    if (account.kind.days >= LAST_DAY) return { status: -1 };
    Object.assign(own, { status: 1, age_group });
    for (const { id, name } of gifts.filter(isFor(age_group)))
      grant(account, { goods_type: Goods.course, goods_id: id, goods_name: name });
    return { status: 0 };
  },

  '/course/v1/required_course_unlock': (call) => {
    const { account } = call;
    const own = progress(account);
    // Only state 1 passes. State 2 is refused as well, which keeps the coupons from being given
    // twice.
    if (own.status !== 1) throw new Refusal('请先领取课程');
    own.status = 2;
    own.coupons = [
      giveCoupon(account, '父母学习券', 50_000, 300_000, 30),
      giveCoupon(account, '父母成长券', 200_000, 1_000_000, 30),
    ];
    did(account, { what: 'campaign', id: 0 });
    return {};
  },

  '/course/v1/required_course_prize': ({ account }): RequiredCoursePrize => {
    const { coupons } = progress(account);
    // Empty until unlocking has filled it, so this also stands for a check of the state.
    if (!coupons.length) throw new Refusal('学完领取的课程，才能解锁奖励');
    return {
      coupons: coupons.map(({ price, name, expire_at }) => ({
        ...{ price, name, expired_time: expire_at },
      })),
      url: { value: 'https://pan.example.com/s/1growth', code: 'v7d2' },
    };
  },

  '/course/v1/required_course_share': (call): RequiredCourseShareInfo => {
    const text = encodeURIComponent(call.address(`/wap/?from=${call.account.id}`));
    return { wx_qr_code: call.address(`/media/qr/campaign.png?text=${text}`) };
  },

  '/newcourse/gift': (call): GiftCourses => ({
    gift: COURSES.slice(4, 16).map((course) => courseEntry(call, course)),
  }),
};
