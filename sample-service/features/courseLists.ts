/*
 * Answers the requests for lists of courses: by question, college, collection or age, free ones,
 * and the most watched. A handler reads the age in the form its path uses, selects courses by
 * topic, sorts them by a numbered order, and maps them to entries, cutting out a page where the
 * path has pages. The list of orders drives both the options sent to the client and the sorting.
 * One small state per account remembers the subscription to news.
 */
import type {
  AllViewData,
  CategoryCourses,
  CollegeCourses,
  FilterOption,
  FreeCourses,
  QuestionCourses,
  RepertoireDetail,
  TargetListData,
} from '@/page/catalogue/listRecords';

import { perAccount } from '../accounts';
import { COLLEGES } from '../content/colleges';
import { COURSES, type CoursePlan, isFree } from '../content/courses';
import { COLLECTIONS, QUESTIONS_BY_AGE, type Topic } from '../content/topics';
import { type Call, Fault, Refusal, type Replies } from '../frame';
import { courseEntry, courseOf, progressOf } from './course';

/**
 * Without `compare` the courses stay in the order they came in.
 */
type Order = FilterOption & { compare?: (one: CoursePlan, other: CoursePlan) => number };

/**
 * The client sends these ids back as `sort`. The latest are found by the highest id, as no date is
 * compared.
 */
const ORDERS: Order[] = [
  { id: 0, name: '默认' },
  { id: 1, name: '最近更新', compare: (one, other) => other.id - one.id },
  { id: 2, name: '课时最多', compare: (one, other) => other.lessons.length - one.lessons.length },
];

/** Collections are ordered as they were put together, which comes last there. */
const COLLECTION_ORDERS: Order[] = [...ORDERS.slice(1), { id: 3, name: '推荐顺序' }];

/**
 * Copies only id and name, so that the compare functions and the categories of topics stay out of
 * the answer.
 */
const options = (list: FilterOption[]) => list.map(({ id, name }) => ({ id, name }));

const optionsByAge = (topics: readonly Topic[]) => ({
  zero: options(topics.filter(({ age }) => age === 1)),
  six: options(topics.filter(({ age }) => age === 2)),
});

function ordered(courses: CoursePlan[], id: number, orders = ORDERS): CoursePlan[] {
  // The id is looked up in the list that was passed: 0 is valid for ORDERS but a fault for
  // collections, where 3 keeps the given order.
  const order = orders.find((one) => one.id === id);
  if (!order) throw new Fault(`there is no order ${id}`);
  // `toSorted` leaves the input untouched, and courses that compare as equal keep their order.
  // Without a comparison the input array itself is returned, so callers shouldn't change the
  // result.
  return order.compare ? courses.toSorted(order.compare) : courses;
}

/** Paths under "/course" know the ages as 1 and 2. */
function ageCode(call: Call): number {
  const age = call.number('age_group');
  if (age !== 1 && age !== 2) throw new Fault(`age_group is ${age}, not 1 or 2`);
  return age;
}

/** Paths under "/newcourse" and "/newhome" know them by the stored choice. */
export function chosenAge(call: Call): 1 | 2 {
  // Three stored values mean the older group: "6-12", "12p" and "6p" all give 2, and "0-6" gives
  // 1. Anything else is a fault, not a default.
  const age = call.text('age_group');
  if (!['0-6', '6-12', '12p', '6p'].includes(age)) throw new Fault(`age_group is "${age}"`);
  return age === '0-6' ? 1 : 2;
}

/** Who wants to hear of new free courses. */
const subscription = perAccount(() => ({ status: 0 }));

/** The courses of a topic; of all for 0. */
export function coursesOf(topics: readonly Topic[], id: number, age: number): CoursePlan[] {
  const courses = COURSES.filter((course) => course.age === age);
  if (!id) return courses;
  const topic = topics.find((one) => one.id === id);
  // A topic matches through its categories. An unknown id isn't refused: no topic is found, no
  // course passes, and the list is empty.
  return courses.filter(({ category }) => topic?.categories.includes(category));
}

export const replies: Replies = {
  '/course/v1/question_courses': (call): QuestionCourses => {
    const courses = coursesOf(QUESTIONS_BY_AGE, call.number('tag_id'), ageCode(call));
    return {
      options: optionsByAge(QUESTIONS_BY_AGE),
      sort: options(ORDERS),
      courses: call
        .pageOf(ordered(courses, call.number('sort')))
        .map((course) => courseEntry(call, course)),
    };
  },

  '/course/v1/college_course_list': (call): CollegeCourses => {
    // Unlike the list by question, this one is sent whole, without pages.
    const courses = coursesOf(COLLEGES, call.number('college_id'), ageCode(call));
    return {
      options: optionsByAge(COLLEGES),
      sort: options(ORDERS),
      list: ordered(courses, call.number('sort')).map((course) => courseEntry(call, course)),
    };
  },

  '/course/v1/list': (call): CategoryCourses => {
    const courses = coursesOf(QUESTIONS_BY_AGE, call.number('ccate'), ageCode(call));
    return { list: call.pageOf(courses).map((course) => courseEntry(call, course)) };
  },

  '/newcourse/list': (call): TargetListData => {
    if (call.text('ctype') !== 'target') throw new Fault('the ctype is not "target"');
    const age = chosenAge(call);
    const courses = coursesOf(QUESTIONS_BY_AGE, call.number('ccate'), age);
    const categories = QUESTIONS_BY_AGE.filter((question) => question.age === age);
    // The first option, with id 0, stands for all, which `coursesOf` understands as no topic.
    return {
      ccate: [{ id: 0, name: '全部' }, ...options(categories)],
      sort: options(ORDERS),
      online: ordered(courses, call.number('sort')).map((course) => ({
        ...courseEntry(call, course),
        ...progressOf(call.account, course),
      })),
    };
  },

  '/newcourse/free': (call): FreeCourses => {
    const age = chosenAge(call);
    // The chosen age only decides who comes first; free courses for the other age follow. Joining
    // and filtering happen before the page is cut, so pages run on across both groups.
    const forAge = COURSES.filter((course) => course.age === age);
    const others = COURSES.filter((course) => course.age !== age);
    return {
      free: call
        .pageOf([...forAge, ...others].filter(isFree))
        .map((course) => courseEntry(call, course)),
    };
  },

  '/newcourse/allview': (call): AllViewData => {
    const age = chosenAge(call);
    const entries = COURSES.filter((course) => course.age === age).map((course) =>
      courseEntry(call, course),
    );
    // The count may be typed as text, so it is made a number before comparing; as text, "900"
    // would come after "1200".
    const seen = ({ stats_learned }: { stats_learned?: number | string }) => Number(stats_learned);
    // Sorting in place is fine here because `map` has just made a new array.
    return { list: entries.sort((one, other) => seen(other) - seen(one)) };
  },

  '/repertoire/detail': (call): RepertoireDetail => {
    const collection = COLLECTIONS.find(({ id }) => id === call.number('id'));
    if (!collection) throw new Refusal('合集不存在');
    return {
      repertoire: {
        thumb: call.address(`/media/cover/${collection.id + 60}.png`),
        desc: collection.about,
      },
      sort: options(COLLECTION_ORDERS),
      courses: ordered(
        collection.courses.map(courseOf),
        call.number('sort'),
        COLLECTION_ORDERS,
      ).map((course) => courseEntry(call, course)),
    };
  },

  '/message/subscription': (call) => {
    if (call.number('aimId') !== 1) throw new Fault(`there are no news ${call.text('aimId')}`);
    if (call.text('source') !== 'app') throw new Fault('the source is not "app"');
    // The stored object itself is changed and returned: "build" sets its status to 1, while
    // "enquire" only reads it. Until the first "build" the status is 0.
    const state = subscription(call.account);
    if (call.text('action') === 'build') state.status = 1;
    else if (call.text('action') !== 'enquire') throw new Fault('no such action');
    return state;
  },
};
