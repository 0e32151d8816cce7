/*
 * Lays out the poster of a day's card from the details passed in: the parent's avatar, name and
 * days of study, the date, the card's texts and a picture in the lower right corner. Nearly all
 * sizes are multiples of one unit taken from the screen's width, so the layout grows and shrinks
 * as a whole. The texts refuse the phone's font scaling for the same reason: larger letters would
 * no longer fit the sizes around them.
 */
import dayjs from 'dayjs';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { DayCardShareInfo } from '../records';

/** Looks the same on every phone, whatever size of text its user has set. */
export function DayPoster({ info: { user, sign, other } }: { info: DayCardShareInfo }) {
  // Seconds again, not milliseconds. The head splits this one date in two: 5 March 2024 is printed
  // as 05 above 2024.03.
  const date = dayjs.unix(sign.date);
  return (
    <ImageBackground source={Images.pic_day_poster} style={styles.poster}>
      <View style={styles.header}>
        <Avatar uri={user.avatar} style={styles.avatar} />
        <View style={styles.who}>
          <Text allowFontScaling={false} style={styles.small} numberOfLines={1}>
            {`我是 ${user.nick}`}
          </Text>
          <Text allowFontScaling={false} style={styles.small} numberOfLines={2}>
            {`已累计学习家庭教育知识 ${user.days} 天`}
          </Text>
        </View>
        <View>
          <Text allowFontScaling={false} style={styles.day}>
            {date.format('DD')}
          </Text>
          <Text allowFontScaling={false} style={styles.month}>
            {date.format('YYYY.MM')}
          </Text>
        </View>
      </View>
      <View style={styles.texts}>
        <Text allowFontScaling={false} style={styles.title} numberOfLines={3}>
          {sign.title}
        </Text>
        <Text allowFontScaling={false} style={styles.desc} numberOfLines={8}>
          {sign.desc}
        </Text>
      </View>
      <View style={styles.codeBox}>
        <CacheImage source={{ uri: other.qr_code }} hideBackground style={styles.code} />
      </View>
    </ImageBackground>
  );
}

/**
 * Worked out once, when the module loads. With a wWdith of 375 the poster is 304.5 wide and unit
 * is about 1.002; with 320 it is 259.84 wide and unit about 0.855, so the title's 22 becomes 18.8.
 */
const WIDTH = 0.812 * Variable.wWdith;
/** The poster was drawn 304 points wide. */
const unit = WIDTH / 304;

/**
 * New sizes belong in units, or they drift from the rest on narrow and wide screens. The text
 * column is measured against wWdith instead, yet keeps its proportion, as WIDTH is a fixed share
 * of the same number: 0.624 of 0.812 is about 77% of the poster.
 */
const styles = StyleSheet.create({
  poster: { width: WIDTH, height: 540 * unit },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8 * unit,
    paddingTop: 20 * unit,
    paddingHorizontal: 20 * unit,
  },
  avatar: {
    width: 24 * unit,
    height: 24 * unit,
    borderWidth: 1,
    borderRadius: 12 * unit,
    borderColor: Variable.white,
  },
  who: { flex: 1 },
  small: { fontSize: 11 * unit, lineHeight: 16 * unit, color: '#55576A' },
  day: {
    fontSize: 36 * unit,
    lineHeight: 40 * unit,
    fontWeight: 'bold',
    textAlign: 'center',
    color: '#FC873B',
  },
  month: { fontSize: 10 * unit, textAlign: 'center', color: '#FC873B' },
  texts: {
    width: 0.624 * Variable.wWdith,
    marginTop: 50 * unit,
    alignSelf: 'center',
    gap: 12 * unit,
  },
  title: {
    fontSize: 22 * unit,
    lineHeight: 31 * unit,
    fontWeight: 'bold',
    color: Colour.ink,
  },
  desc: { fontSize: 14 * unit, lineHeight: 22 * unit, color: '#55576A' },
  codeBox: {
    position: 'absolute',
    right: 22 * unit,
    bottom: 15 * unit,
    width: 80 * unit,
    height: 80 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    backgroundColor: Variable.background_new,
  },
  code: { width: 70 * unit, height: 70 * unit },
});
