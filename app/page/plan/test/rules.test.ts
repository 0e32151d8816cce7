/*
 * Checks the pure functions behind the tests: how taps change the picks, how answered questions
 * are marked and lettered, which poster a score gets and how numbers are padded. A small helper
 * reduces a review to its marks in the order of the options.
 */
import { exerciseReview, picked, posterBand, questionNumber, quizReview } from './rules';

// The second tap on 2 takes it away again: [2], [2, 0], [0], [0, 1].
test('several answers keep the order of the taps, a single one replaces the last', () => {
  const taps = [2, 0, 2, 1].reduce<number[]>((picks, id) => picked(picks, id, false), []);
  expect(taps).toEqual([0, 1]);
  expect(picked([2], 1, true)).toEqual([1]);
});

/**
 * The ids are the indexes 0 to 2, as exerciseReview expects; the quiz below counts from 1.
 */
const options = ['甲', '乙', '丙'].map((desc, id) => ({ id, desc }));
const marks = ({ options: all }: ReturnType<typeof exerciseReview>) => all.map(({ mark }) => mark);

// Option 2 is right but wasn't picked, so it has no mark. The letters follow the order of the
// answer: 2, 0 gives CA.
test('after a course only the picks are marked', () => {
  const question = { id: 1, type: 2, name: '', options, answer: [2, 0], answer_user: [0, 1] };
  const review = exerciseReview(question);
  expect(marks(review)).toEqual(['right', 'wrong', undefined]);
  expect(review.letters).toBe('CA');
  expect(marks(exerciseReview({ ...question, answer: [] }))).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

// The third option has 1 instead of true and counts neither as picked nor as right.
test('a quiz shows the right answer of a single choice, and takes only true for true', () => {
  const quiz = [
    { id: 1, desc: '甲', pick: true },
    { id: 2, desc: '乙', right: true },
    { id: 3, desc: '丙', pick: 1, right: 1 },
  ];
  const single = quizReview({ id: 1, type: 1, name: '', options: quiz });
  expect(marks(single)).toEqual(['wrong', 'right', undefined]);
  expect(single.letters).toBe('B');
  const several = quizReview({ id: 1, type: 2, name: '', options: quiz });
  expect(marks(several)).toEqual(['wrong', undefined, undefined]);
});

// Each limit belongs to the higher band: 76 reaches the first, 75.5 none.
test.each([
  [75.5, 0],
  [76, 1],
  [86, 2],
  [95.5, 2],
  [96, 3],
])('%d points get poster %d', (score, band) => expect(posterBand(score)).toBe(band));

test('a question without options has a review, too', () => {
  const question = { id: 1, type: 1, name: '' };
  expect(exerciseReview({ ...question, answer: [1] })).toEqual({ options: [], letters: 'B' });
  expect(quizReview(question)).toEqual({ options: [], letters: '' });
});

test('numbers have two digits at least', () => {
  expect([9, 10, 120].map(questionNumber)).toEqual(['09', '10', '120']);
});
