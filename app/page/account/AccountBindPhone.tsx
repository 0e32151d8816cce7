/*
 * Shows a form for phone number and SMS code and sends both with the two WeChat ids that the
 * screen was opened with. A good reply goes to the inherited `loginSuccess`; the sending of codes
 * and the request itself also come from `SignInPage`.
 */
import { Check } from '@/common/util/Check';
import { Page } from '@/core/Page';
import { dismissKeyboard } from '@/platform/keyboard';

import type { AccountParams } from './AccountPage';
import { FormTitle } from './form/FormTitle';
import { LoginButton } from './form/LoginButton';
import { LoginForm } from './form/LoginForm';
import { LoginStyles } from './form/styles';
import { SmsUseType, type LoginResult } from './records';
import { SignInPage } from './SignInPage';

/** Who WeChat says the user is. */
type Params = AccountParams & Pick<LoginResult, 'union_id' | 'm_open_id'>;

/**
 * Shared by the request and the visitor rule below, which must name the same path.
 */
const BIND = '/account/bind';

/** Gives a new WeChat account its phone number, which completes the sign-in. */
export class AccountBindPhone extends SignInPage<Params> {
  static override navigationOptions = Page.LoginNaviBindHeader('');

  /**
   * Without a `union_id` there is no WeChat account to bind, so the user is told and sent back.
   */
  protected override didMount() {
    this.noticePageRefresh('AccountSafe');
    if (this.param.union_id) return;
    this.showMsg('请先使用微信登录');
    this.naviBack();
  }

  /**
   * The user has no token until the phone is bound, so this request has to pass while they still
   * count as a visitor.
   */
  protected override isOpenToVisitors(path: string) {
    return path === BIND || super.isOpenToVisitors(path);
  }

  onPressSendSmsCode = () => this.sendSmsCode(SmsUseType.bindPhone);

  onPressNext = async () => {
    dismissKeyboard();
    const { phone = '', smsCode, union_id, m_open_id } = this.param;
    // The phone is checked first, and the code isn't looked at until the phone passes.
    if (!Check.checkPhone(phone, this) || !Check.checkSmsCode(smsCode, this)) return;
    const binding = { ...this.phoneFields(), sms_code: smsCode, union_id, m_open_id };
    const reply = await this.take(this.spendCode(BIND, binding));
    // Without a reply the user stays on the form and nothing is signed in.
    if (reply) await this.loginSuccess(reply, phone, { message: '绑定成功' });
  };

  override renderForm() {
    return (
      <>
        <FormTitle title="绑定手机" hint="为了更好保障您的账号安全，请绑定您的手机" />
        {LoginForm.phone(this)}
        {LoginForm.smsCode(this, this.onPressSendSmsCode)}
        <LoginButton text="登录" buttonStyle={LoginStyles.button} onPress={this.onPressNext} />
      </>
    );
  }
}
