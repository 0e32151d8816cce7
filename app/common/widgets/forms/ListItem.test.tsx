/*
 * Tests that a value set with `refresh` outlives a drawing with the same `text` and gives way to
 * one with another.
 */
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';

import { ListItem } from './ListItem';

test('a choice stays in its row until a reload brings another value', () => {
  const row = createRef<ListItem>();
  const { rerender } = render(<ListItem ref={row} text="未选择" />);
  act(() => row.current!.refresh({ text: '妈妈' }));
  rerender(<ListItem ref={row} text="未选择" />);
  expect(screen.getByText('妈妈')).toBeTruthy();
  rerender(<ListItem ref={row} text="爸爸" />);
  expect(screen.getByText('爸爸')).toBeTruthy();
});
