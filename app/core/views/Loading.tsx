import {
  ActivityIndicator,
  StyleSheet,
  Text,
  View,
  type ActivityIndicatorProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Variable } from '@/design/Variable';

import { Area } from '../Area';

type Props = Omit<ActivityIndicatorProps, 'style'> & {
  text?: string;
  hide?: boolean;
  /** The narrow layout of a page inside a tab. */
  useStyle?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A spinner over a text, drawn in place of a screen that loads, or placed by a screen and shown at will. */
export class Loading extends Area<Props> {
  show(): void {
    this.refresh({ hide: false });
  }

  hide(): void {
    this.refresh({ hide: true });
  }

  override renderArea() {
    if (this.param.hide) return <View />;
    const {
      text: _text,
      hide: _hide,
      parent: _parent,
      useStyle,
      style,
      textStyle,
      ...indicator
    } = this.props;
    return (
      <View style={[useStyle ? styles.narrow : styles.full, style]}>
        <ActivityIndicator animating size="large" color="#0092ec" {...indicator} />
        <Text style={[styles.text, textStyle]}>{this.param.text ?? '加载中...'}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  full: { flex: 1, margin: 20, justifyContent: 'center', alignItems: 'center' },
  narrow: {
    flexGrow: 1,
    width: 0.76 * Variable.wWdith,
    alignSelf: 'center',
    justifyContent: 'center',
    alignItems: 'center',
  },
  text: {
    marginTop: 3,
    fontSize: Variable.font12,
    color: Variable.brownish_grey,
    backgroundColor: 'transparent',
  },
});
