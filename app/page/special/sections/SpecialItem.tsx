/*
 * Draws one course of the list as a card: the picture with the number of learners, the
 * recommendation, and a row with price, tips and button. The picture and the button lead to the
 * same place through _naviToPush. Whether the user has joined is read from the course's button
 * status and decides the target, the words in place of the price, and the button's colours.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { specialCourseTarget } from '@/common/util/trainingCentre';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import { ButtonStatus } from '../order/rules';
import type { SpecialCourseRecord } from '../records';
import { SpecialPrice } from './SpecialPrice';

/** A special course in the list of all. */
export class SpecialItem extends Area<{ course: SpecialCourseRecord }> {
  /**
   * Worked out from the props at each use, so a renewed course record needs no other update here.
   */
  private get hasJoined(): boolean {
    return this.props.course.button_status === ButtonStatus.joined;
  }

  /**
   * An arrow function, since it is handed to two widgets as a bare callback and must keep its
   * `this`. The target is chosen by specialCourseTarget, which is told whether the user has joined
   * and which list the visit came from.
   */
  _naviToPush = (): void => {
    const { hasJoined } = this;
    const fromPage = '专项课列表页';
    this.naviTo(...specialCourseTarget(this.props.course, { hasJoined, fromPage }));
  };

  /**
   * Only the picture reacts to a tap, not the text below it. In the iOS check state the whole
   * offer is left out, button included, so the picture is then the one way into the course.
   */
  override renderArea() {
    const { url_img_list, buy_num, desc, title } = this.props.course;
    return (
      <View style={styles.card}>
        <TouchableOpacity
          activeOpacity={0.8}
          accessibilityRole="button"
          accessibilityLabel={title}
          onPress={this._naviToPush}
        >
          <CacheImage source={{ uri: url_img_list }} style={styles.picture} />
          <Text style={styles.learners}>{buy_num}人已学习</Text>
        </TouchableOpacity>
        <Text style={styles.reason} numberOfLines={1}>
          推荐理由：{desc}
        </Text>
        {!LoginState.getIOSCheckState() && this.renderOffer()}
      </View>
    );
  }

  /**
   * Who has joined sees a note instead of the price. The price is the course's own, in yuan, with
   * no coupon taken off.
   */
  private renderOffer() {
    const { price, price_value, button_tips, button_name } = this.props.course;
    return (
      <View style={styles.offer}>
        {this.hasJoined ? (
          <Text style={styles.joined}>您已购买此课程</Text>
        ) : (
          <SpecialPrice due={price} original={price_value} />
        )}
        <Text style={styles.tips} numberOfLines={1}>
          {button_tips}
        </Text>
        <Button
          text={button_name}
          small
          color={this.hasJoined ? '#FEF4EF' : Variable.light_oragge}
          textStyle={this.hasJoined && styles.joinedText}
          onPress={this._naviToPush}
        />
      </View>
    );
  }
}

/**
 * The card leaves 12 free on either side. A window 375 wide gives a card of 351 by 140 for the
 * picture, and the learners' label, 20 high from 112, ends 8 above the picture's lower edge.
 */
const WIDTH = Variable.wWdith - 24;
const HEIGHT = (WIDTH * 140) / 351;

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    marginTop: 12,
    alignSelf: 'center',
    paddingBottom: 12,
    borderRadius: 12,
    backgroundColor: Variable.white,
    overflow: 'hidden',
  },
  picture: { width: WIDTH, height: HEIGHT },
  learners: {
    position: 'absolute',
    top: HEIGHT - 28,
    left: 8,
    paddingHorizontal: 8,
    borderRadius: 10,
    fontSize: Variable.font11,
    lineHeight: 20,
    color: Variable.white,
    backgroundColor: 'rgba(0,0,0,0.5)',
    overflow: 'hidden',
  },
  reason: {
    marginTop: 10,
    marginHorizontal: 12,
    fontSize: Variable.font14,
    lineHeight: 20,
    color: Variable.black_five,
  },
  offer: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 8,
    marginHorizontal: 12,
  },
  joined: { fontSize: Variable.font13, color: Variable.basalt_grey },
  tips: {
    flex: 1,
    marginHorizontal: 8,
    fontSize: Variable.font12,
    textAlign: 'right',
    color: Colour.alert,
  },
  joinedText: { color: Variable.light_oragge },
});
