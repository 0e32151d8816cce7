/*
 * Sets the size of the posters and the unit that their measures are multiplied by, and supplies
 * the parts that they share. The size follows from the width of the screen once, when the module
 * loads, so it does not change afterwards.
 */
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';

const WIDTH = 0.715 * Variable.wWdith;
/**
 * Keeps the proportion 750 to 1334. A screen 400 wide gives a poster of 286 by about 509, and a
 * unit of about 1.07.
 */
export const POSTER = { width: WIDTH, height: (WIDTH * 1334) / 750 };

/** The posters were drawn 268 points wide: all their measures grow with the phone. */
export const unit = WIDTH / 268;

export const AUTHOR_LINE = '坚持学习，成为懂孩子的父母';

type SignatureProps = {
  /** The first line, in bold. */
  title: string;
  text: string;
  qrCode: string;
  /**
   * Applies to all three lines of text.
   */
  color: string;
  /**
   * Has to bring left and right, as the signature is placed absolutely and sets only its bottom
   * itself.
   */
  style: StyleProp<ViewStyle>;
};

/** The foot of a poster: who invites, and the code that leads to the note. */
export const PosterSignature = ({ title, text, qrCode, color, style }: SignatureProps) => (
  <View style={[styles.signature, style]}>
    <View style={styles.words}>
      <Line text={title} style={[styles.title, { color }]} />
      <Line text={text} style={[styles.text, { color }]} />
      <Line text="长按二维码查看原文" style={[styles.scan, { color }]} />
    </View>
    <CacheImage source={{ uri: qrCode }} style={styles.code} />
  </View>
);

type LineProps = { text: string; style: StyleProp<TextStyle> };

/**
 * Cuts the text after one line, so a long nickname or course name cannot push the layout down.
 */
export const Line = ({ text, style }: LineProps) => (
  <Text style={style} numberOfLines={1}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  signature: {
    position: 'absolute',
    bottom: 17 * unit,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8 * unit,
    paddingVertical: 7 * unit,
    paddingLeft: 12 * unit,
    paddingRight: 8 * unit,
    borderRadius: 8 * unit,
  },
  words: { flex: 1, gap: 2 * unit },
  title: { fontSize: Variable.font10 * unit, lineHeight: 15 * unit, fontWeight: 'bold' },
  text: { fontSize: Variable.font9 * unit, lineHeight: 14 * unit },
  scan: { fontSize: Variable.font7 * unit, lineHeight: 11 * unit },
  code: { width: 50 * unit, height: 50 * unit, borderRadius: 8 * unit },
});
