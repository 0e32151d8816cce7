/*
 * Draws the bar with the submit button below a question form and marks the button as busy while a
 * question is being sent.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';
import { hasNotch } from '@/platform/system';

type Props = {
  /** A question is on its way. */
  isSending: boolean;
  /**
   * Its result is ignored, so an async handler has to deal with its own failures.
   */
  onPressFooter: () => unknown;
};

/** Sends a question to the experts. */
export const QuestionFormFooter = ({ isSending, onPressFooter }: Props) => (
  <View style={[styles.bar, hasNotch() && styles.notch]}>
    <Button text="确认提交" busy={isSending} onPress={onPressFooter} />
  </View>
);

/**
 * On a device with a notch, 30 replaces the lower 8 of the bar's padding.
 */
const styles = StyleSheet.create({
  bar: { paddingVertical: 8, paddingHorizontal: 10, backgroundColor: Variable.white },
  notch: { paddingBottom: 30 },
});
