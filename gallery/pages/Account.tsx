/*
 * Puts the rows of `LoginForm`, two login buttons and the legal texts on one screen. It extends
 * `AccountPage` because several rows take the page itself as an argument, and because
 * `scrollView`, `sendSmsCode` and `showMsg` are inherited. The legal texts stay mounted, and the
 * buttons open them through refs.
 */
import { createRef } from 'react';
import { Button, ScrollView, StyleSheet, View } from 'react-native';

import { Variable } from '@/design/Variable';
import { AccountPage } from '@/page/account/AccountPage';
import { Agreement } from '@/page/account/Agreement';
import { AgreementWeb } from '@/page/account/AgreementWeb';
import { LoginButton } from '@/page/account/form/LoginButton';
import { LoginForm } from '@/page/account/form/LoginForm';
import { PrivacyAgreement } from '@/page/account/PrivacyAgreement';
import { PrivacyAgreementWeb } from '@/page/account/PrivacyAgreementWeb';
import { SmsUseType } from '@/page/account/records';
import { VipTerms } from '@/page/account/VipTerms';
import { AppToast } from '@/root/overlays/AppToast';

/** The rows that account screens are made of, and the legal texts. */
export default class Account extends AccountPage {
  /**
   * Filled by the `AgreementWeb` mounted in `renderPage`. It isn't private, so helpers that are
   * handed `this` can reach it.
   */
  agreement = createRef<AgreementWeb>();
  /**
   * The keys serve as button titles and as the names under which `renderPage` attaches the refs. A
   * new text needs an entry here and an element there; without the element `current` stays null
   * and its button does nothing.
   */
  private texts = {
    用户协议: createRef<Agreement>(),
    隐私政策: createRef<PrivacyAgreement>(),
    隐私政策网页: createRef<PrivacyAgreementWeb>(),
    会员协议: createRef<VipTerms>(),
  };

  /**
   * The legal texts and the toast follow the scroll view, since later siblings are drawn above
   * earlier ones.
   */
  override renderPage() {
    return (
      <View style={styles.page}>
        <ScrollView ref={this.scrollView} contentContainerStyle={styles.rows}>
          {LoginForm.header()}
          {LoginForm.phone(this)}
          {LoginForm.smsCode(this, () => this.sendSmsCode(SmsUseType.register))}
          {LoginForm.pwd(this)}
          {LoginForm.rePwd_one(this)}
          {LoginForm.rePwd(this)}
          <LoginButton text="可以点" buttonStyle={styles.button} />
          <LoginButton text="不能点" buttonStyle={styles.button} enable={false} />
          {LoginForm.zixunFooter('我已阅读并同意', '家庭教育咨询协议', () => this.showMsg('打开'))}
          <View style={styles.texts}>
            {Object.entries(this.texts).map(([name, text]) => (
              <Button key={name} title={name} onPress={() => text.current?.show()} />
            ))}
          </View>
        </ScrollView>
        {LoginForm.footer('点击注册表示同意', this)}
        <AgreementWeb ref={this.agreement} />
        <Agreement ref={this.texts.用户协议} />
        <PrivacyAgreement ref={this.texts.隐私政策} />
        <PrivacyAgreementWeb ref={this.texts.隐私政策网页} />
        <VipTerms ref={this.texts.会员协议} />
        <AppToast />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  rows: { paddingHorizontal: 30, paddingBottom: 60 },
  button: { marginVertical: 10 },
  texts: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 16 },
});
