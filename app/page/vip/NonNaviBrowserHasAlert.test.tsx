import { act, render } from '@testing-library/react';
import { Component, createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { H5_HOST } from '@/core/AppConfig';
import type { WebViewProps } from '@/platform/WebView';

import { NonNaviBrowserHasAlert } from './NonNaviBrowserHasAlert';

/**
 * The `mock` prefix is needed: Jest lifts `jest.mock` calls above the imports and lets their
 * factories refer to outer variables named this way.
 */
const mockView = { made: 0, goBack: jest.fn() };
class MockWebView extends Component<WebViewProps> {
  goBack = mockView.goBack;
  override componentDidMount() {
    mockView.made++;
  }
  override render() {
    return null;
  }
}
// The getter puts off reading `MockWebView` until something renders it. The factory runs while the
// imports load, when the class isn't initialised yet, so a plain property would throw.
jest.mock('@/platform/WebView', () => ({
  get WebView() {
    return MockWebView;
  },
}));

function open(params: object = {}) {
  const ref = createRef<NonNaviBrowserHasAlert>();
  const route = { name: 'NonNaviBrowserHasAlert', params: { url: `${H5_HOST}/buy`, ...params } };
  render(
    <SafeAreaProvider>
      <NonNaviBrowserHasAlert ref={ref} route={route} />
    </SafeAreaProvider>,
  );
  const page = ref.current!;
  // Replaced on this one instance, so leaving can be counted without a navigator.
  const leave = jest.spyOn(page, 'naviBack').mockReturnValue();
  const moveTo = (url: string, canGoBack = true, title = '') =>
    act(() => page.onNavigationStateChange({ url, canGoBack, title, loading: false }));
  return { page, leave, moveTo };
}

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` resets the calls of mock functions but not this plain counter.
  mockView.made = 0;
});

// The paid address has history, yet `goBack` stays at 0: the page changes the key around the web
// view, which mounts a second one, hence `made: 2`. In the last case there is no history, so
// `onBack` answers false and leaves the press to the navigator.
test.each<[string, string, boolean, { goneBack?: number; made?: number; isUsed?: boolean }]>([
  ['steps back in the page', `${H5_HOST}/help`, true, { goneBack: 1, made: 1, isUsed: true }],
  ['never into a paid one', `${H5_HOST}/study/paysuccess`, true, { made: 2, isUsed: true }],
  ['leaves the first one', `${H5_HOST}/buy`, false, {}],
])('the back key %s', (_case, url, canGoBack, { goneBack = 0, made = 1, isUsed = false }) => {
  const { page, moveTo } = open();
  moveTo(url, canGoBack);
  act(() => expect(page.onBack()).toBe(isUsed));
  expect(mockView.goBack).toHaveBeenCalledTimes(goneBack);
  expect(mockView.made).toBe(made);
});

test('"back" leaves a page that stands for itself', () => {
  const { page, leave } = open();
  page.handleMessage({
    data: '{"action":"back"}',
    url: H5_HOST,
    title: '',
    canGoBack: false,
    loading: false,
  });
  expect(leave).toHaveBeenCalledTimes(1);
});

test('it is shared under its own title, and an address is no title', async () => {
  const { page, moveTo } = open();
  moveTo(H5_HOST, false, '开通会员');
  // A title containing "http" is skipped, so the one from the call before is still shared.
  moveTo(H5_HOST, false, 'http://loading');
  await act(() => page.showShare());
  expect(page.onShareData()).toMatchObject({ title: '开通会员', webpageUrl: `${H5_HOST}/buy` });
});
