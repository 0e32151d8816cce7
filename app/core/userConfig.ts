import { isIOS } from '@/platform/system';

import type { Base } from './Base';
import { LoginState } from './stores/LoginState';
import { LoginToken } from './stores/LoginToken';

/** The reply of "/user/v1/config". */
export type UserConfig = {
  /** True while this iOS build is under review: prices and purchases are then hidden. */
  is_unissued?: boolean;
};

/** Asks whether this build is under review. Without an answer everything stays as it is. */
export async function refreshReviewState(asker: Pick<Base, 'query'>): Promise<void> {
  const { result, data } = await asker.query<UserConfig>('/user/v1/config');
  if (result?.error === 0) LoginState.updateIOSCheckState(isIOS && Boolean(data?.is_unissued));
}

/** Visitor mode, unless somebody is signed in or has done so while the configuration was on its way. */
export function enterAsVisitor(config?: UserConfig): void {
  if (LoginToken.getToken()) return;
  LoginState.updateVisitorState(true);
  LoginToken.updateWebUS('');
  if (isIOS && config?.is_unissued) LoginState.updateIOSCheckState(true);
}
