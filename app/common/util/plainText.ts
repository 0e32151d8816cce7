const SIGNS: Record<string, string> = { lt: '<', gt: '>', nbsp: ' ', amp: '&', quot: '"' };

/** "<1小时" is what somebody wrote: a tag begins with a letter or "/", a comment with "!--". */
const TAG = /<([a-z/]|!--)[^>]*>/gi;

/** What somebody wrote, without the markup around it. */
export const plainText = (html: string): string =>
  html
    .replace(TAG, '')
    .replace(/&(lt|gt|nbsp|amp|quot);/gi, (_, name: string) => SIGNS[name.toLowerCase()]!);
