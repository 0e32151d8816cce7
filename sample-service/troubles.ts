import { setTimeout as wait } from 'node:timers/promises';

import type { FastifyInstance, FastifyReply } from 'fastify';

import { browserOf } from './browsers';
import { matches, type Scope } from './journal';

/** A failure that a test has ordered. `path` may end in "*"; without it all API paths fail. */
export type Trouble = Scope & {
  /** How many requests fail; without it all do until the trouble is cleared. */
  times?: number;
  /** Never answers. */
  silent?: true;
  /** Closes the connection. */
  drop?: true;
  /** Carries the request out and answers after so many milliseconds. */
  late?: number;
  /** Answers with half a reply. */
  broken?: true;
  /** Carries every submission out and breaks that answer; whoever sends it again learns that it had arrived. */
  lost?: true;
  /** Answers with this HTTP status. */
  status?: number;
  /** Refuses with this code of the service's own, and this text. */
  code?: number;
  msg?: string;
  /** Fields that replace those of the reply's own data. */
  data?: Record<string, unknown>;
  /** Takes the place of the reply's data altogether: an empty record, or nothing. */
  allData?: Record<string, never> | null;
};

let ordered: Trouble[] = [];

export const order = (trouble: Trouble) => void ordered.push(trouble);

export function clear(scope: Scope) {
  ordered = ordered.filter((trouble) => !matches(scope, trouble));
}

/** The latest trouble that this request runs into, counted off. */
export function troubleOf(request: Scope & { path: string }): Trouble | undefined {
  const found = ordered.findLast(
    ({ path, ...scope }) => matches(scope, request) && pathMatches(path, request.path),
  );
  if (found?.times !== undefined && --found.times <= 0)
    ordered = ordered.filter((trouble) => trouble !== found);
  return found;
}

/** Pages and media, which fail only when a trouble names them. */
const besideApi = /^\/(media|wap|h5|map)\//;

function pathMatches(ordered: string | undefined, path: string) {
  if (ordered === undefined) return !besideApi.test(path);
  return ordered.endsWith('*') ? path.startsWith(ordered.slice(0, -1)) : ordered === path;
}

/** Lets the trouble happen; true when it took the answer away. */
export async function spoil(
  reply: FastifyReply,
  trouble: Trouble,
  isDoneSubmission = false,
): Promise<boolean> {
  if (trouble.late) await wait(trouble.late);
  if (trouble.silent || trouble.drop) {
    reply.hijack();
    if (trouble.drop) reply.raw.destroy();
    return true;
  }
  if (trouble.status) reply.code(trouble.status).type('text/plain').send('Ordered by a test');
  else if (trouble.broken || (trouble.lost && isDoneSubmission))
    reply.type('application/json').send('{"result":{"error":0,"ms');
  else return false;
  return true;
}

/** API requests meet their troubles once their parameters are known; these here at once. */
export function troublePagesAndMedia(server: FastifyInstance) {
  server.addHook('onRequest', async (request, reply) => {
    const [path] = request.url.split('?') as [string];
    if (!besideApi.test(path)) return;
    const trouble = troubleOf({ path, browser: browserOf(request) });
    if (trouble && (await spoil(reply, trouble))) return reply;
  });
}
