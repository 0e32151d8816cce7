/*
 * Pins down who may reserve a lecture, how one is watched, and how row offsets and kinds translate
 * into each other. The cases are plain records with just the fields the rules read, so nothing is
 * drawn or requested.
 */
import { MembershipLevel } from '@/core/types';

import { kindAt, mayReserve, offsetOfKind, wayToWatch } from './rules';

const { none, camp, course } = MembershipLevel;
const free = { sell_mode: 0, temporary: false, is_vip: false };
const forCamp = { ...free, sell_mode: 1 };

it.each([
  ['a free one', free, none, true],
  ['one for the camp', forCamp, course, false],
  ['one for the camp', forCamp, camp, true],
  ['one that is open for now', { ...forCamp, temporary: true }, none, true],
])('%s may be reserved, or not', (_, lecture, vip, expected) => {
  expect(mayReserve(lecture, vip)).toBe(expected);
});

// `as const` keeps each `status` a literal, as `LectureStatus` demands; a widened `number` would
// not fit the parameter.
it.each([
  [{ ...free, status: 2, review_status: 1 }, 'page'],
  [{ ...forCamp, status: 2, review_status: 0 }, 'lock'],
  [{ ...forCamp, status: 2, review_status: 0, temporary: true }, 'page'],
  [{ ...free, status: 3, review_status: 0 }, 'page'],
  [{ ...forCamp, status: 3, review_status: 1, is_vip: true }, 'player'],
  [{ ...forCamp, status: 3, review_status: 0 }, 'trial'],
  [{ ...free, status: 1, review_status: 1 }, undefined],
  [{ ...free, status: 4, review_status: 1 }, undefined],
] as const)('%j is watched as: %s', (lecture, way) => {
  expect(wayToWatch(lecture)).toBe(way);
});

/**
 * Kind 11 fills rows 0 and 1, so at height 100 kind 12 starts at 200.
 */
const rows = [11, 11, 12, 13].map((kind_id) => ({ kind_id }));

it('finds the first lecture of a kind', () => {
  expect([11, 12, 13, 14].map((kind) => offsetOfKind(rows, kind, 100))).toEqual([
    0,
    200,
    300,
    undefined,
  ]);
});

// -20 / 100 floors to row -1, which doesn't exist; 199.9 still floors to row 1, of kind 11.
it.each([
  [-20, undefined],
  [0, 11],
  [199.9, 11],
  [200, 12],
  [350, 13],
])('a column scrolled by %d shows the kind %s', (offset, kind) => {
  expect(kindAt(rows, offset, 100)).toBe(kind);
});
