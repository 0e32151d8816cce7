import { isOwnAddress } from '@/core/AppConfig';
import { addQuery } from '@/platform/webAddress';

import type { Invitation } from './records';

/** The campaign, to the usage analytics. */
export const CHANNEL = '101000';

/** Where a user who is signed in invites friends. Only the service itself is told who that is. */
export function invitationPage({ link_url, invite_params }: Invitation, webToken: string): string {
  const token = isOwnAddress(link_url)
    ? [`wapus=${webToken}`, `u=${encodeURIComponent(webToken)}`]
    : [];
  return addQuery(link_url, [...token, invite_params].filter(Boolean).join('&'));
}

/** A link may show visitors another page of the service, but nobody else's. */
export const visitorsPage = ({ link_url }: Invitation, asked = ''): string =>
  isOwnAddress(asked) ? asked : link_url;

/** What a friend opens. */
export const friendsPage = ({ invite_url, invite_params }: Invitation): string =>
  invite_params ? addQuery(invite_url, invite_params) : invite_url;
