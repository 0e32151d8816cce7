/*
 * Runs CourseNotes against a stubbed `query` that cuts pages out of the shared `ids`, so a test
 * can add a note or take the service down between two requests.
 */
import { Base } from '@/core/Base';

import { CourseNotes } from './CourseNotes';

/** The service's notes, the newest first. */
let ids: number[];
let isDown = false;

const query = jest.spyOn(Base.prototype, 'query').mockImplementation(async (_path, params) => {
  const { page, per } = params as { page: number; per: number };
  const list = ids.slice(page * per, (page + 1) * per).map((id) => ({ note: { id } }));
  return isDown ? { result: { error: -1000 } } : { result: { error: 0 }, data: { list } as never };
});

beforeEach(() => {
  // The ids run from 1000 down to 769, so a first page of 200 leaves 32 for further pages.
  ids = Array.from({ length: 232 }, (_, index) => 1000 - index);
  query.mockClear();
});

test('notes are read to the last one, and none shows twice', async () => {
  const notes = new CourseNotes(new Base({}), 1);
  await notes.loadMore();
  expect(notes.list).toHaveLength(200);
  ids.unshift(1001); // somebody writes one meanwhile
  // The new note shifts the rest by one: page 13 starts at index 195 and brings 806 to 792, six of
  // them known. Page 15 has only 8 rows, which ends the loop.
  while (!notes.isComplete) await notes.loadMore();
  expect(notes.list.map(({ note }) => note.id)).toEqual(ids.slice(1));
  expect(query.mock.calls[1]).toEqual(['/column/v1/notes_related', { cid: 1, page: 13, per: 15 }]);
});

test('a page that was missed is asked for again', async () => {
  const notes = new CourseNotes(new Base({}), 1);
  await notes.loadMore();
  isDown = true;
  await notes.loadMore();
  expect([notes.hasMissedPage, notes.list.length]).toEqual([true, 200]);
  isDown = false;
  // The second call returns at once because the first is still loading. Page 13 then adds 10 notes
  // to the 200, as 5 of its 15 are known.
  await Promise.all([notes.loadMore(), notes.loadMore()]);
  expect([notes.hasMissedPage, notes.list.length]).toEqual([false, 210]);
});
