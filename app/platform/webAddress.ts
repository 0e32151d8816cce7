/** The only addresses that pages, links and pictures from outside may lead to. */
export const isWebAddress = (url: string): boolean => /^https?:\/\//i.test(url);

/** The scheme is the app's own: its links open one of its screens. */
export const isAppLink = (url: string): boolean => /^orlesk:/i.test(url);

/** Adds "name=value" pairs to an address, after "?" or "&". */
export const addQuery = (address: string, pairs: string): string =>
  address + (address.indexOf('?') > 0 ? '&' : '?') + pairs;
