import type {
  GiftCourses,
  RequiredCourseGift,
  RequiredCoursePrize,
  RequiredCourseShareInfo,
} from '@/page/home/records';

import { inDays, perAccount } from '../accounts';
import { COURSES } from '../content/courses';
import { PARENTS } from '../content/people';
import type { Replies } from '../frame';
import { courseEntry, learnStatus } from './course';

const LAST_DAY = 7;

const progress = perAccount(() => ({ status: 0, age_group: 1 }));

const gifts = COURSES.slice(0, 8);
const LEARNED: Record<1 | 2 | 3, number> = { 1: 2, 2: 1, 3: 0 };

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
    const courses = gifts.filter(({ age }) => !status || (age === 1) === (age_group === 1));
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
        days: account.kind.days + 1,
        end_time: inDays(LAST_DAY - account.kind.days),
      },
      comments: COMMENTS.map((content, place) => ({ name: PARENTS[place] ?? '家长', content })),
    };
  },

  '/course/v1/required_course_recv': (call) => {
    const age_group = call.number('age_group');
    const own = progress(call.account);
    if (own.status) return { status: 1 };
    if (call.account.kind.days >= LAST_DAY) return { status: -1 };
    Object.assign(own, { status: 1, age_group });
    return { status: 0 };
  },

  '/course/v1/required_course_unlock': (call) => {
    progress(call.account).status = 2;
    return {};
  },

  '/course/v1/required_course_prize': (): RequiredCoursePrize => ({
    coupons: [
      { price: 50_000, name: '课程会员立减券', expired_time: inDays(30) },
      { price: 200_000, name: '陪跑营立减券', expired_time: inDays(30) },
    ],
    url: { value: 'https://pan.example.com/s/1growth', code: 'v7d2' },
  }),

  '/course/v1/required_course_share': (call): RequiredCourseShareInfo => {
    const text = encodeURIComponent(call.address(`/wap/?from=${call.account.id}`));
    return { wx_qr_code: call.address(`/media/qr/campaign.png?text=${text}`) };
  },

  '/newcourse/gift': (call): GiftCourses => ({
    gift: COURSES.slice(4, 16).map((course) => courseEntry(call, course)),
  }),
};
