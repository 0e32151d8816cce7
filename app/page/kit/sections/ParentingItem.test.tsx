/*
 * Checks when a card reacts to a tap: not while a wheel is open or just closed, and by way of the
 * login for a visitor.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { LoginState } from '@/core/stores/LoginState';
import { emit } from '@/platform/events';

import { ParentingItem } from './ParentingItem';

// Elsewhere than on Android the card doesn't listen for the event, and the first test would have
// nothing to observe.
jest.mock('@/platform/system', () => ({
  ...jest.requireActual('@/platform/system'),
  isAndroid: true,
}));
jest.useFakeTimers();

const question = { id: 7, age: 3, summary: '', episode: ' 他说\n“不要”。\r\n' };
const fromPage = '育儿锦囊主页--锦囊热榜';
const open = jest.spyOn(ParentingItem.prototype, 'naviTo').mockReturnValue();

/**
 * Clearing the mock first makes the answer count this tap alone.
 */
const tap = () => {
  open.mockClear();
  fireEvent.click(screen.getByText('他说“不要”。'));
  return open.mock.calls.length > 0;
};

test('a card under an open wheel hears no taps, nor at once when the wheel has gone', () => {
  render(<ParentingItem data={question} hideLine fromPage={fromPage} />);
  screen.getByText('未知');
  expect(tap()).toBe(true);
  // The steps share one card and build on each other. The waits of 300 and 399 don't add up,
  // because each event restarts the 400 ms.
  const steps: [isUncovered: boolean, wait: number, hears: boolean][] = [
    [false, 0, false],
    [true, 300, false],
    [true, 399, false],
    [true, 400, true],
    [true, 0, true],
    [false, 1000, false],
  ];
  for (const [isUncovered, wait, hears] of steps) {
    emit('_scrollTopEnableNode', isUncovered);
    jest.advanceTimersByTime(wait);
    expect(tap()).toBe(hears);
  }
});

test('a visitor gets to the question by signing in', () => {
  jest.spyOn(LoginState, 'getVisitorState').mockReturnValue(true);
  const ask = jest.spyOn(ParentingItem.prototype, 'showLogin').mockReturnValue();
  render(<ParentingItem data={question} fromPage={fromPage} />);
  expect(tap()).toBe(false);
  expect(ask).toHaveBeenCalledWith({ name: 'QuestionDetail', params: { id: 7, fromPage } });
});
