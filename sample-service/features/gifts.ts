import type { GiftShareInfo, ReceivedGift } from '@/page/course/records';

import { inDays } from '../accounts';
import { isMember } from '../bank';
import { Fault, type Replies } from '../frame';
import { courseEntry, courseOf, friendsPhone, gifts, MONTHLY_GIFTS, received } from './course';

/** A poster that invites friends to the service goes out: nothing is given for that. */
const POSTER = 8;

/** Courses given to friends, and those that friends gave. */
export const replies: Replies = {
  // Sent when a member is about to give a course. Here a friend claims it at once.
  '/report/invite': (call) => {
    if (call.number('type') === POSTER) return;
    if (call.number('type') !== 9) throw new Fault(`the type is ${call.text('type')}, not 8 or 9`);
    const state = gifts(call.account);
    if (state.thisMonth === MONTHLY_GIFTS) return;
    state.thisMonth++;
    state.made.unshift({
      name: state.shown.name,
      phone: friendsPhone(call.account.id + state.thisMonth * 31),
      time: inDays(0),
    });
  },

  '/promote/v1/rList': (call) => ({ list: call.pageOf(gifts(call.account).made) }),

  '/promote/v1/my_rce': (call) => ({
    list: call.pageOf(received(call.account)).map(({ id, expire }): ReceivedGift => ({
      course_id: id,
      course: courseEntry(call, courseOf(id)),
      receive: { expire },
    })),
  }),

  '/newshare/coursegift': (call): GiftShareInfo => {
    const course = courseOf(call.number('course_id'));
    return {
      info: {
        ...courseEntry(call, course),
        url: call.address(`/wap/gift?course=${course.id}&ut=${call.account.id}`),
      },
      user_info: {
        avatar: call.avatar(),
        role: isMember(call.account) ? 3 : 0,
      },
    };
  },
};
