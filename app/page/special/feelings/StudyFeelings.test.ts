/*
 * Drives StudyFeelings with a fake screen whose requests stay open until the test answers them, so
 * replies can arrive late, out of order or as errors. The tests then compare the rows, the flags
 * and the page numbers that were asked for.
 */
import { StudyFeelings } from './StudyFeelings';

type Reply = { result: { error: number }; data?: { list: { id: number }[] } };

const notes = (from: number, count: number): Reply => ({
  result: { error: 0 },
  data: { list: Array.from({ length: count }, (_, place) => ({ id: from + place })) },
});

/** A screen whose requests are answered by hand, in any order. */
function open() {
  const asked: { self: number; page: number; answer: (reply: Reply) => Promise<void> }[] = [];
  const query = (_path: string, { self, page }: { self: number; page: number }) =>
    new Promise<Reply>((resolve) => {
      // The timer fires after the pending promise callbacks, so the code that awaited the query
      // has run before the test goes on.
      const answer = async (reply: Reply) => {
        resolve(reply);
        await new Promise((done) => setTimeout(done));
      };
      asked.push({ self, page, answer });
    });
  const screen = { param: { id: 1 }, query, _refresh: () => undefined };
  const feelings = new StudyFeelings(screen as never);
  const shown = () => feelings.dataArray?.map(({ id }) => id);
  return { feelings, asked, shown };
}

test('notes of the filter that was left don’t come back', async () => {
  const { feelings, asked, shown } = open();
  void feelings.show();
  void feelings.show(1);
  // The newer request is answered first; the late ten notes carry an older load number and are
  // dropped.
  await asked[1]!.answer(notes(50, 1));
  await asked[0]!.answer(notes(1, 10));
  expect([feelings.self, shown(), feelings.isComplete]).toEqual([1, [50], true]);
});

test('a page that failed is asked for again, and a note that moved on is shown once', async () => {
  const { feelings, asked, shown } = open();
  void feelings.show();
  await asked[0]!.answer(notes(1, 10));
  void feelings.loadMore();
  // Sends nothing, since page 1 is still loading; hence the pages 0, 1, 1 below.
  void feelings.loadMore();
  await asked[1]!.answer({ result: { error: -1000 } });
  expect([feelings.hasMissedPage, shown()?.length]).toEqual([true, 10]);
  void feelings.loadMore();
  await asked[2]!.answer(notes(10, 3));
  expect(asked.map(({ page }) => page)).toEqual([0, 1, 1]);
  expect(shown()).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
  expect(feelings.isComplete).toBe(true);
});
