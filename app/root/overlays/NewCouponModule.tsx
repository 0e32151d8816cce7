/*
 * Answers a NEWCOUPON event by raising a pop-up that prints a coupon's texts over a picture. The
 * area keeps the pop-up mounted and reaches it through a ref. The coupon travels by way of the
 * NewCoupon store, not by props or the event, so the pop-up has to be redrawn to pick up a new
 * one.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { couponTexts } from '@/common/util/couponTexts';
import { COUPON_WIDTH, CouponPicture, CouponPopup } from '@/common/widgets/popups/CouponPopup';
import { Area } from '@/core/Area';
import { Event } from '@/core/Event';
import { NewCoupon } from '@/core/stores/NewCoupon';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

/** Shows a coupon that the user was just given. */
export class NewCouponModule extends Area {
  private popup = createRef<NewCouponModal>();

  protected override didMount() {
    this.listen(Event.NEWCOUPON, () => {
      // The event's payload isn't used: this redraw makes renderBody read the coupon from the
      // store again.
      this.popup.current?._refresh();
      this.popup.current?.show();
      NewCoupon.update();
    });
  }

  override renderArea() {
    return <NewCouponModal ref={this.popup} parent={this} />;
  }
}

class NewCouponModal extends CouponPopup {
  /**
   * An arrow field, so `this` still holds when it is passed bare as onPress. The close button runs
   * it, so closing also confirms to the user that the coupon was received.
   */
  private take = () => {
    this.showMsg('领取成功啦，一起来学习吧！');
    this.hide();
  };

  override renderBody() {
    const { amount, name, condition, expiry } = couponTexts(NewCoupon.get('coupon'));
    return (
      <CouponPicture source={Images.popup_coupon} height={height}>
        <View style={styles.ticket}>
          <Text style={styles.amount}>
            <Text style={styles.currency}>¥</Text>
            {amount}
          </Text>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.line}>{condition}</Text>
          <Text style={styles.line}>{expiry}</Text>
        </View>
        <TouchableOpacity
          style={styles.close}
          accessibilityRole="button"
          accessibilityLabel="关闭"
          onPress={this.take}
        />
        <TouchableOpacity
          style={styles.open}
          accessibilityRole="button"
          accessibilityLabel="查看优惠券"
          onPress={this.naviDetail}
        />
      </CouponPicture>
    );
  }
}

const width = COUPON_WIDTH;
/**
 * Keeps the picture's ratio of 550 to 636: a width of 275 gives a height of 318. The constants
 * stand below the class but are read only while rendering, when the module has been evaluated.
 */
const height = (width * 636) / 550;

/**
 * The ticket runs from 29% to 75% of the height and the bottom button starts at 76%, so the two
 * don't overlap.
 */
const styles = StyleSheet.create({
  /** The white part of the picture. */
  ticket: {
    position: 'absolute',
    top: height * 0.29,
    left: width * 0.08,
    right: width * 0.08,
    height: height * 0.46,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
  },
  amount: {
    fontSize: height * 0.119,
    lineHeight: height * 0.137,
    fontWeight: '600',
    color: Variable.white_five,
  },
  currency: { fontSize: height * 0.054 },
  name: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  line: { marginTop: 5, fontSize: Variable.font12, color: Variable.warm_grey },
  close: { position: 'absolute', top: 0, right: 0, width: 48, height: 48 },
  open: { position: 'absolute', left: 0, right: 0, bottom: 0, height: height * 0.24 },
});
