import { addQuery } from '@/platform/webAddress';

import { isOwnAddress } from './AppConfig';
import { comesByLink, isRoute } from './routes';
import type { Params } from './types';

/**
 * Targets given as text: "orlesk://" with a route name, "?" and pairs joined by "&", values URI-encoded.
 * In a text for a browser route `url` comes first and takes everything after the first "=".
 */
type SchemeTarget = { name: string; params: Params };

/** The address before a parameter and what follows the parameter's value; null when it has none. */
function cutAt(address: string, key: string): { before: string; rest: string } | null {
  const at = address.search(new RegExp(`[?&]${key}=`));
  if (at < 0) return null;
  const end = address.indexOf('&', at + 1);
  return { before: address.slice(0, at), rest: end < 0 ? '' : address.slice(end + 1) };
}

/** Puts the web token into the `us` and `u` parameters of one of the service's own addresses. */
export function fillWebToken(address: string, webToken: string): string {
  if (!isOwnAddress(address)) return address;
  return ['us', 'u'].reduce((url, key) => {
    const cut = cutAt(url, key);
    if (!cut) return url;
    return addQuery(cut.before, `${key}=${encodeURIComponent(webToken)}&${cut.rest}`);
  }, address);
}

/** Takes the web token out of an address that is about to be shared, however often it stands there. */
export const dropWebToken = (address: string): string =>
  address.replace(/([?&])((us|u|wapus)=[^&#]*(&|(?=#)|$))+/g, '$1').replace(/\?(?=#|$)/g, '');

/** Turns `wapus` into `us` and encodes the web address as a whole, so that it survives the splitting. */
export function convertBrowserLink(link: string): string {
  if (link.indexOf('Browser') < 1 || link.indexOf('url') < 1) return link;
  const start = link.indexOf('=') + 1;
  let address = decodeURIComponent(link.slice(start));
  const wapus = address.search(/[?&]wapus=/);
  if (wapus >= 0) {
    address = addQuery(address.slice(0, wapus), `us=${address.slice(wapus + '?wapus='.length)}`);
  }
  return link.slice(0, start) + encodeURIComponent(address);
}

/** The route and parameters of a scheme text, or null when it is malformed. */
export function parseSchemeLink(link: string, webToken: string): SchemeTarget | null {
  try {
    const pieces = convertBrowserLink(link).split('://');
    if (pieces.length !== 2) return null;
    const [name = '', query = '', ...more] = pieces[1]!.split('?');
    const params: Params = {};
    if (!more.length) {
      for (const pair of query.split('&').map((text) => text.split('='))) {
        if (pair.length !== 2 || !comesByLink(pair[0]!, name)) continue;
        const value = decodeURIComponent(pair[1]!);
        params[pair[0]!] = pair[0] === 'url' ? fillWebToken(value, webToken) : value;
      }
    }
    return { name, params };
  } catch {
    return null; // a value that can't be decoded
  }
}

const addWebToken = (address: string, webToken: string): string => {
  const token = encodeURIComponent(webToken);
  return addQuery(address, `wapus=${token}&u=${token}`);
};

/**
 * A link as banners and cards open it: one that leads to a page of the service gets the places for
 * the web token, which the router then fills.
 */
export function withWebToken(link: string, webToken: string): string {
  const address = /url=(.*)$/.exec(link)?.[1];
  return address && isOwnAddress(safeDecode(address)) ? addWebToken(link, webToken) : link;
}

/** The address of a page as advertisements open it: the service's own learn who comes. */
export const pageWithWebToken = (address: string, webToken: string): string =>
  isOwnAddress(address) ? addWebToken(address, webToken) : address;

/** Whether the page that a link opens in the browser may be shared from there. */
export const offersSharing = (link: string): boolean =>
  link.includes('://Browser') && !link.includes('hideshare');

/** The scheme text that an outside link carries for this system, or null when it carries none. */
export function schemeOfAppLink(link: string, os: string): string | null {
  if (link.includes('schema') && link.includes('?') && link.includes('orlesk')) {
    const given = link.split(new RegExp(`[?&]${os}_schema=`))[1] ?? '';
    // One that isn't encoded keeps its own "?" and "&", up to the one for the other system.
    const isPlain = /^orlesk:\/\/\w+\?/.test(given);
    const target = isPlain
      ? given.split(/&(?:android|ios)_schema=/)[0]!
      : safeDecode(given.split('&')[0]!);
    return target.includes('orlesk') ? target : null;
  }
  return link.includes('orlesk') ? link : null;
}

/** The scheme text on the clipboard, if it names a screen of ours; everything else is the user's own. */
export function schemeOfClipboard(text: string): string | null {
  if (!text.includes('orlesk') || text.includes('http')) return null;
  const link = safeDecode(text);
  const route = /orlesk:\/\/([A-Za-z0-9]+)/.exec(link)?.[1];
  return route && isRoute(route) ? link : null;
}

function safeDecode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}
