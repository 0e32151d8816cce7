import type { CourseDetailData, CourseInfo } from './records';
import { isOnTrial, lessonOf, mayWatch, offerFor, openingTab, refusalOf, tabsOf } from './rules';

const info = (fields: Partial<CourseInfo>) => fields as CourseInfo;

test.each([
  // on sale, free, with a trial → only to try, something to watch
  ['a course of the membership', false, false, false, false, true],
  ['a free course', false, true, false, false, true],
  ['a free course that is on sale as well', true, true, false, false, true],
  ['a course on sale with a trial', true, false, true, true, true],
  ['a course on sale without one', true, false, false, true, false],
])('%s', (_name, is_show_sell, is_free, has_share_video, onTrial, canWatch) => {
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
  const course = info({ ctype, only_senior });
  expect(refusalOf(course).button).toBe(button);
  expect(offerFor(course)).toHaveProperty(offer, true);
});

test('a lesson goes by its id, the main video by any id below 1', () => {
  const lesson = { id: 7, name: 'second' };
  const video = { name: 'main', scene_video: [lesson] } as unknown as CourseDetailData['video'];
  expect([-1, 0, 7, 8].map((id) => lessonOf(video, id)?.name)).toEqual([
    'main',
    'main',
    'second',
    undefined,
  ]);
});

test.each([
  ['a course', 1, '', ['Brief', 'CourseList'], 'CourseList'],
  ['a course with materials', 1, '<p>', ['Brief', 'CourseList', 'Data'], 'CourseList'],
  ['an audio course', 2, '', ['Brief'], 'Brief'],
  ['an audio course with materials', 2, '<p>', ['Brief', 'Data'], 'Brief'],
])('the tabs of %s', (_name, c_kind, material, tabs, first) => {
  expect(tabsOf(info({ c_kind, material }))).toEqual(tabs);
  expect(openingTab(info({ c_kind, material }))).toBe(first);
});
