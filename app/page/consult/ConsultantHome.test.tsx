/*
 * Checks that the counsellors' filter and the rows shown stay in step when replies overtake each
 * other or fail. The page's query is replaced: list requests are collected and answered by hand in
 * any order, everything else gets the filter's choices at once.
 */
import { act, render } from '@testing-library/react';
import { createRef } from 'react';

import type { ResponseEnvelope } from '@/core/types';

import { ConsultantHome } from './ConsultantHome';
import type { ConsultantRecord } from './records';

// The header plays no part in these tests, so it draws nothing.
jest.mock('./sections/BookingHeader', () => ({ BookingHeader: () => null }));

type Answer = (ids: number[], error?: number) => Promise<void>;

const top = {
  option: { age: [{ id: 1, name: '0-3岁' }], date: [{ id: 11, name: '09.22', weekday: 2 }] },
};

/** Every request for counsellors waits until the test answers it. */
async function open() {
  const asked: { params: { date: unknown }; answer: Answer }[] = [];
  jest.spyOn(ConsultantHome.prototype, 'query').mockImplementation((path, params) => {
    if (path !== '/consult/v1/list') return Promise.resolve({ result: { error: 0 }, data: top });
    return new Promise<ResponseEnvelope<unknown>>((resolve) => {
      const answer: Answer = (ids, error = 0) =>
        act(async () => resolve({ result: { error }, data: { list: ids.map((id) => ({ id })) } }));
      asked.push({ params: params as { date: unknown }, answer });
    }) as never;
  });
  const ref = createRef<ConsultantHome>();
  render(<ConsultantHome ref={ref} />);
  // Answers the first load, leaving row 1 shown. The choices arrive in the meantime; without them
  // onDays would do nothing.
  await asked[0]!.answer([1]);
  return { home: ref.current!, asked };
}

const idsOf = ({ dataList }: ConsultantHome) => dataList?.map(({ id }: ConsultantRecord) => id);

test('the filter belongs to the counsellors shown, in whatever order the replies come', async () => {
  const { home, asked } = await open();
  act(() => home.onDays(3));
  act(() => home.onReset());
  // Request 2 is the reset and request 1 the three days. The late row 20 must not count: ten rows
  // stay, and the next page is asked with -1, without a date.
  await asked[2]!.answer([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  await asked[1]!.answer([20]);
  act(() => home.loadNextPage());
  expect(asked.map(({ params }) => params.date)).toEqual([-1, '11', -1, -1]);
  await asked[3]!.answer([11]);
  expect(idsOf(home)).toHaveLength(11);
});

test('a filter whose counsellors never came is taken back', async () => {
  const { home, asked } = await open();
  act(() => home.onDays(3));
  act(() => home.onDays(7));
  await asked[1]!.answer([2]);
  await asked[2]!.answer([], 500);
  // The reply for three days was overtaken and the one for seven failed, so neither filter holds
  // and the first row remains.
  expect([home.filter, idsOf(home)]).toEqual([null, [1]]);
});
