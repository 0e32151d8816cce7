/*
 * Draws an icon button, an arrow unless told otherwise, that leaves the screen through `naviBack`
 * or hands the press to the caller's `onPress`.
 */
import {
  StyleSheet,
  TouchableOpacity,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { Area } from '../Area';

type Props = {
  /** Called instead of leaving the screen. */
  onPress?: () => void;
  /**
   * Applied after the touch area's own style, so it can override the 50 × 44 size.
   */
  style?: StyleProp<ViewStyle>;
  name?: IconName;
  size?: number;
  color?: string;
  /**
   * Takes the place of the default icon style, whose left margin of 10 is then gone.
   */
  iconStyle?: StyleProp<TextStyle>;
};

export class BackButton extends Area<Props> {
  /**
   * An arrow function, so that `this` survives being passed on as a handler.
   */
  onPressBack = (): void => {
    if (this.param.onPress) this.param.onPress();
    else this.naviBack();
  };

  override renderArea() {
    const { name = 'Arrow', size = Variable.font30, color = Variable.white } = this.props;
    return (
      <TouchableOpacity
        style={[styles.touch, this.param.style]}
        accessibilityRole="button"
        accessibilityLabel="返回"
        onPress={this.onPressBack}
      >
        <IconFont
          name={name}
          size={size}
          color={color}
          style={this.props.iconStyle ?? styles.icon}
        />
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  touch: { width: 50, height: 44, backgroundColor: 'transparent', justifyContent: 'center' },
  icon: { marginLeft: 10 },
});
