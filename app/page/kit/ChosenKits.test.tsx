/*
 * Checks that the choice and the rows on screen stay together when replies fail or arrive out of
 * order. A subclass replaces the network call with promises that the test settles one by one,
 * picked by their place in `sent`.
 */
import { act, render } from '@testing-library/react';

import type { ResponseEnvelope } from '@/core/types';

import { ParentingTipTab } from './ParentingTipTab';
import { OrderType } from './rules';

const { HOT, NEW } = OrderType;
type Asked = { page: number; order: number; answer: (error?: number) => Promise<void> };

/** Each request waits until the test answers it. */
class Kits extends ParentingTipTab {
  sent: Asked[] = [];

  override query<T>(_path: string, { page, order }: Pick<Asked, 'page' | 'order'>) {
    return new Promise<ResponseEnvelope<T>>((resolve) => {
      const data = { qes: Array.from({ length: 10 }, (_none, id) => ({ id })) } as T;
      // Settling inside `act` lets React work off the resulting updates before the test goes on.
      const answer = (error = 0) => act(async () => resolve({ result: { error }, data }));
      this.sent.push({ page, order, answer });
    });
  }

  override renderPage() {
    return <></>;
  }
}

test('further kits come in the order of those on screen', async () => {
  let kits!: Kits;
  render(<Kits ref={(page) => void (kits = page ?? kits)} />);
  // The bracket access reaches the protected method, which TypeScript would refuse with a dot.
  const choose = (order: OrderType) => act(() => kits['choose'](order));
  const lastAsked = () => [kits.sent.at(-1)!.page, kits.sent.at(-1)!.order];
  await kits.sent[0]!.answer();

  choose(NEW);
  await kits.sent[1]!.answer(500);
  expect(kits.choice).toBe(HOT);

  choose(NEW);
  choose(HOT);
  await kits.sent[3]!.answer();
  await kits.sent[2]!.answer(); // overtaken
  act(() => kits.loadNextPage());
  expect(lastAsked()).toEqual([1, HOT]);
  await kits.sent[4]!.answer();

  choose(NEW);
  act(() => kits.reloadRows());
  // The older request fails while `NEW` is still chosen, which puts the choice back to `HOT`. The
  // newer reply then has to restore `NEW`.
  await kits.sent[5]!.answer(500);
  await kits.sent[6]!.answer();
  expect(kits.choice).toBe(NEW);
});
