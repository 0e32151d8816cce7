/*
 * Draws the card with which a buyer adds the right contact by scanning a code. The record in
 * `info` supplies both the picture and the id of the bought membership, and that id picks the
 * wording and the guide page. A long press on the frame reaches the poster through a ref and saves
 * it, while the link under the frame opens the guide in the in-app browser. Nothing is kept here
 * between renders.
 */
import { createRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { PosterView } from '@/common/share/PosterView';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { H5_HOST } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { MembershipLevel } from '@/core/types';
import { Variable } from '@/design/Variable';

import type { CustomerServiceInfo } from '../records';

/** The WeChat code of whoever looks after a new member: a teacher in the camp, else the customer service. */
export class TeacherCode extends Area<{ info: CustomerServiceInfo }> {
  /**
   * Holds the poster that wraps only the code picture, so the white card and the hint around it
   * are outside what `save` is called on.
   */
  private code = createRef<PosterView>();

  private save = () => this.code.current?.save('图片保存成功');

  private openGuide = () => {
    const { course, camp } = MembershipLevel;
    // Any id other than `course` is sent as `camp`, so the address carries one of just two values.
    const type = this.props.info.goods_vip_id === course ? course : camp;
    this.naviTo('Browser', { url: `${H5_HOST}/#/personal-guid?type=${type}` });
  };

  override renderArea() {
    const { goods_vip_id, qr_code } = this.props.info;
    const isCamp = goods_vip_id === MembershipLevel.camp;
    const who = isCamp ? '老师' : '专属客服';
    return (
      <View style={styles.box}>
        <Text style={styles.title}>扫码添加{who}微信</Text>
        <Text style={styles.gift}>{isCamp ? '领取专属大礼' : '领取会员专属教具资料'}</Text>
        <Pressable style={styles.frame} accessibilityLabel="长按保存二维码" onLongPress={this.save}>
          <View style={styles.card}>
            <PosterView ref={this.code} quality={0.9}>
              <CacheImage source={{ uri: qr_code }} style={styles.code} />
            </PosterView>
          </View>
          <Text style={styles.hint}>长按保存二维码</Text>
        </Pressable>
        <Text style={styles.help}>
          不会添加{who}微信？
          <Text accessibilityRole="link" style={styles.link} onPress={this.openGuide}>
            点击这里
          </Text>
        </Text>
      </View>
    );
  }
}

/**
 * With a `wWdith` of 375 the frame is 319 wide and 189 high, and the code is about 100 square.
 */
const width = Variable.wWdith - 56;
const height = (width * 378) / 638;
const side = width * 0.3134;
/**
 * The frame's top padding subtracts this, so that the code itself, not its white card, starts
 * 19.1% down: 36 - 8 = 28 of padding, then 8 of card.
 */
const rim = 8;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    marginTop: 12,
    paddingVertical: 20,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  title: { fontSize: Variable.font18, fontWeight: '600', color: Variable.black_three },
  gift: { marginTop: 6, fontSize: Variable.font14, color: Variable.dusty_orange_three },
  frame: {
    alignItems: 'center',
    width,
    height,
    marginVertical: 16,
    paddingTop: height * 0.191 - rim,
    borderRadius: 12,
    backgroundColor: Variable.pale,
  },
  card: { padding: rim, borderRadius: 8, backgroundColor: Variable.white },
  code: { width: side, height: side },
  hint: { marginTop: 8, fontSize: Variable.font13, color: Variable.dirt },
  help: { fontSize: Variable.font14, lineHeight: 22, color: Variable.dark_grey },
  link: { color: Variable.clear_blue },
});
