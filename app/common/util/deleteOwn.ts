import type { ViewStyle } from 'react-native';

import type { Base } from '@/core/Base';
import { isRefused } from '@/core/replies';

export type Deletion = {
  path: string;
  params: object;
  /** What the parent is told when it is gone. */
  done?: string;
  /** And after a refusal, besides the service's own words. */
  refused?: string;
};

/** What the service is being asked to delete. Rows are built anew meanwhile, and go on resting. */
const running = new Set<string>();
const nameOf = ({ path, params }: Deletion) => path + JSON.stringify(params);

/**
 * Deletes something of the parent's own. Unless the service says that it is gone, only a new load can tell: it
 * may be gone already, and what wasn't answered may have been done.
 */
export async function deleteOwn(
  asker: Base<object>,
  deletion: Deletion,
  onGone: () => void,
): Promise<void> {
  const name = nameOf(deletion);
  if (running.has(name)) return;
  running.add(name);
  asker._refresh();
  const reply = await asker.submit(deletion.path, deletion.params);
  running.delete(name);
  if (reply.result.error === 0) {
    asker.showMsg(deletion.done);
    onGone();
  } else {
    if (isRefused(reply)) asker.showMsg(deletion.refused);
    asker._refresh();
    asker.renewScreen();
  }
}

const resting: ViewStyle = { opacity: 0.4, pointerEvents: 'none' };

/** For the outermost view of a row that can be deleted. */
export const restOf = (deletion: Deletion) => running.has(nameOf(deletion)) && resting;
