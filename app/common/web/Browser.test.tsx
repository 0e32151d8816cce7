/*
 * Checks the browser's back handling, its address and its sharing against a mock web view. The
 * mock hands itself to the test when it mounts, so the test can call the handlers that the browser
 * passed down and make the view fail. Each test opens the browser through one helper, which also
 * replaces the way out by a spy.
 */
import { act, render } from '@testing-library/react';
import { Component, createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { H5_HOST } from '@/core/AppConfig';
import type { WebViewProps } from '@/platform/WebView';

import { Browser } from './Browser';

/** The web view as the phone gives it: the test says what it shows. */
class MockWebView extends Component<WebViewProps, { failed: boolean }> {
  override state = { failed: false };
  goBack = goBack;

  override componentDidMount() {
    open(this);
  }

  override render() {
    return this.state.failed ? this.props.renderError?.() : null;
  }
}
let page: MockWebView;
const open = (view: MockWebView) => (page = view);
const goBack = jest.fn();
// Jest lifts this call above the imports, when the class doesn't exist yet; the getter puts off
// reading it until the view is drawn.
jest.mock('@/platform/WebView', () => ({
  get WebView() {
    return MockWebView;
  },
}));

const PAGE = 'https://wap.example/a';

function browse(params: object) {
  const ref = createRef<Browser>();
  const view = render(
    <SafeAreaProvider>
      <Browser ref={ref} route={{ name: 'Browser', params: { url: PAGE, ...params } }} />
    </SafeAreaProvider>,
  );
  // Set after mounting, so it can't catch a page that leaves while it mounts.
  const leave = jest.spyOn(ref.current!, 'naviBack').mockReturnValue();
  return { browser: ref.current!, leave, ...view };
}

beforeEach(() => jest.clearAllMocks());

type Case = {
  isFullScreen?: boolean;
  canGoBack?: boolean;
  came?: boolean;
  failed?: boolean;
  fromBar?: boolean;
};

// In full screen a loaded page uses up the phone's back key and nothing moves, even with history
// to go back to. A page that hasn't come, or has failed, lets the key through. The bar's arrow is
// always used up: it goes back in the page or leaves the screen.
test.each<[Case, { isUsed: boolean; goesBack?: boolean; leaves?: boolean }]>([
  [{ canGoBack: true }, { isUsed: true, goesBack: true }],
  [
    { canGoBack: true, fromBar: true },
    { isUsed: true, goesBack: true },
  ],
  [{}, { isUsed: false }],
  [{ fromBar: true }, { isUsed: true, leaves: true }],
  [{ isFullScreen: true, canGoBack: true, came: true }, { isUsed: true }],
  [{ isFullScreen: true }, { isUsed: false }],
  [{ isFullScreen: true, came: true, failed: true }, { isUsed: false }],
  [
    { isFullScreen: true, fromBar: true },
    { isUsed: true, leaves: true },
  ],
])('back with %j: %j', (given, { isUsed, goesBack = false, leaves = false }) => {
  const { browser, leave } = browse({ isFullScreen: given.isFullScreen });
  const canGoBack = Boolean(given.canGoBack);
  act(() => page.props.onNavigation!({ url: '', title: '', canGoBack, loading: false }));
  if (given.came) act(() => page.props.onLoadEnd!());
  if (given.failed) act(() => page.setState({ failed: true }));
  // Without fromBar the default false applies, which is the phone's key.
  expect(browser.backClose(given.fromBar)).toBe(isUsed);
  expect(goBack).toHaveBeenCalledTimes(Number(goesBack));
  expect(leave).toHaveBeenCalledTimes(Number(leaves));
});

test('the questions of a user take the place of an address', () => {
  // The helper still passes its url, which type 1 makes the browser ignore.
  browse({ type: 1, id: 5 });
  expect(page.props.source).toEqual({ uri: `${H5_HOST}/#/week/qa/user/index?id=5&u=&from=` });
});

test('a record without an address closes the browser again', () => {
  // On the prototype and before rendering, because the browser leaves during the mount.
  const leave = jest.spyOn(Browser.prototype, 'naviBack').mockReturnValue();
  browse({ url: null });
  expect(leave).toHaveBeenCalledTimes(1);
  leave.mockRestore();
});

test('a share setting that comes after the page was left opens nothing', async () => {
  const { browser, unmount } = browse({ shareID: 2 });
  jest.spyOn(browser, 'query').mockResolvedValue({ result: { error: 0 }, data: { s_default: -1 } });
  const sharing = browser.showShare();
  // Leaves while showShare still waits for the setting; its hasLeft check then returns before a
  // share is opened.
  unmount();
  await sharing;
  expect(browser.onShareData()).toBeUndefined();
});
