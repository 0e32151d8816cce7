import { getInitialLink, onLink } from '@/platform/appLife';
import { os } from '@/platform/system';

import { isOwnAddress } from './AppConfig';
import { schemeOfAppLink } from './schemeLink';

type Opener = (link: string) => void;

let isTaken = false;
/** The link that went to the first who asked: the start-up. */
let first: string | null = null;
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
  const latest = waiting ?? null;
  waiting = undefined;
  if (isTaken) return latest;
  isTaken = true;
  first = latest ?? (await getInitialLink().catch(() => null));
  return first;
}

/** The way out of the guide closes what the start-up has opened over it: that link waits once more. */
export function returnLink(): void {
  waiting ??= first ?? undefined;
  first = null;
}
