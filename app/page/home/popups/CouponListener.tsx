/*
 * Waits for `Event.COUPON` and then raises a pop-up with the stored coupon. Nothing is taken from
 * the event itself: the pop-up reads the coupon from `Common` while drawing, so it has to be
 * stored before the event is sent. The listener holds the ref and passes the event on; the pop-up
 * lays its texts and an invisible touch area over a picture.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { couponTexts } from '@/common/util/couponTexts';
import { COUPON_WIDTH, CouponPicture, CouponPopup } from '@/common/widgets/popups/CouponPopup';
import { CardClose } from '@/common/widgets/popups/popupParts';
import { Area } from '@/core/Area';
import { Event } from '@/core/Event';
import { Common } from '@/core/stores/Common';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { Seen } from './Seen';

/** Reminds of a coupon that expires soon. */
export class CouponListener extends Area {
  private popup = createRef<CouponRemindModal>();

  /**
   * Refreshes as well as raises, because the pop-up keeps no copy of the coupon and an earlier
   * drawing may still show the last one. Without a mounted pop-up the event has no effect.
   */
  protected override didMount() {
    this.listen(Event.COUPON, () => {
      this.popup.current?._refresh();
      this.popup.current?.raise();
    });
  }

  override renderArea() {
    return <CouponRemindModal ref={this.popup} parent={this} />;
  }
}

class CouponRemindModal extends CouponPopup {
  /**
   * The touch area at the foot runs `naviDetail`, which is inherited from `CouponPopup`.
   */
  override renderBody() {
    const { amount, name, condition, expiry } = couponTexts(Common.get('coupon'));
    return (
      <CouponPicture source={Images.popup_couponexpired} height={height}>
        <Seen onSeen={Common.update} />
        <View style={styles.coupon}>
          <Text style={styles.amount}>
            <Text style={styles.currency}>¥</Text>
            {amount}
          </Text>
          <View style={styles.texts}>
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <Text style={styles.line}>{condition}</Text>
            <Text style={styles.line}>{expiry}</Text>
          </View>
        </View>
        <CardClose color={Colour.faint} onPress={() => this.hide()} />
        <TouchableOpacity
          style={styles.open}
          accessibilityRole="button"
          accessibilityLabel="立即使用"
          onPress={this.naviDetail}
        />
      </CouponPicture>
    );
  }
}

const width = COUPON_WIDTH;
/**
 * Keeps the picture at 550 to 610. The coupon's place is given in shares of it: its box runs from
 * 0.545 to 0.76 of the height.
 */
const height = (width * 610) / 550;

const styles = StyleSheet.create({
  coupon: {
    position: 'absolute',
    top: height * 0.545,
    left: width * 0.075,
    right: width * 0.075,
    height: height * 0.215,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: width * 0.048,
  },
  amount: { fontSize: width * 0.11, fontWeight: '600', color: Variable.white_five },
  currency: { fontSize: width * 0.055 },
  texts: { flex: 1, marginLeft: width * 0.04, gap: height * 0.005 },
  name: {
    fontSize: Variable.font14,
    lineHeight: 19,
    fontWeight: '600',
    color: Variable.black_five,
  },
  line: { fontSize: Variable.font11, lineHeight: 15, color: Variable.warm_grey },
  open: { position: 'absolute', left: 0, right: 0, bottom: 22, height: 40 },
});
