/*
 * Guards the glyph map against icons that share a character by accident.
 */
import { glyphMap } from './glyphMap';
import type { IconName } from './IconFont';

const SAME: [IconName, IconName][] = [
  ['ViewMore', 'SmallArrow'],
  ['ProcessVideo', 'Play'],
  ['Finished', 'content'],
  ['Time', 'BuyTime'],
  ['Add', 'ThinAdd'],
  ['Delete2', 'SNSDelete'],
  ['List', 'CourseList'],
  ['Reply', 'ReplyIcon'],
  ['SNSWrite', 'DetailTopic'],
  ['Favorited', 'Loved'],
  ['ContentMore', 'Show'],
  ['NewShare', 'ShareNew'],
];

// 192 names less 12 pairs leave 180 different glyphs; one more shared glyph lowers that count and
// fails, so a new icon means adjusting 192.
test('every icon has a glyph of its own but for twelve pairs', () => {
  for (const [one, other] of SAME) expect(glyphMap[one]).toBe(glyphMap[other]);
  expect(Object.keys(glyphMap)).toHaveLength(192);
  expect(new Set(Object.values(glyphMap)).size).toBe(192 - SAME.length);
});
