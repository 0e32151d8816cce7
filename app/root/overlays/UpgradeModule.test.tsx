/*
 * Sends forced updates to a mounted UpgradeModule and checks what the dialog shows and how it
 * closes. Being forced, they are due whatever snooze is stored.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { Event } from '@/core/Event';
import * as appLife from '@/platform/appLife';

import { UpgradeModule } from './UpgradeModule';

afterEach(() => jest.useRealTimers());

const raise = (desc: string[] | null) => {
  render(<UpgradeModule />);
  const data = { update: true, must_update: true, version: '3.0', desc };
  act(() => Event.trigger(Event.UPGRADE, { data, limit: false }));
};

test('a forced update that names no news is shown all the same', () => {
  raise(null);
  expect(screen.getByText('立即体验')).toBeTruthy();
});

test('a forced update waits for the user who leaves the app and comes back', () => {
  jest.useFakeTimers();
  // The expected single call depends on hide taking its Android branch.
  const leave = jest.spyOn(appLife, 'exitApp').mockImplementation(() => undefined);
  raise(['更快']);
  fireEvent.click(screen.getByRole('button', { name: '关闭' }));
  // Any delayed hiding would be finished by now, so the text found below is really still shown.
  act(() => jest.runAllTimers());
  expect(leave).toHaveBeenCalledTimes(1);
  expect(screen.getByText('更快')).toBeTruthy();
});
