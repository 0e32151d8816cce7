/*
 * Renders lists into a page with fake timers and scrolls them by hand. `Letters` records what the
 * list asks of it: calls for the next page in `asked`, changes of visibility in `told`. `page`
 * leaves the current instance in `letters`, where the tests read these records after a scroll or
 * redraw. The later tests cover double records, a record that fails to draw and a size report that
 * comes too late.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { Area } from '@/core/Area';

import { List, type ListRow, type ViewableChanges } from './List';
import { ViewableList } from './ViewableList';

type Letter = { id: number };

/** Keeps the record that it was made with, as sections do. */
class Row extends Area<{ letter: Letter }> {
  /**
   * Set once per instance. A row reused for another record would go on showing the old id, and
   * `rows` would reveal it.
   */
  private made = this.param.letter.id;

  override renderArea() {
    return <Text testID="row">{this.made}</Text>;
  }
}

class Letters extends List<Letter> {
  asked = 0;
  told: string[][] = [];

  override renderRow({ item }: ListRow<Letter>) {
    return <Row letter={item} />;
  }

  /** A new array at every draw, as many screens make it. */
  override getData = () => this.props.data?.map((letter) => letter);

  override loadNextPage() {
    this.asked++;
  }

  override isLastPage = () => false;

  /**
   * One entry per call, with '+50' for a record that came into sight and '-50' for one that left
   * it.
   */
  override onViewableItemsChanged({ changed }: ViewableChanges) {
    this.told.push(changed.map(({ item, isViewable }) => `${isViewable ? '+' : '-'}${item.id}`));
  }
}

type Named = { id: number; name: { first: string } };
const named = (id: number): Named => ({ id, name: { first: String(id) } });

class Names extends ViewableList<Named> {
  override renderRow({ item }: ListRow<Named>) {
    return <Text testID="row">{item.name.first}</Text>;
  }
}

const ids = (from: number, to: number) =>
  Array.from({ length: to - from }, (_none, place) => from + place);
const alphabet = ids(0, 300).map((id): Letter => ({ id }));
const range = (from: number, to: number) => alphabet.slice(from, to);

let letters!: Letters;
/**
 * The ref function is new at each draw, so React first calls the old one with null; the last
 * instance is kept then.
 */
const page = (data: Letter[]) => (
  <Letters ref={(list) => void (letters = list ?? letters)} data={data} />
);
const rows = () => screen.getAllByTestId('row').map((row) => Number(row.textContent));

/** Rows are 100 high in a list of 900. */
function scrollTo(top: number) {
  const view = screen.getAllByTestId('row')[0]!.closest('[class*="r-overflowY"]')!;
  // The position is set before the event is sent, since the list reads it on hearing the event.
  // The second that follows lets delayed work run.
  view.scrollTop = top;
  act(() => void fireEvent.scroll(view));
  act(() => jest.advanceTimersByTime(1000));
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('each row shows its own record, and what comes into sight is told, also after a reload', () => {
  const { rerender } = render(page(range(0, 100)));
  act(() => jest.advanceTimersByTime(1000));
  expect(rows()).toEqual(expect.arrayContaining(ids(0, 9)));
  expect(rows()).not.toContain(50);
  expect(letters.told).toEqual([]); // nobody has scrolled yet

  scrollTo(5000);
  // 5000 / 100 puts row 50 on top, and 900 / 100 gives nine rows: 50 to 58, as `ids` leaves out
  // its end.
  expect(rows()).toEqual(expect.arrayContaining(ids(50, 59)));
  expect(letters.told).toEqual([ids(50, 59).map((id) => `+${id}`)]);

  // The position stays, so places 50 to 58 now hold records 250 to 258.
  rerender(page(range(200, 300)));
  act(() => jest.advanceTimersByTime(1000));
  expect(rows()).toEqual(expect.arrayContaining(ids(250, 259)));
  const changes = [...ids(250, 259).map((id) => `+${id}`), ...ids(50, 59).map((id) => `-${id}`)];
  expect(letters.told[1]).toEqual(changes);
});

test('the end asks for more once, however often the list is drawn again', () => {
  const { rerender } = render(page(range(0, 20)));
  // 20 rows are 2000 high; less the 900 in sight, 1100 is the very end. With 40 rows it is 3100.
  scrollTo(1100);
  rerender(page(range(0, 20)));
  act(() => letters._refresh());
  act(() => jest.advanceTimersByTime(1000));
  expect(letters.asked).toBe(1);

  rerender(page(range(0, 40)));
  scrollTo(3100);
  expect(letters.asked).toBe(2);
});

test('a record that came with two pages is shown twice', () => {
  // Both ranges are cut from `alphabet`, so record 2 is the very same object twice.
  render(page([...range(0, 3), ...range(2, 5)]));
  act(() => jest.advanceTimersByTime(1000));
  expect(rows().sort()).toEqual([0, 1, 2, 2, 3, 4]);
});

test('a record that can’t be drawn is left out, until it comes whole', () => {
  const tell = jest.spyOn(console, 'error').mockReturnValue();
  // Without `name`, reading `item.name.first` throws while the row is drawn.
  const broken = { id: 1 } as Named;
  const { rerender } = render(<Names data={[named(0), broken, named(2)]} />);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getAllByTestId('row').map((row) => row.textContent)).toEqual(['0', '2']);
  expect(tell).toHaveBeenCalled();

  rerender(<Names data={[named(0), named(1), named(2)]} />);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getAllByTestId('row').map((row) => row.textContent)).toEqual(['0', '1', '2']);
  tell.mockRestore();
});

test('a row that tells its size when the list has become shorter is too late', () => {
  let resize = (_changes: { target: Element }[]) => {};
  window.ResizeObserver = class {
    constructor(tell: ResizeObserverCallback) {
      resize = (changes) => tell(changes as ResizeObserverEntry[], this);
    }
    observe() {}
    unobserve() {}
    disconnect() {}
  };
  const { rerender, container } = render(page(range(0, 100)));
  scrollTo(5000);
  // Reports every element while the rows around 50 are still there. No timers are advanced before
  // the list shrinks to nine, so delayed handling meets the shorter data.
  resize([...container.querySelectorAll('*')].map((target) => ({ target })));
  rerender(page(range(0, 9)));
  act(() => jest.advanceTimersByTime(1000));
  expect(rows().sort()).toEqual(ids(0, 9));
});
