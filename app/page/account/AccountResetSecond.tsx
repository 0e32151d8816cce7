/*
 * Takes the new password twice, sets it with the code from the first step and then ends in one of
 * several ways. `naviLearnHome` leads to the main screen, `isChange` signs in again with the new
 * password, and with neither the user is signed out and asked to sign in. Setting the password and
 * signing in are separate requests, and `isReset` remembers between presses that the first is
 * done.
 */
import { Check } from '@/common/util/Check';
import { LoginToken } from '@/core/stores/LoginToken';
import { UniqueCode } from '@/core/stores/UniqueCode';
import { enterAsVisitor } from '@/core/userConfig';
import { dismissKeyboard } from '@/platform/keyboard';

import { FormTitle } from './form/FormTitle';
import { LoginButton } from './form/LoginButton';
import { LoginForm } from './form/LoginForm';
import { LoginStyles } from './form/styles';
import { ResetPage } from './ResetPage';

/** A new password, second step. */
export class AccountResetSecond extends ResetPage {
  /** The code is spent: after a change only the sign-in can still be repeated. */
  private isReset = false;
  /**
   * The token at the time the screen was made; `isAwaited` compares it with the current one to
   * notice a sign-in or sign-out since.
   */
  private oldToken = LoginToken.getToken();

  /**
   * Without phone number or code the password can't be set, so the user is sent to the first step,
   * which gets the flags and whatever phone number there is.
   */
  protected override didMount() {
    const { naviLearnHome, isChange, phone, smsCode } = this.param;
    if (phone && smsCode) super.didMount();
    else this.replaceScreen('AccountResetFirst', { phone, isChange, naviLearnHome });
  }

  onPressSubmit = async () => {
    dismissKeyboard();
    const { pwd = '', rePwd, naviLearnHome, isChange } = this.param;
    if (!Check.checkPwd(pwd, this)) return;
    if (pwd !== rePwd) {
      this.showMsg('两次密码不一致请修改');
      return;
    }
    // `||=` skips the request once it has succeeded. If the reset works but `signInAnew` fails,
    // the next press finds true here and goes straight on to the sign-in, without sending the
    // spent code again.
    this.isReset ||= await this.resetPassword(pwd);
    if (!this.isReset) return;
    // The order decides: a screen no longer awaited only reports success, and `naviLearnHome` wins
    // over `isChange` when both are set.
    if (!this.isAwaited()) this.showMsg('密码设置成功');
    else if (naviLearnHome) this.openMain();
    else if (isChange) await this.signInAnew(pwd);
    else this.askToSignIn();
  };

  /** The new sign-in ends the old one: who leaves a change early needs its token all the same. */
  protected override isAwaited() {
    // An empty old token never counts as signed in, even if the current one is empty as well.
    const isSignedIn = this.oldToken !== '' && this.oldToken === LoginToken.getToken();
    return super.isAwaited() || (Boolean(this.param.isChange) && isSignedIn);
  }

  private async resetPassword(pwd: string): Promise<boolean> {
    const { result } = await this.spendCode('/account/resetpwd', {
      ...this.phoneFields(),
      pwd: this._encrypt(pwd),
      sms_code: this.param.smsCode,
      keep: this.param.naviLearnHome ? 'yes' : '',
    });
    if (result?.error !== 0) this.showMsg(result?.msg);
    return result?.error === 0;
  }

  /** The number may be another account's: then everything that shows the last one goes. */
  private async signInAnew(pwd: string) {
    const { phone = '' } = this.param;
    const secret = this._encrypt(pwd);
    const reply = await this.signIn({ ...this.phoneFields(), login_type: 2, pwd: secret });
    if (!reply) return;
    // Must be read before `loginSuccess`, as `leave` compares it with the id found after the
    // sign-in.
    const lastUser = UniqueCode.uniqueCode;
    const leave = () => {
      // For another user the navigation starts afresh from `Main` with the account screen on top;
      // for the same user one step back is enough, unless the screen is gone already.
      if (UniqueCode.uniqueCode !== lastUser) {
        this.naviAndResetTo('Main');
        this.naviTo('AccountSafe');
      } else if (!this.hasLeft) this.naviBack();
    };
    await this.loginSuccess(reply, phone, { message: '密码修改成功', leave });
  }

  private askToSignIn() {
    this.showMsg('密码设置成功，请重新登录');
    LoginToken.updateToken('');
    enterAsVisitor(); // who doesn't sign in again
    this.clearAllRedDot();
    this.naviBack();
  }

  override renderForm() {
    return (
      <>
        <FormTitle title="设置新密码" hint="请输入6-20位的新密码" />
        {LoginForm.rePwd_one(this)}
        {LoginForm.rePwd(this)}
        <LoginButton text="确 认" buttonStyle={LoginStyles.button} onPress={this.onPressSubmit} />
      </>
    );
  }
}
