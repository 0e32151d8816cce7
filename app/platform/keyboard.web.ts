/** Bars that the browser folds away are lower than any keyboard. */
const LOWEST_KEYBOARD = 120;

/** Some phones' browsers show the keyboard over the page and leave this much of it in sight. */
export function keyboardTop(): number | undefined {
  const inSight = window.visualViewport;
  if (!inSight || window.innerHeight - inSight.height < LOWEST_KEYBOARD) return undefined;
  return inSight.offsetTop + inSight.height;
}

export function onKeyboard(listener: (top: number | undefined) => void): () => void {
  let known = keyboardTop();
  const look = () => {
    const top = keyboardTop();
    if (top !== known) listener(top);
    known = top;
  };
  window.visualViewport?.addEventListener('resize', look);
  return () => window.visualViewport?.removeEventListener('resize', look);
}

export function dismissKeyboard(): void {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}
