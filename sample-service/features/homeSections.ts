/*
 * Builds the smaller sections of the home feed, from the card of the day to the lesson last taken.
 * Some are the same for everyone, some follow the account's history or training, and the tips and
 * kit cases follow the age group. The result is partial: the home feed spreads it over its own
 * fields.
 */
import type { FeaturedCourse, HomeFeed } from '@/page/home/records';

import { cardOfDay } from '../content/dayCards';
import { KIT_CASES } from '../content/kits';
import { LECTURES } from '../content/lectures';
import { SPECIALS } from '../content/specials';
import type { Call } from '../frame';
import { deedsOf } from '../history';
import { courseOf } from './course';
import { dayCardOf } from './dayCards';
import { kitEntry } from './kits';
import { specialCourse, trainingOf } from './specialCourses';
import { tipForAge } from './tips';

/**
 * Takes the last deed in the list as the latest, so deedsOf has to give them oldest first. Without
 * any lesson the section is null.
 */
function recentCourse({ account }: Call): HomeFeed['recent_course'] {
  const last = deedsOf(account, 'lesson').at(-1);
  return last ? { id: last.id, name: courseOf(last.id).name, last_learn_time: last.time } : null;
}

/** The training of who has joined one, else the first special course. */
function featuredCourse(call: Call): FeaturedCourse {
  const course = specialCourse(call, trainingOf(call.account) ?? SPECIALS[0]!);
  // Button status 3 is what counts as bought here.
  return { ...course, is_buy: course.button_status === 3 };
}

/** The smaller sections of the feed. */
export function homeSections(call: Call, age: 1 | 2): Partial<HomeFeed> {
  // Compares two yes-or-no answers: group 1 takes ages below 7, group 2 those from 7 on. Age 5
  // fits group 1, and age 9 fits group 2, where both sides are false.
  const isForAge = (years: number) => years < 7 === (age === 1);
  // The lectures are the ninth to the twelfth. The kit cases are all kept, with the fitting ages
  // first; toSorted leaves the shared list as it is.
  return {
    day_sign: dayCardOf(call.account, cardOfDay()),
    ad_bar: [{ url: call.address('/media/ad/1.png'), action: call.address('/wap/article?id=5') }],
    special_course: featuredCourse(call),
    hot_live: LECTURES.slice(8, 12).map(({ id, name }) => ({
      id,
      name,
      img: call.address(`/media/lecture/${id}.png`),
      has_share_video: id % 2 === 1,
    })),
    tips: [tipForAge(call, age)],
    hot_silk: KIT_CASES.toSorted(
      (one, other) => Number(isForAge(other.age)) - Number(isForAge(one.age)),
    ).map(kitEntry),
    other: {
      communication_group: { qrcode_url: call.address('/media/qr/group.png?text=parents-group') },
    },
    recent_course: recentCourse(call),
  };
}
