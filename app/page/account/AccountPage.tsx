import { createRef, type ReactNode } from 'react';
import { ScrollView, View, type TextInput } from 'react-native';

import { Check } from '@/common/util/Check';
import { HOME_CODE } from '@/common/util/phoneNumber';
import type { SmsCodeCountDown } from '@/common/widgets/forms/SmsCodeCountDown';
import { Page } from '@/core/Page';
import { refreshReviewState } from '@/core/userConfig';
import { dismissKeyboard } from '@/platform/keyboard';

import type { PhoneInput } from './form/PhoneInput';
import { LoginStyles } from './form/styles';
import type { SmsUseType } from './records';

/** What the user types into an account form. */
export type AccountParams = {
  phone?: string;
  /** The dialling code; that of the mainland unless another one was chosen. */
  phoneNation?: string;
  smsCode?: string;
  pwd?: string;
  rePwd?: string;
};

/** A code is good for one request: none is sent twice, and a late answer is waited for. */
const CODE_TIMEOUT_MS = 15_000;

/** A screen made of the rows of LoginForm. Subclasses draw them in `renderForm`. */
export class AccountPage<Param extends AccountParams = AccountParams, Data = unknown> extends Page<
  Param,
  Data
> {
  readonly scrollView = createRef<ScrollView>();
  readonly phoneInput = createRef<PhoneInput>();
  readonly codeInput = createRef<TextInput>();
  readonly pwdInput = createRef<TextInput>();
  readonly countDown = createRef<SmsCodeCountDown>();

  /** The phone number as the service takes it. */
  protected phoneFields() {
    const { phone = '', phoneNation = HOME_CODE } = this.param;
    return { phone: this._encrypt(phone), phone_nation: phoneNation };
  }

  /** Sends a code to the phone number; true when the request is on its way. */
  protected sendSmsCode(useType: SmsUseType): boolean {
    dismissKeyboard();
    if (!Check.checkPhone(this.param.phone, this)) return false;
    void this.requestCode(useType);
    return true;
  }

  protected async requestCode(useType: SmsUseType, path = '/account/sendsmscode') {
    // Sent once: every try would be a message of its own, whose code ends the one before.
    const { result } = await this.queryOnce(path, { ...this.phoneFields(), use_type: useType });
    const wasSent = result?.error === 0;
    this.showMsg(wasSent ? '验证码发送成功' : result?.msg);
    this.countDown.current?.notify(wasSent);
    // Phones offer the code of the message to the field that has the focus.
    if (wasSent && this.isOnTop()) this.codeInput.current?.focus();
  }

  /** For what an SMS or WeChat code pays for. */
  protected spendCode<T = unknown>(path: string, params: object) {
    return this.queryOnce<T>(path, params, CODE_TIMEOUT_MS);
  }

  getIosShowState(): Promise<void> {
    return refreshReviewState(this);
  }

  override renderPage(): ReactNode {
    return this.renderScroll(<View style={LoginStyles.form}>{this.renderForm()}</View>);
  }

  protected renderForm(): ReactNode {
    return null;
  }

  /** Taps count while the keyboard is open, and what has the focus stays above it. */
  protected renderScroll(content: ReactNode) {
    this.statusBarBlackWhite();
    return (
      <ScrollView
        ref={this.scrollView}
        style={LoginStyles.screen}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        showsVerticalScrollIndicator={false}
      >
        {content}
      </ScrollView>
    );
  }
}
