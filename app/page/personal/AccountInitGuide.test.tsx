/*
 * Renders the guide with the position, the map service and the wheel replaced by mocks, then sends
 * it positions one by one. The region must follow a position the table knows, must stay once the
 * parent has confirmed one, and the watch must end with the app's activity and not come back after
 * the unmount.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { Event } from '@/core/Event';
import { Privacy } from '@/core/stores/Privacy';
import { AlertHost } from '@/platform/alert';
import * as http from '@/platform/http';
import * as position from '@/platform/position';
import { WheelPicker, type WheelOptions } from '@/platform/WheelPicker';

import { AccountInitGuide } from './AccountInitGuide';

const place = (city: string, district: string) => ({
  status: '1',
  regeocode: { addressComponent: { province: '广东省', city, district } },
});

test('the position fills in the region until the parent picks one', async () => {
  jest.useFakeTimers();
  Privacy.update('loginChecked', true);
  jest.spyOn(position, 'askPositionPermission').mockResolvedValue(true);
  const stop = jest.fn();
  const watch = jest.spyOn(position, 'watchPosition').mockReturnValue(stop);
  const map = jest.spyOn(http, 'send');
  // The wheel confirms at once what it was opened with, so a click on the region row counts as the
  // parent's choice without changing the region.
  jest
    .spyOn(WheelPicker, 'open')
    .mockImplementation(({ selected, onConfirm }: WheelOptions) => onConfirm?.(selected));
  const moveTo = (city: string, district: string) =>
    act(async () => {
      // The reply is queued first, because the callback on the next line makes the guide ask the
      // map.
      map.mockResolvedValueOnce({ status: 200, body: JSON.stringify(place(city, district)) });
      watch.mock.lastCall![0]({ longitude: 113.3, latitude: 23.1 });
    });

  const view = render(
    <>
      <AccountInitGuide route={{ name: 'AccountInitGuide' }} />
      <AlertHost />
    </>,
  );
  await act(async () => undefined);
  await act(async () => fireEvent.click(screen.getByText('同意')));
  // Passes the 300 ms that the guide waits between the parent's yes and the question for
  // permission.
  await act(() => jest.advanceTimersByTimeAsync(300));
  await moveTo('广州市', '天河区');
  await moveTo('深圳市', '某某新区'); // the table doesn't know it
  expect(screen.getByText('广东省,广州市,天河区')).toBeTruthy();

  await act(async () => fireEvent.click(screen.getByText('广东省,广州市,天河区')));
  await moveTo('深圳市', '南山区');
  expect(screen.getByText('广东省,广州市,天河区')).toBeTruthy();

  act(() => Event.trigger(Event.APP_ACTIVE, false));
  expect(stop).toHaveBeenCalledTimes(1);
  view.unmount();
  // The guide is gone, so this event must not start a second watch.
  act(() => Event.trigger(Event.APP_ACTIVE, true));
  expect(watch).toHaveBeenCalledTimes(1);
});
