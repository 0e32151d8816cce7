/*
 * Pins a picture to the bottom of its parent, over whatever lies there, and opens the VipHome page
 * when it is pressed.
 */
import { Image, StyleSheet, TouchableOpacity } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

/** Leads to the membership with which the experts can be asked. */
export class BuyVip extends Area {
  private onPress = () => this.naviTo('VipHome');

  override renderArea() {
    return (
      <TouchableOpacity
        style={styles.place}
        accessibilityRole="button"
        accessibilityLabel="开通会员"
        onPress={this.onPress}
      >
        <Image source={Images.pic_expert_vip} style={styles.picture} />
      </TouchableOpacity>
    );
  }
}

/**
 * Leaves 16 free on either side, to match `left`.
 */
const WIDTH = Variable.wWdith - 32;

/**
 * The height follows the picture's proportions: on a screen 375 wide it is 343 by 44.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, bottom: 16 },
  picture: { width: WIDTH, height: (WIDTH * 88) / 686 },
});
