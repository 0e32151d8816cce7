/** App-wide pop-ups that are open. */
let covers = 0;
let waiting: (() => void)[] = [];

/** An app-wide pop-up opens; what this returns tells that it closes. */
export function coverScreens(): () => void {
  covers++;
  return () => {
    if (--covers) return;
    const next = waiting;
    waiting = [];
    next.forEach((go) => go());
  };
}

/** Calls back once no app-wide pop-up lies over the screens: at once when none does. */
export function whenUncovered(go: () => void): void {
  if (covers) waiting.push(go);
  else go();
}
