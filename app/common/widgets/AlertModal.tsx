/*
 * Draws a notice over the whole screen as a card with a title bar, the caller's content and a row
 * of two buttons. `selfProps` sets up the popup around it and `renderBody` puts the card together,
 * both from `this.param`. A tap runs through `onLeftPress` or `onRightPress`, which look up the
 * caller's handler at that moment.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Variable } from '@/design/Variable';

import { Popup } from './Popup';

export type AlertModalProps = {
  /**
   * Missing or empty, it gives way to 通知.
   */
  headerText?: string;
  hideHeader?: boolean;
  /** A white title bar with a dark title instead of the blue one. */
  whiteBg?: boolean;
  /** The content between title and buttons. */
  children?: ReactNode;
  /**
   * Removes both buttons at once, so the notice then has to be closed by its content or its owner.
   */
  hideBtn?: boolean;
  /**
   * There is no default: without a text the button is drawn with an empty label.
   */
  leftText?: string;
  rightText?: string;
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
  /**
   * Fills the right button, orange by default. A background in `rightStyle` wins over it, as that
   * comes later in the style list.
   */
  rightColor?: string;
  /** The buttons leave the notice open: the handlers hide it. */
  onLeftPress?: () => void;
  onRightPress?: () => void;
  onClose?: () => void;
  backdrop?: boolean;
  /**
   * Colours the popup itself behind the card. The default is black at 80 percent, so the screen
   * below is dimmed even though `backdrop` is off by default.
   */
  backgroundColor?: string;
  /** Places the card, for example with a top margin. */
  style?: StyleProp<ViewStyle>;
  /**
   * Applies to the whole card with title and buttons, not just to `children`.
   */
  contentStyle?: StyleProp<ViewStyle>;
};

/** A notice with a title, a content and two buttons. Texts and content change through `refresh`. */
export class AlertModal extends Popup<AlertModalProps> {
  override selfProps() {
    const { backdrop = false, backgroundColor = 'rgba(0, 0, 0, 0.8)' } = this.param;
    // The inherited props are spread first so that these values win. `style` replaces the
    // inherited one as a whole and isn't merged with it.
    return { ...super.selfProps(), coverScreen: true, backdrop, style: { backgroundColor } };
  }

  override onClose() {
    this.param.onClose?.();
  }

  onRightPress() {
    this.param.onRightPress?.();
  }

  onLeftPress() {
    this.param.onLeftPress?.();
  }

  override renderHeader(): ReactNode {
    // The empty View stands in for the popup's own header, because the title is part of the card
    // and comes from `renderTitle`.
    return <View />;
  }

  override renderBody() {
    const { style, contentStyle, hideHeader, children, hideBtn } = this.param;
    // A given `style` takes the place of `centred` and isn't added to it. With `{ marginTop: 100
    // }` alone the card therefore sits 100 below the top instead of in the middle.
    return (
      <View style={[styles.page, style ?? styles.centred]}>
        <View style={[styles.card, contentStyle]}>
          {!hideHeader && this.renderTitle()}
          {children}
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
    const { leftText, leftStyle, rightText, rightStyle, rightColor = ORANGE } = this.param;
    return (
      <View style={styles.panel}>
        <View style={styles.buttons}>
          <TouchableOpacity
            activeOpacity={0.8}
            accessibilityRole="button"
            style={[styles.button, styles.left, leftStyle]}
            onPress={() => this.onLeftPress()}
          >
            <Text style={[styles.label, styles.leftLabel]}>{leftText}</Text>
          </TouchableOpacity>
          <TouchableOpacity
            activeOpacity={0.8}
            accessibilityRole="button"
            style={[styles.button, styles.right, { backgroundColor: rightColor }, rightStyle]}
            onPress={() => this.onRightPress()}
          >
            <Text style={styles.label}>{rightText}</Text>
          </TouchableOpacity>
        </View>
      </View>
    );
  }
}

/**
 * Declared below the class that uses it, which works because rendering starts only after the
 * module has been evaluated.
 */
const ORANGE = '#FF904D';

/**
 * The card has neither background nor round corners of its own: the title bar rounds the top and
 * the button panel the bottom, so hiding one of them takes its corners away too. With `wWdith` 375
 * and `scaleW` 1 the card is 335 wide and the button row 305; buttons of 100 and 190 leave a gap
 * of 15.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  centred: { justifyContent: 'center' },
  card: { width: Variable.wWdith - 40 },
  bar: {
    minHeight: 50,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: Variable.clear_blue_two,
  },
  whiteBar: { paddingTop: 12, backgroundColor: Variable.white },
  title: {
    fontSize: Variable.font20,
    fontWeight: '600',
    textAlign: 'center',
    color: Variable.white,
  },
  darkTitle: { color: 'rgb(53,53,53)' },
  panel: {
    alignItems: 'center',
    paddingTop: 12,
    paddingBottom: 24,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: Variable.white,
  },
  buttons: {
    width: Variable.wWdith - 70,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  button: {
    height: 44 * Variable.scaleH,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
  },
  left: {
    width: 100 * Variable.scaleW,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ORANGE,
  },
  right: { width: 190 * Variable.scaleW },
  label: { fontSize: Variable.font16, fontWeight: '600', color: Variable.white },
  leftLabel: { color: ORANGE },
});
