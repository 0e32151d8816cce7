/*
 * Holds the user at a consent card whose two buttons either start the waiting services or leave
 * the app. Agreeing stores the consent, initialises push and network, announces AGREEPRIVACY and
 * hides the card. The two legal texts are pop-ups of their own, opened through refs from the links
 * in the card, so reading one doesn't count as an answer.
 */
import { createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { DialogCard } from '@/common/widgets/popups/Dialog';
import { CardButtons, CardContent } from '@/common/widgets/popups/popupParts';
import { Net } from '@/core/Net';
import { Privacy } from '@/core/stores/Privacy';
import { PushToken } from '@/core/stores/PushToken';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Agreement } from '@/page/account/Agreement';
import { PrivacyAgreement } from '@/page/account/PrivacyAgreement';
import { exitApp } from '@/platform/appLife';
import { ChannelModule } from '@/platform/channel';
import { emit } from '@/platform/events';
import { isAndroid } from '@/platform/system';

import { PrivacyPopup } from './PrivacyPopup';

type Props = { backdrop?: boolean; onClose?: () => void };

/** Asks for consent to the privacy policy. Push, network monitoring and analytics wait for it. */
export class PrivacyModal extends PrivacyPopup<Props> {
  private agreement = createRef<Agreement>();
  private policy = createRef<PrivacyAgreement>();

  override selfProps() {
    // The inherited props are spread first so that the ones below win. The style replaces an
    // inherited one as a whole; it isn't merged with it.
    return {
      ...super.selfProps(),
      coverScreen: true,
      backdrop: this.param.backdrop ?? false,
      style: { backgroundColor: 'rgba(0, 0, 0, 0.9)' },
    };
  }

  override onClose() {
    this.param.onClose?.();
  }

  private showUser = () => this.agreement.current?.show();
  private showPrivacy = () => this.policy.current?.show();

  /**
   * Consent is stored before the services that wait for it are started, and the event goes out
   * after both init calls were made. Nothing is awaited, so work that they do asynchronously may
   * still be running when listeners hear of it.
   */
  private onAgree = () => {
    Privacy.update('loginChecked', true);
    PushToken.init();
    Net.init();
    emit('AGREEPRIVACY', {});
    this.hide();
  };

  /**
   * Nothing is written to Privacy here, so a refusal leaves the stored consent as it was.
   */
  private onRefuse = () => {
    this.hide();
    if (isAndroid) ChannelModule.exitApp();
    else exitApp();
  };

  /**
   * The card carries its own title, so an empty view takes the header's place in PrivacyPopup's
   * layout.
   */
  override renderHeader() {
    return <View />;
  }

  override renderBody() {
    const buttons = [
      { text: '不同意', outlined: true, onPress: this.onRefuse },
      { text: '同意', onPress: this.onAgree },
    ];
    // The document pop-ups stand beside the card in the same fragment, so their refs are filled
    // while the body is rendered.
    return (
      <>
        <DialogCard>
          <Text style={styles.title}>隐私政策</Text>
          <CardContent style={styles.content}>
            <Text style={styles.text}>感谢您对Venlora的关注！</Text>
            <Text style={styles.text}>
              {'为了给您提供更好的学习体验，在应用程序的使用过程中，我们可能会获取部分必要信息。 '}
            </Text>
            <Text style={styles.text}>
              请您认真阅读
              <Text style={styles.link} accessibilityRole="link" onPress={this.showUser}>
                《用户协议》
              </Text>
              与
              <Text style={styles.link} accessibilityRole="link" onPress={this.showPrivacy}>
                《隐私政策》
              </Text>
              点击“同意”，开始享受Venlora的产品服务吧~
            </Text>
          </CardContent>
          <CardButtons buttons={buttons} />
        </DialogCard>
        <Agreement ref={this.agreement} parent={this} />
        <PrivacyAgreement ref={this.policy} parent={this} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  title: {
    marginTop: 24,
    fontSize: Variable.font18,
    fontWeight: 'bold',
    textAlign: 'center',
    color: Colour.ink,
  },
  content: { paddingHorizontal: 24, paddingTop: 16, paddingBottom: 8 },
  text: { marginBottom: 12, fontSize: Variable.font15, lineHeight: 24, color: Colour.ink },
  link: { color: Colour.link },
});
