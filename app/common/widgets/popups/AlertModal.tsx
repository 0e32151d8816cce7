/*
 * Shows a card with a title, a content and two buttons over a darkened screen, each part governed
 * by the parameters in `param`. `selfProps` sets up the surroundings, and `renderBody` puts the
 * card together from the parts that aren't hidden. A press goes from the button through
 * `onLeftPress` or `onRightPress` to the owner's handler, and the handler's result travels back
 * the same way. Nothing here hides the notice after a press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Variable } from '@/design/Variable';

import { Button } from '../parts/Button';
import { Popup } from './Popup';
import { CardContent } from './popupParts';

export type AlertModalProps = {
  /**
   * An empty or missing title is replaced by a general one; `hideHeader` is what removes the bar.
   */
  headerText?: string;
  hideHeader?: boolean;
  /** A white title bar with a dark title instead of the blue one. */
  whiteBg?: boolean;
  /** Between title and buttons. A text needs no more than itself. */
  children?: ReactNode;
  hideBtn?: boolean;
  leftText?: string;
  rightText?: string;
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
  rightColor?: string;
  /** The buttons leave the notice open: the handlers hide it. Each waits while its promise is pending. */
  onLeftPress?: () => unknown;
  onRightPress?: () => unknown;
  onClose?: () => void;
  backdrop?: boolean;
  backgroundColor?: string;
  /** Places the card, for example with a top margin. */
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
};

/** A notice or a question: a title, a content and two buttons. Texts and content change through `refresh`. */
export class AlertModal extends Popup<AlertModalProps> {
  override selfProps() {
    // Unless told otherwise the popup's own backdrop is off, and the dimming comes from this
    // translucent background.
    const { backdrop = false, backgroundColor = 'rgba(0, 0, 0, 0.8)' } = this.param;
    return { ...super.selfProps(), coverScreen: true, backdrop, style: { backgroundColor } };
  }

  override onClose() {
    this.param.onClose?.();
  }

  /**
   * The result has to be returned, because `Button` shows its spinner and refuses further presses
   * only for a promise that it gets back.
   */
  onRightPress() {
    return this.param.onRightPress?.();
  }

  onLeftPress() {
    return this.param.onLeftPress?.();
  }

  override renderHeader(): ReactNode {
    // An empty view stands where the popup's header would be, as the title is drawn inside the
    // card.
    return <View />;
  }

  override renderBody() {
    // A given `style` replaces the centring altogether, with its top padding of 24, so a card with
    // a top margin is measured from the top of the page.
    const { style, contentStyle, hideHeader, hideBtn, children } = this.param;
    // Both parts must be hidden for the white to go. With the title hidden and the buttons shown,
    // the card stays white.
    const isBare = hideHeader && hideBtn; // a picture, mostly, that brings its own shape
    return (
      <View style={[styles.page, style ?? styles.centred]}>
        <View style={[styles.card, !isBare && styles.white, contentStyle]}>
          {!hideHeader && this.renderTitle()}
          <CardContent style={typeof children === 'string' && styles.text}>{children}</CardContent>
          {!hideBtn && this.renderButtons()}
        </View>
      </View>
    );
  }

  private renderTitle() {
    const { whiteBg, headerText } = this.param;
    return (
      <View style={[styles.bar, whiteBg && styles.whiteBar]}>
        <Text style={[styles.title, whiteBg && styles.darkTitle]}>{headerText || '通知'}</Text>
      </View>
    );
  }

  private renderButtons() {
    // A button without a text is still drawn, as `hideBtn` removes only both together. An
    // undefined `rightColor` falls back to the default colour of `Button`.
    const { leftText = '', leftStyle, rightText = '', rightStyle, rightColor } = this.param;
    return (
      <View style={styles.buttons}>
        <Button
          outlined
          text={leftText}
          style={[styles.button, styles.left, leftStyle]}
          onPress={() => this.onLeftPress()}
        />
        <Button
          text={rightText}
          color={rightColor}
          style={[styles.button, styles.right, rightStyle]}
          onPress={() => this.onRightPress()}
        />
      </View>
    );
  }
}

/**
 * The card doesn't clip what is in it, so the title bar has to repeat this radius at its upper
 * corners, or its square ones would show.
 */
const RADIUS = 6;

/**
 * With `wWdith` at 375 the card is 335 wide and the row of buttons 305, which leaves 15 on either
 * side. At a `scaleW` of 1 the buttons and their gap need 100 + 10 + 190 = 300 of it, and where
 * they need more, `flexShrink` lets them give way.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingBottom: 24 },
  centred: { justifyContent: 'center', paddingTop: 24 },
  card: { flexShrink: 1, width: Variable.wWdith - 40, borderRadius: RADIUS },
  white: { backgroundColor: Variable.white },
  bar: {
    minHeight: 50,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: Variable.clear_blue_two,
  },
  whiteBar: { paddingTop: 20, backgroundColor: Variable.white },
  title: {
    fontSize: Variable.font20,
    fontWeight: '600',
    textAlign: 'center',
    color: Variable.white,
  },
  darkTitle: { color: Variable.black_three },
  text: { paddingHorizontal: 24, paddingVertical: 32 },
  buttons: {
    width: Variable.wWdith - 70,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 10,
    paddingTop: 12,
    paddingBottom: 24,
  },
  button: { height: 44 * Variable.scaleH, flexShrink: 1 },
  left: { width: 100 * Variable.scaleW, borderWidth: StyleSheet.hairlineWidth },
  right: { width: 190 * Variable.scaleW },
});
