import { getInitialLink, onLink } from '@/platform/appLife';
import { os } from '@/platform/system';

import { schemeOfAppLink } from './schemeLink';

type Opener = (link: string) => void;

let isTaken = false;
let opener: Opener | undefined;
/** Came while nobody opened links: in the guide, or after a sign-out. */
let waiting: string | undefined;

onLink((link) => {
  if (opener) opener(link);
  else if (schemeOfAppLink(link, os)) waiting = link;
});

/** Names who opens the links that arrive while the app runs; returns the way to stop. */
export function openLinksWith(next: Opener): () => void {
  opener = next;
  return () => {
    if (opener === next) opener = undefined;
  };
}

/**
 * The link that waits to be opened: the last one that nobody has heard, else the one that the app was
 * opened with. It goes to the first who asks, so that it leads to its screen once.
 */
export async function takeWaitingLink(): Promise<string | null> {
  const latest = waiting;
  const isFirst = !isTaken;
  waiting = undefined;
  isTaken = true;
  return latest ?? (isFirst ? getInitialLink().catch(() => null) : null);
}
