import { StyleSheet, Text, TouchableHighlight, type StyleProp, type ViewStyle } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

type Props = {
  /** Asks for a code. True when a request is on its way: `notify` must then tell how it ended. */
  onPress?: () => boolean;
  /** A small button with a rim, for a row that has a label of its own. */
  framed?: boolean;
  style?: StyleProp<ViewStyle>;
};

const SECONDS = 60;

/** Asks for an SMS code, and lets the user ask again a minute after one was sent. */
export class SmsCodeCountDown extends Area<Props> {
  countDownNum = SECONDS;
  ablePress = true;
  private timer: ReturnType<typeof setInterval> | undefined;

  protected override willUnmount() {
    clearInterval(this.timer);
  }

  onPress = () => {
    if (!this.props.onPress || !this.ablePress) return;
    this.ablePress = false;
    this.ablePress = !this.props.onPress();
    this._refresh();
  };

  notify(wasSent: boolean) {
    if (!wasSent) {
      this.ablePress = true;
      this._refresh();
      return;
    }
    // Timers may stand still while the user reads the message in another app; the clock doesn't.
    const end = Date.now() + SECONDS * 1000;
    clearInterval(this.timer);
    this.timer = setInterval(() => this.count(Math.round((end - Date.now()) / 1000)), 1000);
    this.count(SECONDS);
  }

  private count(left: number) {
    if (left <= 0) {
      clearInterval(this.timer);
      this.timer = undefined;
      this.ablePress = true;
    }
    this.countDownNum = left > 0 ? left : SECONDS;
    this._refresh();
  }

  override renderArea() {
    const { framed, style } = this.props;
    const isCounting = this.timer !== undefined;
    const isResting = this.ablePress && !isCounting;
    const [ask, again] = framed ? ['验证码', 's再次获取'] : ['获取验证码', 's后再次获取'];
    return (
      <TouchableHighlight
        style={[
          styles.button,
          framed && styles.framed,
          framed && !isResting && styles.waitingFrame,
          style,
        ]}
        underlayColor={Variable.background_normal}
        accessibilityRole="button"
        aria-disabled={!isResting}
        onPress={this.onPress}
      >
        <Text style={[styles.text, framed && styles.framedText, !isResting && styles.waiting]}>
          {isCounting ? `${this.countDownNum}${again}` : ask}
        </Text>
      </TouchableHighlight>
    );
  }
}

const styles = StyleSheet.create({
  button: {
    width: 124,
    height: 54,
    alignItems: 'flex-end', // in line with the end of the row
    justifyContent: 'center',
    backgroundColor: Variable.white,
  },
  framed: {
    width: 115,
    height: 34,
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 17,
    borderColor: Variable.clear_blue_two,
  },
  waitingFrame: { borderColor: Variable.light_grey },
  text: { fontSize: Variable.font15, color: Variable.light_oragge },
  framedText: { fontSize: Variable.font14, fontWeight: '600', color: Variable.clear_blue_two },
  waiting: { fontWeight: '400', color: '#B3B8C1' },
});
