import type { DayCard, FeaturedCourse, HomeFeed } from '@/page/home/records';

import { KIT_CASES } from '../content/kits';
import { LECTURES } from '../content/lectures';
import { hasDayCard } from '../content/rewards';
import { SPECIALS } from '../content/specials';
import type { Call } from '../frame';
import { courseOf, studied } from './course';
import { specialCourse } from './specialCourses';
import { tipForAge } from './tips';

const THOUGHTS = [
  '孩子不是没长大的大人，他是正在生长的自己。',
  '先处理心情，再处理事情。',
  '你蹲下来的那一刻，世界就和他一样高了。',
  '慢一点，他正在用自己的脚量路。',
  '被听见的孩子，才学得会倾听。',
  '不是每朵花都在春天开，等一等，也是爱的一种。',
  '今天抱他三次：起床、放学、关灯前。',
];

const dayCard = ({ account }: Call): DayCard => {
  const morning = new Date().setHours(0, 0, 0, 0) / 1000;
  const id = Math.round(morning / 86_400);
  return {
    id,
    date: morning,
    title: THOUGHTS[id % THOUGHTS.length]!,
    status: hasDayCard(account) ? 0 : 1,
  };
};

function recentCourse({ account }: Call): HomeFeed['recent_course'] {
  const [last] = [...studied(account)].sort(([, one], [, other]) => other - one);
  return last ? { id: last[0], name: courseOf(last[0]).name, last_learn_time: last[1] } : null;
}

/** The training of who has joined one, else the first special course. */
function featuredCourse(call: Call): FeaturedCourse {
  const { training } = call.account.kind;
  const own = SPECIALS.find((plan) => training && plan.training === training);
  const course = specialCourse(call, own ?? SPECIALS[0]!);
  return { ...course, is_buy: course.button_status === 3 };
}

/** The smaller sections of the feed. */
export function homeSections(call: Call, age: 1 | 2): Partial<HomeFeed> {
  const isForAge = (years: number) => years < 7 === (age === 1);
  return {
    day_sign: dayCard(call),
    ad_bar: [{ url: call.address('/media/ad/1.png'), action: call.address('/wap/article?id=5') }],
    special_course: featuredCourse(call),
    hot_live: LECTURES.slice(8, 12).map(({ id, name }) => ({
      id,
      name,
      img: call.address(`/media/lecture/${id}.png`),
      has_share_video: id % 2 === 1,
    })),
    tips: [tipForAge(call, age)],
    hot_silk: [...KIT_CASES].sort(
      (one, other) => Number(isForAge(other.age)) - Number(isForAge(one.age)),
    ),
    other: {
      communication_group: { qrcode_url: call.address('/media/qr/group.png?text=parents-group') },
    },
    recent_course: recentCourse(call),
  };
}
