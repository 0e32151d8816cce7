/*
 * Builds the pages of the colleges and of the ability topics within them. Neither holds a list of
 * courses: both name an age and some categories, and coursesOf picks the matching courses on each
 * call. A handler reads and checks its parameters, finds the plan or refuses, and then puts the
 * reply together from the entries that the neighbouring features make. What depends on the user,
 * such as learning status or membership, is read from the account of the call. Nothing is stored
 * here.
 */
import type {
  AbilityList,
  AbilityShareInfo,
  AbilityTopic,
  AbilityTopicDetail,
  CollegeBlock,
  CollegeCourse,
  CollegeDetailData,
  Colleges,
  RequiredCourse,
} from '@/page/college/records';

import { isMember, vipOf } from '../bank';
import { ABILITIES, type AbilityPlan, learnersOf } from '../content/abilities';
import { ADVICE, COLLEGES, type CollegePlan } from '../content/colleges';
import { COURSES, type CoursePlan } from '../content/courses';
import { LECTURES } from '../content/lectures';
import { PACKS } from '../content/packs';
import { type Call, Refusal, type Replies } from '../frame';
import { learningTime } from '../history';
import { courseEntry, learnStatus } from './course';
import { lectureEntry, lecturesLike } from './lectures';
import { packEntry } from './packs';
import { myselfOf } from './personal';
import { openCamps } from './support';

/**
 * What abilities and colleges have in common, so that coursesOf and find can work on both.
 */
type Plan = { id: number; age: 1 | 2; categories: string[] };

/**
 * Age and category must both match. The order is that of COURSES, not that of the categories.
 */
const coursesOf = ({ age, categories }: Plan): CoursePlan[] =>
  COURSES.filter((course) => course.age === age && categories.includes(course.category));

/**
 * Narrows the number to 1 or 2, so the functions that take an age needn't check it again.
 */
function ageOf(call: Call): 1 | 2 {
  const age = call.number('age_group');
  if (age !== 1 && age !== 2) throw new Refusal('年龄段不存在');
  return age;
}

/**
 * Generic so that the caller gets back the full type of its plan, with fields such as points. The
 * name only goes into the refusal.
 */
function find<P extends Plan>(plans: readonly P[], id: number, name: string): P {
  const plan = plans.find((one) => one.id === id);
  if (!plan) throw new Refusal(`${name}不存在`);
  return plan;
}

/**
 * A pack without an age suits both groups.
 */
const packsFor = (call: Call, age: 1 | 2) =>
  PACKS.filter((pack) => !pack.age || pack.age === age).map((pack) => packEntry(call, pack));

/**
 * Cut to four after filtering, so lectures for the other age don't take up places.
 */
const lecturesFor = (call: Call, age: 1 | 2) =>
  LECTURES.filter((lecture) => lecture.age === age || !lecture.age)
    .slice(0, 4)
    .map((lecture) => lectureEntry(call, lecture));

/**
 * The number of courses is counted with the same function that fills the detail page, so the two
 * agree.
 */
const topic = (call: Call, plan: AbilityPlan): AbilityTopic => ({
  id: plan.id,
  name: plan.name,
  desc: plan.desc,
  thumb: call.address(`/media/cover/${plan.id + 5}.png`),
  course_num: coursesOf(plan).length,
  learned_num: learnersOf(plan),
});

function topicDetail(call: Call): AbilityTopicDetail {
  const plan = find(ABILITIES, call.number('id'), '专题');
  // Every ability has to name an existing college, or its page is refused although the ability was
  // found.
  const college = find(COLLEGES, plan.college, '学院');
  return {
    name: plan.name,
    detail_thumb: call.address(`/media/banner/${plan.id + 5}.png`),
    detail_desc: plan.points,
    courses: coursesOf(plan).map((course) => courseEntry(call, course)),
    relate_course_pack: packsFor(call, plan.age),
    relate_live: lecturesLike(plan.categories, plan.age)
      .slice(0, 2)
      .map((lecture) => lectureEntry(call, lecture)),
    relate_college: { id: college.id, name: `${college.name}学院`, desc: college.desc },
    user_info: { vip: vipOf(call.account) },
  };
}

/**
 * Course, ability, course: ctype tells the client which of the two an id belongs to. The pictures
 * are numbered by age and place, 7 to 9 for age 1 and 14 to 16 for age 2.
 */
const required = (call: Call, age: 1 | 2): RequiredCourse[] => {
  // The assertions below rely on the content: each age needs at least two courses and an ability
  // with an id from 100 up. Otherwise reading an id of undefined throws.
  const [first, second] = COURSES.filter((course) => course.age === age);
  const ability = ABILITIES.find((plan) => plan.age === age && plan.id >= 100)!;
  return [
    { id: first!.id, name: first!.name, ctype: 1 },
    { id: ability.id, name: ability.name, ctype: 2 },
    { id: second!.id, name: second!.name, ctype: 1 },
  ].map((course, index) => ({
    ...course,
    thumb: call.address(`/media/upright/${age * 7 + index}.png`),
  }));
};

function collegeCourse(call: Call, course: CoursePlan): CollegeCourse {
  // The entry has its count in a form that needs Number, as CollegeCourse wants a plain number.
  const { id, name, thumb, time_desc, stats_learned } = courseEntry(call, course);
  return {
    id,
    name,
    thumb,
    duration: time_desc,
    learned_num: Number(stats_learned),
    learn_status: learnStatus(call.account, course),
  };
}

/** A block for each category; the courses of a long one come in parts. */
function blocks(call: Call, college: CollegePlan): CollegeBlock[] {
  // With flatMap a category can give no block at all: the empty array below leaves it out of the
  // page.
  return college.categories.flatMap((category) => {
    // A copy of the college with just one category, so coursesOf gives the courses of this block
    // alone.
    const courses = coursesOf({ ...college, categories: [category] }).map((course) =>
      collegeCourse(call, course),
    );
    if (!courses.length) return [];
    // With five courses, two are listed, two go to the first part and one to the second. Four or
    // fewer stay in one list; splitting four would leave the last part empty.
    const isLong = courses.length > 4;
    return {
      name: category,
      desc: `${courses.length}门课，从今天就能用上的小方法开始。`,
      course_list: isLong ? courses.slice(0, 2) : courses,
      module: isLong
        ? [
            { name: '先学会', course_list: courses.slice(2, 4) },
            { name: '再深入', course_list: courses.slice(4) },
          ]
        : [],
    };
  });
}

/**
 * The four sections are marked as shown even if their lists are empty, while vip_tip depends on
 * the account and is shown only to those who aren't members.
 */
function collegeDetail(call: Call): CollegeDetailData {
  const college = find(COLLEGES, call.number('college_id'), '学院');
  const { name, desc, age, points, describe } = college;
  return {
    info: { name, desc, age_group: age, point: points, describe, proposal: ADVICE },
    part_course: blocks(call, college),
    growth_column: { is_show: true, list: packsFor(call, age) },
    live: { is_show: true, list: lecturesFor(call, age) },
    camp: { is_show: true, list: openCamps(call) },
    user_info: { vip: vipOf(call.account) },
    vip_tip: { is_show: !isMember(call.account) },
  };
}

function shareInfo(call: Call): AbilityShareInfo {
  // The only kind of sharing answered here; mid is then the id of an ability.
  if (call.number('type') !== 201) throw new Refusal('分享内容不存在');
  const { id, name } = find(ABILITIES, call.number('mid'), '专题');
  const { account } = call;
  // Encoded because the page address carries & and =, which would otherwise be read as parameters
  // of the picture.
  const page = encodeURIComponent(call.address(`/wap/?ability=${id}&ut=${account.id}`));
  return {
    mod_info: { id, name, share_image: call.address(`/media/ability/${id}.png`) },
    wx_qr_code: call.address(`/media/qr/ability.png?text=${page}`),
    user_info: myselfOf(call),
  };
}

export const replies: Replies = {
  '/course/v1/ability_list': (call): AbilityList => {
    const age = ageOf(call);
    // An age without abilities gives an empty list, not a refusal.
    const plans = ABILITIES.filter((plan) => plan.age === age);
    return { list: plans.map((plan) => topic(call, plan)), curr_age_group: age };
  },

  '/course/v1/ability_detail': topicDetail,

  '/share/info': shareInfo,

  '/course/v2/college': (call): Colleges => {
    // Read first, so a wrong age is refused before anything is put together.
    const age = ageOf(call);
    return {
      curr_age_group: age,
      stat: { is_show: true, video_time: learningTime(call.account).today },
      required_course: required(call, age),
      college_list: COLLEGES.filter((college) => college.age === age).map((college) => ({
        id: college.id,
        name: `${college.name}学院`,
        desc: college.desc,
        learned_num: learnersOf(college),
      })),
    };
  },

  '/course/v2/college_detail': collegeDetail,
};
