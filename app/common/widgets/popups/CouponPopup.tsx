import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Variable } from '@/design/Variable';

import { Popup } from './Popup';

/** A coupon over the darkened screen. Subclasses draw a `CouponPicture`. */
export class CouponPopup extends Popup {
  override selfProps() {
    return {
      ...super.selfProps(),
      coverScreen: true,
      backdrop: false,
      style: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
    };
  }

  protected naviDetail = () => {
    this.hide();
    this.naviTo('MyCoupon');
  };

  override renderHeader() {
    return null;
  }
}

export const COUPON_WIDTH = Variable.wWdith - 100;

type Props = {
  source: ImageSourcePropType;
  /** At `COUPON_WIDTH`. */
  height: number;
  /** What is written into the picture, and where it takes taps. */
  children: ReactNode;
};

export const CouponPicture = ({ source, height, children }: Props) => (
  <View style={styles.page}>
    <ImageBackground source={source} style={{ width: COUPON_WIDTH, height }}>
      {children}
    </ImageBackground>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
