/*
 * Drives the countdown button from outside. `send` plays the owner's request and `notify` its
 * outcome, while the button's text and the number of calls to `send` show the state. Fake timers
 * replace real waiting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';

import { SmsCodeCountDown } from './SmsCodeCountDown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open(send: () => boolean) {
  const countDown = createRef<SmsCodeCountDown>();
  render(<SmsCodeCountDown ref={countDown} onPress={send} />);
  return {
    press: () => fireEvent.click(screen.getByRole('button')),
    notify: (wasSent: boolean) => act(() => countDown.current!.notify(wasSent)),
    label: () => screen.getByRole('button').textContent,
  };
}
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('one request at a time, and none for a minute after a code was sent', () => {
  // The first press gets false and so leaves the button open. The second gets true and shuts it,
  // so the third never reaches `send`: 2 calls.
  const send = jest.fn().mockReturnValueOnce(false).mockReturnValue(true);
  const { press, notify, label } = open(send);
  press(); // nothing was sent: the phone number is wrong
  press();
  press(); // still waiting for the answer
  expect(send).toHaveBeenCalledTimes(2);
  notify(false);
  press();
  expect(send).toHaveBeenCalledTimes(3);

  notify(true);
  expect(label()).toBe('60s后再次获取');
  pass(59);
  press();
  expect([label(), send.mock.calls.length]).toEqual(['1s后再次获取', 3]);
  pass(1);
  press();
  expect([label(), send.mock.calls.length]).toEqual(['获取验证码', 4]);
});

test('the minute also passes while timers stand still', () => {
  const { notify, label } = open(() => true);
  notify(true);
  // Moves the clock without firing timers. With the one tick that follows, 41 s are gone, and 60 -
  // 41 leaves 19.
  jest.setSystemTime(Date.now() + 40_000); // reading the message in another app
  pass(1);
  expect(label()).toBe('19s后再次获取');
});
