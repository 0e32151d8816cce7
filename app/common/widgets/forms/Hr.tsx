import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Variable } from '@/design/Variable';

type Props = {
  /** Stands in the middle of the line. */
  text?: string;
  lineStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  marginLeft?: number;
  marginRight?: number;
};

/** A hairline, or a text between two of them. */
export function Hr({ text, lineStyle, textStyle, marginLeft = 0, marginRight = 0 }: Props) {
  const line = <View style={[styles.line, lineStyle]} />;
  return (
    <View style={[styles.row, { marginLeft, marginRight }]}>
      {line}
      {text ? <Text style={[styles.text, textStyle]}>{text}</Text> : null}
      {text ? line : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // A browser draws nothing thinner than a hairline.
  line: {
    flex: 1,
    height: Math.max(0.5, StyleSheet.hairlineWidth),
    backgroundColor: Variable.pinkish_grey,
  },
  text: { marginHorizontal: 20, textAlign: 'center' },
});
