type Listener = () => boolean;

/** Where a listener lies: among the screens, in an app-wide pop-up over them, or above those. */
export enum BackLayer {
  screens,
  popups,
  alerts,
}

const chain: { listener: Listener; layer: BackLayer }[] = [];

/**
 * Hardware back key (Escape and the browser's back button in the browser).
 * What lies above is asked first and there the newest; one that answers true has used the press up.
 * When none has, the system's default follows: the app goes to the background.
 */
export function onBackPress(listener: Listener, layer = BackLayer.screens): () => void {
  const link = { listener, layer };
  chain.push(link);
  return () => {
    const place = chain.indexOf(link);
    if (place >= 0) chain.splice(place, 1);
  };
}

/** Answers whether a listener has used the press up. */
export const pressBack = (): boolean =>
  [...chain]
    .reverse()
    .sort((one, other) => other.layer - one.layer)
    .some(({ listener }) => listener());
