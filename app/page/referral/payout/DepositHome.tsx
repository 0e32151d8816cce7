/*
 * Collects an amount, an Alipay account, a name and an SMS code, and requests a withdrawal with
 * them. Each keystroke goes through type() into typed, and toggleButtonState then decides whether
 * the footer can be pressed. The footer doesn't pay: it opens the confirmation, whose right button
 * runs onSubmit. What is checked, confirmed and sent is read through entries(), so the three
 * agree. After success, or when no clear answer came, the records take the place of this form.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { mayBeDone } from '@/common/pay/requests';
import { Check } from '@/common/util/Check';
import { Money } from '@/common/util/Money';
import { HOME_CODE, maskPhone } from '@/common/util/phoneNumber';
import { SmsCodeCountDown } from '@/common/widgets/forms/SmsCodeCountDown';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';
import { SmsUseType } from '@/page/account/records';
import { dismissKeyboard } from '@/platform/keyboard';

import { Footer } from '../sections/Footer';
import { Hints } from '../sections/Hints';
import type { BluePayInfo } from './records';
import { amountFault, BALANCE_SCREENS, UNANSWERED } from './rules';
import { DepositAlert } from './sections/DepositAlert';
import { InputItem } from './sections/InputItem';

/**
 * A shorter code keeps the button disabled; the field itself takes up to six digits.
 */
const SHORTEST_CODE = 4;

/** Takes out what invitations earned, as money to an Alipay account. */
export class DepositHome extends Page<Params, BluePayInfo> {
  static override navigationOptions = Page.SubNaviHeader('提现');

  /**
   * Plain fields rather than React state: a change shows only after _refresh(), which type() and
   * setPaying() see to.
   */
  private typed = { cash: '', account: '', name: '', smsCode: '' };
  private enableButton = false;
  private isPaying = false;
  private countDown = createRef<SmsCodeCountDown>();
  private confirmation = createRef<DepositAlert>();

  override loadRemoteData() {
    return { req: this.query<BluePayInfo>('/blue/payinfo'), need: true };
  }

  /**
   * Only what was typed counts. The account and name filled in from the last withdrawal aren't in
   * typed, so an untouched form hasn't begun, and one that was emptied again counts as untouched.
   */
  override get hasBegun() {
    return Object.values(this.typed).some(Boolean);
  }

  /** An entry that was emptied stands for the account of the last withdrawal. */
  private entries() {
    // A point at the end is dropped, so "120." is sent as "120". An account or name of nothing but
    // spaces is treated as empty and falls back to the last one.
    const { cash, account, name, smsCode } = this.typed;
    return {
      cash: cash.replace(/\.$/, ''),
      alipay_no: account.trim() || this.data.alipay_no || '',
      alipay_name: name.trim() || this.data.alipay_name || '',
      sms_code: smsCode,
    };
  }

  private type = (entry: Partial<typeof this.typed>) => {
    Object.assign(this.typed, entry);
    this.toggleButtonState();
  };

  private toggleButtonState() {
    // Reads the entries rather than typed, so a prefilled account and name count as complete
    // without being touched.
    const { cash, alipay_no, alipay_name, sms_code } = this.entries();
    const isComplete =
      [cash, alipay_no, alipay_name].every(Boolean) && sms_code.length >= SHORTEST_CODE;
    const isWrong = amountFault(cash, this.data) !== undefined;
    // The message waits until the rest is filled in; before that, only the amount's own field
    // shows the fault. Without this condition it would pop up while the first digits of the amount
    // are typed.
    if (isComplete && isWrong) this.showMsg('请输入正确的提现金额');
    this.enableButton = isComplete && !isWrong;
    this._refresh();
  }

  /**
   * Returns at once, before the request is answered; the countdown learns the outcome later,
   * through notify().
   */
  private onPressSendSmsCode = () => {
    dismissKeyboard();
    void this.requestCode();
    return true;
  };

  private async requestCode() {
    // Sent once: every try would be a message of its own.
    const { result } = await this.queryOnce('/account/sendsmscode', {
      phone: this._encrypt(this.data.phone),
      phone_nation: HOME_CODE,
      use_type: SmsUseType.withdraw,
    });
    // A missing result counts as not sent.
    const wasSent = result?.error === 0;
    if (wasSent) this.showMsg('验证码发送成功');
    // Called after a failure as well, so that the countdown isn't left waiting.
    this.countDown.current?.notify(wasSent);
  }

  /**
   * The amount needs no check here, since a faulty one keeps the footer disabled. The account was
   * only checked for being filled in, so its form is tested before the confirmation opens.
   */
  private onPressFooter = () => {
    const { cash, alipay_no, alipay_name } = this.entries();
    if (!Check.checkZHIFUBAO(alipay_no, this)) return;
    dismissKeyboard();
    this.confirmation.current?.show({ money: cash, account: alipay_no, name: alipay_name });
  };

  private onSubmit = async () => {
    // The flag is set before the request is awaited, so a second press on the confirmation finds
    // it and sends nothing.
    if (this.isPaying) return;
    this.setPaying(true);
    const { result } = await this.queryOnce('/blue/pay', {
      ...this.entries(),
      phone: this.data.phone,
    });
    // Released before the answer is judged, so that after a refusal the form stays usable with its
    // entries.
    this.setPaying(false);
    // Without an answer the money may be on its way: the records tell, and nobody asks for it twice.
    const isUnanswered = mayBeDone(result?.error);
    if (result?.error !== 0 && !isUnanswered) return;
    this.showMsg(isUnanswered ? UNANSWERED : '提现申请已提交');
    // The balance shown elsewhere is out of date from here on, also when it's unknown whether the
    // money was taken.
    for (const screen of BALANCE_SCREENS) this.noticePageRefresh(screen);
    this.giveWayTo('DepositRecord'); // a form that stays would take the money once more
  };

  /**
   * The refresh is what makes the footer show the new busy state.
   */
  private setPaying(isPaying: boolean) {
    this.isPaying = isPaying;
    this._refresh();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
          <View style={styles.sum}>
            <Text style={styles.caption}>可提取权益等值</Text>
            <Text style={styles.balance}>
              {Money.exact(this.data.balance)}
              <Text style={styles.unit}> 元</Text>
            </Text>
          </View>
          {this.renderForm()}
          <Hints hints={HINTS} />
        </ScrollView>
        <Footer
          text="立即提现"
          color={Variable.clear_blue_two}
          disabled={!this.enableButton}
          busy={this.isPaying}
          style={!this.enableButton && styles.disabled}
          textStyle={styles.submit}
          onPressFooter={this.onPressFooter}
        />
        <DepositAlert ref={this.confirmation} parent={this} rightPress={this.onSubmit} />
      </View>
    );
  }

  private renderForm() {
    const { cash_limit, alipay_no, alipay_name, phone = '' } = this.data;
    // Closes the parenthesis that the placeholder opens: a cash_limit of 100000 gives
    // 提现金额（最低100元）. Screens narrower than 375 go without the leading 请输入 to save room.
    const least = `最低${Money.plain(cash_limit)}元）`;
    return (
      <View style={styles.form}>
        <InputItem
          labelText="提现金额"
          placeholder={`${Variable.wWdith >= 375 ? '请输入' : ''}提现金额（${least}`}
          keyboardType="decimal-pad"
          fault={amountFault(this.typed.cash, this.data)}
          onChangeText={(cash) => this.type({ cash })}
        />
        <InputItem
          labelText="支付宝账号"
          placeholder="请输入支付宝账号"
          defaultValue={alipay_no}
          keyboardType="email-address"
          onChangeText={(account) => this.type({ account })}
        />
        <InputItem
          labelText="姓名"
          placeholder="请输入真实姓名"
          defaultValue={alipay_name}
          onChangeText={(name) => this.type({ name })}
        />
        <InputItem labelText="手机号" value={maskPhone(phone)} editable={false} />
        <InputItem
          labelText="验证码"
          placeholder="请输入验证码"
          maxLength={6}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          onChangeText={(smsCode) => this.type({ smsCode })}
        >
          <SmsCodeCountDown ref={this.countDown} framed onPress={this.onPressSendSmsCode} />
        </InputItem>
      </View>
    );
  }
}

const HINTS = [
  '1. 您的提现大概在1-3个工作日之内到账；',
  '2. 1权益值=1元，提现将同步扣除您的权益值；',
  '3. 提现需要支付宝账号，工作人员不会索取密码等信息。',
];

/**
 * The disabled color depends on enableButton alone, not on isPaying.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  sum: { alignItems: 'center', paddingVertical: 24, backgroundColor: Variable.white },
  caption: { fontSize: Variable.font14, color: Variable.basalt_grey },
  balance: {
    marginTop: 6,
    fontSize: Variable.font36,
    fontWeight: '600',
    color: Variable.black_five,
  },
  unit: { fontSize: Variable.font15, fontWeight: '400' },
  form: { marginTop: 10, backgroundColor: Variable.white },
  submit: { color: Variable.white },
  disabled: { backgroundColor: 'rgb(170,213,255)' },
});
