/*
 * Tests the player of recorded answers against a fake sound, and the address from which an answer
 * is loaded. The platform's loader is mocked, so each test decides when a sound comes, fails or
 * ends, and the taps go through the labels that the user would hear.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { SERVER_HOST } from '@/core/AppConfig';
import { loadAudio, type AudioPlayer as Sound } from '@/platform/audio';

import type { ExpertQuestionDetailRecord } from '../records';
import { AudioPlayer } from './AudioPlayer';
import { audioAddress } from './audioRules';

jest.mock('@/platform/audio', () => ({ loadAudio: jest.fn() }));

const load = jest.mocked(loadAudio);
const onShowAddVip = jest.fn();

/**
 * Keeps the listeners that the player registers, so that a test can end or stop the sound from
 * outside. Until then they are empty functions, and calling them does nothing.
 */
function sound(seconds: number) {
  let end = () => {};
  let tellPlaying = (_isPlaying: boolean) => {};
  const made = {
    play: jest.fn(),
    pause: jest.fn(),
    seek: jest.fn(),
    // Stays at 7, which the bar shows as 00:07 once the clock has ticked.
    position: () => 7,
    duration: () => seconds,
    onEnd: (listener: () => void) => {
      end = listener;
      return jest.fn();
    },
    onPlaying: (listener: typeof tellPlaying) => {
      tellPlaying = listener;
      return jest.fn();
    },
    release: jest.fn(),
    setRate: jest.fn(),
  } satisfies Sound;
  // Both run inside act, so the screen is up to date when they return.
  return { ...made, end: () => act(() => end()), stop: () => act(() => tellPlaying(false)) };
}

function open(more: Partial<ExpertQuestionDetailRecord> = {}) {
  const data = {
    link: 'https://cdn.example.com/a.mp3',
    link_duration: 95,
    link_access: true,
    ...more,
  };
  const props = { id: 7, data: data as ExpertQuestionDetailRecord, onShowAddVip };
  return render(<AudioPlayer {...props} />);
}
/**
 * The async act also lets a settled load take effect before the test goes on.
 */
const tap = (name: string) => act(async () => void fireEvent.click(screen.getByLabelText(name)));
/**
 * Reads the text of the whole body, so a time that is split over several elements is still found.
 */
const sees = (text: string) => expect(document.body.textContent).toContain(text);

// Fake timers let a test move the player's clock by hand; the reset drops the loads and calls of
// the test before.
beforeEach(() => {
  jest.useFakeTimers();
  load.mockReset();
});
afterEach(() => jest.useRealTimers());

// Before loading, the bar shows the service's 95 seconds as 01:35, and afterwards the length that
// the sound gives. The three taps on play need one load only, as the sound is kept through a
// pause, and a stop from outside brings the play button back.
test('plays, pauses and begins anew after the end', async () => {
  const answer = sound(3725);
  load.mockResolvedValue(answer);
  open();
  sees('00:00/01:35');
  await tap('播放');
  act(() => jest.advanceTimersByTime(100));
  sees('00:07/02:05');
  await tap('暂停');
  await tap('播放');
  answer.stop(); // by the lock screen
  await tap('播放');
  expect([load.mock.calls.length, answer.play.mock.calls.length]).toEqual([1, 3]);
  answer.end();
  sees('00:00/02:05');
  expect(answer.seek).toHaveBeenLastCalledWith(0);
});

test('a sound that does not know its length keeps the one that the service told', async () => {
  load.mockResolvedValue(sound(Infinity));
  open();
  await tap('播放');
  sees('/01:35');
});

// The second tap finds the play label again, so the failed load has not left the bar in a playing
// state.
test('after a failure the next tap loads anew', async () => {
  load.mockRejectedValueOnce(new Error('gone')).mockResolvedValueOnce(sound(95));
  open();
  await tap('播放');
  await tap('播放');
  expect(screen.getByLabelText('暂停')).toBeTruthy();
});

// Two taps while the load is under way must not start a second one.
test('a sound that comes when its screen has gone is released', async () => {
  const answer = sound(95);
  let come = (_sound: Sound) => {};
  load.mockReturnValue(new Promise((resolve) => (come = resolve)));
  const { unmount } = open();
  await tap('播放');
  await tap('播放');
  unmount();
  await act(async () => come(answer));
  expect(load).toHaveBeenCalledTimes(1);
  expect(answer.play).not.toHaveBeenCalled();
  expect(answer.release).toHaveBeenCalledTimes(1);
});

test('who may not listen is told of the membership', async () => {
  open({ link_access: false });
  await tap('播放');
  expect(onShowAddVip).toHaveBeenCalledTimes(1);
  expect(load).not.toHaveBeenCalled();
});

// On the own host the link is decoded once, so %2520 becomes %20, and a link that can't be decoded
// stays as it is. The parameters follow an existing query with an ampersand; the address of
// another host comes back untouched.
test('only the own hosts are told who listens', () => {
  const own = `${SERVER_HOST}/a`;
  expect(audioAddress(`${own}%2520b.mp3`, 7)).toMatch(/\/a%20b\.mp3\?id=7&us=.*&s=\w{5}$/);
  expect(audioAddress(`${own}.mp3?v=1`, 7)).toContain('.mp3?v=1&id=7');
  expect(audioAddress(`${own}100%.mp3`, 7)).toContain('a100%.mp3?id=7');
  expect(audioAddress('https://cdn.example.com/a.mp3', 7)).toBe('https://cdn.example.com/a.mp3');
});
