/*
 * Checks that opening the picker silences the cards only if its parent is on top.
 */
import { act, render } from '@testing-library/react';
import { createRef } from 'react';

import { on } from '@/platform/events';

import { AgePicker } from './AgePicker';

test('the cards wait for a picker that opens, and for no other', () => {
  // The parent reads this flag at call time, so one picker is tried both covered and in view.
  let isInView = false;
  const parent = { isOnTop: () => isInView } as never;
  const picker = createRef<AgePicker>();
  const told = jest.fn();
  render(<AgePicker ref={picker} parent={parent} onConfirm={jest.fn()} />);
  const stop = on('_scrollTopEnableNode', told);
  act(() => picker.current!.show(new Set()));
  expect(told).not.toHaveBeenCalled();
  isInView = true;
  act(() => picker.current!.show(new Set()));
  expect(told.mock.calls).toEqual([[false]]);
  stop();
});
