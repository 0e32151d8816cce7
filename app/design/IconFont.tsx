import { type StyleProp, Text, type TextStyle } from 'react-native';
import { glyphMap } from './glyphMap';

export type IconName = keyof typeof glyphMap;

type Props = {
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
};

/** A pictogram, drawn as one character of the icon font. */
export function IconFont({ name, size, color, style }: Props) {
  return (
    <Text aria-hidden selectable={false} style={[{ fontSize: size, color }, style, fontStyle]}>
      {glyphMap[name]}
    </Text>
  );
}

// Weight and slant are fixed so that no system thickens or tilts the pictograms by itself.
const fontStyle: TextStyle = { fontFamily: 'iconfont', fontWeight: 'normal', fontStyle: 'normal' };
