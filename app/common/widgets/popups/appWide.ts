/** How many app-wide pop-ups are open. */
let open = 0;
let waiting: (() => void)[] = [];

/** An app-wide pop-up opens; what this returns tells that it closes. */
export function openAppWide(): () => void {
  open++;
  return () => {
    if (--open) return;
    const next = waiting;
    waiting = [];
    next.forEach((go) => go());
  };
}

/** Calls back once no app-wide pop-up is open: at once when none is. */
export function afterAppWide(go: () => void): void {
  if (open) waiting.push(go);
  else go();
}
