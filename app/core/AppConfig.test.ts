/*
 * Checks `isOwnAddress` with addresses built around the configured server's host.
 */
import { isOwnAddress, SERVER_HOST } from './AppConfig';

/**
 * Includes a port if the setting has one.
 */
const { host } = new URL(SERVER_HOST);

// The host counts only in its proper place: as a user name, in a path or before a longer domain it
// is refused.
test.each([
  [`http://${host}`, true],
  [`https://${host}/h5/#/consult?u=`, true],
  [`HTTP://${host.toUpperCase()}/wap`, true],
  [`http://${host}?next=http://elsewhere.example`, true],
  [`http://${host}:81/wap`, false],
  [`http://${host}.elsewhere.example/`, false],
  [`http://${host}@elsewhere.example/`, false],
  [`http://user@${host}/`, false],
  [`http://elsewhere.example\\@${host}/`, false],
  [`http:\\\\${host}/`, false],
  [`http://elsewhere.example/${host}`, false],
  [`ftp://${host}/`, false],
  [`//${host}/`, false],
  [` http://${host}/`, false],
  [host, false],
  ['http://a:b:c', false],
  ['', false],
])('%s is our own: %s', (url, isOwn) => expect(isOwnAddress(url)).toBe(isOwn));
