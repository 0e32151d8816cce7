/*
 * Shows the logo, the name, the version and three links to legal texts. The three pop-ups are part
 * of the page from the first render, and a link opens its own through a ref, so a tap calls `show`
 * and leaves the page's state alone.
 */
import { createRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Device } from '@/core/Device';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { AgreementWeb } from './AgreementWeb';
import { Span } from './form/Span';
import { LoginStyles } from './form/styles';
import { PrivacyAgreementWeb } from './PrivacyAgreementWeb';
import { VipTerms } from './VipTerms';

/** The app's version and the legal texts. */
export class PersonalAboutUs extends Page {
  static override navigationOptions = Page.SubNaviHeader('关于我们');

  /**
   * Filled while the pop-ups below are mounted. Before that `current` is null, and the `?.` in the
   * handlers turns a tap into nothing.
   */
  readonly userAgreement = createRef<AgreementWeb>();
  readonly vipTerms = createRef<VipTerms>();
  readonly agreement = createRef<PrivacyAgreementWeb>();

  showUserAgreement = () => this.userAgreement.current?.show();

  /**
   * Alone among the three handlers it also records a click, sent before the terms open.
   */
  showVipAgreement = () => {
    GA.event('EVENT_CLICK_SET_VIP_AGREEMENT');
    this.vipTerms.current?.show();
  };

  privacyAgreement = () => this.agreement.current?.show();

  /**
   * `||` also catches an empty version, so with none to read the line says V0.0.1.
   */
  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={[LoginStyles.screen, styles.page]}>
        <Image source={Images.logo} style={styles.logo} resizeMode="contain" />
        <Text style={styles.name}>Venlora</Text>
        <Text style={styles.version}>V{Device.getReadableVersion() || '0.0.1'}</Text>
        <Text style={styles.links}>
          <Span text="《用户协议》" textStyle={styles.link} click={this.showUserAgreement} />、
          <Span text="《会员协议》" textStyle={styles.link} click={this.showVipAgreement} />、
          <Span text="《隐私政策》" textStyle={styles.link} click={this.privacyAgreement} />
        </Text>
        <Text style={styles.rights}>© Venlora教育科技有限公司 版权所有</Text>
        <AgreementWeb ref={this.userAgreement} parent={this} />
        <VipTerms ref={this.vipTerms} parent={this} />
        <PrivacyAgreementWeb ref={this.agreement} parent={this} />
      </View>
    );
  }
}

/**
 * `marginTop: 'auto'` on `links` takes up whatever height is left in the column, which pushes the
 * links and the rights line down to the padding of 21.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 95, paddingBottom: 21 },
  logo: { width: 67.5, height: 76.5 },
  name: {
    marginTop: 18,
    fontSize: Variable.font18,
    fontWeight: '600',
    color: Variable.black_five,
  },
  version: { marginTop: 10, fontSize: Variable.font14, color: Variable.basalt_grey },
  links: { marginTop: 'auto', fontSize: Variable.font13, color: Variable.basalt_grey },
  link: { fontSize: Variable.font13 },
  rights: { marginTop: 17.5, fontSize: Variable.font11, color: Variable.grey },
});
