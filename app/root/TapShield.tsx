import { Component } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longer than between the taps of a double tap, shorter than it takes to look at a new screen. */
const SHIELDED_MS = 250;

/** Covers a screen that has just come up: the second half of a double tap was not meant for it. */
export class TapShield extends Component<object, { isUp: boolean }> {
  override state = { isUp: false };
  private timer?: ReturnType<typeof setTimeout>;

  override componentWillUnmount() {
    clearTimeout(this.timer);
  }

  raise(): void {
    this.setState({ isUp: true }, () => requestAnimationFrame(this.lowerLater));
  }

  /** Counted from the drawing on, which takes slow phones longer than a double tap. */
  private lowerLater = () => {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.setState({ isUp: false }), SHIELDED_MS);
  };

  override render() {
    return this.state.isUp && <View style={StyleSheet.absoluteFill} />;
  }
}
