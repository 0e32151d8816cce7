/*
 * Draws a password field with an eye button that shows or hides the text. Whether it is hidden is
 * state of this component; the text isn't kept here but reported through `onChangeText`. The owner
 * reaches the text field through `input`, as a `ref` on the component would give the component.
 */
import type { Ref } from 'react';
import { StyleSheet, TextInput, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { dismissKeyboard } from '@/platform/keyboard';
import { isAndroid } from '@/platform/system';

import { CommonStyles } from './styles';

type Props = {
  /** The field itself, to give it the focus. */
  input?: Ref<TextInput>;
  placeholder?: string;
  onChangeText?: (password: string) => void;
  onFocus?: () => void;
};

/** A password, hidden until the user asks to see it. */
export class PwdInput extends Area<Props> {
  /**
   * Goes with `secure`: both start hidden and change together in `changePwdSecure`.
   */
  iconName: IconName = 'NewHide';
  iconSize = 16;
  secure = true;

  changePwdSecure = () => {
    this.secure = !this.secure;
    // Read after the flip, so going from true to false picks NewShow.
    this.iconName = this.secure ? 'NewHide' : 'NewShow';
    // Android shows the change only in a field without the focus.
    if (isAndroid) dismissKeyboard();
    this._refresh();
  };

  override renderArea() {
    // The default counts when `placeholder` is undefined. Of the range it names, `maxLength` keeps
    // the 20; the 6 isn't checked here.
    const { placeholder = '密码（6~20位）', onChangeText, onFocus } = this.props;
    return (
      <View style={CommonStyles.row}>
        <TextInput
          ref={this.props.input}
          style={CommonStyles.input}
          placeholder={placeholder}
          placeholderTextColor={Variable.brown_grey2}
          maxLength={20}
          secureTextEntry={this.secure}
          autoCapitalize="none"
          autoComplete="current-password"
          returnKeyType="done"
          onChangeText={onChangeText}
          onFocus={onFocus}
        />
        <TouchableOpacity
          style={styles.eye}
          accessibilityRole="button"
          accessibilityLabel={this.secure ? '显示密码' : '隐藏密码'}
          onPress={this.changePwdSecure}
        >
          <IconFont name={this.iconName} size={this.iconSize} color={Variable.basalt_grey} />
        </TouchableOpacity>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  eye: { width: 40, height: 26, alignItems: 'center', justifyContent: 'center' },
});
