import { inTime } from '@/platform/http';

import { promiseRetry } from './promiseRetry';
import type { ResponseEnvelope } from './types';

export const TOO_OFTEN = 1003;

/**
 * Asks up to `tries` times. A try without an answer in time stays open beside the next one: the first
 * answer counts, whichever try it belongs to.
 */
export async function firstAnswer(
  ask: (signal: AbortSignal) => Promise<ResponseEnvelope>,
  tries: number,
  timeout: number,
): Promise<ResponseEnvelope> {
  const over = new AbortController();
  const asked: Promise<ResponseEnvelope>[] = [];
  const askOnceMore = () => {
    const earlier = [...asked];
    const latest = ask(over.signal).then((reply) =>
      // The service refuses what it has heard before: what became of that, an earlier try will tell.
      reply.result?.error === TOO_OFTEN ? Promise.any(earlier).catch(() => reply) : reply,
    );
    asked.push(latest);
    return inTime(Promise.race([latest, Promise.any(asked)]), timeout);
  };
  try {
    return await promiseRetry({ times: tries - 1 })(askOnceMore);
  } finally {
    over.abort();
  }
}
