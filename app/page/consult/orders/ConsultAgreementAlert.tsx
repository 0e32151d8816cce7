/*
 * Shows the request for consent with two buttons: cancelling only hides the dialog, while
 * confirming also calls `onSubmit`, with which the caller carries on.
 */
import { StyleSheet, Text } from 'react-native';

import { Dialog } from '@/common/widgets/popups/Dialog';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

/** Asks for the consent to the agreement; the payment is started anew after it. */
export class ConsultAgreementAlert extends Dialog<{ onSubmit: () => void }> {
  /**
   * Hides first and calls `onSubmit` second, so the dialog has already been told to go when the
   * caller starts its next step.
   */
  private onRightPress = () => {
    this.hide();
    this.props.onSubmit();
  };

  override renderHeader() {
    return null;
  }

  override buttons() {
    return [
      { text: '取消', outlined: true, onPress: () => this.hide() },
      { text: '确认', onPress: this.onRightPress },
    ];
  }

  override renderBody() {
    return (
      <Text style={styles.text}>
        请阅读<Text style={styles.title}>《家庭教育咨询协议》</Text>
        ，点击“确认”表示您已同意该协议内容。
      </Text>
    );
  }
}

const styles = StyleSheet.create({
  text: { fontSize: Variable.font15, lineHeight: 24, color: Variable.black_five },
  title: { color: Colour.link },
});
