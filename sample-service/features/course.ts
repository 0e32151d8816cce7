import type { CourseEntry } from '@/common/util/courseEntry';
import { MembershipLevel } from '@/core/types';
import type {
  CourseDetailData,
  CourseInfo,
  CourseNoteRow,
  CourseScene,
  CourseShareInfo,
  GiftQuota,
  GiftRecord,
  LessonStatus,
  NoteRelatedPage,
} from '@/page/course/records';

import { type Account, inDays, isMember, perAccount } from '../accounts';
import { owns } from '../bank';
import { COURSES, type CoursePlan, GROWTH_KEYS } from '../content/courses';
import { LECTURES } from '../content/lectures';
import { NOTES } from '../content/notes';
import { ALL_PACKS } from '../content/memberPacks';
import { coursesOfPack, learnersOf, packWith } from '../content/packs';
import { lecturerOf, PARENTS } from '../content/people';
import { lessonsOf, SPECIALS } from '../content/specials';
import { type Call, Fault, Refusal, type Replies, Stream } from '../frame';
import { playlist, QUALITIES, SEGMENT_SECONDS } from '../media/stream';
import { levelOf } from '../referral';
import { relatedLecture } from './lectures';
import { joinedClass } from './specialCourses';
import { triesLeft } from './tests';

/** The odd ones among the courses, so that every kind of course page can be opened. */
export const isFree = ({ id }: CoursePlan) => id % 5 === 0;
const isGift = ({ id }: CoursePlan) => id === 5 || id === 8;
const isAudio = ({ id }: CoursePlan) => id === 13 || id === 36;
const isForCamp = ({ id }: CoursePlan) => id % 3 === 0;
const hasTrial = ({ id }: CoursePlan) => id % 7 !== 0;
const hasMaterial = ({ id }: CoursePlan) => id % 2 === 1;
const typeOf = ({ category }: CoursePlan) =>
  category === '职业发展' ? 2 : category === '专项提升' ? 3 : 1;

/** What an account did with the lessons: by course and lesson, the main video being lesson -1. */
const learned = perAccount(() => new Map<string, { status: LessonStatus; seconds: number }>());

/** The courses that an account has studied, each with the time when it was last watched. */
export const studied = perAccount(
  ({ id, kind }) =>
    new Map(
      COURSES.slice(0, Math.floor(kind.days / 2)).map((course, index) => [
        course.id,
        inDays(-index) - ((id + index * 977) % 40_000),
      ]),
    ),
);

/** The mark of a course in lists: finished, so many per cent, or none. */
export function progressOf(account: Account, course: CoursePlan) {
  if (!studied(account).has(course.id)) return {};
  const lessons = course.lessons.map((_, index) => index + 1);
  const seen = [-1, ...lessons].filter(
    (lesson) => learned(account).get(lessonKey(course.id, lesson))?.status === 0,
  ).length;
  const process = Math.round((100 * seen) / (lessons.length + 1)) || 5 + ((course.id * 37) % 90);
  return process === 100 || course.id % 4 === 0 ? { status: 0 } : { status: 1, process };
}

/** The courses that an account keeps, each with the time when it was added. */
export const favourites = perAccount(
  ({ id, phone, kind }) =>
    new Map(
      COURSES.slice(20, phone ? 20 + Math.floor(kind.days / 2) : 20).map((course, index) => [
        course.id,
        inDays(-2 * index - 1) - ((id + index * 977) % 40_000),
      ]),
    ),
);

/** The same for episodes of the video series. */
export const favouriteEpisodes = perAccount(
  (account) =>
    new Map(
      favourites(account).size ? [12, 41].map((id, index) => [id, inDays(-4 - index * 9)]) : [],
    ),
);

const likedNotes = perAccount(() => new Set<number>());

/** How many courses a member may give away in a month. */
export const MONTHLY_GIFTS = 3;

/** What an account has given away, the newest first, and the course that it was shown last. */
export const gifts = perAccount((account) => ({
  made: isMember(account) ? earlierGifts(account) : [],
  thisMonth: 0,
  shown: COURSES[0]!,
}));

/** About one in three weeks since the account was registered. */
const earlierGifts = ({ id, kind }: Account): GiftRecord[] =>
  Array.from({ length: Math.floor(kind.days / 20) }, (_, index) => ({
    name: COURSES[(id + index * 7) % COURSES.length]!.name,
    phone: friendsPhone(id + index),
    time: inDays(-32 - index * 19) + ((id + index * 977) % 40_000),
  }));

export const friendsPhone = (seed: number) =>
  `13${seed % 10}****${String((seed * 7919) % 10_000).padStart(4, '0')}`;

const lessonKey = (course: number, lesson: number) => `${course}/${lesson < 1 ? -1 : lesson}`;

export function lessonState(account: Account, course: number, lesson: number) {
  const key = lessonKey(course, lesson);
  const state = learned(account).get(key) ?? { status: -1, seconds: 0 };
  learned(account).set(key, state);
  return state;
}

/** How far an account is with a course: 1 not begun, 2 on the way, 3 learned. */
export function learnStatus(account: Account, { id, lessons }: CoursePlan): 1 | 2 | 3 {
  const states = [-1, ...lessons.map((_, index) => index + 1)].map(
    (lesson) => learned(account).get(lessonKey(id, lesson))?.status ?? -1,
  );
  if (states.every((status) => status === 0)) return 3;
  return states.some((status) => status !== -1) ? 2 : 1;
}

export function courseOf(id: number): CoursePlan {
  const course = [...COURSES, GROWTH_KEYS].find((plan) => plan.id === id);
  if (!course) throw new Refusal('课程不存在');
  return course;
}

const ageText = ({ age }: CoursePlan) => (age === 1 ? '0-6岁' : '6岁+');
const seenBy = ({ id }: CoursePlan) => 1200 + ((id * 7919) % 38_000);
const sharedBy = ({ id }: CoursePlan) => 80 + ((id * 613) % 2_400);

/** Lengths are whole numbers of stream segments, so the list shows what the player finds. */
const lengthOf = (course: CoursePlan, index: number) =>
  SEGMENT_SECONDS * (45 + ((course.id * 31 + index * 53) % 120));

const minutes = (seconds: number) => `${Math.round(seconds / 60)}分钟`;

export const totalLength = (course: CoursePlan) =>
  [course.name, ...course.lessons].reduce((sum, _, index) => sum + lengthOf(course, index), 0);

export const courseEntry = (call: Call, course: CoursePlan): CourseEntry => ({
  id: course.id,
  course_id: course.id,
  name: course.name,
  thumb: call.address(`/media/cover/${course.id}.png`),
  desc: sellingPoints(course),
  time_desc: minutes(totalLength(course)),
  age_group: course.age,
  age_group_new: ageText(course),
  is_free: isFree(course),
  is_gift: isGift(course),
  stats_learned: seenBy(course),
  stats_shared: sharedBy(course),
});

const sellingPoints = (course: CoursePlan) =>
  `${course.category},${course.lessons.length + 1}节,${lecturerOf(course.lecturer).name}主讲`;

const SINGLE_COURSE = 2;
export const COURSE_PACK = 6;

/** Whether it came alone, in a pack or with a special course. */
const hasBought = (course: CoursePlan, account: Account) =>
  owns(account, SINGLE_COURSE, course.id) ||
  ALL_PACKS.some(
    (pack) => owns(account, COURSE_PACK, pack.id) && coursesOfPack(pack).includes(course),
  ) ||
  SPECIALS.some((plan) => joinedClass(account, plan) && lessonsOf(plan).includes(course));

function hasAccess(course: CoursePlan, account: Account): boolean {
  const { vip } = account.kind;
  if (vip === MembershipLevel.camp || hasBought(course, account)) return true;
  return vip === MembershipLevel.course && !isForCamp(course) && typeOf(course) === 1;
}

const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');

function courseInfo(call: Call, course: CoursePlan): CourseInfo {
  const lecturer = lecturerOf(course.lecturer);
  const about = paragraphs(
    course.about,
    `主讲人${lecturer.name}，${lecturer.title}。${lecturer.intro}`,
    '建议每次只听一节，选一个最想试的方法，在家里用上三天，再回来听下一节。',
  );
  const picture = `<img src="${call.address(`/media/cover/${course.id}.png`)}">`;
  return {
    course_id: course.id,
    name: course.name,
    thumb: call.address(`/media/cover/${course.id}.png`),
    ctype: typeOf(course),
    c_kind: isAudio(course) ? 2 : 1,
    ccate: course.category,
    age_group_new: ageText(course),
    age_group: course.age,
    is_free: isFree(course),
    is_show_sell: !isFree(course) && !hasAccess(course, call.account),
    is_gift: isGift(course),
    only_senior: isForCamp(course) ? 1 : 0,
    total_duration: totalLength(course),
    stats_learned: seenBy(course),
    stats_shared: sharedBy(course),
    desc: sellingPoints(course),
    summary: paragraphs(`这节课适合${ageText(course)}孩子的父母。`),
    detail: about,
    graphic: isAudio(course) ? picture + about : '',
    material: hasMaterial(course)
      ? `<h3>本课练习</h3><ol>${course.points.map((point) => `<li>${point}</li>`).join('')}</ol>` +
        paragraphs('把这张练习表贴在冰箱上，每做到一次就画一颗星。')
      : '',
    point: course.points,
    courseware_urls: hasMaterial(course)
      ? [
          { name: '亲子练习表', url: call.address('/media/sheet/week.png') },
          { name: '', url: call.address(`/media/cover/${course.id}.png`) },
        ]
      : [],
    show_eval: typeOf(course) === 1,
    eval_num: 3,
    eval_remain: triesLeft(call, course.id),
  };
}

function detail(call: Call): CourseDetailData {
  const { account } = call;
  const course = courseOf(call.number('course_id'));
  const lesson = (id: number, index: number) => {
    const duration = lengthOf(course, index);
    const { status } = lessonState(account, course.id, id);
    return { status, duration, defi: QUALITIES, size: Math.ceil(duration / 12) };
  };
  const scenes = course.lessons.map((name, index): CourseScene => ({
    id: index + 1,
    name,
    ...lesson(index + 1, index + 1),
  }));
  const pack = packWith(course);
  const alike = COURSES.filter((other) => other.age === course.age && other !== course);
  return {
    info: courseInfo(call, course),
    video: { name: course.name, ...lesson(-1, 0), scene_video: scenes },
    has_share_video: hasTrial(course),
    is_vip: isMember(account),
    is_blue: !!account.kind.referral,
    blue_level: account.kind.referral ? levelOf(account) : 0,
    user_nick: account.nick,
    user_info: { vip: account.kind.vip },
    collect_status: favourites(account).has(course.id) ? 1 : -1,
    next_course: { id: course.id < COURSES.length ? course.id + 1 : 0 },
    relate_course: alike
      .slice(course.id % 9, (course.id % 9) + 6)
      .map((one) => courseEntry(call, one)),
    relate_live: [0, 1].map((next) =>
      relatedLecture(call, LECTURES[(course.id * 2 + next) % LECTURES.length]!),
    ),
    course_packs: pack && {
      id: pack.id,
      banner: call.address(`/media/upright/${pack.id + 60}.png`),
      name: pack.name,
      chapter_num: pack.lessons,
      buy_num: learnersOf(pack),
    },
    vip_give: giftQuota(call, course),
    style: { px_button: isForCamp(course) && account.kind.vip !== MembershipLevel.camp },
    special_column_name: '',
    special_column_id: '',
  };
}

function giftQuota({ account, address }: Call, course: CoursePlan): GiftQuota | null {
  if (!isMember(account)) return null;
  const state = gifts(account);
  state.shown = course;
  return {
    c_lave: MONTHLY_GIFTS - state.thisMonth,
    c_used: state.thisMonth,
    r_days: 7,
    invite: address(`/wap/gift?course=${course.id}&ut=${account.id}`),
  };
}

/** The first courses are popular: more parents wrote about them than the page asks for at once. */
const noteCount = ({ id }: CoursePlan) => (id % 6 === 0 ? 0 : id <= 3 ? 230 : NOTES.length);

function notes(call: Call): NoteRelatedPage {
  const course = courseOf(call.number('cid'));
  const rows = Array.from({ length: noteCount(course) }, (_, index): CourseNoteRow => {
    const about = (index + course.id) % NOTES.length;
    const round = Math.floor(index / NOTES.length);
    const id = course.id * 1000 + index;
    const like = likedNotes(call.account).has(id);
    return {
      user: {
        avatar: call.address(`/media/avatar/${(id % PARENTS.length) + 20}.png`),
        nick: PARENTS[(id + round) % PARENTS.length]!,
      },
      note: {
        id,
        // Who writes more has more to tell.
        content: NOTES[about]! + (round ? NOTES[(about + round * 5) % NOTES.length] : ''),
        thumbs: Array.from({ length: PICTURES[index % PICTURES.length]! }, (_, picture) =>
          call.address(`/media/cover/${id + 50 + picture}.png`),
        ),
        like_num: ((id * 37) % 180) + Number(like),
      },
      like,
    };
  });
  return { list: call.pageOf(rows), num: 3 };
}

const PICTURES = [0, 3, 0, 1, 0, 0, 5];

/** The lesson that a watching report names; the course's main video goes by 0 there. */
function reportedLesson(call: Call) {
  const course = call.number('t_id');
  // 1 a course, 11 a short video.
  const type = call.number('type');
  const lesson = call.number('v_id');
  if (lesson < 0) throw new Fault(`v_id is ${lesson}, the main video is reported as 0`);
  return lessonState(call.account, type === 1 ? course : -course, lesson);
}

const TRIAL_SECONDS = 180;

/** The HLS list of a lesson: the whole of it, or the trial for those who haven't the course. */
function stream(call: Call): Stream {
  const course = courseOf(call.number('course_id'));
  const lesson = call.number('scene_id');
  if (!QUALITIES.some(({ id }) => id === call.text('defi')))
    throw new Fault(`there is no quality "${call.text('defi')}"`);
  const full = isFree(course) || hasAccess(course, call.account);
  if (!full && !hasTrial(course)) throw new Refusal('您当前暂无观看权限哦');
  const length = lengthOf(course, Math.max(lesson, 0));
  const seconds = full ? length : Math.min(length, TRIAL_SECONDS);
  return new Stream('application/vnd.apple.mpegurl', playlist(seconds, call.address));
}

export const replies: Replies = {
  '/newres/downloadm3u8?methodGet=get': stream,

  '/newcourse/detail': detail,

  '/newlearn/course': (call) => {
    if (call.text('action') !== 'sync_video') throw new Fault('the action is not "sync_video"');
    const course = call.number('course_id');
    const state = lessonState(call.account, course, call.number('scene_id'));
    studied(call.account).set(course, inDays(0));
    if (state.status === -1) state.status = 1;
  },

  '/video/v1/report': (call) => {
    const state = reportedLesson(call);
    if (!/^[01]\.\d\d$/.test(call.text('rate')))
      throw new Fault(`rate is "${call.text('rate')}", not a part of 1 with two decimals`);
    if (!Number.isInteger(call.number('second')) || call.number('second') < 1)
      throw new Fault(`second is ${call.number('second')}`);
    state.seconds += call.number('second');
  },

  '/video/v1/seen': (call) => {
    const state = reportedLesson(call);
    const [total, duration] = [call.number('total'), call.number('duration')];
    if (!total || duration < total * 0.9)
      throw new Fault(`reported as seen at ${duration} of ${total} seconds`);
    state.status = 0;
  },

  // `status` tells what the course or episode was before the tap: 1 a favourite, -1 none.
  '/collect/done': (call) => {
    const kept = call.number('type') === 2 ? favouriteEpisodes : favourites;
    const target = call.number('target_id');
    if (call.number('status') === -1) kept(call.account).set(target, inDays(0));
    else kept(call.account).delete(target);
  },

  '/column/v1/notes_related': notes,

  '/column/v1/notes_like': (call) => {
    const id = call.number('id');
    const liked = likedNotes(call.account);
    if (!liked.delete(id)) liked.add(id);
    return { active: liked.has(id) };
  },

  // -1 where the account has written all the notes that a course allows.
  '/column/v1/notes_click': (call) => ({ result: courseOf(call.number('c_id')).id === 9 ? -1 : 1 }),

  '/course/v1/live_switch': (call) => {
    const start = (call.number('course_id') * 5 + Math.floor(Date.now() / 1000)) % 30;
    return { list: LECTURES.slice(start, start + 2).map((one) => relatedLecture(call, one)) };
  },

  '/newshare/course': (call): CourseShareInfo | void => {
    const course = courseOf(call.number('course_id'));
    if (call.text('action') === 'success') return;
    const url = call.address(`/wap/course?id=${course.id}&ut=${call.account.id}`);
    return {
      url,
      name: course.name,
      age_group_new: ageText(course),
      thumb: call.address(`/media/cover/${course.id}.png`),
      avatar: call.address(`/media/avatar/${call.account.id}.png`),
      wx_qr_code: call.address(`/media/qr/code.png?text=${encodeURIComponent(url)}`),
      user: { days: call.account.kind.days + 1 },
      blue: { income: 200 },
    };
  },
};
