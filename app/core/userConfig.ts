import { isIOS } from '@/platform/system';

import { LoginState } from './stores/LoginState';
import { LoginToken } from './stores/LoginToken';

/** The reply of "/user/v1/config". */
export type UserConfig = {
  /** True while this iOS build is under review: prices and purchases are then hidden. */
  is_unissued?: boolean;
};

export function takeReviewState(config: UserConfig | undefined): void {
  LoginState.updateIOSCheckState(isIOS && config?.is_unissued === true);
}

/** Visitor mode, unless somebody has signed in while the configuration was on its way. */
export function enterAsVisitor(config: UserConfig | undefined): void {
  if (LoginToken.getToken()) return;
  LoginState.updateVisitorState(true);
  LoginToken.updateWebUS('');
  if (isIOS && config?.is_unissued) LoginState.updateIOSCheckState(true);
}
