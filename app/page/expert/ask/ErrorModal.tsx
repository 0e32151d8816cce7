/*
 * Shows a dark box near the bottom of the screen with the numbers of unanswered questions, and
 * hides it again by a timer. Each call of show replaces the numbers and starts the time anew.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ModalBoxSettings } from '@/common/widgets/popups/ModalBox';
import { Popup } from '@/common/widgets/popups/Popup';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

/** Names the questions that are still open, for two seconds. */
export class ErrorModal extends Popup {
  private numbers = '';
  private closing?: ReturnType<typeof setTimeout>;

  override selfProps(): ModalBoxSettings {
    const style = { backgroundColor: 'transparent' };
    return { ...super.selfProps(), coverScreen: true, backdrop: false, style };
  }

  /**
   * The numbers are stored before the refresh because renderBody reads them: [3, 4] reads as
   * 第3、4题. Without dropping the earlier timer, a second call after 1.5 seconds would be hidden
   * half a second later.
   */
  override show(numbers: readonly number[]): void {
    this.numbers = numbers.join('、');
    this._refresh();
    super.show();
    clearTimeout(this.closing);
    this.closing = setTimeout(() => this.hide(), 2000);
  }

  /**
   * A timer left running would call hide on a popup that has gone.
   */
  protected override willUnmount() {
    clearTimeout(this.closing);
  }

  override renderHeader() {
    return null;
  }

  /**
   * Takes no touches itself.
   */
  override renderBody() {
    return (
      <View style={styles.page} pointerEvents="none">
        <View style={styles.box} accessibilityRole="alert">
          <Text style={styles.text}>
            <Text style={styles.numbers}>{`第${this.numbers}题`}</Text>
            未填写完毕，请完成填写后确认提交
          </Text>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end' },
  box: {
    minHeight: 76,
    marginHorizontal: 12,
    marginBottom: 70,
    paddingHorizontal: 16,
    paddingVertical: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  text: {
    textAlign: 'center',
    fontSize: Variable.font16,
    lineHeight: 24,
    color: Variable.white,
  },
  numbers: { color: Colour.accent },
});
