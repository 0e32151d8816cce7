import { Component, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  PanResponder,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { onBackPress } from '@/platform/appLife';
import { keyboardTop, onKeyboard } from '@/platform/keyboard';
import { hasNativeAnimation, windowSize } from '@/platform/system';

import { Raised } from './PopupLayer';

export type ModalBoxSettings = {
  /** Where the box rests when its style makes it lower than its area. */
  position?: 'top' | 'center' | 'bottom';
  /** The edge from which it slides in. */
  entry?: 'top' | 'bottom';
  /** A layer behind the box that keeps taps from what lies under it. */
  backdrop?: boolean;
  backdropOpacity?: number;
  /**
   * A tap beside the content closes. Where the box fills the screen, give the outermost views of the
   * content `pointerEvents="box-none"`, so that taps on their empty parts get through.
   */
  backdropPressToClose?: boolean;
  swipeToClose?: boolean;
  /** The hardware back key closes the box. */
  backButtonClose?: boolean;
  /** The whole screen instead of the view that the box is drawn in. */
  coverScreen?: boolean;
  transparent?: boolean;
  /** The box stays as it is, whatever it is told. */
  isDisabled?: boolean;
  /** Neither back key, backdrop nor swipe closes. */
  isDisabledClose?: boolean;
  style?: StyleProp<ViewStyle>;
  zIndex?: number;
  onOpened?: () => void;
  /** Once for each closing, whatever closed the box. */
  onClosed?: () => void;
};

type Props = ModalBoxSettings & {
  /** Opens and closes the box from outside, in place of `open` and `close`. */
  isOpen?: boolean;
  /** Called, and so built, only while the box is to be seen. */
  children: () => ReactNode;
};

const DURATION = 280;
const SWIPE_DISTANCE = 50;
const resting = { top: 'flex-start', center: 'center', bottom: 'flex-end' } as const;

/** The frame of every pop-up: slides in over its owner or the whole screen. Starts closed. */
export class ModalBox extends Component<Props, { isShown: boolean; underKeyboard: number }> {
  override state = { isShown: false, underKeyboard: 0 };
  private isOpen = false;
  /** It has come to rest: until then a tap beside it is the second half of the one that opened it. */
  private isSettled = false;
  private frame: View | null = null;
  private openness = new Animated.Value(0);
  private listening: (() => void)[] = [];

  override componentDidMount() {
    if (this.props.isOpen) this.open();
  }

  override componentDidUpdate(before: Props) {
    if (before.isOpen === this.props.isOpen) return;
    if (this.props.isOpen) this.open();
    else this.close();
  }

  override componentWillUnmount() {
    this.stopListening();
    this.openness.stopAnimation();
  }

  open() {
    if (this.isOpen || this.props.isDisabled) return;
    this.isOpen = true;
    this.isSettled = false;
    this.listening = [onBackPress(this.onBackPress), onKeyboard(this.onKeyboard)];
    if (this.frame) this.slide(1);
    else this.setState({ isShown: true });
  }

  close() {
    if (!this.isOpen || this.props.isDisabled) return;
    this.isOpen = false;
    this.stopListening();
    this.slide(0);
  }

  private stopListening() {
    this.listening.forEach((stop) => stop());
    this.listening = [];
  }

  /** The first slide starts when the content has been built, so that building it costs no frames. */
  private takeFrame = (frame: View | null) => {
    this.frame = frame;
    if (!frame) return;
    if (keyboardTop() !== undefined) this.onKeyboard(keyboardTop());
    this.slide(this.isOpen ? 1 : 0);
  };

  private slide(to: 0 | 1) {
    Animated.timing(this.openness, {
      toValue: to,
      duration: DURATION,
      easing: to ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: hasNativeAnimation,
    }).start(({ finished }) => {
      if (!finished) return;
      this.isSettled = true;
      if (to) this.props.onOpened?.();
      else this.setState({ isShown: false, underKeyboard: 0 }, this.props.onClosed);
    });
  }

  private onBackPress = () => {
    const { backButtonClose, isDisabledClose, coverScreen } = this.props;
    if (backButtonClose && !isDisabledClose) {
      this.close();
      return true;
    }
    // What covers the screen must not let the screen under it be left unseen.
    return Boolean(isDisabledClose || coverScreen);
  };

  private onKeyboard = (top: number | undefined) => {
    if (top === undefined) this.setState({ underKeyboard: 0 });
    else {
      this.frame?.measureInWindow((_x, y, _width, height) =>
        this.setState({ underKeyboard: Math.max(0, y + height - top) }),
      );
    }
  };

  private onPressBackdrop = () => {
    const { backdropPressToClose, isDisabledClose } = this.props;
    if (this.isSettled && backdropPressToClose && !isDisabledClose) this.close();
  };

  private swipe = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
      Boolean(this.props.swipeToClose && !this.props.isDisabledClose) &&
      this.outward(dy) > 10 &&
      Math.abs(dy) > Math.abs(dx),
    onPanResponderMove: (_event, { dy }) =>
      this.openness.setValue(1 - Math.max(0, this.outward(dy)) / this.way()),
    onPanResponderRelease: (_event, { dy }) => {
      if (this.outward(dy) > SWIPE_DISTANCE) this.close();
      else this.slide(1);
    },
    onPanResponderTerminate: () => this.slide(1),
  });

  private outward = (dy: number) => (this.props.entry === 'top' ? -dy : dy);

  /** How far the box slides. */
  private way(): number {
    const { maxHeight, height = maxHeight } = StyleSheet.flatten(this.props.style) ?? {};
    return typeof height === 'number' ? height : windowSize().height;
  }

  override render() {
    if (!this.state.isShown) return null;
    return this.props.coverScreen ? <Raised>{this.renderFrame()}</Raised> : this.renderFrame();
  }

  private renderFrame() {
    const { position = 'bottom', entry = 'bottom', zIndex, transparent = true } = this.props;
    const { backgroundColor, ...style } = StyleSheet.flatten(this.props.style) ?? {};
    const isSheet = style.height !== undefined || style.maxHeight !== undefined;
    const translateY = this.openness.interpolate({
      inputRange: [0, 1],
      outputRange: [entry === 'top' ? -this.way() : this.way(), 0],
    });
    return (
      <View
        ref={this.takeFrame}
        role="dialog"
        aria-modal={this.props.coverScreen}
        pointerEvents="box-none"
        style={[
          StyleSheet.absoluteFill,
          styles.frame,
          !transparent && styles.opaque,
          {
            zIndex,
            justifyContent: resting[position],
            paddingBottom: this.state.underKeyboard,
          },
        ]}
      >
        {this.props.backdrop && this.renderBackdrop()}
        {/* The colour around a card fades in while the card slides. */}
        {!isSheet && (
          <Animated.View
            pointerEvents="none"
            style={[StyleSheet.absoluteFill, { backgroundColor, opacity: this.openness }]}
          />
        )}
        <Animated.View
          {...this.swipe.panHandlers}
          pointerEvents={this.props.backdropPressToClose ? 'box-none' : 'auto'}
          style={[
            isSheet ? { backgroundColor } : styles.full,
            style,
            { transform: [{ translateY }] },
          ]}
        >
          {this.props.children()}
        </Animated.View>
      </View>
    );
  }

  private renderBackdrop() {
    const opacity = Animated.multiply(this.openness, this.props.backdropOpacity ?? 0);
    return (
      <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={this.onPressBackdrop}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.dark, { opacity }]} />
      </Pressable>
    );
  }
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  opaque: { backgroundColor: '#fff' },
  full: { flex: 1 },
  dark: { backgroundColor: '#000' },
});
