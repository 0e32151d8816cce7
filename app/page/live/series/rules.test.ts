/*
 * Checks the credit notice and the mini program path with fixed inputs.
 */
import { creditNotice, miniPath } from './rules';

// 59 seconds hold no full minute, so 0 + 1; 1500 hold 25, so 26.
it.each([
  [59, '完整学完本视频，可获1积分'],
  [1500, '完整学完本视频，可获26积分'],
])('an episode of %d seconds promises its credits', (seconds, notice) => {
  expect(creditNotice(seconds)).toBe(notice);
});

it.each([
  ['https://wap.example/episode?id=3&ut=a1&from=app', 'a1'],
  ['https://wap.example/episode?ut=a1#top', 'a1'],
  ['https://wap.example/episode?id=3', ''],
])('%s is shared with the code of its sharer, if there is one', (url, code) => {
  expect(miniPath(3, { url })).toBe(`pages/column/columnDetail/columnDetail?id=3&s=1&u=${code}`);
});
