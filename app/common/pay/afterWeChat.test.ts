/*
 * Checks when `afterWeChat` settles, with a mocked source of app states and a fake clock. `begin`
 * starts a payment whose answer the test controls, and `tell` plays the phone going to the
 * background and back. `tell` reaches nobody before `begin`, because the listener is registered
 * there.
 */
import { Base } from '@/core/Base';
import type { AppState } from '@/platform/appLife';

import { afterWeChat } from './afterWeChat';
import type { PayChannelResult } from './records';

let tell: (state: AppState) => void = () => undefined;
jest.mock('@/platform/appLife', () => ({
  onBackPress: jest.fn(),
  onAppState: (listener: (state: AppState) => void) => {
    tell = listener;
    return () => (tell = () => undefined);
  },
}));

const failed: PayChannelResult = { error: true, msg: '支付失败' };
const paid: PayChannelResult = { error: false, msg: '支付成功' };
/**
 * A "no" that comes after WeChat has opened is dropped, so the result set at the start still
 * stands.
 */
const unanswered = expect.objectContaining({ error: true, pending: 'unanswered' });

/** How a payment has ended so far. */
function begin(answer: Promise<PayChannelResult>) {
  const screen = new Base({});
  const onEnd = jest.fn();
  void afterWeChat(screen, () => answer).then(onEnd);
  return { screen, onEnd, time: (ms: number) => jest.advanceTimersByTimeAsync(ms) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['failed', failed, unanswered],
  ['paid', paid, paid],
])('the way back from WeChat ends a payment that it calls %s', async (_case, answer, end) => {
  let tellAnswer!: (result: PayChannelResult) => void;
  const { onEnd, time } = begin(new Promise((resolve) => (tellAnswer = resolve)));
  tell('background');
  tellAnswer(answer);
  await time(5000);
  tell('active');
  // The 1500 ms count from the return, not from the answer: the 5000 ms spent in the background
  // add nothing, and 1499 + 1 ends it.
  await time(1499);
  expect(onEnd).not.toHaveBeenCalled();
  await time(1);
  expect(onEnd).toHaveBeenCalledWith(end);
});

test('WeChat that doesn’t open has failed', async () => {
  const { onEnd, time } = begin(Promise.resolve(failed));
  await time(0);
  expect(onEnd).toHaveBeenCalledWith(failed);
});

test('nothing ends once the screen has gone', async () => {
  const { screen, onEnd, time } = begin(new Promise(() => undefined));
  tell('background');
  tell('active');
  // The timer is already running here; leaving must clear it, and the promise then stays
  // unsettled.
  screen.componentWillUnmount();
  await time(5000);
  expect(onEnd).not.toHaveBeenCalled();
});
