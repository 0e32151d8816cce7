/*
 * Checks where a link in a page leads: into the app, out to the phone or on to the next page. The
 * web view library is replaced by a stub that records its props, so the test can play the system's
 * part and call the handlers that WebFrame's view hands down.
 */
import { act, create } from 'react-test-renderer';

import { H5_HOST } from '@/core/AppConfig';
import { openLinksWith } from '@/core/outsideLinks';
import { openAddress } from '@/platform/appLife';

import { WebFrame } from './WebFrame';

type SystemProps = {
  onNavigationStateChange: (state: object) => void;
  onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
};
let page: SystemProps;
const show = (props: SystemProps) => void (page = props);
// `show` gives undefined, which `?? null` turns into an empty rendering.
jest.mock('react-native-webview', () => ({ WebView: (props: SystemProps) => show(props) ?? null }));
jest.mock('@/platform/appLife', () => ({
  ...jest.requireActual('@/platform/appLife'),
  openAddress: jest.fn(),
}));

const opened = jest.fn();
openLinksWith(opened);
// This clears the recorded calls only, so `opened` stays registered for all rows.
beforeEach(() => jest.clearAllMocks());

const FOREIGN = 'https://elsewhere.example/';

type Way = { inApp?: boolean; outside?: boolean; inPage?: boolean };

// An empty way means that the link is refused and that neither handler runs, as for an app link on
// a foreign page, however its scheme is capitalised.
test.each<[page: string, url: string, way: Way]>([
  [H5_HOST, 'orlesk://Search', { inApp: true }],
  [FOREIGN, 'orlesk://Search', {}],
  [FOREIGN, 'ORLESK://Search', {}],
  [FOREIGN, 'tel:10086', { outside: true }],
  [FOREIGN, `${FOREIGN}more`, { inPage: true }],
])('%s leads to %s: %j', (address, url, { inApp = false, outside = false, inPage = false }) => {
  act(() => void create(<WebFrame url={address} />));
  act(() => page.onNavigationStateChange({ url: address, title: '' }));
  expect(page.onShouldStartLoadWithRequest({ url })).toBe(inPage);
  expect(opened).toHaveBeenCalledTimes(Number(inApp));
  expect(openAddress).toHaveBeenCalledTimes(Number(outside));
});
