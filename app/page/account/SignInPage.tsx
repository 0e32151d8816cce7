import { createRef } from 'react';
import { TouchableOpacity } from 'react-native';

import { LoginState } from '@/core/stores/LoginState';
import { Common } from '@/core/stores/Common';
import { LoginToken } from '@/core/stores/LoginToken';
import { UserState } from '@/core/stores/UserState';
import type { ResponseEnvelope } from '@/core/types';
import { IconFont } from '@/design/IconFont';
import { alert } from '@/platform/alert';
import { Analytics } from '@/platform/analytics';
import { emit } from '@/platform/events';
import { WeChatSdk } from '@/platform/wechat';

import { AccountPage, type AccountParams } from './AccountPage';
import type { Agreement } from './Agreement';
import type { LoginButton } from './form/LoginButton';
import type { PrivacyAgreement } from './PrivacyAgreement';
import type { LoginResult } from './records';
import { HOME_CODE } from './rules';

/** The reply to a successful sign-in. */
export type SignedIn = { data: LoginResult; ext?: ResponseEnvelope['ext'] };

/** What the screens that sign a user in share: consent, WeChat and all that follows a success. */
export class SignInPage<Param extends AccountParams = AccountParams> extends AccountPage<Param> {
  readonly loginBtn = createRef<LoginButton>();
  readonly agreement = createRef<PrivacyAgreement>();
  readonly userAgreement = createRef<Agreement>();

  /** The user has read and accepted the legal texts; asked for anew on every visit. */
  checked = false;
  /** What WeChat last gave to sign in with. */
  code = '';

  isCheckedPrivacy(): boolean {
    if (!this.checked) this.showMsg('请先同意用户隐私政策');
    return this.checked;
  }

  onCheckPrivacy = () => {
    this.checked = !this.checked;
    this._refresh();
  };

  /** Answers when that succeeded and the user still waits for it; otherwise says what went wrong. */
  protected async signIn(params: object): Promise<SignedIn | undefined> {
    const { result, data, ext } = await this.query<LoginResult>('/account/login', params);
    if (this.hasLeft) return undefined;
    if (result?.error === 0 && data) return { data, ext };
    this.showMsg(result?.msg);
    return undefined;
  }

  onWxLogin = async () => {
    if (!this.isCheckedPrivacy()) return;
    if (!(await WeChatSdk.isInstalled())) {
      alert('请安装微信客户端');
      return;
    }
    const { errCode, code } = await WeChatSdk.authorize('snsapi_userinfo', 'login');
    if (errCode !== 0 || !code) {
      this.showMsg('微信登录失败！');
      return;
    }
    this.code = code;
    const reply = await this.signIn({ login_type: 3, wx_code: code });
    if (reply?.data.need_phone) this.bindPhone(reply.data);
    else if (reply) await this.loginSuccess(reply, String(reply.data.user_id));
  };

  /** The account has no phone number yet, and nobody is signed in before it has one. */
  private bindPhone({ union_id, m_open_id }: LoginResult) {
    // Visitors may not ask for a binding.
    LoginState.updateVisitorState(false);
    UserState.updateUserState(false);
    void this.getIosShowState();
    this.naviTo('AccountBindPhone', { union_id, m_open_id });
  }

  /**
   * All that follows a successful sign-in, up to the next screen. `user` tells apart who uses this
   * phone: the number that signed in or, without one, the user id.
   */
  async loginSuccess({ data, ext }: SignedIn, user: string, message = '登录成功'): Promise<void> {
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
    await this.saveUniqueCode(user);
    if (ext?.coupon) Common.record('coupon', ext.coupon);
    if (ext?.course) Common.record('course', ext.course);
    void this.getIosShowState();
    if (data.welcome) this.openGuide();
    else this.naviAndResetTo('Main');
  }

  private openGuide() {
    const { phone, smsCode, phoneNation = HOME_CODE } = this.param;
    this.replaceScreen('AccountInitGuide', { phone, smsCode, phoneNation });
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
        <IconFont
          name={this.checked ? 'PrivacyChecked' : 'PrivacyCheck'}
          size={16}
          color={this.checked ? '#42D25A' : '#D6D6D6'}
        />
      </TouchableOpacity>
    );
  }
}
