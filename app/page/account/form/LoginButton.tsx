import { LinearGradient } from 'expo-linear-gradient';
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

type Props = {
  text: string;
  /** Changed with `refresh`. */
  enable?: boolean;
  onPress?: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
};
type Gradient = readonly [ColorValue, ColorValue, ColorValue];

const REST: Gradient = ['#FF904D', '#FF904D', '#FF904D'];
const PRESSED: Gradient = ['#F4782D', '#F4782D', '#F4782D'];

/** The main button of an account form. */
export class LoginButton extends Area<Props> {
  linearColor = REST;

  onPressIn = () => {
    this.linearColor = PRESSED;
    this._refresh();
  };

  onPressOut = () => {
    this.linearColor = REST;
    this._refresh();
  };

  override renderArea() {
    return (this.param.enable ?? true) ? this.renderNormal() : this.renderDisabled();
  }

  renderNormal() {
    return (
      <Pressable
        style={this.props.buttonStyle}
        accessibilityRole="button"
        onPress={this.props.onPress}
        onPressIn={this.onPressIn}
        onPressOut={this.onPressOut}
      >
        <LinearGradient
          colors={this.linearColor}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.button}
        >
          <Text style={styles.text}>{this.props.text}</Text>
        </LinearGradient>
      </Pressable>
    );
  }

  renderDisabled() {
    return (
      <View style={this.props.buttonStyle} accessible accessibilityRole="button" aria-disabled>
        <View style={[styles.button, styles.disabled]}>
          <Text style={styles.text}>{this.props.text}</Text>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  button: { height: 42, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  disabled: { backgroundColor: '#E8EAF1' },
  text: { fontSize: Variable.font16, fontWeight: '500', color: Variable.white },
});
