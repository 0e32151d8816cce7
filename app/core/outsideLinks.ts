import { getInitialLink, onLink } from '@/platform/appLife';
import { os } from '@/platform/system';

import { isOwnAddress } from './AppConfig';
import { schemeOfAppLink } from './schemeLink';

type Opener = (link: string) => void;

let isTaken = false;
let opener: Opener | undefined;
/** Came while nobody opened links: in the guide, or after a sign-out. */
let waiting: string | undefined;

function open(link: string) {
  if (opener) opener(link);
  else if (schemeOfAppLink(link, os)) waiting = link;
}
onLink(open);

/** Follows a link of a web page into the app. As with messages, only the service's own pages lead there. */
export function openPageLink(link: string, page: string): void {
  if (isOwnAddress(page)) open(link);
}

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
