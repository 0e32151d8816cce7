/*
 * Drives a paged screen through its loads with requests that stay open until a test answers them,
 * so replies can fail, come late or come in the wrong order. The screen draws its rows as one
 * string, and the tests compare that string with the page number and the end-of-list state.
 * Answers are picked by their place in `asked`, which counts requests, not pages.
 */
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import type { ResponseEnvelope } from '@/core/types';

import { PagedPage } from './PagedPage';

type Reply = { list?: string[] };

/** Each request waits until the test answers it. */
class Letters extends PagedPage<string, Reply> {
  /**
   * Two letters make a full page, so a reply with one letter ends the list.
   */
  override per = 2;
  asked: { page: number; answer: (rows?: string[], error?: number) => Promise<void> }[] = [];

  override askPage(page: number) {
    return new Promise<ResponseEnvelope<Reply>>((resolve) => {
      // `act` lets the promise chain and the redraw finish before the test goes on. An error comes
      // without data, as a reply without rows.
      const answer = (list?: string[], error = 0) =>
        act(async () => resolve({ result: { error }, data: error ? undefined : { list } }));
      this.asked.push({ page, answer });
    });
  }

  override renderPage() {
    return <Text testID="rows">{this.dataList?.join('')}</Text>;
  }
}

class DistinctLetters extends Letters {
  /**
   * Without `idOf` no row is ever filtered out; here the letter itself is the identity.
   */
  protected override idOf = (letter: string) => letter;
}

async function openLetters() {
  let letters!: Letters;
  // React calls the ref with null on unmount; the last instance is kept then.
  render(<Letters ref={(page) => void (letters = page ?? letters)} />);
  await letters.asked[0].answer(['a', 'b']);
  return letters;
}
const rows = () => screen.getByTestId('rows').textContent;

test('a page is added once, and counted only when its rows are there', async () => {
  const letters = await openLetters();
  const done = jest.fn();
  act(() => letters.loadNextPage(done));
  act(() => letters.loadNextPage()); // one request at a time
  act(() => letters.renewScreen(true)); // what has changed above it is not on that page
  expect(letters.asked.map(({ page }) => page)).toEqual([0, 1]);
  expect(letters.page).toBe(0);

  await letters.asked[1].answer(['c', 'd']);
  act(() => letters.refreshNoData());
  expect([rows(), letters.page, letters.isLastPage()]).toEqual(['abcd', 1, false]);
  expect(done).toHaveBeenCalledTimes(1);
});

test('a failed page leaves the rows and is asked for again', async () => {
  const letters = await openLetters();
  act(() => letters.loadNextPage());
  await letters.asked[1].answer(undefined, 500);
  expect([rows(), letters.hasMissedPage]).toEqual(['ab', true]);

  // `page` stayed 0 after the failure, so the next request is again for page 1.
  act(() => letters.loadNextPage());
  expect([letters.asked[2].page, letters.hasMissedPage]).toEqual([1, false]);
  await letters.asked[2].answer(['c']);
  expect([rows(), letters.isLastPage()]).toEqual(['abc', true]);
});

test('a pull-down keeps the rows until the first page is there anew', async () => {
  const letters = await openLetters();
  act(() => letters.loadNextPage());
  act(() => letters.reloadRows(true));
  await letters.asked[1].answer(['c', 'd']); // overtaken by the reload
  expect(rows()).toBe('ab');

  // The third request is the reload of page 0; its rows replace 'ab' instead of joining them.
  await letters.asked[2].answer(['x', 'y']);
  expect([rows(), letters.page]).toEqual(['xy', 0]);
});

test('who comes back to a long list finds as many rows, or the old ones after a failure', async () => {
  const letters = await openLetters();
  act(() => letters.loadNextPage());
  await letters.asked[1].answer(['c', 'd']);
  // With `page` at 1, `renew` sends two requests at once, for pages 0 and 1. One failure discards
  // both, so 'A' and 'B' are not shown either.
  act(() => letters.renew());
  await letters.asked[2].answer(['A', 'B']);
  await letters.asked[3].answer(undefined, 500);
  expect(rows()).toBe('abcd');

  act(() => letters.renew());
  // Page 1 is answered before page 0, yet the rows are filed in page order: 'AB', then 'D'.
  await letters.asked[5].answer(['D']);
  await letters.asked[4].answer(['A', 'B']);
  expect([rows(), letters.page, letters.isLastPage()]).toEqual(['ABD', 1, true]);
});

test('a row that has moved on to the next page is shown once', async () => {
  let letters!: Letters;
  render(<DistinctLetters ref={(page) => void (letters = page ?? letters)} />);
  await letters.asked[0].answer(['a', 'b']);
  act(() => letters.loadNextPage());
  await letters.asked[1].answer(['b', 'c']);
  expect(rows()).toBe('abc');
});

test('without any rows a failure shows the error view', async () => {
  let letters!: Letters;
  render(<Letters ref={(page) => void (letters = page ?? letters)} />);
  await letters.asked[0].answer(undefined, 500);
  // `dataList` is still null, so there are no rows worth keeping and `renderPage` gives way to the
  // error view.
  expect(screen.queryByTestId('rows')).toBeNull();
  expect(screen.getByText('点击重新加载')).toBeTruthy();
});
