/*
 * Checks how scrolling and tabs map to sections, with the full set and with one section missing.
 */
import { offsetOf, placesOf, sectionAt } from './rules';

/**
 * Gives the places 400, 900, 1400 and 2000 - 250 = 1750.
 */
const all = placesOf(400, [500, 500, 600, 700]);
/**
 * The missing section takes no height: 400, none, 900 and 1250.
 */
const untrained = placesOf(400, [500, undefined, 600, 700]);

test.each([
  [all, 300, undefined],
  [all, 360, 0],
  [all, 830, undefined],
  [all, 860, 1],
  [all, 1720, 3],
  [untrained, 600, 0],
  [untrained, 870, 2],
] as const)('%j scrolled by %i', (sections, offset, place) => {
  expect(sectionAt(offset, [...sections])).toBe(place);
});

test('a tab leads to its section, or to the next one', () => {
  expect(offsetOf(0, all)).toBe(360);
  expect(offsetOf(3, all)).toBe(1960);
  expect(offsetOf(1, untrained)).toBe(860);
});
