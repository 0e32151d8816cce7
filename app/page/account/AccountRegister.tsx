/*
 * Collects phone number, SMS code and password on one form and registers the account with a single
 * request. A successful reply is handed straight to `loginSuccess`, so the new user doesn't type
 * anything a second time. Unlike the sign-in screens it extends `SignInPage` directly and draws
 * its own page, without the consent tick of `ConsentPage`.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Check } from '@/common/util/Check';
import { HOME_CODE } from '@/common/util/phoneNumber';
import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { submissionId } from '@/core/submissionId';
import { Variable } from '@/design/Variable';
import { dismissKeyboard } from '@/platform/keyboard';

import { AgreementWeb } from './AgreementWeb';
import { FormTitle } from './form/FormTitle';
import { LoginForm } from './form/LoginForm';
import { RegisterButton } from './form/RegisterButton';
import { LoginStyles } from './form/styles';
import { SmsUseType, type LoginResult } from './records';
import { SignInPage } from './SignInPage';

/** Makes an account with a password and signs its user in. */
export class AccountRegister extends SignInPage {
  static override navigationOptions = Page.LoginNaviHeader('注册');

  readonly agreement = createRef<AgreementWeb>();

  onPressSendSmsCode = () => this.sendSmsCode(SmsUseType.register);

  onPressRegister = async () => {
    dismissKeyboard();
    // The form below is built without `phoneFields`, so the dialling code needs its default here
    // as well: with none chosen, `HOME_CODE` is sent.
    const { phone = '', phoneNation = HOME_CODE, smsCode, pwd } = this.param;
    if (!Check.checkPhone(phone, this)) return;
    // The checks run from top to bottom of the form and stop at the first that fails, so one press
    // complains of one field.
    if (!Check.checkSmsCode(smsCode, this) || !Check.checkPwd(pwd, this)) return;
    // The service reads this one form as typed.
    const form = {
      phone,
      phone_nation: phoneNation,
      sms_code: smsCode,
      pwd,
      req_id: submissionId(),
    };
    // `spendCode` sends the form once and waits up to 15 seconds, because the SMS code in it can't
    // be used for a second try.
    const reply = await this.take(this.spendCode<LoginResult>('/account/register', form));
    if (!reply) return;
    // Only `data` of the reply is passed on; the unencrypted phone number goes along as the second
    // argument.
    await this.loginSuccess({ data: reply.data }, phone, {
      message: '注册并登录成功',
      leave: this.openMain,
    });
  };

  /**
   * The popup stands beside the scroll view and after it, so it covers the page instead of
   * scrolling with it.
   */
  override renderPage() {
    return (
      <View style={LoginStyles.screen}>
        {this.renderScroll(
          <View style={[LoginStyles.form, styles.page]}>
            {LoginForm.header()}
            <FormTitle title="注册新用户" />
            {LoginForm.phone(this)}
            {LoginForm.smsCode(this, this.onPressSendSmsCode)}
            {LoginForm.pwd(this)}
            <RegisterButton text="注 册" onPress={this.onPressRegister} />
            {LoginForm.footer('点击注册表示同意', this)}
          </View>,
        )}
        <AgreementWeb ref={this.agreement} parent={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  // The last line stands at the lower edge, or below the form where that is higher than the screen.
  page: { minHeight: Variable.wHeight - TAB_HEADER_HEIGHT, paddingBottom: 60 },
});
