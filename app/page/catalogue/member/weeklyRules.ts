import type { WeeklyQaTip } from './records';
import { webTokenFor } from './rules';

type QuestionButton = {
  label: string;
  outlined?: boolean;
  /** There is nothing to do now. */
  isInert?: boolean;
  /** What the question's page is told. */
  from?: number;
  /** Marked until the answer was seen. */
  hasDot?: boolean;
};

const see: QuestionButton = { label: '查看提问', outlined: true };
const later: QuestionButton = { label: '去提问', isInert: true };
const answer: QuestionButton = { label: '查看回复', from: 2, hasDot: true };

/** What the user can do about the weekly question, by its status. */
export const questionButtons: Record<number, QuestionButton | undefined> = {
  1: { label: '去提问' },
  2: see,
  3: later,
  4: see,
  5: see,
  6: answer,
  7: { label: '查看追问', outlined: true, from: 3 },
  8: answer,
  9: later,
  10: { label: '查看填写规范' },
};

/** A text with one marked phrase: what stands before it, the phrase, and what follows. */
export function markedParts(text: string): [before: string, phrase: string, after: string] {
  const [before = '', rest = ''] = text.split('<mark>');
  const [phrase = '', after = ''] = rest.split('</mark>');
  return [before, phrase, after];
}

/** The values in an address's query; some pages part them by "|". */
export const getKeyValue = (address: string): Record<string, string> =>
  Object.fromEntries(
    [...address.matchAll(/[?|&]([^=]+)=([^&?]*)/g)].map(([, key, value]) => [key, value]),
  );

/** The web page of the week's question. Only the service's own pages hear who asks. */
export function questionPage({ redirect, ID, number }: WeeklyQaTip, more: string): string {
  return `${redirect}&srb=${ID}&type=${number}&u=${webTokenFor(redirect)}&${more}`;
}
