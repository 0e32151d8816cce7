/*
 * Has the service check the SMS code before a new password may be chosen. When the code is right,
 * the screen gives way to `AccountResetSecond`, which receives everything it needs through its
 * params. Both a forgotten password and a change from the account settings start here; `isChange`
 * and `naviLearnHome` tell them apart.
 */
import { Check } from '@/common/util/Check';
import { HOME_CODE } from '@/common/util/phoneNumber';
import { dismissKeyboard } from '@/platform/keyboard';

import { FormTitle } from './form/FormTitle';
import { LoginButton } from './form/LoginButton';
import { LoginForm } from './form/LoginForm';
import { LoginStyles } from './form/styles';
import { SmsUseType } from './records';
import { ResetPage } from './ResetPage';

/** A new password, first step: the user proves to hold the phone. */
export class AccountResetFirst extends ResetPage {
  onPressSendSmsCode = () => this.sendSmsCode(SmsUseType.resetPassword);

  onPressNext = async () => {
    dismissKeyboard();
    const { isChange, naviLearnHome, phone, smsCode, phoneNation = HOME_CODE } = this.param;
    if (!Check.checkPhone(phone, this) || !Check.checkSmsCode(smsCode, this)) return;
    const { result } = await this.query('/account/checksmscode', {
      ...this.phoneFields(),
      use_type: SmsUseType.resetPassword,
      sms_code: smsCode,
    });
    // After the user has left, a late answer may neither open the second step nor show a message.
    if (this.hasLeft) return;
    // Not used here, only carried along: the second step chooses its ending by these two.
    const use = { isChange, naviLearnHome };
    if (result?.error === 0)
      this.replaceScreen('AccountResetSecond', { ...use, phone, smsCode, phoneNation });
    // Below 0 no answer came, which was told already.
    else if (result?.error > 0) this.showMsg('验证码错误');
  };

  override renderForm() {
    return (
      <>
        <FormTitle title="忘记密码" />
        {LoginForm.phone(this)}
        {LoginForm.smsCode(this, this.onPressSendSmsCode)}
        <LoginButton text="下一步" buttonStyle={LoginStyles.button} onPress={this.onPressNext} />
      </>
    );
  }
}
