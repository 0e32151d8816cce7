/*
 * Checks where learning goes on in a list of lessons or parts, how far the page scrolls to that
 * place, which screen opens a lesson and how a long title is cut.
 */
import {
  lessonScreen,
  resumeOffset,
  resumePoint,
  type CoursePackLesson,
  shortTitle,
} from './lessonPlan';

type State = 'done' | 'begun' | 'new';

/**
 * The later fields win, so a case names just what matters to it.
 */
const lesson = (state: State, more: Partial<CoursePackLesson> = {}): CoursePackLesson => ({
  sub_id: 1,
  type: 1,
  desc: '',
  stats_learned: 0,
  is_trial: 1,
  start_learn: state !== 'new',
  done: state === 'done',
  ...more,
});
const many = (count: number, state: State) => Array.from({ length: count }, () => lesson(state));
const part = (...list: CoursePackLesson[]) => ({ part_id: 1, part_name: '', list });

// Offsets by hand: 4 lessons before give 272 + 69 * (4 - 2) = 410, and part 1 with 7 before gives
// 272 + 64 + 69 * 7 = 819. With 2 before, the place is near enough to the top to need no
// scrolling. New lessons count only inside parts.
test.each([
  ['the fifth lesson', [...many(4, 'done'), lesson('begun')], { part: -1, before: 4 }, 410],
  ['the third lesson', [...many(2, 'new'), lesson('begun')], { part: -1, before: 2 }, undefined],
  ['no lesson of a new list', many(9, 'new'), undefined, undefined],
  [
    'a begun lesson, though a new one stands before it',
    [part(...many(7, 'new')), part(lesson('begun'))],
    { part: 1, before: 7 },
    819,
  ],
  [
    'the first new lesson after the finished ones',
    [part(...many(5, 'done'), lesson('new'))],
    { part: 0, before: 5 },
    479,
  ],
  ['no lesson when all are finished', [part(...many(5, 'done'))], undefined, undefined],
])('learning goes on with %s', (_case, entries, point, offset) => {
  expect(resumePoint(entries)).toEqual(point);
  expect(point && resumeOffset(point)).toBe(offset);
});

// An address with "http" wins over the type.
test.each([
  [{ type: 1, link: 'https://venlora.example/a' }, 'Browser'],
  [{ type: 1, link: '' }, 'LearnDetail'],
  [{ type: 3, link: 'pages/a' }, 'MiniApp'],
  [{ type: 4 }, undefined],
])('a lesson %o opens %s', (more, screen) =>
  expect(lessonScreen(lesson('new', more))?.[0]).toBe(screen),
);

// Ten characters still fit; the eleventh brings the dots.
test('a long name is cut in the title bar', () => {
  expect(shortTitle('专注力提升特训班一期')).toBe('专注力提升特训班一期');
  expect(shortTitle('专注力提升特训班第一期')).toBe('专注力提升特训班第一...');
});
