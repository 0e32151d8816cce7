/*
 * Fades its children between opacity 1 and 0 in 300 ms, on calls to `show` and `hide` through a
 * ref. The children stay mounted throughout.
 */
import { Component, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { hasNativeAnimation } from '@/platform/system';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** What fades in and out over the picture. Faded out it is out of reach, for touches and screen readers. */
export class VideoAnimated extends Component<Props, { isShown: boolean }> {
  override state = { isShown: true };
  private opacity = new Animated.Value(1);

  show(): void {
    // Touches are let in as the fade begins, but shut out only once a fade-out has ended.
    this.setState({ isShown: true });
    this.fadeTo(1).start();
  }

  hide(): void {
    // A `show` during the fade-out stops it with `finished` false, so the late callback can't shut
    // out touches again.
    this.fadeTo(0).start(({ finished }) => finished && this.setState({ isShown: false }));
  }

  override componentWillUnmount() {
    this.opacity.stopAnimation();
  }

  private fadeTo = (toValue: 0 | 1) =>
    Animated.timing(this.opacity, { toValue, duration: 300, useNativeDriver: hasNativeAnimation });

  override render() {
    const { isShown } = this.state;
    return (
      <Animated.View
        pointerEvents={isShown ? 'box-none' : 'none'}
        aria-hidden={!isShown}
        style={[this.props.style, { opacity: this.opacity }]}
      >
        {this.props.children}
      </Animated.View>
    );
  }
}
