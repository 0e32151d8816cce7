/*
 * Checks that a late answer from the start can't replace a newer feed, by holding back the feed
 * requests and answering them out of order.
 */
import { act, render } from '@testing-library/react';

import type { ResponseEnvelope } from '@/core/types';

import type { HomeFeed } from './records';
import { Recommend } from './Recommend';

jest.mock('./sections/HomeBanner', () => ({})); // its animations need a real browser

class Feed extends Recommend {
  /**
   * Draws only the nickname, enough to tell which feed is shown.
   */
  override renderPage = () => <>{this.data.user_info.user_nick}</>;
}

test('the second answer of the start never undoes what was loaded since', async () => {
  // In the order of asking: 0 and 1 come from the start, 2 from the refresh.
  const answers: ((reply: ResponseEnvelope) => void)[] = [];
  const query = (path: string) =>
    path.startsWith('/home/v2/home')
      ? new Promise<ResponseEnvelope>((resolve) => answers.push(resolve))
      : Promise.resolve({ result: { error: -1000 } });
  jest.spyOn(Recommend.prototype, 'query').mockImplementation(query as Recommend['query']);
  const answer = (place: number, user_nick: string) =>
    act(async () =>
      answers[place]!({ result: { error: 0 }, data: { user_info: { user_nick } } as HomeFeed }),
    );

  // React also calls the ref with null; the last instance is then kept.
  let feed!: Feed;
  const { container } = render(<Feed ref={(page) => void (feed = page ?? feed)} />);
  await answer(0, 'first');
  act(() => void feed.refreshNoLoading());
  await answer(2, 'newest');
  await answer(1, 'late');
  expect(container.textContent).toBe('newest');
});
