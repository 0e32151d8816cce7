import { canAnswer, leastFor, whyNotReply } from './rules';

test.each([
  [49, 1, false],
  [50, 1, true],
  [10, 0, true],
  [2000, 0, true],
  [2001, 0, false],
])('an answer of %i characters (instructor: %i): %s', (length, isInstructor, isLongEnough) => {
  expect(canAnswer('答'.repeat(length), leastFor(isInstructor))).toBe(isLongEnough);
});

test('tags count in a reply, but not in an answer', () => {
  expect(canAnswer('<b>只有六个字啊</b>', 10)).toBe(false);
  expect(canAnswer('每天<1小时，户外活动>', 10)).toBe(true);
  expect(whyNotReply('<b>只有六个字啊</b>')).toBeUndefined();
  expect(whyNotReply('只有六个字啊')).toBe('请输入不少于10字的回复内容');
});
