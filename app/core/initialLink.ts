import { getInitialLink } from '@/platform/appLife';

let isTaken = false;

/** The link that the app was opened with, for the first who asks; it leads to its screen once. */
export async function takeInitialLink(): Promise<string | null> {
  if (isTaken) return null;
  isTaken = true;
  return getInitialLink().catch(() => null);
}
