/*
 * Draws a box with the second a swipe has reached, the total length and an arrow for the
 * direction. VideoGesture calls `update` with each step and `hide` afterwards; the seeking itself
 * is done there, through the player. The stored target is at once the content and the sign that
 * the box is visible.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { formatTime } from '../bars/VideoControl';
import type { PlayerScreen } from '../PlayerScreen';

const ABOVE_THE_BAR = 62;

type Target = { seconds: number; total: number; forward: boolean };

/** Where a swipe to the side leads. */
export class VideoSeek extends Area<{ parent: PlayerScreen }> {
  private target?: Target;

  update(seconds: number, total: number, forward: boolean): void {
    // Replaced as a whole, so the arrow and the times belong to the same step. At the end of the
    // video the second no longer changes, but the arrow still follows the finger.
    this.target = { seconds, total, forward };
    this._refresh();
  }

  hide(): void {
    // Nothing to redraw when no seek is showing.
    if (!this.target) return;
    this.target = undefined;
    this._refresh();
  }

  override renderArea() {
    // Tests the object and not the second, so a target of 0 is shown, too.
    if (!this.target) return null;
    const { seconds, total, forward } = this.target;
    const top = this.props.parent.fullScreen ? (this.width() - 140) / 2 : ABOVE_THE_BAR;
    return (
      <View style={[styles.place, { top }]}>
        <View style={styles.box}>
          <IconFont
            name={forward ? 'VideoForward' : 'VideoBack'}
            size={Variable.font30}
            color={Variable.white}
          />
          <Text style={styles.text}>
            {formatTime(seconds)} / {formatTime(total)}
          </Text>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  box: {
    width: 140,
    height: 83,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 10,
    backgroundColor: 'rgba(40,37,37,0.9)',
  },
  text: { fontVariant: ['tabular-nums'], color: Variable.white },
});
