import { Common } from '@/core/stores/Common';
import { LoginState } from '@/core/stores/LoginState';
import { LoginToken } from '@/core/stores/LoginToken';
import { UniqueCode } from '@/core/stores/UniqueCode';
import { UserState } from '@/core/stores/UserState';
import type { ResponseEnvelope } from '@/core/types';
import { Analytics } from '@/platform/analytics';
import { emit } from '@/platform/events';

import { AccountPage, type AccountParams } from './AccountPage';
import type { LoginResult } from './records';

/** The reply to a successful sign-in. */
type SignedIn = { data: LoginResult; ext?: ResponseEnvelope['ext'] };

type Success = {
  message?: string;
  /** Leads on; to the guide after a first sign-in, else to `Main`, unless told otherwise. */
  leave?: () => void;
};

/** What the screens that sign a user in share: the request, and all that follows a success. */
export class SignInPage<Param extends AccountParams = AccountParams> extends AccountPage<Param> {
  /** Answers when that succeeded and the user still waits for it; otherwise says what went wrong. */
  protected signIn(params: object): Promise<SignedIn | undefined> {
    return this.take(this.spendCode<LoginResult>('/account/login', params));
  }

  /** The same for other requests that end in a sign-in. */
  protected async take(
    request: Promise<ResponseEnvelope<LoginResult>>,
  ): Promise<SignedIn | undefined> {
    const { result, data, ext } = await request;
    if (!this.isAwaited()) return undefined;
    if (result?.error === 0 && data) return { data, ext };
    this.showMsg(result?.msg);
    return undefined;
  }

  /** Who leaves before the answer is not signed in. */
  protected isAwaited(): boolean {
    return !this.hasLeft;
  }

  /**
   * All that follows a successful sign-in, up to the next screen. `user` tells apart who uses this
   * phone: the number that signed in or, without one, the user id.
   */
  async loginSuccess(
    { data, ext }: SignedIn,
    user: string,
    { message = '登录成功', leave = data.welcome ? this.openGuide : this.openMain }: Success = {},
  ): Promise<void> {
    this.showMsg(message);
    LoginState.updateVisitorState(false);
    // Whoever hears of the sign-in loads at once, and needs the tokens for it.
    LoginToken.updateToken(data.login_token);
    LoginToken.updateWebUS(data.wap_us);
    emit('LoginRefreshData', Math.random());
    Analytics.registerSuperProperties({ is_login: '已登录' });
    Analytics.login(String(data.user_id));
    UserState.updateUserState(false);
    // What was granted belongs to the new user, whose stores must be there first.
    UniqueCode.updateAccount(data.user_id);
    await this.saveUniqueCode(user);
    if (ext?.coupon) Common.record('coupon', ext.coupon);
    if (ext?.course) Common.record('course', ext.course);
    void this.getIosShowState();
    leave();
  }

  protected openMain = () => this.naviAndResetTo('Main');

  private openGuide = () => this.replaceScreen('AccountInitGuide');
}
