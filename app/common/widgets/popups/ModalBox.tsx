import { NavigationContext } from '@react-navigation/native';
import { Component, type ContextType, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  PanResponder,
  Pressable,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Variable } from '@/design/Variable';
import { BackLayer, onBackPress } from '@/platform/appLife';
import { keyboardTop, onKeyboard } from '@/platform/keyboard';
import { hasNativeAnimation, windowSize } from '@/platform/system';

import { Fence } from '../parts/Fence';
import { openAppWide } from './appWide';
import { Raised } from './PopupLayer';

export type ModalBoxSettings = {
  /** Where the box rests when its style makes it lower than its area. */
  position?: 'top' | 'center' | 'bottom';
  /** The edge that it comes from and goes to. */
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

type State = {
  isShown: boolean;
  /** Another screen was opened over the one that the box belongs to. */
  isCovered: boolean;
  underKeyboard: number;
};

const OPENING_MS = 260;
const CLOSING_MS = 200;
const SWIPE_DISTANCE = 50;
/** What fills its area fades in while it moves this far. */
const RISE = 36;
const resting = { top: 'flex-start', center: 'center', bottom: 'flex-end' } as const;

/**
 * The frame of every pop-up, over its owner or the whole screen. Starts closed. A box with a height of
 * its own slides in from its edge; any other fills its area and fades in.
 */
export class ModalBox extends Component<Props, State> {
  static override contextType = NavigationContext;
  override state: State = { isShown: false, isCovered: false, underKeyboard: 0 };
  private isOpen = false;
  /** It has come to rest: until then a tap beside it is the second half of the one that opened it. */
  private isSettled = false;
  private frame: View | null = null;
  private openness = new Animated.Value(0);
  private height = windowSize().height;
  private animatedHeight = new Animated.Value(this.height);
  private listening: (() => void)[] = [];

  /** The navigation of the screen that the box belongs to; app-wide ones have none. */
  private get screen() {
    return this.context as ContextType<typeof NavigationContext>;
  }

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
    const { screen } = this;
    const layer = screen ? BackLayer.screens : BackLayer.popups;
    this.listening = [onBackPress(this.onBackPress, layer), onKeyboard(this.onKeyboard)];
    if (screen) {
      const follow = () => this.setState({ isCovered: !screen.isFocused() });
      this.listening.push(screen.addListener('focus', follow), screen.addListener('blur', follow));
      follow();
    } else this.listening.push(openAppWide());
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
    if (this.isOpen) this.slide(1);
  };

  private slide(to: 0 | 1) {
    Animated.timing(this.openness, {
      toValue: to,
      duration: to ? OPENING_MS : CLOSING_MS,
      easing: to ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: hasNativeAnimation,
    }).start(({ finished }) => {
      if (!finished) return;
      this.isSettled = true;
      if (to) this.props.onOpened?.();
      else this.leave();
    });
  }

  private leave() {
    this.setState({ isShown: false, underKeyboard: 0 }, this.props.onClosed);
  }

  /** What can't be drawn costs the pop-up, not the app. */
  private onFailure = () => {
    this.isOpen = false;
    this.stopListening();
    this.openness.stopAnimation();
    this.openness.setValue(0);
    this.leave();
  };

  private onBackPress = () => {
    if (this.state.isCovered) return false;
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
      this.openness.setValue(1 - Math.max(0, this.outward(dy)) / this.height),
    onPanResponderRelease: (_event, { dy }) => {
      if (this.outward(dy) > SWIPE_DISTANCE) this.close();
      else this.slide(1);
    },
    onPanResponderTerminate: () => this.slide(1),
  });

  private outward = (dy: number) => (this.props.entry === 'top' ? -dy : dy);

  private measure = ({ nativeEvent }: LayoutChangeEvent) => {
    this.height = nativeEvent.layout.height;
    this.animatedHeight.setValue(this.height);
  };

  override render() {
    if (!this.state.isShown) return null;
    if (!this.props.coverScreen) return this.renderFrame();
    return (
      <Raised>
        {/* Drawn outside its screen, which the boxes inside this one still belong to. */}
        <NavigationContext value={this.screen}>{this.renderFrame()}</NavigationContext>
      </Raised>
    );
  }

  private renderFrame() {
    const { position = 'bottom', entry = 'bottom', zIndex, transparent = true } = this.props;
    const { isCovered, underKeyboard } = this.state;
    const { backgroundColor, ...style } = StyleSheet.flatten(this.props.style) ?? {};
    const isSheet = style.height !== undefined || style.maxHeight !== undefined;
    const way = this.openness.interpolate({
      inputRange: [0, 1],
      outputRange: [entry === 'top' ? -1 : 1, 0],
    });
    const translateY = Animated.multiply(way, isSheet ? this.animatedHeight : RISE);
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
            paddingBottom: underKeyboard,
          },
          isCovered && styles.covered,
        ]}
      >
        {this.props.backdrop && this.renderBackdrop()}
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
            isSheet
              ? [styles.sheet, { backgroundColor }]
              : [styles.full, { opacity: this.openness }],
            style,
            { transform: [{ translateY }] },
          ]}
          onLayout={this.measure}
        >
          <Fence onFailure={this.onFailure}>{this.props.children}</Fence>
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
  covered: { display: 'none' },
  opaque: { backgroundColor: Variable.white },
  full: { flex: 1 },
  sheet: { flexShrink: 1 },
  dark: { backgroundColor: '#000' },
});
