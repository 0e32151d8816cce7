import { Base } from '@/core/Base';
import { isUnanswered } from '@/core/replies';
import { submissionId } from '@/core/submissionId';
import type { ResponseEnvelope } from '@/core/types';

import { PENDING, type OrFailure, type Paid, type PayFailure, type PlacedOrder } from './records';

const REPEATED = 1003;
const UNSETTLED = 2;

/** Payments outlive the screens on which they began. */
const payments = new Base({});

const pending = (why: PayFailure['pending'], msg = PENDING): PayFailure => ({
  error: true,
  msg,
  pending: why,
});

/** A purchase in one request: no answer, or one that it is still under way, may have been a yes. */
export const mayBeDone = (error = 0) => isUnanswered(error) || error === REPEATED;

/** Places an order; it is sent once and has 10 s for its answer. */
export async function placeOrder<T>(
  asker: Base<object>,
  path: string,
  params: object,
): Promise<OrFailure<T>> {
  const { result, data } = await asker.queryOnce<T>(path, params, 10_000);
  if (result?.error === 0 && data) return { ...data, error: undefined };
  const isUnknown = isUnanswered(result?.error);
  return { error: true, msg: result?.msg, ...(isUnknown && { pending: 'unanswered' }) };
}

/** Tells the service that nothing was paid, and why. Its answer proves nothing: only `askAbout` does. */
export const cancelOrder = async ({ cancel }: PlacedOrder, em?: string) =>
  cancel && payments.queryOnce(cancel.path, em ? { ...cancel.params, em } : cancel.params, 10_000);

/** How an order stands. */
export const askAbout = async ({ sync: { path, params, timeout } }: PlacedOrder) =>
  readStatus(await payments.query(path, params, timeout));

/**
 * What coins and coupon cover is bought by this request alone. The service knows it by its id: it is carried out
 * once, however often it is sent.
 */
export const covered = (path: string, params: object) => ({
  terms: JSON.stringify(params),
  order: async (): Promise<PlacedOrder & { error?: undefined }> => {
    return { sync: { path, params: { ...params, req_id: submissionId() } } };
  },
  /** One that was lost is sent again as the screen has it now, by the same id. */
  prepare: async ({ sync }: PlacedOrder): Promise<PlacedOrder & { error?: undefined }> => {
    const { req_id } = sync.params as { req_id?: string };
    return { sync: { path, params: { ...params, req_id } } };
  },
});

export const isCovered = ({ sync }: PlacedOrder) => 'req_id' in sync.params;

/** Buys what is covered. A refusal ends it. */
export async function buyCovered({ sync }: PlacedOrder): Promise<Paid | PayFailure> {
  const { result } = await payments.submit(sync.path, sync.params);
  if (result?.error === 0) return { process: 'success' };
  return mayBeDone(result?.error) ? pending('unanswered') : { error: true, msg: result?.msg };
}

/** What ends without `pending` was cancelled; a refusal or silence says nothing about the order. */
export function readStatus({
  result,
  data,
}: ResponseEnvelope<{ process?: string }>): Paid | PayFailure {
  const error = result?.error ?? 0;
  if (error === UNSETTLED || (error === 0 && data?.process === 'waiting'))
    return pending('waiting');
  if (isUnanswered(error)) return pending('unanswered');
  if (error !== 0) return pending('unanswered', result?.msg);
  if (data?.process === 'success') return data as Paid;
  if (data?.process === 'canceled') return { error: true, msg: '交易取消' };
  return pending('unanswered', '交易结果同步失败');
}
