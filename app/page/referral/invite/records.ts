import type { InviteInfo } from '@/page/personal/records';

/** The page from which the user invites friends, and the posters for it. */
export type Invitation = Pick<InviteInfo, 'link_url' | 'invite_url' | 'invite_params'> & {
  /** What the usage analytics call the page. */
  event_name?: string;
  /** Addresses of the posters. */
  imgs?: string[];
};
