/*
 * Draws a number on a small badge picture with a text beside it, which passes through `trimAll`
 * first. The badge keeps its size, and the text takes the rest of the row and wraps there.
 */
import {
  ImageBackground,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { trimAll } from '@/common/util/Format';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

type Props = { number: number; text: string; style?: StyleProp<ViewStyle> };

/** One of the points that a course or a topic teaches. */
export const NumberedPoint = ({ number, text, style }: Props) => (
  <View style={[styles.point, style]}>
    <ImageBackground source={Images.pic_ability_numbg} style={styles.badge}>
      <Text style={styles.number}>{number}</Text>
    </ImageBackground>
    <Text style={styles.text}>{trimAll(text)}</Text>
  </View>
);

/**
 * The text's line height equals the badge's height, 24, so its first line stays level with the
 * number however many lines follow.
 */
const styles = StyleSheet.create({
  point: { flexDirection: 'row' },
  badge: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: Variable.font18, fontWeight: '600', color: Variable.clear_blue_two },
  text: {
    flex: 1,
    marginLeft: 10,
    fontSize: Variable.font14,
    lineHeight: 24,
    color: Variable.black_five,
  },
});
