import type { AskRecord } from './records';

const PICTURE = /<img[^>]*?src=["']([^"']*)["'][^>]*>/gi;

/** A question's text without the pictures that come in `thumbs` as well: they would show twice. */
export const ownText = ({ content, thumbs = [] }: Pick<AskRecord, 'content' | 'thumbs'>) =>
  content.replace(PICTURE, (picture, url: string) => (thumbs.includes(url) ? '' : picture));
