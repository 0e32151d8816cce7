import { pageOrigin } from './pageOrigin';
import { askOutcome, type Outcome } from './standInSheet';

/** What really happens to the money, whatever the app is told. */
type Fate = 'paid' | 'processing' | 'unpaid';
type Ending<Answer> = { label: string; fate: Fate; answer?: Answer };

/** A real vendor takes the money for an order once. */
async function isPaid(order: string): Promise<boolean> {
  try {
    const reply = await fetch(`${pageOrigin}/bank?order=${order}`);
    return (await reply.json()).isPaid;
  } catch {
    return false;
  }
}

/** Plays the vendor's app for a payment: the sample service hears how it ended, as from a real vendor. */
export async function askPayment<Answer>(
  title: string,
  line: string,
  order: string,
  endings: Ending<Answer>[],
): Promise<Answer> {
  const isRefused = await isPaid(order);
  const outcomes: Outcome<Ending<Answer>>[] = endings
    .filter(({ label }) => !isRefused || label === '支付失败')
    .map((ending) => ({ label: ending.label, answer: ending }));
  const lines = [line, isRefused ? '该订单已支付，请勿重复付款' : undefined];
  const { fate, answer } = await askOutcome({ title, lines, outcomes });
  const notice = {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ order, fate }),
  };
  if (fate !== 'unpaid') await fetch(`${pageOrigin}/bank`, notice).catch(() => undefined);
  return answer ?? new Promise<never>(() => undefined); // the app never hears of it
}
