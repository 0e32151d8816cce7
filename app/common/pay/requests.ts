import type { Base } from '@/core/Base';
import { isUnanswered } from '@/core/replies';
import type { ReplyResult, ResponseEnvelope } from '@/core/types';

import { PENDING, type OrFailure, type Paid, type PayFailure } from './records';

const REPEATED = 1003;
const UNSETTLED = 2;
/** Asks after the first one, and the wait before each. */
const retry = 3;
const delay = 2000;

const pending = (why: PayFailure['pending'], msg = PENDING): PayFailure => ({
  error: true,
  msg,
  pending: why,
});

/** A purchase in one request: no answer, or one that it is still under way, may have been a yes. */
export const mayBeDone = (error = 0) => isUnanswered(error) || error === REPEATED;

/** What to tell after such a purchase that the service didn't confirm. */
export const doubtOf = ({ error, msg }: Partial<ReplyResult> = {}): PayFailure =>
  mayBeDone(error) ? pending('unanswered') : { error: true, msg };

/** Places an order; it is sent once and has 10 s for its answer. */
export async function placeOrder<T>(
  asker: Base<object>,
  path: string,
  params: object,
): Promise<OrFailure<T>> {
  const { result, data } = await asker.queryOnce<T>(path, params, 10_000);
  if (result?.error === 0 && data) return { ...data, error: undefined };
  return { error: true, msg: result?.msg };
}

/**
 * Asks whether an order is paid until that is settled: at most 4 times, or as often as told. What ends
 * without `pending` was cancelled; a refusal or silence says nothing about the order.
 */
export async function askForPayment(
  ask: () => Promise<ResponseEnvelope<{ process?: string }>>,
  more = retry,
): Promise<Paid | PayFailure> {
  const { result, data } = await ask();
  const error = result?.error ?? 0;
  if (error === UNSETTLED || (error === 0 && data?.process === 'waiting')) {
    if (!more) return pending('waiting');
    await new Promise((resolve) => setTimeout(resolve, delay));
    return askForPayment(ask, more - 1);
  }
  if (isUnanswered(error)) return pending('unanswered');
  if (error !== 0) return pending('unanswered', result?.msg);
  if (data?.process === 'success') return data as Paid;
  if (data?.process === 'canceled') return { error: true, msg: '交易取消' };
  return pending('unanswered', '交易结果同步失败');
}
