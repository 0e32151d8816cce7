/*
 * Draws the head of the day card list, a picture with two texts on it, and shares the colour of
 * the ground below. The list takes SHEET for its own background, so the rounded strip at the
 * header's foot and the list look like one sheet.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

/** The ground on which the cards lie. */
export const SHEET = Colour.page;

/** The picture above the cards, whose sheet reaches over its lower edge. */
export const LiveHeader = () => (
  <View style={styles.header}>
    <Image source={Images.pic_day_header} style={styles.picture} />
    <Text style={styles.title}>育儿日签</Text>
    <Text style={styles.line} numberOfLines={4}>
      每天一个小知识，懂孩子懂教育
    </Text>
    <View style={styles.edge} />
  </View>
);

/**
 * The texts and paddings set the header's height, since the picture is absolute and takes no room;
 * overflow cuts off what hangs below. At a width of 375 the picture is 200 high, while a one-line
 * header is 40 + 34 + 6 + 18 + 70 = 168.
 */
const styles = StyleSheet.create({
  header: { paddingTop: 40, paddingBottom: 70, paddingLeft: 24, overflow: 'hidden' },
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: Variable.wWdith,
    height: (Variable.wWdith * 200) / 375,
  },
  title: { fontSize: Variable.font24, lineHeight: 34, fontWeight: '600', color: Variable.white },
  line: {
    width: Variable.wWdith - 150,
    marginTop: 6,
    fontSize: Variable.font12,
    lineHeight: 18,
    color: Variable.white,
  },
  edge: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: SHEET,
  },
});
