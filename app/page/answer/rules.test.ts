import { ownText } from './rules';

test('pictures that come by themselves are left out of the text', () => {
  const content = '孩子怕黑<img src="/a.png"><img class="x" src="/b.png" alt="">';
  expect(ownText({ content, thumbs: ['/a.png'] })).toBe(
    '孩子怕黑<img class="x" src="/b.png" alt="">',
  );
  expect(ownText({ content })).toBe(content);
});
