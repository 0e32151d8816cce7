/*
 * Checks that a button ignores presses while its handler's promise is pending and takes them again
 * once it has resolved.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { Button } from './Button';

test('a button is pressed once until what it started has ended', async () => {
  let end = () => {};
  // Each call leaves its resolver in `end`, so the test decides when the work is over.
  const order = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  render(<Button text="立即支付" onPress={order} />);
  const button = screen.getByRole('button');

  fireEvent.click(button);
  fireEvent.click(button);
  expect(order).toHaveBeenCalledTimes(1);
  expect(button.getAttribute('aria-busy')).toBe('true');

  await act(async () => end());
  fireEvent.click(button);
  expect(order).toHaveBeenCalledTimes(2);
});
