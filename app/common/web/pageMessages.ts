import { isOwnAddress } from '@/core/AppConfig';
import type { WebMessage } from '@/platform/WebView';

/** What a page asks of the app: the name of an action with the fields that it needs. */
export type PageMessage = Record<string, unknown>;
type PageAction = (message: PageMessage) => void;

export type PageActions = {
  /** Titles and steps in the page's own history: any page may ask for them. */
  any?: Record<string, PageAction>;
  /** Everything else is done for the service's own pages only. */
  own: Record<string, PageAction>;
  /** What an action of theirs means that isn't named here. */
  unknown?: () => void;
};

/** An action for the text in one of the message's fields; without it the message means nothing. */
export const withText =
  (field: string, act: (text: string) => void): PageAction =>
  ({ [field]: text }) => {
    if (text && typeof text === 'string') act(text);
  };

/** An action whose `scheme` is a JSON text of its own. */
export const withDetails = (act: (details: Record<string, unknown>) => void): PageAction =>
  withText('scheme', (text) => {
    const details = recordOf(text);
    if (details) act(details);
  });

/** Does what a message asks for, if its page may. Whatever makes no sense is ignored. */
export function obey({ data, url }: WebMessage, { any, own, unknown }: PageActions): void {
  const message = recordOf(data);
  if (typeof message?.action !== 'string') return;
  const isOwn = isOwnAddress(url);
  const known = isOwn ? { ...own, ...any } : { ...any };
  if (Object.hasOwn(known, message.action)) known[message.action]!(message);
  else if (isOwn) unknown?.();
}

/** The record in a JSON text, or null for anything else. */
export function recordOf(text: string): Record<string, unknown> | null {
  try {
    const value: unknown = JSON.parse(text);
    return value && typeof value === 'object' ? (value as Record<string, unknown>) : null;
  } catch {
    return null;
  }
}
