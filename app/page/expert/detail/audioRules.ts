import { isOwnAddress } from '@/core/AppConfig';
import { addPhone } from '@/core/RequestParams';

/** Where a recorded answer is had from. The service's own hosts want to know who listens. */
export function audioAddress(link: string, id: number | string): string {
  if (!isOwnAddress(link)) return link;
  const { us, s } = addPhone({ id });
  const address = `${link}${link.includes('?') ? '&' : '?'}id=${id}&us=${us}&s=${s}`;
  // Not every phone takes blanks and Chinese letters in an address.
  return new URL(decoded(address).replaceAll('+', '%2B')).href;
}

/** An address with a sign that only looks like an escape stays as it is. */
function decoded(address: string): string {
  try {
    return decodeURI(address);
  } catch {
    return address;
  }
}
