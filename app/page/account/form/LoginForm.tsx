/*
 * Builds the rows and footers that account screens put together, as static methods that hold no
 * state. A screen passes itself in: its refs are attached to fields, and what is typed goes into
 * its `param`, where the screen can read it. The phone row also takes its value back from there,
 * while the code and password fields keep their own text. The footers take pop-up refs or a
 * callback and open the texts on a tap.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TextInput, TouchableOpacity, View } from 'react-native';

import { SmsCodeCountDown } from '@/common/widgets/forms/SmsCodeCountDown';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { AccountPage } from '../AccountPage';
import { PhoneInput } from './PhoneInput';
import { PwdInput } from './PwdInput';
import { Span } from './Span';
import { CommonStyles } from './styles';

/** A screen whose pop-ups show the legal texts. */
type Offers<Name extends string> = Record<Name, { current: { show(): void } | null }>;

/** The rows of the account forms. What the user types lands in the parameters of the screen. */
export class LoginForm {
  /**
   * The field is drawn from `param.phone`, with '' until there is one, so what is typed has to
   * land there to stay visible. The keyboard's button moves on to the code field if the screen
   * shows one, else to the password field, and does nothing without either.
   */
  static phone(screen: AccountPage) {
    return (
      <PhoneInput
        ref={screen.phoneInput}
        value={screen.param.phone ?? ''}
        onChangeText={(phone) => screen.refreshNoData({ phone })}
        onChangeCode={(phoneNation) => screen.refreshNoData({ phoneNation })}
        onSubmit={() => (screen.codeInput.current ?? screen.pwdInput.current)?.focus()}
      />
    );
  }

  /** `send` asks for a code; it is told to `countDown` of the screen whether one was sent. */
  static smsCode(screen: AccountPage, send: () => boolean) {
    // Typing is a plain assignment to `param`: the field has no `value`, so setting
    // `param.smsCode` from code wouldn't change what it shows. `maxLength` stops the input at 6
    // characters.
    return (
      <View style={CommonStyles.row}>
        <TextInput
          ref={screen.codeInput}
          style={CommonStyles.input}
          placeholder="输入验证码"
          placeholderTextColor={Variable.brown_grey2}
          maxLength={6}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          returnKeyType="done"
          onChangeText={(smsCode) => void (screen.param.smsCode = smsCode)}
          onFocus={() => scrollTo(screen, 50)}
        />
        <SmsCodeCountDown ref={screen.countDown} onPress={send} />
      </View>
    );
  }

  static pwd(screen: AccountPage) {
    return (
      <PwdInput
        input={screen.pwdInput}
        onChangeText={(pwd) => void (screen.param.pwd = pwd)}
        onFocus={() => scrollTo(screen, 50)}
      />
    );
  }

  static rePwd_one(screen: AccountPage) {
    return newPassword(screen, '输入新密码', (pwd) => void (screen.param.pwd = pwd));
  }

  /**
   * Kept apart from `pwd`, so the screen can compare the two; nothing here does.
   */
  static rePwd(screen: AccountPage) {
    return newPassword(screen, '再次输入新密码', (rePwd) => void (screen.param.rePwd = rePwd));
  }

  /**
   * Asks for nothing but `onWxLogin`, so it isn't tied to an `AccountPage`.
   */
  static other(screen: { onWxLogin: () => void }) {
    return (
      <View style={styles.other}>
        <Text style={styles.otherText}>其他登录方式</Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="微信登录"
          onPress={screen.onWxLogin}
        >
          <Image source={Images.icon_login_wechat} style={styles.weChat} />
        </TouchableOpacity>
      </View>
    );
  }

  /**
   * The refs are read when a link is tapped, not when the footer is drawn, so the pop-ups may
   * mount later.
   */
  static loginFooter(
    text: string,
    screen: Offers<'agreement' | 'userAgreement'>,
    tick?: ReactNode,
  ) {
    return (
      <View style={styles.consent}>
        {tick}
        <Text style={styles.consentText}>
          {text}
          {link('《用户协议》', () => screen.userAgreement.current?.show())}和
          {link('《隐私政策》', () => screen.agreement.current?.show())}
        </Text>
      </View>
    );
  }

  static footer(text: string, screen: Offers<'agreement'>) {
    return (
      <Text style={styles.footer}>
        {text}
        <Span
          text="《Venlora用户及隐私政策》"
          textStyle={styles.footerLink}
          click={() => screen.agreement.current?.show()}
        />
      </Text>
    );
  }

  /**
   * The caller opens the text itself, so no ref is needed. The marks are added here: a `title` of
   * 隐私政策 reads 《隐私政策》.
   */
  static zixunFooter(text: string, title: string, open: () => void, tick?: ReactNode) {
    return (
      <View style={styles.consent}>
        {tick}
        <Text style={styles.consentText}>
          {text}
          {link(`《${title}》`, open)}
        </Text>
      </View>
    );
  }

  static header() {
    return <Image source={Images.logo} style={styles.logo} />;
  }
}

const link = (text: string, open: () => void) => (
  <Span text={text} textStyle={styles.consentLink} click={open} />
);

/** Keeps a field that has the focus clear of the keyboard. */
const scrollTo = (screen: AccountPage, y: number) =>
  screen.scrollView.current?.scrollTo({ x: 0, y, animated: true });

/**
 * Shared by both new-password rows. It scrolls to 80 where the code and password rows go to 50.
 */
function newPassword(screen: AccountPage, placeholder: string, onChange: (text: string) => void) {
  return (
    <View style={CommonStyles.row}>
      <TextInput
        style={CommonStyles.input}
        placeholder={placeholder}
        placeholderTextColor={Variable.brown_grey2}
        maxLength={20}
        secureTextEntry
        autoCapitalize="none"
        autoComplete="new-password"
        returnKeyType="done"
        onChangeText={onChange}
        onFocus={() => scrollTo(screen, 80)}
      />
    </View>
  );
}

const GREY = '#999EA8';

/**
 * `other` takes the free height above it and so sits at the bottom; `footer` is out of the flow,
 * 23 above its container's edge.
 */
const styles = StyleSheet.create({
  other: { alignItems: 'center', marginTop: 'auto', paddingTop: 24, gap: 16 },
  otherText: { fontSize: Variable.font13, color: GREY },
  weChat: { width: 48, height: 48 },
  consent: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 6 },
  consentText: { fontSize: Variable.font12, lineHeight: 18, color: GREY },
  consentLink: { fontSize: Variable.font12, color: Colour.link },
  footer: {
    position: 'absolute',
    bottom: 23,
    alignSelf: 'center',
    fontSize: Variable.font12,
    color: GREY,
  },
  footerLink: { fontSize: Variable.font12, color: GREY },
  logo: { alignSelf: 'center', width: 80, height: 80, marginTop: 41 },
});
