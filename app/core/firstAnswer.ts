import { inTime } from '@/platform/http';

import { promiseRetry } from './promiseRetry';
import type { ResponseEnvelope } from './types';

export const TOO_OFTEN = 1003;

/** The first success of two; the phones' engine has not always had `Promise.any`. */
const either = <T>(one: Promise<T>, other: Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    one.then(resolve, () => other.then(resolve, reject));
    other.then(resolve, () => undefined);
  });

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
  let answer: Promise<ResponseEnvelope> | undefined;
  const askOnceMore = () => {
    const earlier = answer;
    const latest = ask(over.signal).then((reply) =>
      // The service refuses what it has heard before: what became of that, an earlier try will tell.
      earlier && reply.result?.error === TOO_OFTEN ? earlier.catch(() => reply) : reply,
    );
    answer = earlier ? either(earlier, latest) : latest;
    return inTime(Promise.race([latest, answer]), timeout);
  };
  try {
    return await promiseRetry({ times: tries - 1 })(askOnceMore);
  } finally {
    over.abort();
  }
}
