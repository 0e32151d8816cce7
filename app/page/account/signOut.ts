import type { Base } from '@/core/Base';
import { LoginToken } from '@/core/stores/LoginToken';

type Screen = Pick<Base, 'query' | 'clearAllRedDot' | 'naviAndResetTo'>;

/** Ends the sign-in on this phone, whether or not the service can be told. */
export function signOut(screen: Screen): void {
  // Asked while the token is there, which every repetition then carries: it can't end a later sign-in.
  void screen.query('/account/logout');
  LoginToken.updateToken('');
  LoginToken.updateWebUS('');
  screen.clearAllRedDot();
  screen.naviAndResetTo('AccountLogin');
}
