/*
 * Draws a form's button in one of three ways: open, disabled but still hearing taps, or disabled
 * and deaf. The choice is read from `param`, while text, styles and `onPress` come from `props`. A
 * change of the `enable` prop is carried over with `refresh`, the same call that an owner can make
 * through a ref.
 */
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

type Props = {
  text?: string;
  enable?: boolean;
  /** While disabled a tap still calls `onPress`, so that the screen can say what is missing. */
  isClickDisable?: boolean;
  textStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  activeStyle?: StyleProp<ViewStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** The main button of a form: orange once all is there. Switched by its owner's drawing or by `refresh`. */
export class SwitchButton extends Area<Props> {
  /**
   * Only a changed prop is passed on, so a redraw with the same `enable` makes no call here. The
   * update that `refresh` causes finds both values equal, which keeps this from looping.
   */
  override componentDidUpdate({ enable: before }: Props) {
    const { enable } = this.props;
    if (enable !== before) this.refresh({ enable });
  }

  override renderArea() {
    // A missing `enable` counts as true; `isClickDisable` matters only once it is false.
    if (this.param.enable ?? true) return this.renderNormal();
    return this.param.isClickDisable ? this.renderClickDisabled() : this.renderDisabled();
  }

  renderNormal() {
    const { buttonStyle, activeStyle, onPress } = this.props;
    return (
      <TouchableOpacity
        style={[styles.button, buttonStyle, activeStyle]}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={onPress}
      >
        {this.renderText(this.props.textStyle)}
      </TouchableOpacity>
    );
  }

  /**
   * Full opacity on touch: the button takes the tap but doesn't fade as the open one does.
   */
  renderClickDisabled() {
    const { buttonStyle, disabledStyle, onPress } = this.props;
    return (
      <TouchableOpacity
        style={[styles.button, styles.disabled, buttonStyle, disabledStyle]}
        activeOpacity={1}
        accessibilityRole="button"
        onPress={onPress}
      >
        {this.renderText(this.props.textStyle)}
      </TouchableOpacity>
    );
  }

  /**
   * A plain View with no handler of its own, so a tap calls nothing.
   */
  renderDisabled() {
    return (
      <View
        style={[styles.button, styles.disabled, this.props.buttonStyle]}
        accessible
        accessibilityRole="button"
        aria-disabled
      >
        {this.renderText()}
      </View>
    );
  }

  private renderText(style?: StyleProp<TextStyle>) {
    return <Text style={[styles.text, style]}>{this.props.text}</Text>;
  }
}

const styles = StyleSheet.create({
  button: {
    height: 42,
    borderRadius: 21,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Variable.light_oragge,
  },
  disabled: { alignSelf: 'stretch', backgroundColor: '#E8EAF1' },
  text: { fontSize: Variable.font16, fontWeight: '600', color: Variable.white },
});
