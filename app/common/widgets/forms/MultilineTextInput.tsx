import { createRef, PureComponent } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { growingText } from '@/platform/growingText';

type Props = TextInputProps & {
  onChangeText: (text: string) => void;
  /** From the styled height on, the field is as high as its text. */
  allowAutoHeight?: boolean;
  /** Shown until the user has typed something; may come later than the field. */
  initValue?: string;
};

/** A text of several lines. */
export class MultilineTextInput extends PureComponent<Props, { text?: string }> {
  override state = { text: this.props.defaultValue || undefined };
  private input = createRef<TextInput>();

  /** Runs the action once no further call has come for so many milliseconds. */
  static debounce(action: () => void, delay: number): () => void {
    let timer: ReturnType<typeof setTimeout>;
    return () => {
      clearTimeout(timer);
      timer = setTimeout(action, delay);
    };
  }

  /** Takes the focus away. */
  onBlur() {
    this.input.current?.blur();
  }

  private onChangeText = (text: string) => {
    this.setState({ text });
    this.props.onChangeText(text);
  };

  override render() {
    const { style, allowAutoHeight, defaultValue: _taken, initValue = '', ...field } = this.props;
    return (
      <TextInput
        underlineColorAndroid="transparent"
        {...field}
        ref={this.input}
        multiline
        style={[styles.field, style, allowAutoHeight && growing(style)]}
        value={this.state.text ?? initValue}
        onChangeText={this.onChangeText}
      />
    );
  }
}

/** The styled height becomes the least one. */
function growing(style: TextInputProps['style']) {
  const { height, minHeight } = StyleSheet.flatten(style) ?? {};
  return [
    growingText,
    { height: 'auto', minHeight: Math.max(Number(height) || 0, Number(minHeight) || 0) },
  ] as const;
}

const styles = StyleSheet.create({ field: { textAlignVertical: 'top' } });
