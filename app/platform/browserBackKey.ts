/**
 * Escape and the browser's back button as a phone's back key. The page keeps spare entries in the
 * tab's history; each one that the back button uses up is a press. Entries know their place, so
 * that a reloaded or duplicated tab goes on where it was.
 */
const SPARE_ENTRIES = 10;

type Entry = { backKey?: number } | null;

let place = 0;

/** `press` answers false when the app is out of sight: the next step back leaves the page. */
export function watchBackKey(press: () => boolean): void {
  place = (history.state as Entry)?.backKey ?? 0;
  history.replaceState({ ...history.state, backKey: place }, '');
  fill();
  // Browsers pass over entries that were made before the user touched the page.
  window.addEventListener('pointerup', fill, true);
  window.addEventListener('keydown', fill, true);

  window.addEventListener('popstate', ({ state }) => {
    const next = (state as Entry)?.backKey;
    if (next === undefined) {
      // A hash in the address has made an entry of its own.
      history.replaceState({ backKey: ++place }, '');
      return;
    }
    const presses = place - next;
    place = next;
    // Quick presses may arrive as one step over several entries.
    for (let count = 0; count < presses; count++) {
      if (!press()) history.go(-place - 1);
    }
    if (place === 0) fill();
  });

  // On its way down: text fields keep their keys to themselves.
  const hear = ({ key, isComposing }: KeyboardEvent) => {
    // Escape also drops a half-typed Chinese word.
    if (key === 'Escape' && !isComposing) press();
  };
  window.addEventListener('keydown', hear, true);
}

function fill(): void {
  while (place < SPARE_ENTRIES) history.pushState({ backKey: ++place }, '');
}
