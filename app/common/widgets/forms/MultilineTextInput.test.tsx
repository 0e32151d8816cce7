/*
 * Tests which text the field shows when `initValue` comes or changes around typing, and how
 * `debounce` gathers calls.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { MultilineTextInput } from './MultilineTextInput';

test('a prefilled text can be deleted, and one that comes late never replaces what was typed', () => {
  const onChangeText = jest.fn();
  const { rerender } = render(<MultilineTextInput onChangeText={onChangeText} />);
  const field = screen.getByRole<HTMLTextAreaElement>('textbox');
  rerender(<MultilineTextInput onChangeText={onChangeText} initValue="草稿" />);
  expect(field.value).toBe('草稿');
  // An emptied field isn't an untouched one: the empty text in the state keeps the second draft
  // out.
  fireEvent.change(field, { target: { value: '' } });
  rerender(<MultilineTextInput onChangeText={onChangeText} initValue="另一份草稿" />);
  expect([field.value, onChangeText.mock.calls]).toEqual(['', [['']]]);
});

test('a burst of debounced calls runs once, after the last', () => {
  jest.useFakeTimers();
  const submit = jest.fn();
  const press = MultilineTextInput.debounce(submit, 100);
  // The calls come at 0, 50 and 100 ms, each clearing the timer before it, so at 150 only the last
  // one waits, due at 200.
  for (let calls = 0; calls < 3; calls++) {
    press();
    jest.advanceTimersByTime(50);
  }
  expect(submit).not.toHaveBeenCalled();
  jest.advanceTimersByTime(50);
  expect(submit.mock.calls).toEqual([[]]);
  jest.useRealTimers();
});
