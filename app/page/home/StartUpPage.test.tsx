/*
 * Mounts StartUpPage in a bare subclass and checks which screens it opens for links,
 * notifications, a pending sign-in route and copied text. Each test prepares the stores, the
 * address or the clipboard, calls show() and reads the recorded navigation through routes(). The
 * stores and the event hub are shared modules, so what one test leaves in them is there for the
 * next one, and the order of the tests matters.
 */
import { act, render } from '@testing-library/react';

import { LoginState } from '@/core/stores/LoginState';
import { LoginToken } from '@/core/stores/LoginToken';
import * as clipboard from '@/platform/clipboard';
import { emit } from '@/platform/events';

import { StartUpPage } from './StartUpPage';

const opened = jest.fn();

class Feed extends StartUpPage<object> {
  override naviTo = opened;
}

/** Home comes up, runs its course and hands back the way to take it away. */
async function show() {
  // Cleared on every start, so routes() holds only what was opened since the latest show().
  opened.mockClear();
  const { unmount } = render(<Feed />);
  // Lets the promises begun by didMount settle, such as the waiting link and the clipboard, before
  // a test looks at the routes.
  await act(async () => undefined);
  return unmount;
}
const routes = () => opened.mock.calls.map(([name]) => name);

const tap = (action: string) =>
  act(() =>
    emit('NotificationEvent', { notificationEventType: 'notificationOpened', extras: { action } }),
  );

test('the link that opened the app counts once, however often Home comes up', async () => {
  // Encoded a second time, because the link has its own "?" and "&" that would otherwise end the
  // outer link parameter.
  const link = encodeURIComponent(
    'https://example.com/?ios_schema=x&android_schema=orlesk%3A%2F%2FSearch',
  );
  window.history.replaceState(null, '', `?link=${link}`);
  const leave = await show();
  expect(routes()).toEqual(['Search']);
  leave();
  (await show())();
  expect(routes()).toEqual([]);
});

test('a link that comes while Home isn’t there waits for it', async () => {
  emit('phone:link', 'orlesk://LiveHome');
  emit('phone:link', 'https://example.com/back-from-wechat');
  const leave = await show();
  expect(routes()).toEqual(['LiveHome']);
  emit('phone:link', 'orlesk://Search');
  expect(routes()).toEqual(['LiveHome', 'Search']);
  leave();
  (await show())();
  expect(routes()).toEqual([]);
});

test('after sign-in the user goes on, with the notification that was tapped before on top', async () => {
  LoginState.updateVisitorState(true);
  const leave = await show();
  tap('orlesk://DayCardList');
  expect(routes()).toEqual([]);
  leave();

  // Route, visitor state and token must be in place before show(), since redirect() reads the
  // first two while mounting. It opens the route first and the notification second, which puts
  // DayCardList on top.
  LoginState.setLoginNaviRoute({ routeName: 'LearnDetail', params: { courseID: 5 } });
  LoginState.updateVisitorState(false);
  LoginToken.updateToken('token');
  const leaveAgain = await show();
  expect(opened.mock.calls).toEqual([
    ['LearnDetail', { courseID: 5 }],
    ['DayCardList', {}],
  ]);
  tap('orlesk://LiveHome');
  expect(routes().at(-1)).toBe('LiveHome');
  leaveAgain();
});

test('who turned back from sign-in stays on Home', async () => {
  LoginState.updateVisitorState(true);
  LoginState.setLoginNaviRoute({ routeName: 'LearnDetail' });
  (await show())();
  expect(routes()).toEqual([]);
});

test.each([
  ['orlesk://Search', ['Search'], ''],
  ['orlesk 怎么用', [], 'orlesk 怎么用'],
])('the copied text "%s"', async (text, expected, left) => {
  // Stands in for the clipboard, so the test sees whether the text was emptied or left alone.
  let copied = text;
  jest.spyOn(clipboard, 'getText').mockImplementation(async () => copied);
  jest.spyOn(clipboard, 'setText').mockImplementation(async (next) => void (copied = next));
  (await show())();
  expect([routes(), copied]).toEqual([expected, left]);
});
