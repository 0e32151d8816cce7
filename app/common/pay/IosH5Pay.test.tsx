/*
 * Checks what the promise of `payInPage` comes to, given what happens in the page that it opens.
 * Navigation is mocked, so `open` takes the parameters of the last `navigateTo` and draws the page
 * with them itself. Messages go straight to `handleMessage`, and unmounting plays the part of
 * closing.
 */
import { render } from '@testing-library/react';
import { createRef } from 'react';

import { H5_HOST } from '@/core/AppConfig';
import { Base } from '@/core/Base';
import * as navigation from '@/core/navigation';
import { emit } from '@/platform/events';
import type { WebMessage } from '@/platform/WebView';

import { IosH5Pay } from './IosH5Pay';
import { payInPage } from './payInPage';
import type { PayOrder, PayType } from './records';

// No web content is loaded; what a page would post is handed over by `post`.
jest.mock('@/platform/WebView', () => ({ WebView: () => null }));
jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  navigateTo: jest.fn(),
  goBack: jest.fn(),
}));

const order: PayOrder = {
  pay_type: 'weixin',
  recharge_id: 7,
  pay_str: 'a=b',
  wx_web_pay_url: '/w',
};

/** Pays in the page, which is then drawn with what it was opened with. */
function open(asked: Partial<PayOrder> = {}) {
  const ending = payInPage(new Base({}), { ...order, ...asked }, 'action=yes&action1=no');
  // `lastCall` is undefined when no page was opened, hence the empty list; `params` is undefined
  // then.
  const [name, params] = jest.mocked(navigation.navigateTo).mock.lastCall ?? [];
  const page = createRef<IosH5Pay>();
  const draw = () => render(<IosH5Pay ref={page} route={{ name: String(name), params }} />);
  // The address defaults to the app's own host, as messages from elsewhere are not obeyed. The
  // page must have been drawn before, or `page.current` is still null.
  const post = (action: string, url = H5_HOST) =>
    page.current!.handleMessage({ data: JSON.stringify({ action }), url } as WebMessage);
  return { ending, params, draw, post };
}

beforeEach(() => jest.clearAllMocks());

test('WeChat’s page is told what is paid, Alipay’s knows it', async () => {
  // The equals sign within `pay_str` is encoded, so that `a=b` stays one value of the query.
  expect(open().params).toMatchObject({
    url: '/w?order_id=7&pay_str=a%3Db&action=yes&action1=no',
    payType: 'weixin',
  });
  expect(open({ pay_type: 'alipay' }).params).toMatchObject({ url: 'a=b' });
  // The two calls above have opened pages; without this the last check would count them.
  jest.mocked(navigation.navigateTo).mockClear();
  expect(await open({ wx_web_pay_url: '' }).ending).toEqual({ error: true });
  expect(navigation.navigateTo).not.toHaveBeenCalled();
});

test.each([
  ['vipRecharge', { error: false }],
  ['vipError', { error: true }],
  ['zixun', { error: false }],
  ['repay', { error: true }],
  ['zxk', { error: false }],
  ['repay_zxk', { error: true }],
])('%s ends the payment and closes the page', async (action, end) => {
  const { ending, draw, post } = open();
  const { unmount } = draw();
  post(action);
  // Since `goBack` is mocked, the page has to be unmounted by hand. That reports a closed page as
  // well, and the expectation below shows that the first result stands.
  unmount();
  expect(await ending).toMatchObject(end);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

// `toEqual` takes an undefined property for a missing one, so the first row expects no `pending`
// at all.
test.each<[string, PayType, boolean, object]>([
  ['WeChat’s, and WeChat never opened', 'weixin', false, { pending: undefined }],
  ['WeChat’s, after a look into another app', 'weixin', true, { pending: 'unanswered' }],
  ['Alipay’s', 'alipay', false, { pending: 'unanswered' }],
])('a page that was closed, and those of others, have said nothing: %s', async (...row) => {
  const [, pay_type, hasLeft, end] = row;
  const { ending, draw, post } = open({ pay_type });
  const { unmount } = draw();
  post('vipRecharge', 'https://elsewhere.example');
  expect(navigation.goBack).not.toHaveBeenCalled();
  // Must come while the page is still mounted, as `willUnmount` reads whether the app was left.
  if (hasLeft) emit('phone:appState', 'background');
  unmount();
  emit('phone:appState', 'active');
  expect(await ending).toEqual({ error: true, isClosed: true, ...end });
});
