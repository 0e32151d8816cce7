/** The only addresses that pages, links and pictures from outside may lead to. */
export const isWebAddress = (url: string): boolean => /^https?:\/\//i.test(url);
