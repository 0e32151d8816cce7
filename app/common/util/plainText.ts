const SIGNS: Record<string, string> = { lt: '<', gt: '>', nbsp: ' ', amp: '&', quot: '"' };

/** What somebody wrote, without the markup around it. */
export const plainText = (html: string): string =>
  html
    .replace(/<[^>]+>/g, '')
    .replace(/&(lt|gt|nbsp|amp|quot);/gi, (_, name: string) => SIGNS[name.toLowerCase()]!);
