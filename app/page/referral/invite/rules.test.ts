/*
 * Checks which address each party to an invitation gets, and which query is added to it.
 */
import { H5_HOST } from '@/core/AppConfig';

import { friendsPage, invitationPage, visitorsPage } from './rules';

const invitation = (link_url: string, invite_params = 'channel=1') => ({
  link_url,
  invite_url: `${H5_HOST}/friend`,
  invite_params,
});

// The plus sign in the token tells the two parameters apart: wapus carries it raw, u carries it
// encoded as a%2Bb.
test.each([
  [`${H5_HOST}/invite`, '?wapus=a+b&u=a%2Bb&channel=1'],
  [`${H5_HOST}/invite?v=2`, '&wapus=a+b&u=a%2Bb&channel=1'],
  ['https://elsewhere.example/invite', '?channel=1'],
])('the user is known on the service’s own pages only: %s', (address, query) => {
  expect(invitationPage(invitation(address), 'a+b')).toBe(address + query);
});

test.each([
  [`${H5_HOST}/other`, `${H5_HOST}/other`],
  ['https://elsewhere.example/', `${H5_HOST}/invite`],
  [undefined, `${H5_HOST}/invite`],
])('a visitor whose link names %s sees %s', (asked, shown) => {
  expect(visitorsPage(invitation(`${H5_HOST}/invite`), asked)).toBe(shown);
});

// With empty parameters the address stays as it is, without a bare question mark.
test('the code on the posters', () => {
  expect(friendsPage(invitation(''))).toBe(`${H5_HOST}/friend?channel=1`);
  expect(friendsPage(invitation('', ''))).toBe(`${H5_HOST}/friend`);
});
