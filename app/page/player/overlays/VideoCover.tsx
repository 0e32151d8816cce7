/*
 * The base for layers that darken the whole picture, with a waiting row and a button to put on
 * them. `show` and `hide` meet in `change`, which redraws only if the state differs. A subclass
 * gives its content in `renderContent`, which is asked only while the cover is shown.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { Playback } from '../Playback';

export type CoverProps = { parent: Playback; show?: boolean };

/** What covers the whole picture to say how playback stands. */
export class VideoCover<Props extends CoverProps = CoverProps> extends Area<Props> {
  /**
   * The prop gives the starting state only; after that `show()` and `hide()` decide.
   */
  isShown = this.param.show ?? false;
  /**
   * A subclass may set its own; it is read at each drawing.
   */
  protected opacity = 0.8;

  show(): void {
    this.change(true);
  }

  /** Asked with every progress report: redraws only when there is something to hide. */
  hide(): void {
    this.change(false);
  }

  private change(isShown: boolean) {
    if (isShown === this.isShown) return;
    // Set before the refresh, because `renderArea` reads it.
    this.isShown = isShown;
    this._refresh();
  }

  /**
   * Without an override the cover is a plain dark layer.
   */
  protected renderContent(): ReactNode {
    return null;
  }

  override renderArea() {
    if (!this.isShown) return null;
    // The opacity goes into the background colour and not into the view's style, where it would
    // make the text and buttons see-through as well.
    const backgroundColor = `rgba(0,0,0,${this.opacity})`;
    return (
      <View style={[StyleSheet.absoluteFill, styles.cover, { backgroundColor }]}>
        {this.renderContent()}
      </View>
    );
  }
}

export const Waiting = ({ text }: { text: string }) => (
  <View style={styles.waiting}>
    <ActivityIndicator size={15} color={Variable.clear_blue} />
    <Text style={styles.waitingText}>{text}</Text>
  </View>
);

/** The one thing to do about it. */
export const CoverButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.button} hitSlop={6} onPress={onPress}>
    <Text style={styles.buttonText}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center' },
  waiting: { flexDirection: 'row', alignItems: 'center', gap: 7.5 },
  waitingText: { fontSize: Variable.font16, color: Variable.dodger_blue_two },
  button: {
    minWidth: 138,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Variable.light_oragge,
    borderRadius: 16,
  },
  buttonText: { fontSize: Variable.font14, color: Variable.light_oragge },
});
