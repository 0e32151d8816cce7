/*
 * Draws a picture with a white card at its foot, on which three figures share the width equally.
 * The numbers come from the `minutes` prop and go through `Figure`, which knows nothing of their
 * meaning.
 */
import { ImageBackground, StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { StudyRecords } from '../listRecords';

/** How much the user has learned lately. */
export class LearnRecordHeader extends Area<Pick<StudyRecords, 'minutes'>> {
  override renderArea() {
    // Before the records arrive `minutes` may be undefined, and then the card shows three zeros
    // instead of failing.
    const { today = 0, week = 0, week_count = 0 } = this.props.minutes ?? {};
    return (
      <ImageBackground source={Images.pic_record_header} style={styles.picture}>
        <View style={styles.card}>
          <Figure value={today} unit="分钟" label="今日学习时长" />
          <Figure value={week} unit="分钟" label="本周学习时长" />
          <Figure value={week_count} unit="节" label="本周观看课数" />
        </View>
      </ImageBackground>
    );
  }
}

/**
 * The unit is nested in the value's text, so both share a baseline and are cut together when the
 * single line is too narrow.
 */
function Figure({ value, unit, label }: { value: number; unit: string; label: string }) {
  return (
    <View style={styles.figure}>
      <Text style={styles.value} numberOfLines={1}>
        {value}
        <Text style={styles.unit}>{` ${unit}`}</Text>
      </Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

/**
 * The picture keeps a ratio of 375 to 240: at a width of 750 it is 480 high.
 */
const styles = StyleSheet.create({
  picture: {
    width: Variable.wWdith,
    height: (Variable.wWdith * 240) / 375,
    justifyContent: 'flex-end',
  },
  card: {
    flexDirection: 'row',
    marginHorizontal: 16,
    marginBottom: 12,
    paddingVertical: 14,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  figure: { flex: 1, alignItems: 'center' },
  value: { fontSize: Variable.font24, fontWeight: 'bold', color: Variable.black_five },
  unit: { fontSize: Variable.font12, fontWeight: 'normal' },
  label: { marginTop: 4, fontSize: Variable.font12, color: Variable.basalt_grey },
});
