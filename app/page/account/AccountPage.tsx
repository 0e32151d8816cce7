import { createRef } from 'react';
import type { ScrollView, TextInput } from 'react-native';

import { Check } from '@/common/util/Check';
import { Page } from '@/core/Page';
import { refreshReviewState } from '@/core/userConfig';
import { dismissKeyboard } from '@/platform/keyboard';

import type { PhoneInput } from './form/PhoneInput';
import type { SmsCodeCountDown } from './form/SmsCodeCountDown';
import type { SmsUseType } from './records';
import { HOME_CODE } from './rules';

/** What the user types into an account form. */
export type AccountParams = {
  phone?: string;
  /** The dialling code; that of the mainland unless another one was chosen. */
  phoneNation?: string;
  smsCode?: string;
  pwd?: string;
  rePwd?: string;
};

/** A screen made of the rows of LoginForm. */
export class AccountPage<Param extends AccountParams = AccountParams, Data = unknown> extends Page<
  Param,
  Data
> {
  readonly scrollView = createRef<ScrollView>();
  readonly phoneInput = createRef<PhoneInput>();
  readonly codeInput = createRef<TextInput>();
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

  private async requestCode(useType: SmsUseType) {
    // Sent once: every try would be a message of its own, whose code ends the one before.
    const { result } = await this.queryOnce('/account/sendsmscode', {
      ...this.phoneFields(),
      use_type: useType,
    });
    const wasSent = result?.error === 0;
    this.showMsg(wasSent ? '验证码发送成功' : result?.msg);
    this.countDown.current?.notify(wasSent);
    // Phones offer the code of the message to the field that has the focus.
    if (wasSent) this.codeInput.current?.focus();
  }

  getIosShowState(): Promise<void> {
    return refreshReviewState(this);
  }
}
