import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';

type Props = {
  text: string;
  /** Changed with `refresh`. */
  enable?: boolean;
  /** Waits for something else on its screen; changed in the same way. */
  busy?: boolean;
  /** The button waits while the promise that this returns is pending. */
  onPress?: () => unknown;
  buttonStyle?: StyleProp<ViewStyle>;
};

/** The main button of an account form. */
export class LoginButton extends Area<Props> {
  override renderArea() {
    return (
      <Button
        text={this.props.text}
        disabled={!(this.param.enable ?? true)}
        busy={this.param.busy}
        style={[styles.button, this.props.buttonStyle]}
        onPress={this.props.onPress}
      />
    );
  }
}

const styles = StyleSheet.create({ button: { height: 42 } });
