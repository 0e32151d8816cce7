import { createRef, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { LoginState } from '@/core/stores/LoginState';
import { UserState } from '@/core/stores/UserState';
import { enterAsVisitor } from '@/core/userConfig';
import { Variable } from '@/design/Variable';

import type { AccountParams } from './AccountPage';
import { Agreement } from './Agreement';
import type { LoginButton } from './form/LoginButton';
import { LoginForm } from './form/LoginForm';
import { LoginStyles } from './form/styles';
import { Tick } from './form/Tick';
import { PrivacyAgreement } from './PrivacyAgreement';
import type { LoginResult } from './records';
import { SignInPage } from './SignInPage';
import { askWeChatCode } from './weChatCode';

/** The sign-in screens: a form of their own, WeChat instead of it, and the user's consent to either. */
export class ConsentPage<Param extends AccountParams = AccountParams> extends SignInPage<Param> {
  readonly loginBtn = createRef<LoginButton>();
  readonly agreement = createRef<PrivacyAgreement>();
  readonly userAgreement = createRef<Agreement>();

  /** The user has read and accepted the legal texts; asked for anew on every visit. */
  checked = false;
  /** What WeChat last gave to sign in with. */
  code = '';
  private isSigningIn = false;

  /** One at a time: the service ends each sign-in with the next, and the app might keep the ended one. */
  protected override async signIn(params: object) {
    if (this.isSigningIn || this.hasLeft) return undefined;
    this.showSigningIn(true);
    const reply = await super.signIn(params);
    this.showSigningIn(false);
    return reply;
  }

  private showSigningIn(busy: boolean) {
    this.isSigningIn = busy;
    this.loginBtn.current?.refresh({ busy });
  }

  isCheckedPrivacy(): boolean {
    if (!this.checked) this.showMsg('请先同意用户隐私政策');
    return this.checked;
  }

  onCheckPrivacy = () => {
    this.checked = !this.checked;
    this._refresh();
  };

  onWxLogin = async () => {
    if (this.isSigningIn || !this.isCheckedPrivacy()) return;
    const code = await askWeChatCode(this, {
      missing: '请安装微信客户端',
      failed: '微信登录失败！',
    });
    if (!code) return;
    this.code = code;
    const reply = await this.signIn({ login_type: 3, wx_code: code });
    if (reply?.data.need_phone) this.bindPhone(reply.data);
    else if (reply) await this.loginSuccess(reply, String(reply.data.user_id));
  };

  /** Nobody is signed in before the account has a phone number: who leaves without one looks around. */
  private bindPhone({ union_id, m_open_id }: LoginResult) {
    enterAsVisitor();
    UserState.updateUserState(false);
    void this.getIosShowState();
    this.naviTo('AccountBindPhone', { union_id, m_open_id });
  }

  override renderPage() {
    return (
      <View style={LoginStyles.screen}>
        {this.renderScroll(
          <View style={styles.page}>
            {this.renderHeader()}
            <View style={LoginStyles.form}>{this.renderForm()}</View>
            {LoginState.getIOSCheckState() ? <View /> : LoginForm.other(this)}
            <View style={[styles.consent, { marginBottom: this.consentBottom() }]}>
              {LoginForm.loginFooter('我已阅读并同意', this, this.renderCheckPrivacy())}
            </View>
          </View>,
        )}
        <PrivacyAgreement ref={this.agreement} parent={this} />
        <Agreement ref={this.userAgreement} parent={this} />
      </View>
    );
  }

  protected renderHeader(): ReactNode {
    return null;
  }

  /** How far the consent stays clear of the lower edge. */
  protected consentBottom(): number {
    return this.isIPhoneX() ? 44 : 12;
  }

  protected renderCheckPrivacy() {
    return (
      <TouchableOpacity
        hitSlop={10}
        accessibilityRole="checkbox"
        accessibilityLabel="我已阅读并同意用户协议和隐私政策"
        aria-checked={this.checked}
        onPress={this.onCheckPrivacy}
      >
        <Tick checked={this.checked} />
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  // As high as the window without a keyboard, which so moves nothing.
  page: { minHeight: Variable.wHeight },
  consent: { marginTop: 'auto', paddingTop: 24 },
});
