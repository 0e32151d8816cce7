/*
 * Shows the terms of cancelling an account in a web view, with a bar below for consent. The tick
 * flips `checked`, and the button to `CancelAccountVerification` stays disabled until it is set.
 * Nothing is sent from here; the account is cancelled on the next screen.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { WebView } from '@/platform/WebView';

import { LoginStyles } from './form/styles';
import { Tick } from './form/Tick';
import { cancelTermsPage } from './legal/cancelTerms';

/** What cancelling the account means. Only who says to have read it gets on. */
export class CancelAccount extends Page {
  static override navigationOptions = Page.SubNaviHeader('注销账号协议');

  /**
   * A plain field, not React state: changing it draws nothing, so `onCheckPrivacy` has to call
   * `_refresh` for the tick and the button to follow.
   */
  checked = false;

  onCheckPrivacy = () => {
    this.checked = !this.checked;
    this._refresh();
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={LoginStyles.screen}>
        <WebView source={{ html: cancelTermsPage }} detectData />
        <View style={styles.bar}>
          <TouchableOpacity
            style={styles.consent}
            hitSlop={10}
            accessibilityRole="checkbox"
            aria-checked={this.checked}
            onPress={this.onCheckPrivacy}
          >
            <Tick checked={this.checked} />
            <Text style={styles.text}>
              我已阅读并知晓<Text style={styles.name}>《注销账号协议》</Text>
            </Text>
          </TouchableOpacity>
          <Button
            text="下一步"
            disabled={!this.checked}
            style={styles.button}
            onPress={() => this.naviTo('CancelAccountVerification')}
          />
        </View>
      </View>
    );
  }
}

/**
 * The bar lies over the lower 125 of the web view. The consent line's margins take 32 of that and
 * the button 40, which leaves 53 for the line itself and the space under the button.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 125,
    alignItems: 'center',
    backgroundColor: Variable.white,
  },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 6, marginVertical: 16 },
  text: { fontSize: Variable.font13, color: Variable.dark_grey },
  name: { color: Variable.light_oragge },
  button: { width: '90%', height: 40 },
});
