import { pageOrigin } from './pageOrigin';
import { askOutcome, type Outcome } from './standInSheet';

/** What really happens to the money, whatever the app is told. */
type Fate = 'paid' | 'processing' | 'unpaid';
type Ending<Answer> = { label: string; fate: Fate; answer?: Answer };

/** Plays the vendor's app for a payment: the sample service hears how it ended, as from a real vendor. */
export async function askPayment<Answer>(
  title: string,
  line: string,
  order: string,
  endings: Ending<Answer>[],
): Promise<Answer> {
  const outcomes: Outcome<Ending<Answer>>[] = endings.map((ending) => ({
    label: ending.label,
    answer: ending,
  }));
  const { fate, answer } = await askOutcome({ title, lines: [line], outcomes });
  const notice = {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ order, fate }),
  };
  if (fate !== 'unpaid') await fetch(`${pageOrigin}/bank`, notice).catch(() => undefined);
  return answer ?? new Promise<never>(() => undefined); // the app never hears of it
}
