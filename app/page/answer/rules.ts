import type { AskRecord, QaListEntry } from './records';

/** One that came without its question can't be drawn, but costs the list no other. */
export const questionID = ({ ask }: Partial<QaListEntry>) => ask?.id;

/** Characters that count: tags that somebody typed don't. */
export const lengthOf = (text: string) => text.replace(/<[a-z/].*?>/gi, '').length;

const PICTURE = /<img[^>]*?src=["']([^"']*)["'][^>]*>/gi;

/** A question's text without the pictures that come in `thumbs` as well: they would show twice. */
export const ownText = ({ content, thumbs = [] }: Pick<AskRecord, 'content' | 'thumbs'>) =>
  content.replace(PICTURE, (picture, url: string) => (thumbs.includes(url) ? '' : picture));
