/*
 * Runs whole shares through a rendered `ShareModal` and compares everything it did with an
 * expected, ordered list. Recorders take the place of the WeChat, storage and file calls or listen
 * for the share event, and push onto one shared `steps` array, so a wrong order fails a test just
 * as a missing call does. The hooks renew that array and the mocks around each test. The later
 * tests look at which buttons are offered and how the sheet closes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { FsManager } from '@/common/util/FsManager';
import { Event } from '@/core/Event';
import { ShareTargetStore } from '@/core/stores/ShareTargetStore';
import { InvokeMiniApp } from '@/platform/miniProgram';
import { WeChatSdk, type WeChatResult } from '@/platform/wechat';

import type { SharePayload } from './Share';
import { ShareModal, type ShareModalProps } from './ShareModal';

const poster: SharePayload = {
  type: 'imageFile',
  imageUrl: 'file:///poster.jpg',
  action: 'CourseShareSuccess',
  extra: { url: '/newshare/course' },
};

/** What happened, in order. */
let steps: unknown[];
/** The sheet's screen is the one that the user sees. */
let isInView: boolean;
/**
 * Makes a recorder: a call without a detail logs the bare name, any other a pair. The check is for
 * `undefined` only, so an empty label is still logged, as `['channel', '']`.
 */
const note =
  (name: string) =>
  (detail?: unknown): void =>
    void steps.push(detail === undefined ? name : [name, detail]);

function sheet(props: Partial<ShareModalProps> = {}) {
  const ref = createRef<ShareModal>();
  // Only the grandparent listens for the channel, so `tellChannel` has to fall back to
  // `owner.parent`. Being no `Popup`, this parent also makes the sheet count as one that stands
  // alone.
  const parent = {
    parent: { _shareChannelSensor: note('channel') },
    // Read at the time of the call, so a test can flip `isInView` while a share is running.
    isOnTop: () => isInView,
  };
  const shareData = () => {
    note('content')();
    return Promise.resolve(poster);
  };
  // The metrics are given up front because the provider draws its children only once it knows the
  // insets.
  render(
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top: 0, left: 0, right: 0, bottom: 0 },
      }}
    >
      <ShareModal
        ref={ref}
        parent={parent as never}
        shareData={shareData}
        shareCallback={({ errCode }) => note('told')(errCode)}
        saveImage={note('save')}
        {...props}
      />
    </SafeAreaProvider>,
  );
  // These spies sit on the instance, so they can be set only after rendering.
  jest.spyOn(ref.current!, 'showMsg').mockImplementation(note('toast'));
  jest.spyOn(ref.current!, 'sendReport').mockImplementation(async (path, params) => {
    note(path)(params);
    return { result: { error: 0 } };
  });
  return ref.current!;
}

const share = (modal: ShareModal, ...entry: Parameters<ShareModal['onShare']>) =>
  act(() => modal.onShare(...entry));

const weChatAnswers = (result: WeChatResult) =>
  jest.spyOn(WeChatSdk, 'share').mockImplementation(async (scene) => {
    note('WeChat')(scene);
    return result;
  });

beforeEach(() => {
  steps = [];
  isInView = true;
  jest.spyOn(WeChatSdk, 'isInstalled').mockResolvedValue(true);
  // Clearing passes an empty string, which `&&` hands on as it is; a real target is logged by its
  // platform.
  jest
    .spyOn(ShareTargetStore, 'updateShareTarget')
    .mockImplementation((target) => note('stored')(target && target.platform));
  jest.spyOn(FsManager, 'remove').mockImplementation(async (file) => {
    note('deleted')(file);
    return 0;
  });
  Event.addListener('test', Event.SHARE, note('share event'));
});
afterEach(() => {
  Event.removeListener('test');
  jest.restoreAllMocks();
});

/**
 * The content comes first, and the target is stored before WeChat opens.
 */
const begin = [
  'content',
  ['channel', '朋友圈'],
  ['stored', 'WEIXIN_CIRCLE'],
  ['WeChat', 'timeline'],
];
const end = ['deleted', 'file:///poster.jpg'];
const report = (fields: object) => ['/share/fail', { action: 'CourseShareSuccess', ...fields }];

// The callback hears every result here, but only -3 is reported, with `stack` as its message. When
// sent, the event precedes the clearing, since its listeners still need the stored share.
test.each<[string, WeChatResult, unknown[]]>([
  ['sent', { errCode: 0 }, ['share event', ['stored', '']]],
  ['cancelled', { errCode: -2 }, [['stored', '']]],
  ['failed', { errCode: -3, stack: 'why' }, [['stored', ''], report({ error: -3, msg: 'why' })]],
])('a poster that was %s', async (_, result, outcome) => {
  weChatAnswers(result);
  await share(sheet(), 'WEIXIN_CIRCLE', '朋友圈');
  expect(steps).toEqual([...begin, ['told', result.errCode], ...outcome, end]);
});

// The share stops before the channel is told, yet the `finally` in `send` still deletes the
// picture.
test('without WeChat nothing is stored, and the picture goes', async () => {
  jest.spyOn(WeChatSdk, 'isInstalled').mockResolvedValue(false);
  await share(sheet());
  expect(steps).toEqual(['content', ['toast', '尚未安装应用'], end]);
});

// The code arrives as text: '-2' becomes -2, which gives an empty message and so no toast, while
// '-3' gives one. The callback is told of success only. Without arguments, `onShare` takes a chat
// and an empty label.
test.each([
  ['accepted', undefined, [['told', 1], 'share event', ['stored', '']]],
  ['cancelled', { code: '-2' }, [['stored', '']]],
  [
    'refused',
    { code: '-3' },
    [
      ['stored', ''],
      ['toast', '请确保微信为最新版本'],
    ],
  ],
])('a mini program’s card that was %s', async (_, failure, outcome) => {
  const send = jest.spyOn(InvokeMiniApp, 'shareMiniImage');
  if (failure) send.mockRejectedValue(failure);
  else send.mockResolvedValue();
  await share(sheet({ miniShare: true }));
  expect(steps).toEqual(['content', ['channel', ''], ['stored', 'WEIXIN'], ...outcome, end]);
});

// The first call sets `isPreparing` before it awaits anything, so the second returns at once.
test('two quick taps share once', async () => {
  weChatAnswers({ errCode: 0 });
  const modal = sheet();
  await Promise.all([share(modal), share(modal)]);
  expect(WeChatSdk.share).toHaveBeenCalledTimes(1);
});

// Hiding must come after the share has begun, because `onShare` resets `isCancelled` at its start.
// The one clearing comes from `hide(true)`.
test('a sheet that is cancelled while its picture is being made shares nothing', async () => {
  weChatAnswers({ errCode: 0 });
  const modal = sheet();
  const sharing = share(modal);
  act(() => modal.hide(true));
  await sharing;
  expect(steps).toEqual(['content', ['stored', ''], end]);
});

// The content has already been asked for when the view changes; `send` checks `isOnTop`
// afterwards. Nothing was stored, so nothing is cleared.
test('nothing goes to WeChat once the user has left the screen', async () => {
  weChatAnswers({ errCode: 0 });
  const sharing = share(sheet());
  isInView = false;
  await sharing;
  expect(steps).toEqual(['content', end]);
});

// Labels are compared in drawing order. `isShowBlue` beats `isShowSave`, but "取消" depends on
// `isShowSaveCancel` alone.
test.each<[Partial<ShareModalProps>, string]>([
  [{}, '微信好友 朋友圈'],
  [{ isShowSaveCancel: true }, '微信好友 朋友圈 取消'],
  [{ isShowSave: true }, '微信好友 朋友圈 保存图片'],
  [{ isShowSave: true, isShowBlue: true }, '微信好友 朋友圈'],
  [{ isShowSave: true, isShowSaveCancel: true }, '微信好友 朋友圈 保存图片 取消'],
])('%j offers %s', (props, offered) => {
  const modal = sheet(props);
  act(() => modal.show());
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(
    offered.split(' '),
  );
});

// `prepare` answers with nothing for this label, so `send` never runs.
test('saving asks neither for content nor for WeChat', async () => {
  const modal = sheet({ isShowSave: true });
  act(() => modal.show());
  await act(async () => fireEvent.click(screen.getByText('保存图片')));
  expect(steps).toEqual([
    ['channel', '保存图片'],
    ['save', '保存图片'],
  ]);
});

// Escape plays the back key. `coverScreen` must not matter: `backButtonClose` follows from the
// parent and `backdrop`. The timers are run after each change so that opening and closing can
// finish.
test('a sheet that stands alone is closed by the back key, whatever its owner asked for', async () => {
  jest.useFakeTimers();
  const modal = sheet({ coverScreen: true });
  act(() => modal.show());
  act(() => void jest.runAllTimers());
  expect(screen.getByText('微信好友')).toBeTruthy();
  fireEvent.keyDown(window, { key: 'Escape' });
  act(() => void jest.runAllTimers());
  expect(screen.queryByText('微信好友')).toBeNull();
  jest.useRealTimers();
});
