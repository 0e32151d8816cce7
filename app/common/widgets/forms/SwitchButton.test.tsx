/*
 * Follows one button through four states, two set by the owner's props and two through `refresh`,
 * and checks in each whether a click reaches `onPress`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';

import { SwitchButton } from './SwitchButton';

test('a disabled button hears taps only when it is to explain itself', () => {
  const onPress = jest.fn();
  const button = createRef<SwitchButton>();
  const draw = (options: object) => (
    <SwitchButton ref={button} text="保存" onPress={onPress} {...options} />
  );
  const hears = () => {
    // Cleared first, so that earlier clicks don't count.
    onPress.mockClear();
    fireEvent.click(screen.getByText('保存'));
    return onPress.mock.calls.length === 1;
  };
  const { rerender } = render(draw({ enable: false }));
  expect(hears()).toBe(false);
  rerender(draw({ enable: true }));
  expect(hears()).toBe(true);
  act(() => button.current!.refresh({ enable: false }));
  expect(hears()).toBe(false);
  // `enable` is still false from the refresh before.
  act(() => button.current!.refresh({ isClickDisable: true }));
  expect(hears()).toBe(true);
});
