/*
 * What the benchmark does inside the page. Each function is sent there by itself, so none may use
 * anything from outside its own body.
 */

type Navigation = { navigate: (name: string, params?: object) => void; goBack: () => void };
type Fiber = { return: Fiber | null; memoizedProps?: { navigation?: Navigation } };
type Bench = { navigation: Navigation };

/** Finds the navigator that the screen under the middle of the page was given. */
export function findNavigation(): boolean {
  let node = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
  while (node && !Object.keys(node).some((key) => key.startsWith('__reactFiber$')))
    node = node.parentElement;
  const key = node && Object.keys(node).find((name) => name.startsWith('__reactFiber$'));
  let fiber = key ? (node as unknown as Record<string, Fiber>)[key]! : null;
  while (fiber && !fiber.memoizedProps?.navigation?.navigate) fiber = fiber.return;
  if (!fiber) return false;
  (window as unknown as { bench: Bench }).bench = { navigation: fiber.memoizedProps!.navigation! };
  return true;
}

/**
 * Opens a screen as a tap does, and answers how long it took until something of it was painted; null
 * when nothing was, as with a screen that only passes on to another app.
 */
export async function openScreen(name: string): Promise<number | null> {
  const { navigation } = (window as unknown as { bench: Bench }).bench;
  const hasContent = (node: Node) =>
    !!node.textContent?.trim() ||
    (node instanceof Element && (node.matches('img, svg') || !!node.querySelector('img, svg')));
  return new Promise((resolve) => {
    const start = performance.now();
    const tooLong = setTimeout(() => {
      watcher.disconnect();
      resolve(null);
    }, 5_000);
    const watcher = new MutationObserver((changes) => {
      if (!changes.some(({ addedNodes }) => [...addedNodes].some(hasContent))) return;
      watcher.disconnect();
      clearTimeout(tooLong);
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
    });
    watcher.observe(document.body, { childList: true, subtree: true });
    navigation.navigate(name, { courseID: 1, id: 1 });
  });
}

export async function closeScreen(): Promise<void> {
  (window as unknown as { bench: Bench }).bench.navigation.goBack();
  await new Promise((resolve) => setTimeout(resolve, 100));
}

/** When this text was painted, in milliseconds since the address was opened. */
export const paintedAt = (text: string): Promise<number> =>
  new Promise((resolve) => {
    const look = () => {
      if (!document.body.textContent?.includes(text)) return;
      watcher.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    };
    const watcher = new MutationObserver(look);
    watcher.observe(document.body, { childList: true, subtree: true });
    look();
  });

/** Scrolls the list from its start to its end; answers how long each frame took. */
export async function scrollToEnd(pointsPerFrame: number): Promise<number[]> {
  const rest = (element: Element) => element.scrollHeight - element.clientHeight;
  const list = [...document.querySelectorAll('#root *')]
    .filter((element) => /auto|scroll/.test(getComputedStyle(element).overflowY))
    .reduce((longest, element) => (rest(element) > rest(longest) ? element : longest));
  const frames: number[] = [];
  let last = await new Promise<number>(requestAnimationFrame);
  let still = 0;
  while (still < 30) {
    const before = list.scrollTop;
    list.scrollTop += pointsPerFrame;
    const now = await new Promise<number>(requestAnimationFrame);
    frames.push(now - last);
    last = now;
    still = list.scrollTop === before ? still + 1 : 0; // the end, or rows still to be drawn
  }
  return frames.slice(0, -30);
}
