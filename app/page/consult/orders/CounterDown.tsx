/*
 * Shows the seconds left until a moment fixed at creation, redraws each second and asks for fresh
 * orders once at the end.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { every } from '@/platform/backgroundTimer';
import { emit } from '@/platform/events';

import { countdownText } from '../rules';

type Props = {
  /** Seconds left. */
  time: number;
  style?: StyleProp<TextStyle>;
};

/** How long an order can still be paid. At its end the orders are loaded anew. */
export class CounterDown extends Area<Props> {
  /**
   * Kept as a point in time, so late ticks add no error: with 90 seconds, a tick after 30.4
   * seconds still gives 60.
   */
  private end = Date.now() + this.props.time * 1000;

  private get left() {
    return Math.max(0, Math.round((this.end - Date.now()) / 1000));
  }

  protected override didMount() {
    // An order already expired starts no timer, so it causes no reload that could bring it back
    // and repeat.
    if (this.props.time <= 0) return;
    const stop = every(1000, () => {
      this._refresh();
      if (this.left) return;
      stop();
      emit('refreshV1Order');
      emit('refreshV1OrderDetail');
    });
    this.whenLeaving(stop);
  }

  override renderArea() {
    return <Text style={[styles.text, this.props.style]}>{countdownText(this.left)}</Text>;
  }
}

const styles = StyleSheet.create({ text: { fontSize: Variable.font14, color: Colour.alert } });
