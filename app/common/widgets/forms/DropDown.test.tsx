/*
 * Tests the drop-down by tapping texts in the rendered tree under fake timers, and the list's
 * frame with plain numbers and nothing drawn.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { Variable } from '@/design/Variable';

import { DropDown } from './DropDown';
import { Position } from './Position';

const SORTS = ['综合排序', '最新上线', '播放最多'].map((name, id) => ({ id, name }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function tap(text: string) {
  fireEvent.click(screen.getByText(text));
  // Runs what the tap has put on a timer, inside `act` so that the drawing is done before the next
  // expectation.
  act(() => jest.advanceTimersByTime(500));
}

const chosenRow = () => screen.queryByRole('radio', { checked: true })?.textContent;

test('a choice is told once, shown on the button and marked when the list opens again', () => {
  const onSelect = jest.fn();
  render(
    <DropDown data={SORTS} defValue="排序" selectedID={1} onSelect={onSelect} hideSelectedIcon />,
  );
  tap('排序');
  expect(chosenRow()).toBe('最新上线');
  tap('综合排序');
  expect(onSelect.mock.calls).toEqual([[SORTS[0]]]);
  expect(screen.queryByText('播放最多')).toBeNull();
  // The button now bears the chosen name, so this tap opens the list again.
  tap('综合排序');
  expect(chosenRow()).toBe('综合排序');
});

test('the back key closes the list and leaves the choice as it was', () => {
  const onSelect = jest.fn();
  render(<DropDown data={SORTS} defValue="按时间倒序" onSelect={onSelect} />);
  tap('按时间倒序');
  fireEvent.keyDown(window, { key: 'Escape' });
  expect(screen.queryByText('播放最多')).toBeNull();
  expect(screen.getByText('按时间倒序')).toBeTruthy();
  expect(onSelect).not.toHaveBeenCalled();
});

// In a window of 400 by 800 a button at 700 ends at 730 and leaves 70 below, so a list of 450 goes
// above it: top 700 - 450 = 250. A button at 300 has 100 to its right; less its own width of 80,
// the list ends 20 from the edge.
test.each([
  ['near the top', { pageX: 20, pageY: 60 }, 135, 0, { top: 90, left: 0, width: 400 }],
  ['near the bottom', { pageX: 20, pageY: 700 }, 450, 0, { top: 250, height: 450 }],
  ['with too many rows', { pageX: 20, pageY: 700 }, 9000, 0, { top: 0, height: 700 }],
  ['at the left', { pageX: 20, pageY: 60 }, 135, 160, { left: 20, width: 160 }],
  ['at the right', { pageX: 300, pageY: 60 }, 135, 160, { right: 20, width: 160 }],
])('the list of a button %s', (_where, corner, height, width, frame) => {
  Object.assign(Variable, { wWdith: 400, wHeight: 800 });
  const place = { ...corner, dWidth: 80, dHeight: 30 };
  expect(Position.getPosition(place, height, width)).toMatchObject(frame);
});
