import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { createRef, type ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ShareTargetStore } from '@/core/stores/ShareTargetStore';
import { phone } from '@/platform/standIns';
import { StandInHost } from '@/platform/standInSheet';

import { LivePosterPopup } from './LivePosterPopup';

/**
 * Jest lifts the mock factories above this line and lets them name outer variables only with the
 * prefix `mock`. It is read when a capture runs, by which time it is set.
 */
const mockFiles = phone.files;
jest.mock('@/platform/pictures', () => ({
  ...jest.requireActual('@/platform/pictures'),
  captureView: async () => {
    mockFiles.push('blob:poster');
    return 'blob:poster';
  },
  saveToAlbum: async () => undefined,
}));
jest.mock('@/common/widgets/tabs/Pager', () => ({
  Pager: ({ pages }: { pages: ReactElement[] }) => pages[0],
}));
URL.revokeObjectURL = jest.fn();

const tap = (text: string) => act(async () => fireEvent.click(await screen.findByText(text)));

test.each([
  ['sent', ['微信好友', '已发送']],
  ['cancelled in WeChat', ['朋友圈', '取消']],
  ['saved', ['保存图片']],
  ['not wanted', ['取消']],
])('a poster that was %s closes and leaves nothing behind', async (_, taps) => {
  const popup = createRef<LivePosterPopup>();
  render(
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top: 0, left: 0, right: 0, bottom: 0 },
      }}
    >
      <LivePosterPopup ref={popup} />
      <StandInHost />
    </SafeAreaProvider>,
  );
  act(() => popup.current!.show({ invite_url: 'https://wap.example/lecture' }));
  // One tap ends before the next begins, as a text such as 已发送 may appear only through the tap
  // before it.
  for (const text of taps) await tap(text);
  await waitFor(() => expect(screen.queryByText('分享至')).toBeNull());
  expect(phone.files).toEqual([]);
  expect(await ShareTargetStore.getShareTarget()).toBeFalsy();
});
