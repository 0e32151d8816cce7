import type { UserConfig } from '@/core/userConfig';
import type { UpgradeInfo } from '@/root/overlays/upgradeRules';

import type { Replies } from '../frame';

/** What the app asks when it starts, whoever uses it. */
export const replies: Replies = {
  '/user/v1/config': (): UserConfig => ({ is_unissued: false }),

  '/version/check': (): UpgradeInfo => ({
    update: false,
    must_update: false,
    version: '2.0.2',
    desc: [],
  }),

  '/stat/v1/app_active_time': (call) => {
    call.number('times');
  },
};
