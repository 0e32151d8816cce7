/*
 * Confirms by SMS code that the user holds the account's phone, then cancels the account and signs
 * out. The number isn't typed but loaded from `/account/home` and copied into the params, where
 * the inherited request for a code looks for it. The field shows it masked and can't be edited.
 */
import { View } from 'react-native';

import { Check } from '@/common/util/Check';
import { maskPhone } from '@/common/util/phoneNumber';
import { Page } from '@/core/Page';
import { LoginToken } from '@/core/stores/LoginToken';
import { StandingOrders } from '@/core/stores/StandingOrders';
import { dismissKeyboard } from '@/platform/keyboard';

import { AccountPage, type AccountParams } from './AccountPage';
import { LoginButton } from './form/LoginButton';
import { LoginForm } from './form/LoginForm';
import { PhoneInput } from './form/PhoneInput';
import { LoginStyles } from './form/styles';
import { SmsUseType, type AccountHomeInfo } from './records';
import { signOut } from './signOut';

/** Cancels the account of the user who holds its phone. */
export class CancelAccountVerification extends AccountPage<AccountParams, AccountHomeInfo> {
  static override navigationOptions = Page.SubNaviHeader('注销账号验证');

  override loadRemoteData() {
    return {
      req: this.query<AccountHomeInfo>('/account/home'),
      need: true,
      // `phoneFields` reads `this.param`, not `this.data`; without this copy `onPressSendSmsCode`
      // would find no number and refuse.
      callback: () => void (this.param.phone = this.data.phone),
    };
  }

  /**
   * Stands in for `sendSmsCode`: the number comes from the account, so it is only tested for being
   * there, and the request goes to a path of its own.
   */
  onPressSendSmsCode = () => {
    dismissKeyboard();
    if (!this.param.phone) {
      this.showMsg('账号还没有绑定手机号，请联系客服注销');
      return false;
    }
    void this.requestCode(SmsUseType.cancelAccount, '/account/sendSmsCode');
    return true;
  };

  confirmCanclel = async () => {
    dismissKeyboard();
    const { smsCode } = this.param;
    if (!Check.checkSmsCode(smsCode, this)) return;
    // Kept from before the request, which may take up to 15 seconds, to compare with the token in
    // place when the answer comes.
    const token = LoginToken.getToken();
    const { result } = await this.spendCode('/user/v1/user_cancel', { sms_code: smsCode });
    this.showMsg(result?.error === 0 ? '注销账号成功' : result?.msg);
    // After a late answer somebody else may be signed in.
    if (result?.error !== 0 || token !== LoginToken.getToken()) return;
    // Happens before `signOut`, while the token is still that of the cancelled user.
    StandingOrders.ofUser().clear();
    signOut(this);
  };

  override renderForm() {
    // Only the display is masked; the request for a code uses the number in the params.
    const { phone } = this.data;
    return (
      <View style={{ paddingTop: 70 }}>
        <PhoneInput value={phone ? maskPhone(phone) : '未绑定手机号'} editable={false} />
        {LoginForm.smsCode(this, this.onPressSendSmsCode)}
        <LoginButton
          text="确认注销"
          buttonStyle={LoginStyles.button}
          onPress={this.confirmCanclel}
        />
      </View>
    );
  }
}
