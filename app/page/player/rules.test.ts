/*
 * Checks the player's rules as plain functions, mostly in tables of inputs and expected results.
 * Many rows sit right at or just beyond a limit, so a changed comparison or rounding shows up
 * here. Nothing is rendered and no state is carried from one row to the next.
 */
import type { CourseInfo } from '@/page/course/records';
import { isOnTrial } from '@/page/course/rules';

import {
  answerToError,
  isWatched,
  megabytesLeft,
  onNetwork,
  qualitiesOf,
  shortName,
  swipeOf,
  trialNotice,
  watchedPart,
} from './rules';

// 97.9 of 100 is 0.979: too little for the limit of 0.98, though the report rounds it to "0.98". A
// position past the end is capped at "1.00", and a total of 0 must not lead to a division.
test.each([
  [98, 100, true, '0.98'],
  [97.9, 100, false, '0.98'],
  [100.2, 100, true, '1.00'],
  [0, 0, false, '0.00'],
  [5, 0, false, '0.00'],
])('at %p of %p seconds a video is watched: %p, reported as %p', (position, total, whole, part) => {
  expect(isWatched(position, total, 0.98)).toBe(whole);
  expect(watchedPart(position, total)).toBe(part);
});

// The first two rows lie within 20 down and 40 across, so they are still unclear. 10 by -30 has a
// slope of 0.33, below 0.8; 50 by 0 gives Infinity, above 3; 50 by 40 gives 1.25, which lies
// between the limits.
test.each([
  [10, -20, undefined],
  [40, 5, undefined],
  [10, -30, 'upDown'],
  [-50, 5, 'sideways'],
  [50, 0, 'sideways'],
  [50, 40, undefined],
])('a swipe by %d, %d goes %s', (dx, dy, direction) => expect(swipeOf(dx, dy)).toBe(direction));

const PLAYING = { playing: true, heldByNetwork: false };
const HELD = { playing: false, heldByNetwork: true };
const PAUSED = { playing: false, heldByNetwork: false };

// Consent for one video lets it play on, but a held video starts by itself only with consent for
// today, even on wifi. What the user paused stays paused throughout.
test.each([
  ['none', PLAYING, 'today', HELD],
  ['mobile', PLAYING, undefined, HELD],
  ['mobile', PLAYING, 'video', PLAYING],
  ['mobile', HELD, undefined, HELD],
  ['mobile', HELD, 'video', PAUSED],
  ['mobile', HELD, 'today', PLAYING],
  ['wifi', HELD, undefined, PAUSED],
  ['wifi', HELD, 'today', PLAYING],
  ['none', PAUSED, 'today', PAUSED],
  ['wifi', PAUSED, 'today', PAUSED],
] as const)(
  'network "%s" turns %o, with consent to mobile data for %p, into %o',
  (type, now, consent, next) => expect(onNetwork(type, now, consent)).toEqual(next),
);

// Only an error with neither code nor message is ignored; a message alone is enough to tell the
// user.
test.each([
  [{ code: '', message: '' }, 'ignore'],
  [{ code: '-12312', message: '' }, 'newPlayer'],
  [{ code: '-1100', message: 'not found' }, 'tell'],
  [{ code: '', message: 'not found' }, 'tell'],
] as const)('to the error %o the player answers "%s"', (error, answer) =>
  expect(answerToError(error)).toBe(answer),
);

// Twelve Chinese characters fill the width of 24 exactly and stay whole; a thirteenth makes 26.
// Latin letters count 1 each, so the 25th is cut.
test.each([
  ['陪孩子写作业的三件小事啊', '陪孩子写作业的三件小事啊'],
  ['陪孩子写作业的三件小事啊呀', '陪孩子写作业的三件小事啊...'],
  ['a'.repeat(25), `${'a'.repeat(24)}...`],
  ['', ''],
])('the name "%s" is announced as "%s"', (name, shown) => expect(shortName(name)).toBe(shown));

// A quarter is left: 21 * 0.25 = 5.25, rounded up to 6.
test('the cost of mobile data is that of the part still to play', () => {
  expect(megabytesLeft(21, 150, 200)).toBe(6);
  expect(megabytesLeft(21, 0, 0)).toBe(21);
});

// The lesson offers both qualities each time; only the row that is for sale and not free counts as
// a trial and is cut down to SD.
test.each([
  { is_show_sell: true, is_free: false, trial: true, qualities: ['SD'] },
  { is_show_sell: true, is_free: true, trial: false, qualities: ['HD', 'SD'] },
  { is_show_sell: false, is_free: false, trial: false, qualities: ['HD', 'SD'] },
])('who may choose the quality: %o', ({ trial, qualities, ...info }) => {
  const defi = ['HD', 'SD'].map((id) => ({ id, name: id }));
  const lesson = { name: '', status: -1, duration: 0, size: 0, defi } as const;
  expect(isOnTrial(info as CourseInfo)).toBe(trial);
  expect(qualitiesOf(info as CourseInfo, lesson).map(({ id }) => id)).toEqual(qualities);
});

// Rounded to 180 before it is split; rounding only the seconds would give 02分60秒.
test('a trial says how long it is', () => {
  expect(trialNotice(179.7)).toBe('可试看03分00秒');
});
