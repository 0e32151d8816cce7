/** A phone's browser shows its keyboard over the page and leaves this much less of it in sight. */
const height = () =>
  window.visualViewport ? Math.round(window.innerHeight - window.visualViewport.height) : 0;

/** Bars that the browser folds away are lower than any keyboard. */
const LOWEST_KEYBOARD = 120;

export function onKeyboard(listener: (shown: boolean, height: number) => void): () => void {
  let shown = false;
  const look = () => {
    const now = height() > LOWEST_KEYBOARD;
    if (now !== shown) listener(now, now ? height() : 0);
    shown = now;
  };
  window.visualViewport?.addEventListener('resize', look);
  return () => window.visualViewport?.removeEventListener('resize', look);
}

export function dismissKeyboard(): void {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}
