/*
 * Draws the bar fixed to the bottom of a course page, and the tag above it that names the coupon's
 * deduction. Both read the course from the parent, which also takes over when the button is
 * pressed. In the iOS check state the bar shrinks to one button without prices, and the tag
 * disappears. Their positions rest on shared heights, so the bar and the tag have to be changed
 * together.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Money } from '@/common/util/Money';
import { Button } from '@/common/widgets/parts/Button';
import { EdgeTab } from '@/common/widgets/parts/EdgeTab';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import type { CouponRecord } from '@/core/types';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import type { SpecialCourseRecord } from '../records';
import { SpecialPrice } from '../sections/SpecialPrice';
import type { SpecialSeller } from './records';
import { ButtonStatus, priceWith } from './rules';

type Props = { parent: SpecialSeller };

/** The one that the bar advertises. */
const latestClass = ({ button_status, child }: SpecialCourseRecord) =>
  button_status === ButtonStatus.byClass ? child?.[0] : undefined;

/** The price of a special course and the way into it, below its page. */
export class SpecialFooter extends Area<Props> {
  /**
   * Visitors are asked to log in first; they don't reach VipHome from here.
   */
  onNaviVip = (): void => {
    if (LoginState.getVisitorState()) this.showLogin();
    else this.naviTo('VipHome');
  };

  private onPress = (): void => {
    const { parent } = this.props;
    const { title, id } = parent.data;
    Analytics.track('click_special_course_buy', {
      special_course_name: title,
      special_course_id: id,
    });
    // Whether and how the course can be bought is left to the parent; this bar only tracks the
    // press.
    parent.onSubmit();
  };

  /**
   * Without a coupon the deduction is undefined, and priceWith() gets the price alone.
   */
  _getPrice(price: number, coupon?: CouponRecord): string {
    return priceWith(price, coupon?.deduction_price);
  }

  override renderArea() {
    const isReview = LoginState.getIOSCheckState();
    return (
      <View style={[styles.bar, this.isIPhoneX() && styles.notch]}>
        {isReview ? (
          <Button text="立即学习" style={styles.wide} onPress={this.onNaviVip} />
        ) : (
          <>
            {this.renderLatestClass()}
            {this.renderPrice()}
          </>
        )}
      </View>
    );
  }

  private renderLatestClass() {
    // Null for courses that are not sold by class and for those without any class; the tag uses
    // the same test for its height.
    const latest = latestClass(this.props.parent.data);
    if (!latest) return null;
    return (
      <Text style={styles.latest} numberOfLines={1}>
        {`最新班期${latest.name}开课，名额有限，速抢`}
      </Text>
    );
  }

  private renderPrice() {
    const { price, price_value, coupon, button_tips, button_name } = this.props.parent.data;
    return (
      <View style={styles.row}>
        <SpecialPrice due={this._getPrice(price, coupon)} original={price_value} />
        <Text style={styles.tips} numberOfLines={2}>
          {button_tips}
        </Text>
        <Button text={button_name} style={styles.button} onPress={this.onPress} />
      </View>
    );
  }
}

/** Tells that a coupon is in the price. */
export class SpecialCouponTag extends Area<Props> {
  override renderArea() {
    const { data } = this.props.parent;
    const { coupon } = data;
    if (!coupon || LoginState.getIOSCheckState()) return null;
    // Rebuilds the bar's height: 52 + 7 = 59, or 87 with the line about the latest class. A home
    // indicator adds 24, and 12 more keep the tag clear of the bar, so it sits between 71 and 123
    // above the bottom.
    const bar = ROW + MARGIN + (latestClass(data) ? LATEST : 0);
    const bottom = bar + (this.isIPhoneX() ? HOME_INDICATOR : 0) + 12;
    return (
      <EdgeTab text={`已使用${Money.short(coupon.deduction_price)}元优惠劵`} bottom={bottom} />
    );
  }
}

/**
 * These must stand before the styles, which read them as soon as the module loads; the tag reads
 * them later, while rendering.
 */
const LATEST = 28;
const ROW = 52;
const MARGIN = 7;
const HOME_INDICATOR = 24;

/**
 * The button keeps its share of the width: 136 on a screen of 375, about 141 on one of 390.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingBottom: MARGIN,
    backgroundColor: Variable.white,
    boxShadow: '0 -2px 10px rgba(40,37,37,0.08)',
  },
  notch: { paddingBottom: MARGIN + HOME_INDICATOR },
  wide: { height: 42, marginTop: MARGIN, marginHorizontal: 16 },
  latest: {
    paddingHorizontal: 16,
    fontSize: Variable.font12,
    lineHeight: LATEST,
    color: Variable.light_oragge,
    backgroundColor: Colour.brandPale,
  },
  row: { height: ROW, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  tips: {
    flex: 1,
    marginHorizontal: 8,
    fontSize: Variable.font12,
    textAlign: 'right',
    color: Colour.alert,
  },
  button: { width: (Variable.wWdith * 136) / 375, height: 42 },
});
