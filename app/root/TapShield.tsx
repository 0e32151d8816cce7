import { Component } from 'react';
import { StyleSheet, View } from 'react-native';

import { whenIdle } from '@/platform/idle';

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
    this.timer = setTimeout(() => void whenIdle().then(this.lower), SHIELDED_MS);
  };

  /** When the app is idle it has heard all taps of that time. */
  private lower = () => this.setState({ isUp: false });

  override render() {
    return this.state.isUp && <View style={StyleSheet.absoluteFill} />;
  }
}
