import type { CourseEntry } from '@/common/util/courseEntry';
import type {
  Found,
  FoundCourses,
  FoundKits,
  FoundPack,
  FoundPacks,
  HotWord,
  SearchSuggestions,
  Suggestion,
} from '@/page/search/records';

import { isMember } from '../bank';
import { COURSES, type CoursePlan } from '../content/courses';
import { KIT_CASES } from '../content/kits';
import { LECTURES } from '../content/lectures';
import { ALL_PACKS } from '../content/memberPacks';
import { coursesOfPack, type PackPlan } from '../content/packs';
import type { Call, Replies } from '../frame';
import { courseEntry, learnStatus, totalLength } from './course';
import { kitEntry } from './kits';
import { liveLecture } from './lectures';
import { hasBought, isOpenPack, packEntry } from './packs';

const HOT_WORDS: HotWord[] = [
  { keyword: '孩子' },
  { keyword: '情绪' },
  { keyword: '专家讲座', link: 'orlesk://LiveHome' },
  { keyword: '阅读' },
  { keyword: '写作业' },
  { keyword: '青春期' },
  { keyword: '睡觉' },
];

const wanted = (call: Call) => call.text('keyword');
const has = (call: Call) => {
  const term = wanted(call);
  return ({ name }: { name: string }) => name.includes(term);
};

const course = (call: Call, plan: CoursePlan): CourseEntry => {
  const entry = courseEntry(call, plan);
  return { ...entry, duration: entry.time_desc };
};

const recommended = (call: Call) => COURSES.slice(4, 8).map((plan) => course(call, plan));

function pack(call: Call, plan: PackPlan): FoundPack {
  const { account } = call;
  const lessons = coursesOfPack(plan).filter(has(call));
  const is_buy = hasBought(account, plan);
  return {
    ...packEntry(call, plan),
    age_groups: plan.age,
    has: isOpenPack(account, plan),
    is_buy,
    is_vip: isMember(account),
    ...(lessons.length && {
      courses: lessons.map((one, place) => ({
        id: one.id,
        name: one.name,
        video_seconds: totalLength(one),
        stats_learned: Number(courseEntry(call, one).stats_learned),
        start_learn: learnStatus(account, one) > 1,
        done: learnStatus(account, one) === 3,
        is_trial: place,
      })),
    }),
  };
}

function packs(call: Call): FoundPacks {
  const found = ALL_PACKS.filter((one) => has(call)(one) || coursesOfPack(one).some(has(call)));
  return {
    list: call.pageOf(found).map((one) => pack(call, one)),
    reco_courses: found.length ? [] : recommended(call),
  };
}

function kits(call: Call): FoundKits {
  const term = wanted(call);
  const found = KIT_CASES.filter(({ summary, episode }) => (summary + episode).includes(term));
  return { list: call.pageOf(found).map(kitEntry) };
}

const short = ({ id, name }: Suggestion): Suggestion => ({ id, name });

export const replies: Replies = {
  '/search/v1/hot': (): { list: HotWord[] } => ({ list: HOT_WORDS }),
  '/search/v1/lenovo': (call): SearchSuggestions => ({
    courses: COURSES.filter(has(call)).map(short),
    lives: LECTURES.filter(has(call)).slice(0, 5).map(short),
    silk_bag: KIT_CASES.map(({ id, summary: name }) => ({ id, name })).filter(has(call)),
  }),
  '/course/v1/search': (call): FoundCourses => {
    const found = COURSES.filter(has(call));
    return {
      courses: call.pageOf(found).map((plan) => course(call, plan)),
      reco_courses: found.length ? [] : recommended(call),
    };
  },
  '/live/v1/search': (call): Found<ReturnType<typeof liveLecture>> => ({
    list: call.pageOf(LECTURES.filter(has(call))).map((one) => liveLecture(call, one)),
  }),
  '/course_pack/v1/search': packs,
  '/silk_bag/v1/search': kits,
};
