/*
 * Draws a banner that leads newcomers and visitors to their gift courses. Whether it appears
 * depends on the feed's new_user_gift and on the login state, while the label of its button
 * depends on a separate prop, newPeopleGift. The whole card is one touchable, so the button and
 * the words at the top right are merely drawn and lead to the same page.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { giftDeadline } from '../rules';
import type { SectionProps } from './SectionProps';

/** Leads newcomers to the courses that welcome them. */
export class HomeGift extends Area<SectionProps> {
  override renderArea() {
    const { new_user_gift: gift, user_info } = this.props.feed;
    const isVisitor = LoginState.getVisitorState();
    // A visitor sees the card whatever the feed says, even without a new_user_gift; a signed-in
    // user sees it only with is_show set.
    if (!gift?.is_show && !isVisitor) return null;
    // As long as newPeopleGift is missing, the comparison is made with undefined and gives false,
    // so the button offers to start learning. Once the prop is there, its outer `status` has to be
    // there too.
    const canReceive = this.props.newPeopleGift?.status.status === 0;
    return (
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        <Image source={Images.gift1} style={styles.ground} resizeMode="stretch" />
        <View style={styles.line}>
          <Text style={styles.title}>新人学习礼包</Text>
          <Text style={styles.more}>查看详情</Text>
          <IconFont name="RightArrow" size={12} color={Variable.basalt_grey} />
        </View>
        <View style={styles.offer}>
          <Image source={Images.pic_index_obl1} style={styles.picture} />
          <View style={styles.texts}>
            <Text style={styles.courses} numberOfLines={1}>
              为所有父母精选3节经典育儿课程
            </Text>
            <View style={styles.line}>
              <Text style={styles.deadline}>{giftDeadline(user_info.res_day, isVisitor)}</Text>
              <Text style={styles.button}>{canReceive ? '免费领取' : '开始学习'}</Text>
            </View>
          </View>
        </View>
      </TouchableOpacity>
    );
  }

  private onPress = () => this.naviTo('ZezOdudovHome');
}

/**
 * Card and ground share these two sizes, so that the stretched picture fills the card exactly. The
 * height is taken from the page's width and not from the card's: a page of 375 gives 351 by
 * 116.25.
 */
const width = Variable.wWdith - 24;
const height = Variable.wWdith * 0.31;

/**
 * The ground is positioned absolutely and comes first among the children, so it takes no room and
 * the lines are drawn over it. In both lines the flex of the first text pushes what follows to the
 * right edge.
 */
const styles = StyleSheet.create({
  card: {
    width,
    height,
    justifyContent: 'space-evenly',
    marginTop: 16,
    marginLeft: 12,
    paddingHorizontal: 16,
  },
  ground: { position: 'absolute', top: 0, left: 0, width, height },
  line: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: Variable.font18, fontWeight: '600', color: Variable.black_five },
  more: { marginRight: 2, fontSize: Variable.font13, color: Variable.basalt_grey },
  offer: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 47, height: 47 },
  texts: { flex: 1, marginLeft: 12 },
  courses: { marginBottom: 4, fontSize: Variable.font14, color: Variable.black_five },
  deadline: { flex: 1, fontSize: Variable.font12, color: Colour.alert },
  button: {
    paddingHorizontal: 10,
    borderRadius: 11,
    fontSize: Variable.font12,
    lineHeight: 22,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
    overflow: 'hidden',
  },
});
