/*
 * Pins down the text under a course's name and the mini program address of a subject.
 */
import { courseLine, miniProgramPage } from './rules';

const course = { id: 1, name: '', thumb: '' };

// Age and length together beat the description, but age alone does not.
test.each([
  [{ desc: '0-6岁,12分钟' }, '0-6岁 · 12分钟'],
  [{ desc: '情绪管理', age_group_new: '6岁+' }, '情绪管理'],
  [{ desc: '情绪管理', age_group_new: '6岁+', time_desc: '8分钟' }, '6岁+ · 8分钟'],
  [{ time_desc: '8分钟' }, '8分钟'],
])('a course %o is described as %s', (more, line) =>
  expect(courseLine({ ...course, ...more })).toBe(line),
);

// The sharer's code is passed on still encoded, so `a%2Bb` stays as it is. `out=ab` gives no
// sharer, because `ut` must follow directly after `?` or `&`.
test.each([
  ['https://wap.example/subject?id=3&ut=a%2Bb&s=1', '&u=a%2Bb'],
  ['https://wap.example/subject?ut=ab', '&u=ab'],
  ['https://wap.example/#/subject?id=3&ut=ab', '&u=ab'],
  ['https://wap.example/subject?out=ab', ''],
  [undefined, ''],
])('who shared %s is told to the mini program', (address, sharer) =>
  expect(miniProgramPage(3, address)).toBe(
    `pages/subject/subjectDetail/subjectDetail?id=3&s=1${sharer}`,
  ),
);
