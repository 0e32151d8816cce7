/*
 * Checks the rules of the course page on plain records, without drawing anything. Tables list
 * cases with the answers expected. The records hold little more than what the tested functions
 * read, so a rule that starts to read another field needs it added here.
 */
import { MembershipLevel } from '@/core/types';

import type { CourseDetailData, CourseInfo } from './records';
import {
  giftRules,
  isOnTrial,
  joinLabelFor,
  lessonOf,
  mayGive,
  mayWatch,
  offerFor,
  openingTab,
  posterLine,
  refusalOf,
  tabsOf,
  watchableUntil,
} from './rules';

/**
 * The cast lets a record lack fields, which then read as undefined; the names and types of those
 * given are still checked.
 */
const info = (fields: Partial<CourseInfo>) => fields as CourseInfo;

test.each([
  // on sale, free, with a trial → only to try, something to watch
  ['a course of the membership', false, false, false, false, true],
  ['a free course', false, true, false, false, true],
  ['a free course that is on sale as well', true, true, false, false, true],
  ['a course on sale with a trial', true, false, true, true, true],
  ['a course on sale without one', true, false, false, true, false],
])('%s', (_name, is_show_sell, is_free, has_share_video, onTrial, canWatch) => {
  // A free course on sale gives true && !true, so it is no trial, and a missing trial video would
  // not matter.
  const course = { info: info({ is_show_sell, is_free }), has_share_video } as CourseDetailData;
  expect(isOnTrial(course.info)).toBe(onTrial);
  expect(mayWatch(course)).toBe(canWatch);
});

test.each([
  [1, 0, '立即开通', 'showCourseVip'],
  [1, 1, '加入陪跑营', 'showCourseVip1'],
  [2, 1, undefined, 'showCourseVip1'],
  [3, 0, undefined, 'showCourseVip'],
])('who may not watch a course of type %d, camp only: %d', (ctype, only_senior, button, offer) => {
  // Types 2 and 3 are refused without a button, yet offerFor goes by only_senior alone and names
  // an offer for them too.
  const course = info({ ctype, only_senior });
  expect(refusalOf(course).button).toBe(button);
  expect(offerFor(course)).toHaveProperty(offer, true);
});

test('a lesson goes by its id, the main video by any id below 1', () => {
  const lesson = { id: 7, name: 'second' };
  const video = { name: 'main', scene_video: [lesson] } as unknown as CourseDetailData['video'];
  // An unknown id such as 8 gives undefined and does not fall back to the main video.
  expect([-1, 0, 7, 8].map((id) => lessonOf(video, id)?.name)).toEqual([
    'main',
    'main',
    'second',
    undefined,
  ]);
});

test.each([
  ['a course', 1, '', false, ['Brief', 'CourseList'], 'CourseList'],
  ['a course with all', 1, '<p>', true, ['Brief', 'CourseList', 'Note', 'Data'], 'CourseList'],
  ['an audio course', 2, '', true, ['Brief'], 'Brief'],
  ['an audio course with materials', 2, '<p>', false, ['Brief', 'Data'], 'Brief'],
])('the tabs of %s', (_name, c_kind, material, hasNotes, tabs, first) => {
  expect(tabsOf(info({ c_kind, material }), hasNotes)).toEqual(tabs);
  expect(openingTab(info({ c_kind, material }))).toBe(first);
});

test.each([
  ['a visitor', MembershipLevel.none, true, 0, '开通会员看完整版'],
  ['no member', MembershipLevel.none, false, 1, '加入陪跑营，看完整版'],
  ['a course member', MembershipLevel.course, false, 1, '加入陪跑营，看完整版'],
  [
    'a course member whose membership is enough',
    MembershipLevel.course,
    false,
    0,
    '开通会员看完整版',
  ],
  ['a camp member', MembershipLevel.camp, false, 1, undefined],
])('the foot of a course on sale, for %s', (_name, vip, isVisitor, only_senior, label) => {
  // Only the camp level takes the button away; only_senior just picks its wording.
  const course = { info: info({ only_senior }), user_info: { vip } } as CourseDetailData;
  expect(joinLabelFor(course, isVisitor)).toBe(label);
});

test.each([
  [null, false],
  [undefined, false],
  [{ c_lave: -1 }, false],
  [{ c_lave: 0 }, true],
])('with %j left to give', (vip_give, canGive) => {
  expect(mayGive({ vip_give } as CourseDetailData)).toBe(canGive);
});

test('the month has as many gifts as are left and used', () => {
  const rules = giftRules({ c_lave: 3, c_used: 2, r_days: 7, invite: '' });
  // 3 left and 2 used make 5, which the first and the fourth rule both name.
  expect(rules.match(/\d次/g)).toEqual(['5次', '5次']);
});

test.each([
  ['沟通,5节,苏禾主讲', 1, '苏禾主讲 · 沟通 · 5节'],
  ['沟通,5节,苏禾主讲', 3, '苏禾主讲 · 沟通'],
  ['沟通', 1, '沟通'],
  [undefined, 1, ''],
])('a poster says of "%s", type %d: %s', (desc, ctype, line) => {
  // The third point leads, then the first, then the second, which type 3 drops. A missing desc
  // ends as one empty point that is filtered out.
  expect(posterLine(info({ desc, ctype }))).toBe(line);
});

test('a given course can be watched until its last second is over', () => {
  const now = Math.floor(Date.now() / 1000);
  // The clock is held at the last millisecond of second `now`, which unix() rounds down to `now`.
  // That is not above an expire of `now`, but it is above now - 1. A running clock could slip into
  // the next second meanwhile.
  jest.useFakeTimers({ now: now * 1000 + 999 });
  expect(watchableUntil(now)).toMatch(/^课程观看有效期至：\d{4}\.\d\d\.\d\d \d\d:\d\d$/);
  expect(watchableUntil(now - 1)).toBe('观看权限已过期');
  jest.useRealTimers();
});
