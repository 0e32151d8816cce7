/*
 * Renders the gesture area around a paragraph, with a stub for the player, and sends it touch
 * events as a browser would. The stub stands at second 58 of 60, so that a short swipe already
 * reaches the end. The mocks are cleared and the area is rendered anew before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import type { Playback } from '../Playback';
import { VideoGesture } from './VideoGesture';

const player = {
  duration: 60,
  currentTime: 58,
  isLocked: false,
  showTarget: jest.fn(),
  seekTo: jest.fn(),
  changePlay: jest.fn(),
  onScreenPress: jest.fn(),
};
beforeEach(() => {
  jest.clearAllMocks();
  render(
    <VideoGesture parent={player as unknown as Playback}>
      <p>picture</p>
    </VideoGesture>,
  );
});

type Kind = 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel';
const touch = (kind: Kind, pageX = 10) =>
  act(() => {
    const picture = screen.getByText('picture');
    const finger = {
      identifier: 0,
      pageX,
      pageY: 10,
      clientX: pageX,
      clientY: 10,
      target: picture,
    };
    // A finger that has left the screen is still among the changed touches but no longer among the
    // present ones.
    const isDown = kind === 'touchStart' || kind === 'touchMove';
    fireEvent[kind](picture, { changedTouches: [finger], touches: isDown ? [finger] : [] });
  });

function swipe(end: Kind) {
  touch('touchStart');
  // From 10 to 51 is the first step. The move to 52 is only 1 further, less than a step needs, and
  // is ignored; 53, 55 and 57 are 2 apart and count.
  for (const x of [51, 52, 53, 55, 57]) touch('touchMove', x);
  touch(end, 57);
}

test('a swipe to the side seeks a second a step, and not beyond the end', () => {
  swipe('touchEnd');
  // 58 goes to 59 and 60 and is then held at 60; the empty call at the end gives the bar back.
  expect(player.showTarget.mock.calls).toEqual([[59], [60], [60], [60], []]);
  expect(player.seekTo.mock.calls).toEqual([[60]]);
});

test('a touch that the phone takes away seeks nothing and gives the bar back', () => {
  swipe('touchCancel');
  expect(player.showTarget).toHaveBeenLastCalledWith();
  expect(player.seekTo).not.toHaveBeenCalled();
});

test.each([
  [300, 1],
  [600, 0],
])('two taps %d ms apart play or pause %d times', (gap, times) => {
  // Far from 0, where the last tap starts, or the first tap would already count as a second one.
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  touch('touchStart');
  touch('touchEnd');
  now.mockReturnValue(1_000_000 + gap);
  touch('touchStart');
  touch('touchEnd');
  now.mockRestore();
  expect(player.changePlay).toHaveBeenCalledTimes(times);
});
