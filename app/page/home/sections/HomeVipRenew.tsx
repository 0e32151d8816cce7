/*
 * Shows one of two banners, chosen by the status in the feed, and opens the same screen from both.
 * The chosen entry sets picture, spoken label and reported source together.
 */
import { Image, StyleSheet, TouchableOpacity } from 'react-native';

import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { SectionProps } from './SectionProps';

const invitations = {
  join: { picture: Images.pic_home_vip_buy, label: '加入陪跑营', fromPage: '首页-加入陪跑营' },
  renew: { picture: Images.pic_home_vip_expire, label: '立即续费', fromPage: '首页-立即续费' },
};

/** Invites the user to join the camp or to stay in it. */
export class HomeVipRenew extends Area<SectionProps> {
  override renderArea() {
    const { vip_tip: tip, ac_ad_op: advertised } = this.props.feed;
    // Visitors see no banner, and neither does anyone while the feed has at least one entry in
    // `ac_ad_op`.
    if (LoginState.getVisitorState() || advertised?.length || !tip?.is_show) return null;
    // Status 1 gives `join`; every other value, a missing one included, gives `renew`.
    const { picture, label, fromPage } = tip.status === 1 ? invitations.join : invitations.renew;
    return (
      <TouchableOpacity
        style={styles.banner}
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={() => this.naviTo('VipHome', { showCourseVip1: true, fromPage })}
      >
        <Image source={picture} style={styles.picture} resizeMode="cover" />
      </TouchableOpacity>
    );
  }
}

/**
 * On a screen 375 wide the picture is 343 by 64.
 */
const width = Variable.wWdith - 32;

const styles = StyleSheet.create({
  banner: { marginTop: 20, marginBottom: -8, marginLeft: 16 },
  picture: { width, height: (width * 128) / 686 },
});
