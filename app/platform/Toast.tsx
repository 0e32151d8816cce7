/*
 * Shows one short text at a time over the app, on a call of `show` on the mounted component. The
 * state decides whether there is anything to draw, the animated opacity how strongly it is seen.
 * One timer serves both waits of a toast: first for its duration, then for the fade-out, after
 * which the text is taken away.
 */
import { Component } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';

import { keyboardTop } from './keyboard';
import { hasNativeAnimation, windowSize } from './system';
import { TopLayer } from './TopLayer';

export type ToastPlace = {
  position: 'top' | 'center' | 'bottom';
  /** Distance from that edge of the window. */
  offset: number;
};

type State = { shown: (ToastPlace & { text: string }) | null };

const FADE_MS = 200;

/** Shows a text for a while, above every pop-up. A new one replaces the one on screen. */
export class Toast extends Component<object, State> {
  override state: State = { shown: null };
  private opacity = new Animated.Value(0);
  private timer: ReturnType<typeof setTimeout> | undefined;

  show(text: string, { position, offset, duration }: ToastPlace & { duration: number }): void {
    // Stops whichever wait is running; otherwise the end of the earlier toast would take the new
    // text away too soon.
    clearTimeout(this.timer);
    this.setState({ shown: { text, position, offset } });
    this.fade(0.8);
    // With a duration of 2000 the fade-out begins after 2000 ms and the text goes after 2200.
    this.timer = setTimeout(() => {
      this.fade(0);
      this.timer = setTimeout(() => this.setState({ shown: null }), FADE_MS);
    }, duration);
  }

  override componentWillUnmount(): void {
    clearTimeout(this.timer);
  }

  private fade(toValue: number): void {
    // A new animation stops the one still running on the same value, so a toast that replaces
    // another goes on from the opacity reached so far.
    Animated.timing(this.opacity, {
      toValue,
      duration: FADE_MS,
      useNativeDriver: hasNativeAnimation,
    }).start();
  }

  override render() {
    return <TopLayer>{this.renderToast()}</TopLayer>;
  }

  private renderToast() {
    const { shown } = this.state;
    if (!shown) return null;
    const { width, height } = windowSize();
    // On most phones the keyboard lies above everything that the app can draw.
    const inSight = { height: keyboardTop() ?? '100%' } as const;
    // For the bottom and an offset of 80 this is { bottom: 80 }, which lifts the toast by 80 from
    // the edge where the flex layout puts it. In the centre the offset has no effect.
    const distance = shown.position !== 'center' && { [shown.position]: shown.offset };
    return (
      <View style={[styles.window, styles[shown.position], inSight]}>
        <Animated.View
          style={[
            styles.toast,
            distance,
            { maxWidth: Math.min(width, height) - 40, opacity: this.opacity },
          ]}
        >
          <Text role="status" style={styles.text}>
            {shown.text}
          </Text>
        </Animated.View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  top: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  toast: { paddingVertical: 10, paddingHorizontal: 14, borderRadius: 6, backgroundColor: '#000' },
  text: { fontSize: 15, lineHeight: 21, color: '#fff' },
});
