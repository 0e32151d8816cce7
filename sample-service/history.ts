import dayjs from 'dayjs';

import { MembershipLevel } from '@/core/types';

import { type Account, inDays, perAccount } from './accounts';
import { isFree, isOpenTo, lengthOf, lessonsIn, OLDER_COURSES } from './content/courses';
import { cardOfDay } from './content/dayCards';
import { EPISODES } from './content/episodes';
import { NOTES_ABOUT } from './content/notes';

/** Something that a parent did. */
export type Deed = {
  what:
    | 'lesson' // of a course, watched for some time
    | 'course' // learned whole
    | 'episode' // of 成长的烦恼
    | 'tip' // a short video
    | 'test' // after a course
    | 'note'
    | 'answer' // to another parent, by the question
    | 'weekly' // asked in 每周答疑
    | 'card' // shared
    | 'poster' // of the week, shared and approved
    | 'profile' // the family was told of
    | 'campaign' // for new parents, finished
    | 'goods'; // bought with credits
  /** Of the course, the episode, the card …; 0 where there is but one. */
  id: number;
  /** 0 is the main video of a course. */
  lesson?: number;
  seconds?: number;
  /** Watched to its end. */
  isWhole?: true;
  /** Unix seconds. */
  time: number;
};

const isWhole = true;

const evening = (daysAgo: number, minute = 0) =>
  dayjs().startOf('day').subtract(daysAgo, 'day').add(20, 'hour').add(minute, 'minute').unix();

/** A lesson an evening, course after course; some are left after the second one, the first ones still to come. */
function lessonsBefore({ kind }: Account): Deed[] {
  const lessons = OLDER_COURSES.slice(9)
    .filter((course) => isFree(course) || isOpenTo(kind.vip, course))
    .flatMap((course) => {
      const end = course.id % 4 === 3 ? 2 : undefined;
      return lessonsIn(course)
        .slice(0, end)
        .map((lesson) => ({ course, lesson }));
    })
    .slice(0, kind.days - 1);
  return lessons.flatMap(({ course, lesson }, place) => {
    const { id } = course;
    const day = lessons.length - place;
    const seconds = lengthOf(course, lesson);
    const deeds: Deed[] = [{ what: 'lesson', id, lesson, seconds, isWhole, time: evening(day) }];
    if (lesson === course.lessons.length)
      deeds.push({ what: 'course', id, time: evening(day, 12) });
    NOTES_ABOUT.forEach(([about], note) => {
      if (about === id && lesson === 1)
        deeds.push({ what: 'note', id: note, time: evening(day, 15 + note) });
    });
    return deeds;
  });
}

/** How many days ago who asked in 每周答疑; only one has asked this week, as the last day began. */
const askedBefore = ({ vip, referral }: Account['kind']) =>
  vip === MembershipLevel.camp ? [...(referral ? [0] : []), 15, 43, 92] : [];

/** What a parent did before today. Nothing of it is older than the account. */
export const earlierDeeds = perAccount((account): readonly Deed[] => {
  const { phone, kind } = account;
  if (!phone || kind.fresh) return [];
  const deeds = lessonsBefore(account);
  deeds.push({ what: 'profile', id: 0, time: inDays(-kind.days) });
  for (let day = 1; day < kind.days; day++) {
    const time = evening(day, 55);
    if (day % 2) deeds.push({ what: 'card', id: cardOfDay(time), time });
    if (day % 7 === 0 && day % 3) deeds.push({ what: 'poster', id: 0, time });
    if (day % 30 === 12) deeds.push({ what: 'goods', id: 1, time });
  }
  for (const [day, episode] of [
    [2, EPISODES[11]!],
    [6, EPISODES[40]!],
  ] as const) {
    const { id, seconds } = episode;
    if (day < kind.days)
      deeds.push({ what: 'episode', id, seconds, isWhole, time: evening(day, 58) });
  }
  for (const day of askedBefore(kind))
    deeds.push({ what: 'weekly', id: 0, time: evening(day, -20 * 60) });
  return deeds.sort((one, other) => one.time - other.time);
});

/** All that a parent did, the oldest first: minutes, marks, medals and credits are counted from it. */
export const historyOf = perAccount((account): Deed[] => [...earlierDeeds(account)]);

export const deedsOf = (account: Account, what: Deed['what'], id?: number): Deed[] =>
  historyOf(account).filter((deed) => deed.what === what && (id ?? deed.id) === deed.id);

/** Notes what a parent has just done. */
export const did = (account: Account, deed: Omit<Deed, 'time'>) =>
  void historyOf(account).push({ ...deed, time: inDays(0) });

/** What the record of learning lists, and the minutes are counted from. */
export const lessonsOf = (account: Account) =>
  historyOf(account).filter(({ what }) => what === 'lesson' || what === 'episode');

/** Minutes of today and of this week, and how many lessons that were. */
export function learningTime(account: Account) {
  const today = dayjs().startOf('day');
  const since = (day: dayjs.Dayjs) => lessonsOf(account).filter(({ time }) => time >= day.unix());
  const minutes = (deeds: Deed[]) =>
    Math.ceil(deeds.reduce((sum, { seconds = 0 }) => sum + seconds, 0) / 60);
  const week = since(today.subtract((today.day() + 6) % 7, 'day'));
  return {
    today: minutes(since(today)),
    week: minutes(week),
    week_count: new Set(week.map(({ what, id, lesson }) => [what, id, lesson].join())).size,
  };
}

/** On how many days a parent has learned. */
export const daysLearned = (account: Account): number =>
  new Set(lessonsOf(account).map(({ time }) => dayjs.unix(time).format('YYYYMMDD'))).size;

/** The same as posters tell it: whoever shares one has at least begun. */
export const learningDay = (account: Account): number => Math.max(1, daysLearned(account));
