/*
 * Draws one day's card as a row that can be pressed: a calendar leaf with day and month, the
 * title, and a button-like label telling whether the card has been collected. It keeps no state
 * and fetches nothing; a press hands the card's id to onNavi, and the caller decides what follows.
 */
import dayjs from 'dayjs';
import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { numberToChinese } from '@/common/util/Format';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import type { DayCard } from '@/page/home/records';
import { Images } from '@/res/images';

type Props = { data: DayCard; onNavi: (id: number) => void };

export function DayCardItem({ data, onNavi }: Props) {
  // The stamp counts seconds, hence dayjs.unix: plain dayjs() would read it as milliseconds.
  // month() starts at 0, so a card from March gives 2, and the 1 added below makes it 3 before it
  // becomes a Chinese numeral.
  const date = dayjs.unix(data.date);
  // Status 0 alone means collected; a different or absent status shows the offer to collect. This
  // changes the label's words and colours, while a press calls onNavi in both cases.
  const isGot = data.status === 0;
  return (
    <TouchableOpacity
      style={styles.card}
      activeOpacity={0.7}
      accessibilityRole="button"
      onPress={() => onNavi(data.id)}
    >
      <ImageBackground source={Images.icon_index_calendar} style={styles.calendar}>
        <Text style={styles.day}>{date.format('D')}</Text>
        <Text style={styles.month}>{`${numberToChinese(date.month() + 1)}月`}</Text>
      </ImageBackground>
      <Text style={styles.title} numberOfLines={2}>
        {data.title}
      </Text>
      <View style={[styles.button, isGot && styles.got]}>
        <Text style={[styles.buttonText, isGot && styles.gotText]}>
          {isGot ? '已领取' : '领取日签'}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    width: Variable.wWdith - 24,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  calendar: { width: 42, height: 42, alignItems: 'center', paddingTop: 7 },
  day: {
    fontSize: Variable.font18,
    lineHeight: 20,
    fontWeight: 'bold',
    color: Variable.black_three,
  },
  month: { fontSize: Variable.font10, lineHeight: 12, color: Variable.dark_grey },
  title: { flex: 1, fontSize: Variable.font14, lineHeight: 21, color: Variable.black_three },
  button: {
    width: 68,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 13,
    borderColor: Variable.light_oragge,
  },
  got: { borderColor: Colour.line },
  buttonText: { fontSize: Variable.font12, color: Variable.light_oragge },
  gotText: { color: Colour.faint },
});
