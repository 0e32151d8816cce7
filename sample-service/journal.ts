/** One request that the service received, as the tests read it. */
export type Entry = {
  at: number;
  method: string;
  path: string;
  params: Record<string, string>;
  /** Empty for a visitor. */
  phone: string;
  /** The device, once the user has agreed to the privacy policy. */
  cuid: string;
  /** The browser, by the cookie that the service gave it. */
  browser: string;
  /** What became of it: 0 when it was carried out, though the answer may be lost. */
  error?: number;
  /** What the client did wrong. */
  complaint?: string;
};

const kept = 20_000;
const entries: Entry[] = [];

export function record(entry: Omit<Entry, 'at'>): Entry {
  const made = { at: Date.now(), ...entry };
  entries.push(made);
  if (entries.length > kept) entries.splice(0, entries.length - kept);
  return made;
}

export function complain(entry: Entry, complaint: string) {
  entry.complaint = entry.complaint ? `${entry.complaint}; ${complaint}` : complaint;
  const who = entry.phone || (entry.cuid ? `device ${entry.cuid.slice(0, 6)}` : 'a visitor');
  console.warn(`✗ ${entry.method} ${entry.path} from ${who}: ${complaint}`);
}

/** Who or what a test is interested in; every given part must match. */
export type Scope = Partial<Pick<Entry, 'phone' | 'cuid' | 'browser' | 'path'>>;

export const matches = (scope: Scope, entry: Scope) =>
  (['phone', 'cuid', 'browser', 'path'] as const).every(
    (part) => scope[part] === undefined || scope[part] === entry[part],
  );

export const recorded = (scope: Scope) => entries.filter((entry) => matches(scope, entry));
