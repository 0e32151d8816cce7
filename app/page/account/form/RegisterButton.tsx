import { StyleSheet } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';

type Props = { text: string; onPress: () => unknown };

/** The main button of the registration, which has a colour of its own. */
export const RegisterButton = ({ text, onPress }: Props) => (
  <Button
    text={text}
    color={['#27B5FF', Variable.clear_blue]}
    style={styles.button}
    textStyle={styles.text}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  button: { height: 49, borderRadius: 25, marginTop: 40 },
  text: { fontSize: Variable.font17 },
});
