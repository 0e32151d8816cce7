/*
 * Checks which message whyNot() gives for a title, text and tags, and how withPictures() appends
 * images.
 */
import { whyNot, withPictures } from './rules';

/**
 * Both are within the limits, with 5 and 14 characters, so a case fails only through what it
 * changes.
 */
const TITLE = '孩子不肯睡';
const TEXT = '每天晚上都要讲十个故事才睡。';

test.each([
  ['睡', TEXT, '请填写标题，2~40字'],
  ['<b>睡</b>', TEXT, '请填写标题，2~40字'],
  ['睡'.repeat(41), TEXT, '请填写标题，2~40字'],
  [TITLE, '只有九个字符的内容<br>', '请输入不少于10个字的内容'],
  [TITLE, `${'字'.repeat(801)}`, '已超出最大字数限制，请删减不必要的内容后重新发布！'],
  // What stretches over two lines is no tag.
  [TITLE, 'a <b\n 和 c> d', undefined],
])('question %#', (title, text, why) => {
  expect(whyNot(title, text, [1])).toBe(why);
});

test('a question needs a tag, and its pictures follow the text', () => {
  expect(whyNot(TITLE, TEXT, [])).toBe('请至少添加一个问题标签');
  expect(withPictures('字', ['/a.png', '/b.png'])).toBe('字<img src="/a.png"><img src="/b.png">');
});
