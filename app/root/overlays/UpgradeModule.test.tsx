import { act, fireEvent, render, screen } from '@testing-library/react';

import { Event } from '@/core/Event';
import * as appLife from '@/platform/appLife';

import { UpgradeModule } from './UpgradeModule';

afterEach(() => jest.useRealTimers());

test('a forced update waits for the user who leaves the app and comes back', () => {
  jest.useFakeTimers();
  const leave = jest.spyOn(appLife, 'exitApp').mockImplementation(() => undefined);
  render(<UpgradeModule />);
  const data = { update: true, must_update: true, version: '3.0', desc: ['更快'] };
  act(() => Event.trigger(Event.UPGRADE, { data, limit: false }));
  fireEvent.click(screen.getByRole('button', { name: '关闭' }));
  act(() => jest.runAllTimers());
  expect(leave).toHaveBeenCalledTimes(1);
  expect(screen.getByText('更快')).toBeTruthy();
});
