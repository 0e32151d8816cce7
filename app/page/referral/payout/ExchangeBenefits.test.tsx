/*
 * Drives the exchange screen with requests whose answers the tests hold back, to check what
 * happens when taps, leaving and returning overtake an answer.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { PopupLayer } from '@/common/widgets/popups/PopupLayer';
import { Base } from '@/core/Base';
import type { ResponseEnvelope } from '@/core/types';

import { ExchangeBenefits } from './ExchangeBenefits';

const rights = { value: 2_000_000, ex_vip_year: true, ex_course_vip_year: true };
const REFUSED = { result: { error: 2000 } };
/**
 * Spied on the prototype, so the calls of every screen instance are caught, including one that is
 * opened again.
 */
const query = jest.spyOn(Base.prototype, 'query');
const queryOnce = jest.spyOn(Base.prototype, 'queryOnce');

/** A request that the test answers. */
function awaited(request: typeof query | typeof queryOnce) {
  // The assertion is sound because a promise runs its executor at once: answer is set before the
  // function returns.
  let answer!: (reply: ResponseEnvelope) => void;
  request.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  return (reply: ResponseEnvelope) => act(async () => answer(reply));
}

const open = () =>
  act(async () =>
    render(
      <PopupLayer>
        <ExchangeBenefits route={{ name: 'ExchangeBenefits' }} />
      </PopupLayer>,
    ),
  );
const offers = () => screen.getAllByText('立即兑换');
const tap = (button: HTMLElement) => act(async () => void fireEvent.click(button));

beforeEach(() => {
  const reply = { ...rights, a_time: 0 };
  query.mockReset().mockResolvedValue({ result: { error: 0 }, data: reply });
});

test('a slow answer about one membership doesn’t replace the offer of the other', async () => {
  await open();
  const answer = awaited(query);
  // The first tap gets the held answer, the second the default reply, so the later offer opens
  // first.
  for (const offer of offers()) await tap(offer);
  await answer({ result: { error: 0 }, data: { ...rights, a_time: 0 } });
  expect(screen.getByText('您正在申请兑换课程会员')).toBeTruthy();
});

test('who leaves before the answer to an exchange and returns can’t make another one', async () => {
  const { unmount } = await open();
  const answer = awaited(queryOnce);
  await tap(offers()[0]!);
  await tap(screen.getByText('确认兑换'));
  unmount();
  await open();
  // Counted after the second opening, so that its own loading request isn't taken for an offer.
  const asked = query.mock.calls.length;
  for (const offer of offers()) await tap(offer);
  expect(query).toHaveBeenCalledTimes(asked);
  // Even a refusal ends the wait, and offers can be asked for again.
  await answer(REFUSED);
  await tap(offers()[0]!);
  expect(screen.getByText('您正在申请兑换高级会员')).toBeTruthy();
});
