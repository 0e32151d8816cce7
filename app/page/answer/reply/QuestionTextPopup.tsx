import { StyleSheet, Text } from 'react-native';

import { plainText } from '@/common/util/plainText';
import { Dialog } from '@/common/widgets/popups/Dialog';
import { Variable } from '@/design/Variable';

/** The question, for whoever is answering it. */
export class QuestionTextPopup extends Dialog<{ data: string }> {
  override title() {
    return '问题描述';
  }

  override renderBody() {
    return <Text style={styles.text}>{plainText(this.props.data)}</Text>;
  }
}

/** Long texts are read from the left. */
const styles = StyleSheet.create({
  text: { fontSize: Variable.font15, lineHeight: 25, color: Variable.greyish_brown },
});
