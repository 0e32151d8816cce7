/*
 * Draws the sign-in form for a phone number and an SMS code and hands what was typed to the
 * inherited `signIn` and `loginSuccess`. The handlers read the values from `this.param` at the
 * moment of the press. The page frame, the consent tick and the WeChat entry come from
 * `ConsentPage`, which calls `renderHeader` and `renderForm`. The header's single button either
 * goes back or lets the user in as a visitor, depending on `showCancel`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Check } from '@/common/util/Check';
import { Page } from '@/core/Page';
import { enterAsVisitor, type UserConfig } from '@/core/userConfig';
import { Variable } from '@/design/Variable';
import { dismissKeyboard } from '@/platform/keyboard';

import type { AccountParams } from './AccountPage';
import { ConsentPage } from './ConsentPage';
import { FormLink } from './form/FormLink';
import { FormTitle } from './form/FormTitle';
import { LoginButton } from './form/LoginButton';
import { LoginForm } from './form/LoginForm';
import { LoginStyles } from './form/styles';
import { SmsUseType } from './records';

type Params = AccountParams & {
  /** Something asked for the sign-in, and the user may go back to it. */
  showCancel?: boolean;
};

/** Sign-in by SMS code or WeChat. */
export class AccountLogin extends ConsentPage<Params> {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * Passes on the result of `sendSmsCode`: false when the phone number fails its check and no
   * request went out.
   */
  onPressSendSmsCode = () => this.sendSmsCode(SmsUseType.signIn);

  onPressLogin = async () => {
    dismissKeyboard();
    const { phone = '', smsCode } = this.param;
    // Consent comes before the fields, so without the tick neither field is checked and nothing is
    // sent.
    if (!this.isCheckedPrivacy()) return;
    if (!Check.checkPhone(phone, this) || !Check.checkSmsCode(smsCode, this)) return;
    // `signIn` gives undefined while another sign-in is running or once the screen has been left,
    // hence the test below.
    const reply = await this.signIn({ ...this.phoneFields(), login_type: 1, sms_code: smsCode });
    if (reply) await this.loginSuccess(reply, phone);
  };

  onVisitor = async (showCancel?: boolean) => {
    if (showCancel) {
      this.naviBack();
      return;
    }
    const { result, data } = await this.query<UserConfig>('/user/v1/config');
    // Without a result the comparison is `undefined !== 0`, so a failed request stops here too. An
    // answer that comes after the user has left must not reset the navigation.
    if (result?.error !== 0 || this.hasLeft) return;
    enterAsVisitor(data);
    this.naviAndResetTo('Main');
  };

  private openPassword = () => this.naviTo('AccountPwd', { phone: this.param.phone });

  override renderForm() {
    return (
      <>
        <FormTitle title="快捷登录/注册" />
        {LoginForm.phone(this)}
        {LoginForm.smsCode(this, this.onPressSendSmsCode)}
        <LoginButton
          ref={this.loginBtn}
          text="登 录"
          buttonStyle={LoginStyles.button}
          onPress={this.onPressLogin}
        />
        <FormLink text="密码登录" onPress={this.openPassword} />
      </>
    );
  }

  override renderHeader() {
    const { showCancel } = this.param;
    return (
      <View style={styles.header}>
        <TouchableOpacity
          hitSlop={10}
          accessibilityRole="button"
          onPress={() => this.onVisitor(showCancel)}
        >
          <Text style={styles.headerText}>{showCancel ? '取消' : '随便看看'}</Text>
        </TouchableOpacity>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    height: 44,
    marginTop: 44,
    paddingHorizontal: 20,
  },
  headerText: { fontSize: Variable.font15, color: Variable.warm_grey },
});
