/*
 * Mounts the membership page with canned replies and checks its price, its purchase and the case
 * without goods. `open` sets the reply for loading and waits until the page has drawn it; a test
 * that needs other answers later replaces the mock after that.
 */
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Base } from '@/core/Base';
import { replaceWith } from '@/core/navigation';
import type { ResponseEnvelope } from '@/core/types';

import type { NewVipInfo } from './single/records';
import { VipNewHome } from './VipNewHome';

// Just `replaceWith` is faked, so the test can see where the page leads; the rest of the module
// stays real.
jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  replaceWith: jest.fn(),
}));

/**
 * Prices are in thousandths: 365_000 is shown as 365.00.
 */
const camp = { id: 1000, name: '陪跑营', price: 365_000, type: 3 };
const asked = jest.spyOn(VipNewHome.prototype, 'query');
const submitted = jest.spyOn(Base.prototype, 'submit');

async function open(offer: Partial<NewVipInfo>) {
  asked.mockResolvedValue({ result: { error: 0 }, data: { goods_vip: [camp], ...offer } });
  const ref = createRef<VipNewHome>();
  await act(async () => {
    render(
      <SafeAreaProvider>
        <VipNewHome ref={ref} route={{ key: 'this page', name: 'VipNewHome', params: {} }} />
      </SafeAreaProvider>,
    );
  });
  return ref.current!;
}

// Clears recorded calls but keeps the mocked replies, which is why `open` sets its own each time.
beforeEach(() => jest.clearAllMocks());

test('another recommendation ends the discount of the one before at once', async () => {
  // 365_000 less the 50_000 of the recommendation gives 315.00.
  const page = await open({ blue: { is_blue: true, blue_cash: 50_000 } });
  expect(screen.getByText('Venlora会员￥ 315.00')).toBeTruthy();
  let answer!: (reply: ResponseEnvelope) => void;
  // The reply is held back so that the price can be read while the new request is still running.
  // It must be 365.00 by then, as `onReferrer` drops `blue` before it asks.
  asked.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  act(() => page.onReferrer('13800001234'));
  expect(screen.getByText('Venlora会员￥ 365.00')).toBeTruthy();
  await act(async () => answer({ result: { error: 0 }, data: { goods_vip: [camp] } }));
  expect(screen.getByText('Venlora会员￥ 365.00')).toBeTruthy();
});

test('what the coins cover is bought at once, and stands when its report fails', async () => {
  // Coins of 400_000 exceed the price of 365_000, so nothing is due and the payment pop-up is
  // passed over.
  const page = await open({ pay_list: [{ price: 400_000 }] });
  submitted.mockResolvedValue({ result: { error: 0 } });
  // Set after `open`, so the failure hits the success report and not the loading of the page.
  asked.mockResolvedValue({ result: { error: -1001 } });
  await act(() => page.onSubmit());
  expect(submitted).toHaveBeenCalledTimes(1);
  expect(replaceWith).toHaveBeenCalledWith('BuyVipSuccess', undefined, 'this page');
});

test('where nothing is on sale, nothing is bought', async () => {
  const page = await open({ goods_vip: [] });
  await act(() => page.onSubmit());
  expect(submitted).not.toHaveBeenCalled();
});
