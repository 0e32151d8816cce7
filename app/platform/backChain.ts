type Listener = () => boolean;

const chain: { listener: Listener }[] = [];

/**
 * Hardware back key (Escape and the browser's back button in the browser).
 * The newest listener is asked first; one that answers true has used the press up.
 * When none has, the system's default follows: the app goes to the background.
 */
export function onBackPress(listener: Listener): () => void {
  const link = { listener };
  chain.push(link);
  return () => {
    const place = chain.indexOf(link);
    if (place >= 0) chain.splice(place, 1);
  };
}

/** Answers whether a listener has used the press up. */
export const pressBack = (): boolean => [...chain].reverse().some(({ listener }) => listener());
