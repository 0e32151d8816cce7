import { StyleSheet } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';

type Props = {
  enable?: boolean;
  /** Waits for an exchange that changes what can be had. */
  busy: boolean;
  text: string;
  /** Takes money out, which needs a hundred at least. */
  momenyExchange?: boolean;
  onPress: () => unknown;
};

/** Takes a benefit, or says that there isn't enough for it. */
export const BenefitButton = ({ enable, busy, text, momenyExchange, onPress }: Props) =>
  enable ? (
    <Button text={text} small busy={busy} style={styles.button} onPress={onPress} />
  ) : (
    <Button
      text="无法兑换"
      note={momenyExchange ? '(权益值不足100)' : '(权益值不足)'}
      small
      disabled
      style={styles.button}
    />
  );

const styles = StyleSheet.create({ button: { width: 112, height: 40, paddingHorizontal: 4 } });
