/*
 * Draws a small button whose icon, text and colours follow from the lecture's status, as statusOf
 * gives it at each render. A press runs the owner's handler, and further presses are dropped until
 * that handler has settled. The button listens for LectureReserved and draws itself again, since a
 * reservation needn't bring new props.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { LectureEntry, LectureStatus } from './records';
import { statusOf } from './reserve';

type Look = { icon: IconName; text: string; isLight?: boolean };

/**
 * The Record type demands an entry for each LectureStatus, so a status added there without a look
 * fails to compile.
 */
const looks: Record<LectureStatus, Look> = {
  1: { icon: 'TimeOrder', text: '立即预约' },
  2: { icon: 'Living', text: '正在直播' },
  3: { icon: 'LiveVideo', text: '观看回放', isLight: true },
  4: { icon: 'Order', text: '预约成功', isLight: true },
};

type Props = { data: Pick<LectureEntry, 'id' | 'status'>; onPressButton?: () => unknown };

/** Says how a lecture stands. What a press does is its owner's business; the next one waits for its end. */
export class LiveButton extends Area<Props> {
  /**
   * A plain field takes effect at once, so even a second tap before the next render finds it set.
   */
  private isWaiting = false;

  protected override didMount() {
    this.listen('LectureReserved', () => this._refresh());
  }

  private onPress = async () => {
    if (this.isWaiting) return;
    this.isWaiting = true;
    try {
      await this.props.onPressButton?.();
    } finally {
      // Runs after a failure too; otherwise one rejected handler would leave the button dead for
      // as long as it is mounted.
      this.isWaiting = false;
    }
  };

  override renderArea() {
    // A status that has no entry at run time gets the look of a recording.
    const { icon, text, isLight } = looks[statusOf(this.props.data)] ?? looks[3];
    const color = isLight ? Variable.light_oragge : Variable.white;
    return (
      <TouchableOpacity
        style={[styles.button, isLight && styles.light]}
        activeOpacity={0.8}
        hitSlop={{ top: 9, left: 0, bottom: 9, right: 0 }}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        <IconFont name={icon} size={12} color={color} />
        <Text style={[styles.text, { color }]}>{text}</Text>
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  button: {
    width: 80,
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: Variable.light_oragge,
  },
  light: { backgroundColor: Colour.brandTint },
  text: { marginLeft: 3, fontSize: Variable.font12, fontWeight: '500' },
});
