/*
 * Runs `Popup` with the real `ModalBox` and `PopupLayer`, so that back key, focus, failure and
 * closing are checked together. Each test opens boxes through refs, lets the slides run out on
 * fake timers, then looks at what is drawn and how often `closed` was called.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';

import * as appLife from '@/platform/appLife';

import { Popup } from './Popup';
import { PopupLayer } from './PopupLayer';

/**
 * Its props choose the case: `cover` raises it to the layer, `forced` makes it refuse to close.
 */
class Notice extends Popup<{ name: string; cover?: boolean; forced?: boolean }> {
  closed = jest.fn();

  override selfProps() {
    return { ...super.selfProps(), coverScreen: this.param.cover };
  }

  override disableClose() {
    return Boolean(this.param.forced);
  }

  override onClose() {
    // The box is already closed by now, so the `close` in the base method returns early and
    // `closed` counts one call per closing.
    super.onClose();
    this.closed();
  }

  override renderBody() {
    return <Text>{this.param.name}</Text>;
  }
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * One second outlasts both slides, 260 ms to open and 200 ms to close, so their end callbacks have
 * run.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000));
const pressBack = () => {
  fireEvent.keyDown(window, { key: 'Escape' });
  settle();
};

test('the back key closes the newest pop-up, and each tells once that it has closed', () => {
  const first = createRef<Notice>();
  const second = createRef<Notice>();
  render(
    <PopupLayer>
      <Notice ref={first} name="first" />
      <Notice ref={second} name="second" cover />
    </PopupLayer>,
  );
  expect(screen.queryByText('first')).toBeNull();
  act(() => first.current!.show());
  settle();
  act(() => second.current!.show());
  settle();

  // Both boxes listen for the key, but only the one opened last may take it; the second press then
  // reaches the first.
  pressBack();
  expect([screen.queryByText('second'), first.current!.closed.mock.calls.length]).toEqual([
    null,
    0,
  ]);
  expect(screen.getByText('first')).toBeTruthy();
  pressBack();
  expect(screen.queryByText('first')).toBeNull();
  expect(first.current!.closed).toHaveBeenCalledTimes(1);
  expect(second.current!.closed).toHaveBeenCalledTimes(1);
});

test('one that must stay ignores the back key; its close button leaves the app', () => {
  // Mocked because `hide` calls `exitApp` while `disableClose` is true.
  const leave = jest.spyOn(appLife, 'exitApp').mockImplementation(() => undefined);
  const forced = createRef<Notice>();
  render(<Notice ref={forced} name="update" forced />);
  act(() => forced.current!.show());
  settle();
  pressBack();
  expect(screen.getByText('update')).toBeTruthy();

  fireEvent.click(screen.getByRole('button', { name: '关闭' }));
  expect(leave).toHaveBeenCalled();
});

test('a pop-up that can’t be drawn costs itself alone', () => {
  // React logs errors caught while drawing, which would clutter the output here.
  const log = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const broken = createRef<Notice>();
  render(
    <PopupLayer>
      <Text>screen</Text>
      <Notice ref={broken} name="news" cover />
    </PopupLayer>,
  );
  // Can be replaced after mounting, because a closed box has not built its body yet.
  const draw = jest.spyOn(broken.current!, 'renderBody').mockImplementation(() => {
    throw new Error('no list');
  });
  act(() => broken.current!.show());
  settle();
  expect(screen.getByText('screen')).toBeTruthy();
  expect(broken.current!.closed).toHaveBeenCalledTimes(1);

  // A failure resets the box to closed, so the same instance must open again once its body can be
  // drawn.
  draw.mockRestore();
  act(() => broken.current!.show());
  settle();
  expect(screen.getByText('news')).toBeTruthy();
  log.mockRestore();
});

test('what was asked for on a screen opens there or not at all; what comes unasked waits', () => {
  let isInView = false;
  const parent = { isOnTop: () => isInView } as never;
  const answer = createRef<Notice>();
  const reminder = createRef<Notice>();
  render(
    <>
      <Notice ref={answer} parent={parent} name="answer" />
      <Notice ref={reminder} parent={parent} name="reminder" />
    </>,
  );
  // `show` asks `isOnTop` and gives up, while `raise` opens without asking.
  act(() => {
    answer.current!.show();
    reminder.current!.raise();
  });
  settle();
  expect([screen.queryByText('answer'), !!screen.queryByText('reminder')]).toEqual([null, true]);
  isInView = true;
  act(() => answer.current!.show());
  settle();
  expect(screen.getByText('answer')).toBeTruthy();
});

test('a pop-up waits under a screen that was opened over its own', () => {
  // Each box adds one function for both focus and blur, so the set holds it once.
  const followers = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_event: string, follower: () => void) => {
      followers.add(follower);
      return () => followers.delete(follower);
    },
  };
  const focus = (value: boolean) =>
    act(() => {
      // Set before the followers run, since they read `isFocused()` themselves.
      isFocused = value;
      followers.forEach((follow) => follow());
    });
  const notice = createRef<Notice>();
  const inner = createRef<Notice>();
  class Outer extends Notice {
    /**
     * The inner box is drawn on the layer, outside the provider below, and gets the navigation
     * only because `ModalBox` provides it again.
     */
    override renderBody = () => <Notice ref={inner} name="more" />;
  }
  render(
    <PopupLayer>
      <NavigationContext value={navigation as never}>
        <Outer ref={notice} name="news" cover />
      </NavigationContext>
    </PopupLayer>,
  );
  act(() => notice.current!.show());
  settle();
  act(() => inner.current!.show());
  settle();

  focus(false);
  // Covered boxes pass the key on, so neither may close.
  pressBack();
  expect(inner.current!.closed).not.toHaveBeenCalled();
  expect(notice.current!.closed).not.toHaveBeenCalled();
  // `hidden` is needed to find a frame with `display: none`; the outer one comes first.
  const [frame] = screen.getAllByRole('dialog', { hidden: true });
  expect(getComputedStyle(frame!).display).toBe('none');
  focus(true);
  // Back in view, the inner box closes before the one that holds it.
  pressBack();
  expect(inner.current!.closed).toHaveBeenCalledTimes(1);
  pressBack();
  expect(notice.current!.closed).toHaveBeenCalledTimes(1);
});
