/*
 * Shows the parent's bookings as cards to page through, or a plain picture when there are none.
 * BookingHeader makes that choice and hands the list to Bookings, which takes its paging from
 * CycleImage and adds its settings and the look of one card. From a card, the row leads to the
 * order and the button to its questionnaire in the browser page.
 */
import { Image, ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { Button } from '@/common/widgets/parts/Button';
import { CycleImage } from '@/common/widgets/tabs/CycleImage';
import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { patternText } from '../codes';
import type { Booking } from '../records';
import { questionnaireLabel, questionnairePage } from '../rules';
import { LevelBadge } from './LevelBadge';

/** The parent's own bookings, or a picture. */
export class BookingHeader extends Area<{ booking?: Booking[] }> {
  override renderArea() {
    const { booking } = this.props;
    // Covers a list that hasn't come as well as an empty one. Both pictures use the same block
    // style, so the height stays at 120 when bookings arrive.
    if (!booking?.length)
      return <Image source={Images.consult_list_nomal} style={styles.block} resizeMode="cover" />;
    return (
      <ImageBackground source={Images.consult_list_activation} style={styles.block}>
        <Bookings parent={this} data={booking} />
      </ImageBackground>
    );
  }
}

class Bookings extends CycleImage<Booking> {
  /**
   * The inherited props are spread first so that the ones below win; placed last, they could
   * override these. The cards neither move by themselves nor wrap around from the last to the
   * first.
   */
  override selfProps() {
    return {
      ...super.selfProps(),
      autoplay: false,
      loop: false,
      dotStyle: styles.dot,
      activeDotStyle: [styles.dot, styles.activeDot],
      paginationBottom: 0,
    };
  }

  /**
   * The mark '最近' goes to the first card by position. Nothing is sorted here, so the list has to
   * arrive with the nearest booking in front.
   */
  override renderOne(booking: Booking, index: number) {
    // The default of 0 goes into the questionnaire's address, where 0 stands for one that isn't
    // begun; without it a missing q_id would be written there as 'undefined'.
    const { id, c_avatar, c_name, c_level, pattern, date_format, q_id = 0 } = booking;
    return (
      <View style={styles.card}>
        {index === 0 && <Text style={styles.latest}>最近</Text>}
        <Text style={styles.title}>我的预约</Text>
        <TouchableOpacity
          style={styles.row}
          activeOpacity={0.8}
          accessibilityRole="button"
          onPress={() => this.naviTo('OrderDetail', { id })}
        >
          <Avatar uri={c_avatar} style={styles.avatar} />
          <View style={styles.texts}>
            <View style={styles.who}>
              <Text style={styles.name} numberOfLines={1}>
                {c_name}
              </Text>
              <LevelBadge level={c_level} />
              <Text style={styles.pattern} numberOfLines={1}>
                {patternText(pattern)}
              </Text>
            </View>
            <Text style={styles.time}>{date_format}</Text>
          </View>
          <Button
            small
            text={questionnaireLabel(booking)}
            onPress={() => this.naviTo('Browser', { url: questionnairePage(q_id, id) })}
          />
        </TouchableOpacity>
      </View>
    );
  }
}

/**
 * The card takes 8 + 92 = 100 of the block's 120, which leaves 20 for the dots; one dot with its
 * margins needs 6 + 2 * 4 = 14. The name doesn't shrink but stops at a width of 90, while the
 * pattern beside it gives way when the row is too narrow. The corner mark repeats the card's
 * radius of 8.
 */
const styles = StyleSheet.create({
  block: { width: Variable.wWdith, height: 120 },
  card: {
    height: 92,
    marginTop: 8,
    marginHorizontal: 12,
    paddingHorizontal: 12,
    paddingTop: 8,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  latest: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 36,
    lineHeight: 16,
    textAlign: 'center',
    borderTopRightRadius: 8,
    borderBottomLeftRadius: 8,
    overflow: 'hidden',
    fontSize: Variable.font10,
    color: Colour.alert,
    backgroundColor: '#FFDBDB',
  },
  title: { fontSize: Variable.font13, fontWeight: '500', color: Variable.black_five },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 42, height: 42, borderRadius: 21, overflow: 'hidden' },
  texts: { flex: 1, marginHorizontal: 10, gap: 5 },
  who: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: {
    flexShrink: 0,
    maxWidth: 90,
    fontSize: Variable.font14,
    fontWeight: '600',
    color: Variable.black_five,
  },
  pattern: {
    flexShrink: 9,
    paddingHorizontal: 4,
    lineHeight: 15,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: Variable.font10,
    color: Colour.link,
    backgroundColor: '#DAEAFC',
  },
  time: { fontSize: Variable.font12, color: Variable.basalt_grey },
  dot: { width: 6, height: 6, borderRadius: 3, margin: 4, backgroundColor: '#dedede' },
  activeDot: { backgroundColor: Colour.accent },
});
