/*
 * Checks that two quick taps send one gift, and that a finished share allows the next at once. The
 * service and WeChat are replaced by spies, and the test itself decides when the share ends.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Base } from '@/core/Base';
import { WeChatSdk } from '@/platform/wechat';

import type { CourseDetailData } from '../records';
import { ShareDonate } from './ShareDonate';

/**
 * The quota must be above 0, or the sheet would draw no button to tap.
 */
const course = {
  info: { name: '好好说话' },
  vip_give: { c_lave: 3, c_used: 0, r_days: 7, invite: 'https://wap/gift' },
} as CourseDetailData;

test('a double tap gives one course, and the next friend need not wait', async () => {
  const report = jest.spyOn(Base.prototype, 'submit').mockResolvedValue({ result: { error: 0 } });
  let sent = (_result: { errCode: number }) => {};
  // The share stays open until sent is called, as if WeChat were still in front.
  const share = jest
    .spyOn(WeChatSdk, 'share')
    .mockImplementation(() => new Promise((resolve) => (sent = resolve)));
  let sheet!: ShareDonate;
  render(
    <SafeAreaProvider>
      <ShareDonate ref={(made) => void (sheet = made ?? sheet)} course={course} />
    </SafeAreaProvider>,
  );
  await act(async () => sheet.show());
  const tap = () => act(async () => fireEvent.click(screen.getByText('微信好友')));

  await tap();
  await tap();
  expect([report.mock.calls.length, share.mock.calls.length]).toEqual([1, 1]);
  // Ends the first share, which lifts the wait; the third tap therefore counts without a pause.
  await act(async () => sent({ errCode: 0 }));
  await tap();
  expect([report.mock.calls.length, share.mock.calls.length]).toEqual([2, 2]);
});
