/*
 * Checks how the payment page for course packs reacts to messages and what it passes to the web
 * view. `post` renders the page, hands it one message and returns it; the navigation is faked so
 * that leaving can be counted.
 */
import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { H5_HOST } from '@/core/AppConfig';
import { goBack, replaceWith } from '@/core/navigation';
import type { WebMessage } from '@/platform/WebView';

import { IosPay } from './IosPay';

/**
 * The prefix `mock` is required: Jest moves jest.mock calls to the top and lets their factories
 * use only such outer variables.
 */
const mockShown = jest.fn();
// Records the props of each render; the null replaces the undefined that a bare mock returns.
jest.mock('@/platform/WebView', () => ({ WebView: (props: object) => mockShown(props) ?? null }));
jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  goBack: jest.fn(),
  replaceWith: jest.fn(),
}));

function post(message: object) {
  const ref = createRef<IosPay>();
  const route = { name: 'IosPay', params: { url: H5_HOST, courseBagId: 8 } };
  render(
    <SafeAreaProvider>
      <IosPay ref={ref} route={route} />
    </SafeAreaProvider>,
  );
  const data = JSON.stringify(message);
  act(() => ref.current!.handleMessage({ data, url: H5_HOST } as WebMessage));
  return ref.current!;
}

beforeEach(() => jest.clearAllMocks());

// An unknown action leaves just as `back` does, while a message without an action is ignored.
test.each([
  [{ action: 'back' }, 1],
  [{ action: 'whatever' }, 1],
  [{ note: 'no action at all' }, 0],
])('%j of the page leaves it %i times', (message, times) => {
  post(message);
  expect(goBack).toHaveBeenCalledTimes(times);
});

// The pack's id comes from the route, not from the message.
test('the end of the purchase knows the course pack', () => {
  post({ action: 'successNavi' });
  expect(replaceWith).toHaveBeenCalledWith('BuyCourseSuccess', { courseBagId: 8 });
});

test('the page sees the phone’s own user agent, and is shared as it wishes', () => {
  const page = post({ action: 'share', url: 'https://a.example/', shareTitle: '课程包' });
  expect(mockShown).toHaveBeenCalledWith(expect.objectContaining({ userAgent: undefined }));
  expect(page.onShareData()).toMatchObject({ title: '课程包', webpageUrl: 'https://a.example/' });
});
