/*
 * Serves the course page and what happens on it: details, video lists, watching reports,
 * favourites, notes and sharing. Watching reports become deeds in the account's history, and the
 * status of lessons and courses is derived from those deeds on each request. Favourites, liked
 * notes and gifts are kept per account and changed in place. Access is decided from membership,
 * purchases and gifts, and both the sell button and the length of the video follow from it. Other
 * features reuse the course entries, the lookup by id and the progress marks.
 */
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

import { type Account, inDays, perAccount } from '../accounts';
import { Goods, isMember, ownedBy, owns, vipOf } from '../bank';
import {
  COURSES,
  type CoursePlan,
  courseWith,
  isForCamp,
  isFree,
  isOpenTo,
  lengthOf,
  lessonsIn,
  NEW_COURSES,
  OLDER_COURSES,
  typeOf,
} from '../content/courses';
import { EPISODES } from '../content/episodes';
import { ALL_PACKS } from '../content/memberPacks';
import { NOTES } from '../content/notes';
import { coursesOfPack, learnersOf, packWith } from '../content/packs';
import { lecturerOf, parentOf } from '../content/people';
import { lessonsOf, SPECIALS } from '../content/specials';
import { type Call, Fault, Refusal, type Replies, Stream } from '../frame';
import { deedsOf, did, learningDay } from '../history';
import { playlist, QUALITIES } from '../media/stream';
import { levelOf } from '../referral';
import { writerOf } from './authors';
import { lecturesLike, relatedLecture } from './lectures';
import { joined } from './specialCourses';
import { triesLeft } from './tests';

/** The odd ones among the courses, so that every kind of course page can be opened. */
const isGift = ({ id }: CoursePlan) => id === 5 || id === 8;
const isAudio = ({ id }: CoursePlan) => id === 13 || id === 36;
/**
 * Courses whose id divides by 7 have none, so `stream` refuses them to accounts without access.
 */
const hasTrial = ({ id }: CoursePlan) => id % 7 !== 0;
const hasMaterial = ({ id }: CoursePlan) => id % 2 === 1;

/** How far a lesson is: -1 not begun, 1 begun, 0 watched to its end. */
export function lessonStatus(account: Account, course: number, lesson: number): LessonStatus {
  // One complete viewing settles it: a later partial one can't turn 0 back into 1.
  const watched = deedsOf(account, 'lesson', course).filter((deed) => deed.lesson === lesson);
  if (watched.some(({ isWhole }) => isWhole)) return 0;
  return watched.length ? 1 : -1;
}

/** How far an account is with a course: 1 not begun, 2 on the way, 3 learned. */
export function learnStatus(account: Account, { id }: CoursePlan): 1 | 2 | 3 {
  // The deed for the course itself decides first. `noteWatching` writes it once every lesson has
  // been seen whole, so the lessons needn't be counted again here.
  if (deedsOf(account, 'course', id).length) return 3;
  return deedsOf(account, 'lesson', id).length ? 2 : 1;
}

/** The mark of a course in lists: learned, so many per cent, or none. */
export function progressOf(account: Account, course: CoursePlan) {
  const lessons = lessonsIn(course);
  // Only lessons watched to the end count. Two of three give 67 per cent, while a course with
  // lessons merely begun gets no mark at all.
  const seen = lessons.filter((lesson) => lessonStatus(account, course.id, lesson) === 0).length;
  if (!seen) return {};
  const process = Math.round((100 * seen) / lessons.length);
  return process === 100 ? { status: 0 } : { status: 1, process };
}

/** What was kept before today, each with its time; nothing is older than the account. */
const keptBefore = ({ phone, kind }: Account, ids: number[], everyDays: number) =>
  new Map(
    ids
      .map((id, place) => [id, (place + 0.6) * everyDays] as const)
      .filter(([, days]) => phone && days < kind.days)
      .map(([id, days]) => [id, inDays(-days)]),
  );

/** The courses that an account keeps, each with the time when it was added. */
export const favourites = perAccount((account) =>
  keptBefore(
    account,
    OLDER_COURSES.slice(20).map(({ id }) => id),
    2,
  ),
);

/** The same for episodes of the video series. */
export const favouriteEpisodes = perAccount((account) => keptBefore(account, [12, 41], 7));

/**
 * Holds the note ids that `notes` builds, which contain the course, so one set serves all courses.
 */
const likedNotes = perAccount(() => new Set<number>());

/** How many courses a member may give away in a month. */
export const MONTHLY_GIFTS = 3;

/** What an account has given away, the newest first, and the course that it was shown last. */
export const gifts = perAccount((account) => ({
  made: earlierGifts(account),
  thisMonth: 0,
  shown: COURSES[0]!,
}));

/** One in three weeks of the membership, up to last month. */
function earlierGifts(account: Account): GiftRecord[] {
  const { id } = account;
  // Without a membership the limit is Infinity and no record passes the filter below.
  const since = ownedBy(account, Goods.membership).at(-1)?.complete_time ?? Infinity;
  // Gifts lie 19 days apart, the latest 32 days back, with some seconds added so that they don't
  // share one time of day. For account 5 the third is 70 days old, shifted by (5 + 1,954) % 40,000
  // = 1,959 seconds. The seed is the account id, so the outcome doesn't depend on chance.
  const records = OLDER_COURSES.map((_, index) => ({
    name: OLDER_COURSES[(id + index * 7) % OLDER_COURSES.length]!.name,
    phone: friendsPhone(id + index),
    time: inDays(-32 - index * 19) + ((id + index * 977) % 40_000),
  }));
  return records.filter(({ time }) => time > since);
}

/** What friends gave: each course is open for a week. Members watch most of them anyway and got none. */
export const received = perAccount(({ phone, kind }) =>
  [19, 21, 27, 29]
    .map((id, place) => ({ id, days: 2 + place * 3 }))
    .filter(({ days }) => phone && kind.vip === MembershipLevel.none && days < kind.days)
    .map(({ id, days }) => ({ id, expire: inDays(7 - days) })),
);

/**
 * Builds a masked number from a seed, the same one each time: 12 gives the digit 2 and 95,028 %
 * 10,000, so "132****5028".
 */
export const friendsPhone = (seed: number) =>
  `13${seed % 10}****${String((seed * 7919) % 10_000).padStart(4, '0')}`;

/**
 * Turns an id from a request into a course. Handlers call it before they record anything, so an
 * unknown course leaves no trace in the history.
 */
export function courseOf(id: number): CoursePlan {
  const course = courseWith(id);
  if (!course) throw new Refusal('课程不存在');
  return course;
}

const ageText = ({ age }: CoursePlan) => (age === 1 ? '0-6岁' : '6岁+');
/**
 * The figure is computed from the id, so lists and the course page agree without storing it. An
 * older course with id 3 gets 1,200 + 23,757 = 24,957.
 */
const seenBy = (course: CoursePlan) =>
  NEW_COURSES.includes(course) ? 300 + course.id : 1200 + ((course.id * 7919) % 38_000);
const sharedBy = ({ id }: CoursePlan) => 80 + ((id * 613) % 2_400);

const minutes = (seconds: number) => `${Math.round(seconds / 60)}分钟`;

/**
 * Adds up seconds; `courseEntry` rounds the sum to minutes only at the end, so rounding errors of
 * single lessons don't pile up.
 */
export const totalLength = (course: CoursePlan) =>
  lessonsIn(course).reduce((sum, lesson) => sum + lengthOf(course, lesson), 0);

/**
 * The short form of a course for lists. It knows nothing of the account; callers who need progress
 * merge the result of `progressOf` into it.
 */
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

/**
 * The main video isn't among `lessons`, hence the 1 added to their number.
 */
const sellingPoints = (course: CoursePlan) =>
  `${course.category},${course.lessons.length + 1}节,${lecturerOf(course.lecturer).name}主讲`;

/** Whether it came alone, in a pack, with a special course or, for a week, from a friend. */
const hasGot = (course: CoursePlan, account: Account) =>
  owns(account, Goods.course, course.id) ||
  received(account).some(({ id, expire }) => id === course.id && expire > inDays(0)) ||
  ALL_PACKS.some(
    (pack) => owns(account, Goods.pack, pack.id) && coursesOfPack(pack).includes(course),
  ) ||
  SPECIALS.some((plan) => joined(account, plan) && lessonsOf(plan).includes(course));

/**
 * Being free isn't checked here, so callers who care about it test `isFree` as well, as
 * `courseInfo` and `stream` do.
 */
const hasAccess = (course: CoursePlan, account: Account) =>
  isOpenTo(vipOf(account), course) || hasGot(course, account);

const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');

/**
 * The course as its page shows it to this account. The sell button needs both a price and missing
 * access. An audio course repeats its description under the cover in `graphic`, and the exercise
 * sheet is put together from the course's points.
 */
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
  // Lesson 0 is the main video and the scenes count from 1, the numbering that the watching deeds
  // use too.
  const lesson = (id: number) => {
    const duration = lengthOf(course, id);
    const status = lessonStatus(account, course.id, id);
    return { status, duration, defi: QUALITIES, size: Math.ceil(duration / 12) };
  };
  const scenes = course.lessons.map((name, index): CourseScene => ({
    id: index + 1,
    name,
    ...lesson(index + 1),
  }));
  // May find nothing, and `course_packs` is then left undefined.
  const pack = packWith(course);
  // Courses for the same age in the order of COURSES, without this one. The next course is the
  // first with a higher id, or 0 at the end. Related ones start at the id's remainder by 9: course
  // 13 shows places 4 to 9, fewer if the list ends sooner.
  const alike = COURSES.filter((other) => other.age === course.age && other !== course);
  return {
    info: courseInfo(call, course),
    video: { name: course.name, ...lesson(0), scene_video: scenes },
    has_share_video: hasTrial(course),
    is_vip: isMember(account),
    is_blue: !!account.kind.referral,
    blue_level: account.kind.referral ? levelOf(account) : 0,
    user_nick: account.nick,
    user_info: { vip: vipOf(account) },
    collect_status: favourites(account).has(course.id) ? 1 : -1,
    next_course: { id: alike.find(({ id }) => id > course.id)?.id ?? 0 },
    relate_course: alike
      .slice(course.id % 9, (course.id % 9) + 6)
      .map((one) => courseEntry(call, one)),
    relate_live: lecturesLike([course.category], course.age)
      .slice(0, 2)
      .map((one) => relatedLecture(call, one)),
    course_packs: pack && {
      id: pack.id,
      banner: call.address(`/media/upright/${pack.id + 60}.png`),
      name: pack.name,
      chapter_num: coursesOfPack(pack).length,
      buy_num: learnersOf(pack),
    },
    vip_give: giftQuota(call, course),
    style: { px_button: isForCamp(course) && !hasAccess(course, account) },
    special_column_name: '',
    special_column_id: '',
  };
}

function giftQuota({ account, address }: Call, course: CoursePlan): GiftQuota | null {
  if (!isMember(account)) return null;
  const state = gifts(account);
  // Asking for the quota also remembers the course as the last one shown, so this function isn't a
  // pure read. It happens for members only, after the check above.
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
  // Builds every row before the page is cut out, so ids and texts of a note stay the same on
  // whichever page it appears.
  const rows = Array.from({ length: noteCount(course) }, (_, index): CourseNoteRow => {
    // Starting at the course id makes neighbouring courses open with different notes.
    const about = (index + course.id) % NOTES.length;
    // How often the texts have been used up. From round 1 on a second text is appended, and the
    // writer is shifted by the round.
    const round = Math.floor(index / NOTES.length);
    // Leaves room for 1,000 notes a course; the largest count is 230, so ids of different courses
    // can't meet. `/column/v1/notes_like` gets this id back. Note 2,003 has 74,111 % 180 = 131
    // likes, or 132 with the account's own.
    const id = course.id * 1000 + index;
    const like = likedNotes(call.account).has(id);
    const { avatar, name: nick } = writerOf(call, parentOf(id + round));
    return {
      user: { avatar, nick },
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

/**
 * Numbers of pictures per note, repeated every seven notes.
 */
const PICTURES = [0, 3, 0, 1, 0, 0, 5];

/** Notes what a watching report tells: of a lesson, the main video being 0, or of a short video. */
function noteWatching(call: Call, more: { seconds?: number; isWhole?: true }) {
  const { account } = call;
  const id = call.number('t_id');
  const lesson = call.number('v_id');
  if (lesson < 0) throw new Fault(`v_id is ${lesson}, the main video is reported as 0`);
  // 1 a course, 11 a short video.
  if (call.number('type') !== 1) return did(account, { what: 'tip', id, ...more });
  const course = courseOf(id);
  // The lesson has to be recorded before the check below, or the last missing lesson wouldn't
  // count towards the whole course.
  did(account, { what: 'lesson', id, lesson, ...more });
  const isLearned = lessonsIn(course).every((one) => lessonStatus(account, id, one) === 0);
  // The status check keeps the course from being recorded as learned again each time one of its
  // lessons is repeated.
  if (isLearned && learnStatus(account, course) !== 3) did(account, { what: 'course', id });
}

const TRIAL_SECONDS = 180;

/** The HLS list of a lesson: the whole of it, or the trial for those who haven't the course. */
function stream(call: Call): Stream {
  const course = courseOf(call.number('course_id'));
  const lesson = call.number('scene_id');
  if (!QUALITIES.some(({ id }) => id === call.text('defi')))
    throw new Fault(`there is no quality "${call.text('defi')}"`);
  // Free courses and those the account has access to play in full. Others get at most 180 seconds:
  // a lesson of 600 is cut to 180, one of 90 stays as it is.
  const full = isFree(course) || hasAccess(course, call.account);
  if (!full && !hasTrial(course)) throw new Refusal('您当前暂无观看权限哦');
  // The main video may be asked for as -1 and is measured as lesson 0.
  const length = lengthOf(course, Math.max(lesson, 0));
  const seconds = full ? length : Math.min(length, TRIAL_SECONDS);
  return new Stream('application/vnd.apple.mpegurl', playlist(seconds, call.address));
}

export const replies: Replies = {
  '/newres/downloadm3u8?methodGet=get': stream,

  '/newcourse/detail': detail,

  '/newlearn/course': (call) => {
    if (call.text('action') !== 'sync_video') throw new Fault('the action is not "sync_video"');
    const lesson = Math.max(0, call.number('scene_id')); // the main video goes by -1 here
    // This deed carries neither seconds nor the mark of a complete viewing, so by itself it makes
    // a lesson begun, never finished.
    did(call.account, { what: 'lesson', id: courseOf(call.number('course_id')).id, lesson });
  },

  '/video/v1/report': (call) => {
    // The rate is checked for its form and then dropped: "0.45" passes, "0.5" doesn't. Only the
    // seconds go into the history.
    if (!/^[01]\.\d\d$/.test(call.text('rate')))
      throw new Fault(`rate is "${call.text('rate')}", not a part of 1 with two decimals`);
    const seconds = call.number('second');
    if (!Number.isInteger(seconds) || seconds < 1) throw new Fault(`second is ${seconds}`);
    noteWatching(call, { seconds });
  },

  '/video/v1/seen': (call) => {
    const [total, duration] = [call.number('total'), call.number('duration')];
    // Nine tenths are enough: of 600 seconds, 540 count as the whole. A total of 0 is rejected,
    // since any duration would pass the comparison with it.
    if (!total || duration < total * 0.9)
      throw new Fault(`reported as seen at ${duration} of ${total} seconds`);
    noteWatching(call, { isWhole: true });
  },

  // `status` tells what the course or episode was before the tap: 1 a favourite, -1 none.
  '/collect/done': (call) => {
    const isEpisode = call.number('type') === 2;
    const kept = isEpisode ? favouriteEpisodes : favourites;
    const target = call.number('target_id');
    // Episodes are found by place, their ids counting from 1. The check comes before the change,
    // so unknown ids never enter the favourites.
    if (!(isEpisode ? EPISODES[target - 1] : courseWith(target))) throw new Refusal('内容不存在');
    if (call.number('status') === -1) kept(call.account).set(target, inDays(0));
    else kept(call.account).delete(target);
  },

  '/column/v1/notes_related': notes,

  '/column/v1/notes_like': (call) => {
    const id = call.number('id');
    const liked = likedNotes(call.account);
    // Works as a switch: `delete` tells whether the like was there, and only if it wasn't is it
    // added. The answer is the state afterwards.
    if (!liked.delete(id)) liked.add(id);
    return { active: liked.has(id) };
  },

  // -1 where the account has written all the notes that a course allows.
  '/column/v1/notes_click': (call) => ({ result: courseOf(call.number('c_id')).id === 9 ? -1 : 1 }),

  '/course/v1/live_switch': (call) => {
    const { category, age } = courseOf(call.number('course_id'));
    // Picks one of four pairs by the current second, starting at 0, 2, 4 or 6. With few matching
    // lectures a late pair is short or empty.
    const start = 2 * (Math.floor(Date.now() / 1000) % 4);
    const lectures = lecturesLike([category], age).slice(start, start + 2);
    return { list: lectures.map((one) => relatedLecture(call, one)) };
  },

  '/newshare/course': (call): CourseShareInfo | void => {
    const course = courseOf(call.number('course_id'));
    // A report that the sharing worked gets no data in return, though an unknown course is still
    // refused.
    if (call.text('action') === 'success') return;
    // The link carries the course and the sharing account. For the QR code it is encoded as a
    // whole; otherwise its "&" would end the `text` parameter and the account would be lost.
    const url = call.address(`/wap/course?id=${course.id}&ut=${call.account.id}`);
    return {
      url,
      name: course.name,
      age_group_new: ageText(course),
      thumb: call.address(`/media/cover/${course.id}.png`),
      avatar: call.avatar(),
      wx_qr_code: call.address(`/media/qr/code.png?text=${encodeURIComponent(url)}`),
      user: { days: learningDay(call.account) },
      blue: { income: 200 },
    };
  },
};
