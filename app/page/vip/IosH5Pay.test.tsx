/*
 * Checks where the payment page goes after each message of its web page, given what the service
 * answers. The web view is replaced by nothing, so messages go straight to handleMessage; the
 * service calls are spied on and the navigation is faked. `focused` is shared by all tests and
 * decides whether the page counts as being on top.
 */
import { render } from '@testing-library/react';
import { createRef } from 'react';

import { PENDING, type Paid, type PayFailure } from '@/common/pay/records';
import { H5_HOST } from '@/core/AppConfig';
import * as navigation from '@/core/navigation';
import { on } from '@/platform/events';
import type { WebMessage } from '@/platform/WebView';

import { IosH5Pay } from './IosH5Pay';

jest.mock('@/platform/WebView', () => ({ WebView: () => null }));
jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  goBack: jest.fn(),
  resetTo: jest.fn(),
}));

const paid: Paid = { process: 'success', help: 'the class' };
const waiting: PayFailure = { error: true, msg: PENDING, pending: 'waiting' };

/**
 * Read anew on every isFocused call, so a test can leave the page while an answer is under way.
 */
let focused: boolean;
const post = (action: string, url = H5_HOST) =>
  ({ data: JSON.stringify({ action }), url }) as WebMessage;

/**
 * All three service calls answer with the same status. `asked` joins their arguments, so a test
 * can count questions without knowing which call was used.
 */
function open(status: Paid | PayFailure) {
  const ref = createRef<IosH5Pay>();
  const params = { url: H5_HOST, order_id: 7, payType: 'weixin', data: { goods_type: -99 } };
  const navigator = { isFocused: () => focused, setParams: jest.fn() };
  render(<IosH5Pay ref={ref} route={{ name: 'IosH5Pay', params }} navigation={navigator} />);
  const page = ref.current!;
  const asks = (['sync', 'sync_zxk', 'syncIos'] as const).map((ask) =>
    jest.spyOn(page, ask).mockResolvedValue(status),
  );
  return { page, asked: () => asks.flatMap(({ mock }) => mock.calls) };
}

beforeEach(() => {
  jest.clearAllMocks();
  focused = true;
});

// The last column is the stack given to resetTo, or 'back' for a single goBack. `vipError` goes
// back even though the service would say paid, since that action asks nothing.
test.each<[string, Paid | PayFailure, string[] | 'back']>([
  ['vipRecharge', paid, ['Main', 'VipHome', 'BuyVipSuccess']],
  ['vipRecharge', waiting, 'back'],
  ['vipError', paid, 'back'],
  ['zixun', paid, ['Main', 'MyConsultation', 'PayResult']],
  ['zixun', waiting, ['Main', 'MyConsultation']],
  ['repay', paid, ['Main', 'MyConsultation']],
  ['zxk', paid, ['Main', 'BuyZXKSuccess']],
  ['zxk', waiting, 'back'],
])('%s, while the service says %j', async (action, status, end) => {
  open(status).page.handleMessage(post(action));
  // Lets the awaited answer arrive before the navigation is checked.
  await new Promise(process.nextTick);
  const { goBack, resetTo } = jest.mocked(navigation);
  expect(goBack).toHaveBeenCalledTimes(end === 'back' ? 1 : 0);
  expect(resetTo.mock.calls.map(([screens]) => screens)).toEqual(end === 'back' ? [] : [end]);
});

test('a payment that is reported twice is asked about once, and the member screens hear of it', async () => {
  // The expectation inside the listener fixes the order: the event comes first, the change of
  // screens after it.
  const heard = jest.fn(() => expect(navigation.resetTo).not.toHaveBeenCalled());
  const stop = on('LoginRefreshData', heard);
  const { page, asked } = open(paid);
  page.handleMessage(post('vipRecharge'));
  // Arrives while the first question is still open, so it is dropped: one call with order 7
  // remains.
  page.handleMessage(post('vipRecharge'));
  await new Promise(process.nextTick);
  stop();
  expect(asked()).toEqual([[7]]);
  expect(heard).toHaveBeenCalledTimes(1);
});

test('an answer that comes after the page was left changes no other screen', async () => {
  open(paid).page.handleMessage(post('vipRecharge'));
  // The focus goes after the question was asked but before its answer is handled.
  focused = false;
  await new Promise(process.nextTick);
  expect(navigation.resetTo).not.toHaveBeenCalled();
});

test('pages of others report nothing', () => {
  const { page, asked } = open(paid);
  // The action is a known one; only the address differs from H5_HOST, and that is enough to have
  // it ignored.
  page.handleMessage(post('vipRecharge', 'https://elsewhere.example'));
  expect(asked()).toEqual([]);
});
