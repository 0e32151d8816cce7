/*
 * Draws a text that calls `click` on a tap, with a default size and colour that `textStyle` can
 * override.
 */
import { Component } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { Variable } from '@/design/Variable';

type Props = { text: string; textStyle?: StyleProp<TextStyle>; click?: () => void };

/** A text that is a link; may stand inside another text. */
export class Span extends Component<Props> {
  /**
   * Looks up `click` at the tap, so it calls the latest one, and does nothing without it.
   */
  clickText = () => this.props.click?.();

  override render() {
    const { text, textStyle } = this.props;
    return (
      <Text accessibilityRole="link" style={[styles.text, textStyle]} onPress={this.clickText}>
        {text}
      </Text>
    );
  }
}

const styles = StyleSheet.create({
  text: { fontSize: Variable.font16, color: Variable.clear_blue_two },
});
