/*
 * Shows a carousel of banners for the tier chosen on the parent page and opens the link of the one
 * tapped. The list is read from the parent on demand and not kept here, so a render after a tier
 * change picks up the other list.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { CycleImage } from '@/common/widgets/tabs/CycleImage';
import { offersSharing, withWebToken } from '@/core/schemeLink';
import { LoginToken } from '@/core/stores/LoginToken';
import { Variable } from '@/design/Variable';

import type { MembershipBanner } from '../records';
import { Tier } from '../rules';
import type { VipHome } from '../VipHome';

/** The banners of the chosen tier. */
export class AD extends CycleImage<MembershipBanner, { parent: VipHome }> {
  override getData() {
    const { defaultVipIndex, data } = this.props.parent;
    return (defaultVipIndex === Tier.course ? data.op_course : data.op_senior) ?? [];
  }

  override selfProps() {
    return { ...super.selfProps(), style: styles.area };
  }

  /**
   * A banner whose action is "#" ignores taps. Whether sharing is offered is judged by the bare
   * action, not by the link that carries the login token.
   */
  onPress({ action, id }: MembershipBanner): void {
    if (action === '#') return;
    this.naviByScheme(withWebToken(action, LoginToken.getWebUS()), {
      showShare: offersSharing(action),
      shareID: id,
    });
  }

  override renderOne(banner: MembershipBanner) {
    return (
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel="活动"
        onPress={() => this.onPress(banner)}
      >
        <CacheImage source={{ uri: banner.url }} style={styles.banner} />
      </TouchableOpacity>
    );
  }

  /**
   * With no banners the base isn't asked to render, which also drops the fixed height set in
   * `selfProps`.
   */
  override renderArea() {
    return this.getData().length ? super.renderArea() : null;
  }
}

const WIDTH = Variable.wWdith - 32;

/**
 * On a screen 375 wide the area is 351 * 123 / 351 = 123 high and the banner 343 by 111, which
 * leaves 12 for the top margin of 8 and a little space below.
 */
const styles = StyleSheet.create({
  area: { height: ((Variable.wWdith - 24) * 123) / 351 },
  banner: {
    width: WIDTH,
    height: (WIDTH * 111) / 343,
    marginTop: 8,
    borderRadius: 8,
    alignSelf: 'center',
  },
});
