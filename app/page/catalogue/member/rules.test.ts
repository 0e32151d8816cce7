/*
 * Checks how sections become rows, how an offset leads back to a section, and how the sidebar's
 * state changes. The builders cast objects that hold just the fields the rules read, so a rule
 * that reads a further field needs it added here too. One list of rows serves the height, offset
 * and lookup checks.
 */
import type { MemberCourseSection } from './records';
import { choose, PACK_HEIGHT, rowsOf, sectionAt, sidebarOf, type SideClass } from './rules';

const pack = (id: number, is_public = 1) =>
  ({ id, is_public }) as NonNullable<MemberCourseSection['child']>[number];

const section = (main_id: number, ...child: ReturnType<typeof pack>[]) =>
  ({ main_id, child }) as MemberCourseSection;

test('rows stand where their heights put them; a hidden pack takes no room, its section does', () => {
  const sections = [section(1, pack(1), pack(2, -1)), section(1, pack(3, -1)), section(2, pack(4))];
  const rows = rowsOf([...sections, section(1)]);
  expect(rows.map(({ section: place, height, pack: shown }) => [place, height, shown?.id])).toEqual(
    [
      [0, 112, undefined],
      [0, PACK_HEIGHT, 1],
      [1, 58, undefined],
      [2, 112, undefined],
      [2, PACK_HEIGHT, 4],
      [3, 112, undefined], // not beside the other one of its class
    ],
  );
  // The heights are summed in the same order as in `rowsOf`, so fractional ones still match
  // exactly.
  expect(rows.map(({ offset }) => offset)).toEqual(
    rows.map((_, place) => rows.slice(0, place).reduce((sum, { height }) => sum + height, 0)),
  );
  expect(sectionAt(rows, rows[2]!.offset - 10)).toBe(0);
  expect(sectionAt(rows, rows[2]!.offset - 0.4)).toBe(1); // as browsers round
});

/**
 * The children get `ids` 0, 1, 2 and 3, since the empty class uses up no place. Two share a name,
 * so a choice by name hits both.
 */
const classes = [
  {
    id: 1,
    name: '早期',
    child: [
      { id: 11, name: '睡眠' },
      { id: 12, name: '辅食' },
    ],
  },
  { id: 2, name: '其他', child: [] },
  {
    id: 3,
    name: '学习',
    child: [
      { id: 31, name: '阅读' },
      { id: 32, name: '阅读' },
    ],
  },
];

/**
 * Keeps the open classes, each as its id followed by the `ids` of its chosen children.
 */
const chosen = (sidebar: SideClass[]) =>
  sidebar
    .filter(({ hide }) => !hide)
    .map(({ id, child }) => [id, ...child.filter(({ hide }) => !hide).map((one) => one.ids)]);

test('the sidebar opens one class at a time and knows the section of each child', () => {
  const sidebar = sidebarOf(classes);
  expect(chosen(sidebar)).toEqual([[1, 0]]);
  expect(chosen(choose(sidebar, 2, () => true))).toEqual([[2]]);
  expect(chosen(choose(sidebar, 3, ({ ids }) => ids === 3))).toEqual([[3, 3]]);
  expect(chosen(choose(sidebar, 3, ({ name }) => name === '阅读'))).toEqual([[3, 2, 3]]);
});
