import type { Invitation } from '@/page/referral/invite/records';

import type { Replies } from '../frame';

/** The campaign by which users invite friends. */
export const replies: Replies = {
  '/promote/v1/invite': (call): Invitation => ({
    event_name: '邀请有礼',
    link_url: call.address('/wap/invite'),
    invite_url: call.address('/wap/invited'),
    invite_params: `channel=101000&ut=${call.account.id}`,
    imgs: [1, 2, 3].map((id) => call.address(`/media/friends/${id}.png`)),
  }),
};
