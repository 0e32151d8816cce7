import { act, render } from '@testing-library/react';
import { createRef } from 'react';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import * as pictures from '@/platform/pictures';

import { PosterView } from './PosterView';

jest.mock('@/platform/pictures', () => ({
  captureView: jest.fn(async () => 'file:///poster.jpg'),
  deleteFile: jest.fn(async () => 0),
  askAlbumPermission: jest.fn(),
  saveToAlbum: jest.fn(),
}));
const phone = jest.mocked(pictures);

/** The network picture of the poster, which the test lets arrive or fail. */
let arrive: () => void;
let fail: () => void;
// Draws nothing and only hands out the callbacks. Each render replaces them, so after a retry
// `arrive` and `fail` belong to the newest attempt.
jest.mock('react-native-web/dist/exports/ImageBackground', () => ({
  __esModule: true,
  default: ({ onLoad, onError }: { onLoad: () => void; onError: () => void }) => {
    arrive = onLoad;
    fail = onError;
    return null;
  },
}));

function poster() {
  const ref = createRef<PosterView>();
  const { unmount } = render(
    <PosterView ref={ref}>
      <CacheImage source={{ uri: 'https://wap.example/qr.png' }} />
    </PosterView>,
  );
  // The spy catches the messages without showing them; it has to be in place before a save or
  // share starts.
  const toast = jest.spyOn(ref.current!, 'showMsg').mockReturnValue();
  return { poster: ref.current!, toast, unmount };
}

beforeEach(() => {
  // Forgets the calls but keeps the implementations, so `captureView` goes on answering with its
  // path.
  jest.clearAllMocks();
  phone.askAlbumPermission.mockResolvedValue(true);
});

// The last column is what `save` resolves to: true when the matter is over, even if the album
// refused, and false when the poster should stay for another try. `PosterPopup` closes on true.
test.each([
  ['saved', true, undefined, '海报已保存到相册，快去分享给好友吧', true],
  ['refused by the album', true, new Error('full'), '图片保存失败！', true],
  ['not permitted', false, undefined, '权限获取失败，图片未保存！', false],
])('a poster that is %s leaves no file behind', async (_, isAllowed, failure, text, isOver) => {
  phone.askAlbumPermission.mockResolvedValue(isAllowed);
  phone.saveToAlbum.mockImplementation(async () => {
    if (failure) throw failure;
  });
  const { poster: view, toast } = poster();
  arrive();
  expect(await view.save()).toBe(isOver);
  expect(toast).toHaveBeenCalledWith(text);
  // Expected in every row, so the captured file goes even when the album was never written to.
  expect(phone.deleteFile).toHaveBeenLastCalledWith('file:///poster.jpg');
});

test('a save whose picture can’t be made tells the user', async () => {
  phone.captureView.mockRejectedValueOnce(new Error('too large'));
  const { poster: view, toast } = poster();
  arrive();
  expect(await view.save()).toBe(true);
  expect(toast).toHaveBeenCalledWith('图片保存失败！');
});

test('a share whose picture can’t be made tells the user and ends', async () => {
  phone.captureView.mockRejectedValueOnce(new Error('too large'));
  const { poster: view, toast } = poster();
  arrive();
  // Without a payload there is nothing to share, and `PosterPopup` stays open.
  expect(await view.toShare({ action: 'NoteShareSuccess' })).toBeUndefined();
  expect(toast).toHaveBeenCalledWith('海报生成失败，请重试');
});

test('it is captured when its pictures are there', async () => {
  const { poster: view } = poster();
  const sharing = view.toShare({ action: 'CourseShareSuccess' });
  // A timer runs after all promise callbacks that are already due, so a capture that didn't wait
  // for the picture would have been seen by now.
  await new Promise((resolve) => setTimeout(resolve));
  expect(phone.captureView).not.toHaveBeenCalled();
  arrive();
  expect(await sharing).toMatchObject({
    type: 'imageFile',
    imageUrl: 'file:///poster.jpg',
    action: 'CourseShareSuccess',
  });
});

test('one that lacks a picture is neither saved nor shared, and each try asks for it again', async () => {
  const { poster: view, toast } = poster();
  const sharing = view.toShare({});
  act(fail);
  expect(await sharing).toBeUndefined();

  let saving: Promise<boolean> | undefined;
  // `void` returns nothing to `act`. Given the promise, `act` would wait for a save that can't end
  // before `fail` or `arrive` is called.
  const save = () => void (saving = view.save());
  act(save);
  act(fail);
  expect(await saving).toBe(false);
  // One message for each failed try, the share and then the save.
  expect(toast.mock.calls).toEqual([['图片加载失败，请重试'], ['图片加载失败，请重试']]);
  expect(phone.captureView).not.toHaveBeenCalled();

  // The third try succeeds on the same mounted view, so an earlier failure must not stick.
  act(save);
  act(arrive);
  expect(await saving).toBe(true);
  expect(phone.saveToAlbum).toHaveBeenCalledTimes(1);
});

test('one whose picture never comes says so, and can be tried again', async () => {
  jest.useFakeTimers();
  const { poster: view, toast } = poster();
  const sharing = view.toShare({});
  // The async variant also lets promises settle between timers. By 20 seconds of fake time the
  // wait has to be given up.
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(await sharing).toBeUndefined();
  expect(toast).toHaveBeenCalledWith('图片加载失败，请重试');
  jest.useRealTimers();

  let again: Promise<unknown> | undefined;
  act(() => void (again = view.toShare({})));
  act(arrive);
  expect(await again).toBeDefined();
});

test('two quick presses save once', async () => {
  const { poster: view } = poster();
  // Both calls are made before the picture arrives, so they overlap. Each gets true, though the
  // album is written to once.
  const saving = [view.save(), view.save()];
  arrive();
  expect(await Promise.all(saving)).toEqual([true, true]);
  expect(phone.saveToAlbum).toHaveBeenCalledTimes(1);
});

test('one that is closed before its pictures are there is not shared', async () => {
  const { poster: view, unmount } = poster();
  const sharing = view.toShare({});
  // Neither `arrive` nor `fail` is called here: closing alone has to end the wait, or the next
  // line would hang.
  unmount();
  expect(await sharing).toBeUndefined();
  expect(phone.captureView).not.toHaveBeenCalled();
});

test('one that is closed while it is captured leaves nothing behind', async () => {
  const { poster: view, unmount } = poster();
  // Closes the poster in the middle of the capture. The file comes into being after that, and its
  // own name proves that this very one is deleted.
  phone.captureView.mockImplementationOnce(async () => {
    unmount();
    return 'file:///late.jpg';
  });
  arrive();
  expect(await view.toShare({})).toBeUndefined();
  expect(phone.deleteFile).toHaveBeenLastCalledWith('file:///late.jpg');
});
