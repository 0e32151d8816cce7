/*
 * Checks which label the button of the day's card bears after a tap, for a signed-in user and for
 * a visitor. Navigation and login are replaced on the prototype, so a tap has no effect outside
 * the section.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { LoginState } from '@/core/stores/LoginState';

import type { HomeFeed } from '../records';
import type { Recommend } from '../Recommend';
import { HomeDay } from './HomeDay';

/**
 * HomeDay takes a status of 0 as taken, so with 1 the mark can come from the tap alone.
 */
const card = { date: 1_790_000_000, title: '先处理心情，再处理事情。', status: 1 };
const day = (id: number) => (
  <HomeDay parent={{} as Recommend} feed={{ day_sign: { ...card, id } } as HomeFeed} />
);

test('a card that was taken is marked, and the one of the next day is not', () => {
  const open = jest.spyOn(HomeDay.prototype, 'naviTo').mockReturnValue();
  const { rerender } = render(day(1));
  fireEvent.click(screen.getByText('领取日签'));
  expect(open).toHaveBeenCalledWith('DayDetail', { id: 1 });
  rerender(day(1));
  // getByText throws when the text is absent, so the bare call is the check.
  screen.getByText('已领取');
  rerender(day(2));
  screen.getByText('领取日签');
});

test('a visitor is asked to sign in, and the card stays open', () => {
  jest.spyOn(LoginState, 'getVisitorState').mockReturnValue(true);
  const ask = jest.spyOn(HomeDay.prototype, 'showLogin').mockReturnValue();
  render(day(1));
  fireEvent.click(screen.getByText('领取日签'));
  expect(ask).toHaveBeenCalled();
  screen.getByText('领取日签');
});
