/*
 * Signs in with a phone number and a password on the frame that `ConsentPage` draws.
 * `onPressLogin` checks consent first, then the fields, and only then encrypts the password and
 * calls `signIn`. The overrides below fit the frame to this screen: a back button, an empty header
 * and a fixed distance for the consent line.
 */
import { StyleSheet, View } from 'react-native';

import { Check } from '@/common/util/Check';
import { Page } from '@/core/Page';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';
import { dismissKeyboard } from '@/platform/keyboard';

import { ConsentPage } from './ConsentPage';
import { FormLink } from './form/FormLink';
import { FormTitle } from './form/FormTitle';
import { LoginButton } from './form/LoginButton';
import { LoginForm } from './form/LoginForm';
import { LoginStyles } from './form/styles';

/** Sign-in by password or WeChat. */
export class AccountPwd extends ConsentPage {
  static override navigationOptions = Page.NoneNaviHeader();

  onPressLogin = async () => {
    dismissKeyboard();
    const { phone = '', pwd = '' } = this.param;
    if (!this.isCheckedPrivacy()) return;
    if (!Check.checkPhone(phone, this) || !Check.checkPwd(pwd, this)) return;
    const secret = this._encrypt(pwd);
    // Type 2 marks the password, as 1 does the SMS code and 3 the WeChat code in the other
    // sign-ins.
    const reply = await this.signIn({ ...this.phoneFields(), login_type: 2, pwd: secret });
    // Who has a password has been here before: no guide.
    if (reply) await this.loginSuccess(reply, phone, { leave: this.openMain });
  };

  private openReset = () => this.naviTo('AccountResetFirst', { phone: this.param.phone });

  /**
   * The back button is drawn after the page and placed absolutely, so it lies over the scrolling
   * content and stays put while that moves.
   */
  override renderPage() {
    return (
      <>
        {super.renderPage()}
        <BackButton color={Variable.brownish_grey} style={styles.back} />
      </>
    );
  }

  /**
   * Holds the place of a header: 88 is the 44 margin plus 44 height of the one in `AccountLogin`,
   * so both forms start at the same height.
   */
  override renderHeader() {
    return <View style={styles.header} />;
  }

  override renderForm() {
    return (
      <>
        <FormTitle title="密码登录" />
        {LoginForm.phone(this)}
        {LoginForm.pwd(this)}
        <LoginButton
          ref={this.loginBtn}
          text="登 录"
          buttonStyle={LoginStyles.button}
          onPress={this.onPressLogin}
        />
        <FormLink text="忘记密码" onPress={this.openReset} />
      </>
    );
  }

  override consentBottom() {
    return 54;
  }
}

const styles = StyleSheet.create({
  back: { position: 'absolute', top: 40, left: 0 },
  header: { height: 88 },
});
