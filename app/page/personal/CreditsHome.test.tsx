/*
 * Replaces the page's `query` with a small service whose credits the tests can change or withhold.
 * One test follows the credits through a second page, a refresh and a failed refresh; the other
 * starts with a failure and retries by the button.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';

import { CreditsHome } from './CreditsHome';

jest.mock('./credits/CreditRecordList', () => ({
  CreditRecordList: ({ summary }: { summary: { grade: number } }) => `可用${summary.grade}`,
}));

/**
 * Any page brings these ten, so the length of `dataList` tells how many pages are held.
 */
const records = Array.from({ length: 10 }, () => ({ desc: '分享每日一签', grade: 5, time: '' }));

/** A service whose credits the test changes; undefined when it fails to tell them. */
let credits: number | undefined;

beforeEach(() => {
  jest.spyOn(CreditsHome.prototype, 'query').mockImplementation(async (path) => {
    if (path === '/personal/gradeList') return { result: { error: 0 }, data: { list: records } };
    if (credits === undefined) return { result: { error: 2000 } };
    return { result: { error: 0 }, data: { grade: credits } };
  });
});

test('the credits come anew with each first page, and stay when they can’t', async () => {
  credits = 120;
  const page = createRef<CreditsHome>();
  await act(async () => void render(<CreditsHome ref={page} />));
  expect(screen.getByText('可用120')).toBeTruthy();

  credits = 125;
  await act(async () => page.current!.loadNextPage());
  // The service already says 125, but a second page doesn't ask for the credits: 120 stays, with
  // 20 records.
  expect([screen.queryByText('可用120') !== null, page.current!.dataList!.length]).toEqual([
    true,
    20,
  ]);
  await act(async () => void page.current!.refreshNoLoading());
  expect([screen.queryByText('可用125') !== null, page.current!.dataList!.length]).toEqual([
    true,
    10,
  ]);

  credits = undefined;
  await act(async () => void page.current!.refreshNoLoading());
  expect(screen.getByText('可用125')).toBeTruthy();
});

test('credits that can’t be told are asked for again', async () => {
  credits = undefined;
  await act(async () => void render(<CreditsHome />));
  // Zero credits are still a summary and must not be taken for a missing one.
  credits = 0;
  await act(async () => fireEvent.click(screen.getByRole('button')));
  expect(screen.getByText('可用0')).toBeTruthy();
});
