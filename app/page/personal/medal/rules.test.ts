/*
 * Checks which level a medal opens at and which medals count as special.
 */
import { isSpecial, reachedStep } from './rules';

const medal = (level: number, steps = 5) => ({
  id: 1,
  name: '勤学之星',
  level,
  medals: Array.from({ length: steps }, () => ({ thumb: '', desc: '' })),
});

// Level 7 of 5 is cut to 5, hence place 4.
test.each([
  [0, 0],
  [1, 0],
  [3, 2],
  [5, 4],
  [7, 4],
])('a growth medal of level %i opens at place %i', (level, place) => {
  expect(reachedStep(medal(level))).toBe(place);
});

test('a medal with a single step is a special one', () => {
  expect([isSpecial(medal(1, 1)), isSpecial(medal(1))]).toEqual([true, false]);
});
