/*
 * Shows the consultation service as a column of full-width pictures with a booking button laid
 * over them. Once that button has scrolled away, a bar at the bottom offers the booking instead.
 * The page passes the scroll position to the bar through a ref, and the bar redraws itself only
 * when its visibility changes. Both buttons end in the same booking event and differ in the place
 * they report.
 */
import { createRef } from 'react';
import {
  Image,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { Event } from '@/core/Event';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

const WIDTH = Variable.wWdith;
/**
 * Turns a measure on pictures 1125 wide into one on this window: at a width of 375, 1956 becomes
 * 652. Heights must be given, as the pictures would otherwise not keep their proportions.
 */
const scaled = (measure: number) => (WIDTH * measure) / 1125;

const PICTURES = [
  { source: Images.consult_detail_01, height: scaled(1956) },
  { source: Images.consult_detail_02, height: scaled(2070) },
  { source: Images.consult_detail_03, height: scaled(1575) },
  { source: Images.consult_detail_04, height: scaled(2646) },
  { source: Images.consult_detail_05, height: scaled(1710) },
  { source: Images.consult_detail_06, height: scaled(1020) },
];
/** From here on, the button among the pictures is out of sight. */
const PAST_BUTTON = 1.31 * WIDTH + 44;

/** What the consultations are. */
export class ConsultIntroPage extends Area {
  private bar = createRef<BookingBar>();

  /**
   * At a width of 375 the limit is 1.31 × 375 + 44 = 535.25. The button starts at 490 and is 42
   * high, so it ends at 532, just before the bar appears. Move the button and the limit has to
   * move as well.
   */
  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    this.bar.current?.show(nativeEvent.contentOffset.y > PAST_BUTTON);

  /**
   * The place is what tells the two buttons apart in the reports; the booking event is the same
   * for both.
   */
  private book = (appointment_button_source_location: string) => {
    Analytics.track('click_appointment_button', { appointment_button_source_location });
    Event.trigger(Event.ZIXUN, { page: 'Consultant' });
  };

  override renderArea() {
    return (
      <View style={styles.page}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={10}
          onScroll={this.onScroll}
        >
          {PICTURES.map(({ source, height }, place) => (
            <Image key={place} source={source} style={{ width: WIDTH, height }} />
          ))}
          <Button
            text="立即预约"
            color={Variable.light_oragge}
            style={styles.button}
            onPress={() => this.book('介绍页中部-立即预约按钮')}
          />
          <View style={styles.end} />
        </ScrollView>
        <BookingBar
          ref={this.bar}
          parent={this}
          onPress={() => this.book('介绍页底部悬浮区-立即预约按钮')}
        />
      </View>
    );
  }
}

/** Offers the booking once more, further down. */
class BookingBar extends Area<{ onPress: () => void }> {
  /**
   * A plain field, so a change shows only after _refresh.
   */
  private isShown = false;

  show(isShown: boolean): void {
    // Scroll events come in quick succession and mostly repeat the same answer. Without this check
    // each of them would redraw the bar.
    if (isShown === this.isShown) return;
    this.isShown = isShown;
    this._refresh();
  }

  override renderArea() {
    if (!this.isShown) return null;
    return (
      <View style={styles.bar}>
        <Text style={styles.offer} numberOfLines={1}>
          咨询价格低至<Text style={styles.price}>200元</Text> 速来体验
        </Text>
        <Button
          small
          outlined
          text="立即预约"
          color={Variable.light_oragge}
          style={styles.book}
          onPress={this.props.onPress}
        />
      </View>
    );
  }
}

/**
 * The button is positioned inside the scrolled content and so moves with the pictures. The end
 * piece of 60 is higher than the bar's 44, which keeps the last picture clear of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f8f8f8' },
  button: {
    position: 'absolute',
    top: scaled(1470),
    width: 0.715 * WIDTH,
    height: 0.112 * WIDTH,
    alignSelf: 'center',
  },
  end: { height: 60 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: Variable.light_oragge,
  },
  offer: { flexShrink: 1, fontSize: Variable.font14, color: Variable.white },
  price: { fontSize: Variable.font16, fontWeight: '600' },
  book: { width: 96 },
});
