/*
 * Puts together the home page of the courses for the chosen age and records who subscribed to a
 * collection. The handler reads the age once and fills each block from the static content, turning
 * courses into list entries on the way. The subscriptions are the only state here; the page reads
 * them to mark the weekly lessons.
 */
import type { CourseHomeData, TopicBlock } from '@/page/catalogue/home/records';
import type { HotCoursePack } from '@/page/home/records';

import { inDays, perAccount } from '../accounts';
import { ABILITIES, learnersOf } from '../content/abilities';
import { COURSES, type CoursePlan, GROWTH_KEYS, NEW_COURSES } from '../content/courses';
import { EPISODES } from '../content/episodes';
import { PACKS } from '../content/packs';
import { COLLECTIONS, QUESTIONS_BY_AGE } from '../content/topics';
import { type Call, Fault, type Replies } from '../frame';
import { courseEntry, courseOf } from './course';
import { chosenAge, coursesOf } from './courseLists';
import { packEntry } from './packs';
import { episodeEntry } from './series';

/**
 * Derived from `courseEntry`, so that a change of its fields reaches the blocks of the page by
 * itself.
 */
type Entries = ReturnType<typeof courseEntry>[];
const entries = (call: Call, courses: CoursePlan[]): Entries =>
  courses.map((course) => courseEntry(call, course));

export const hotPacks = (call: Call): HotCoursePack[] =>
  PACKS.map((pack) => ({ ...packEntry(call, pack), keyword: pack.keywords, is_trial: true }));

const latest = (call: Call, courses: CoursePlan[]) =>
  courses.map((course) => ({ ...courseEntry(call, course), ccate_text: course.category }));

/** What children grow in; the first topic is a course of its own. */
export const growthTopics = (call: Call) => [
  {
    id: 99,
    name: '十大成长关键',
    age: 1,
    num: Number(courseEntry(call, GROWTH_KEYS).stats_learned),
  },
  ...ABILITIES.filter(({ id }) => id >= 100).map((ability) => ({
    ...{ id: ability.id, name: ability.name, age: ability.age },
    num: learnersOf(ability),
  })),
];

/** Who is told of each new weekly lesson. */
const subscriptions = perAccount(() => new Set<number>());

/**
 * The id must exist in COLLECTIONS: the lookup is asserted, and a missing collection would throw
 * at the next line. The entries show their length in minutes where the selling points usually
 * stand.
 */
function topicBlock(call: Call, id: number): TopicBlock {
  const collection = COLLECTIONS.find((one) => one.id === id)!;
  const courses = entries(call, collection.courses.slice(0, 4).map(courseOf));
  return { cate: id, courses: courses.map((course) => ({ ...course, desc: course.time_desc })) };
}

function courseHome(call: Call): CourseHomeData {
  const age = chosenAge(call);
  const weekly = COLLECTIONS[0]!;
  const older = COURSES.filter((course) => course.age === 2);
  const younger = COURSES.filter((course) => course.age === 1);
  // Three collections in a row fill the lower blocks: 2 to 4 for the younger age, 5 to 7 for the
  // older. Renumbering COLLECTIONS would change or break them.
  const first = age === 1 ? 2 : 5;
  return {
    hot_coursePack: hotPacks(call),
    weekly_forum: {
      is_show: true,
      repertoire_name: weekly.name,
      repertoire_id: weekly.id,
      is_subscribe: subscriptions(call.account).has(weekly.id),
      list: weekly.courses.slice(0, 5).map((id) => {
        // Only these three fields are sent, with an empty string where an entry has no picture.
        const { name, thumb = '' } = courseEntry(call, courseOf(id));
        return { id, name, thumb };
      }),
    },
    new_faq: QUESTIONS_BY_AGE.filter((question) => question.age === age).map(({ id, name }) => ({
      ccate: name,
      c_cate_no: id,
      courses: entries(call, coursesOf(QUESTIONS_BY_AGE, id, age).slice(0, 3)),
    })),
    key_course: (age === 1 ? younger : older).slice(0, 5).map((course) => ({
      ...courseEntry(call, course),
      detail: course.points[0],
    })),
    dev_ccate: growthTopics(call).filter((topic) => topic.age === age),
    latest: {
      online_time: inDays(-2),
      '0-6': latest(
        call,
        NEW_COURSES.filter((course) => course.age === 1),
      ),
      '6p': latest(
        call,
        NEW_COURSES.filter((course) => course.age === 2),
      ),
    },
    other_cate_one: topicBlock(call, first),
    other_cate_two: topicBlock(call, first + 1),
    other_cate_third: topicBlock(call, first + 2),
    column_grow: [EPISODES[2]!, EPISODES[11]!, EPISODES[4]!].map((episode) => {
      // The episode's own `desc_list` moves to `time_desc`, and the text for all ages takes its
      // place. It is taken out before the spread so that both can be set anew.
      const { desc_list, ...entry } = episodeEntry(call, episode);
      return { ...entry, time_desc: desc_list, desc_list: '全年龄' };
    }),
    parents_grow: {
      url: call.address('/media/banner/4.png'),
      action: `orlesk://Browser?url=${encodeURIComponent(call.address('/wap/article?id=5'))}`,
    },
  };
}

export const replies: Replies = {
  '/newhome/courses': courseHome,

  '/newhome/subscribe': (call) => {
    if (call.number('source') !== 1) throw new Fault('the source is not 1');
    // The set makes repeated requests harmless. The page looks for the id of the first collection,
    // so `type` has to be that id for the mark to appear there.
    subscriptions(call.account).add(call.number('type'));
  },
};
