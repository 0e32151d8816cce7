/*
 * Shows a member banner with avatar, two lines of text and a button, all taken from the tips
 * property. The number in button_action decides both where the button leads and how it looks. Two
 * lookup tables translate it: one for the membership page, one for the guide page on the web.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { H5_HOST } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { MembershipLevel, type ScreenParams } from '@/core/types';
import { Variable } from '@/design/Variable';

import type { MemberBanner } from './records';
import { BANNER_HEIGHT } from './rules';

/**
 * While tips is missing nothing is drawn and no height is taken, which a parent that measures the
 * banner will notice.
 */
type Props = {
  tips?: MemberBanner;
  /** What the analytics call the tab. */
  sensorsName: string;
};

/**
 * Actions 1 and 2 are the invitations; the entry becomes the parameters of VipHome.
 */
const tiers: Record<number, ScreenParams['VipHome'] | undefined> = {
  1: { showCourseVip1: true },
  2: { showCourseVip: true },
};
/**
 * Actions 3 and 4 open the guide; the level found here becomes the type in its address. Keep the
 * keys apart from those above, since tiers is looked up first and would win.
 */
const guides: Record<number, MembershipLevel | undefined> = {
  3: MembershipLevel.camp,
  4: MembershipLevel.course,
};

/** Greets the member of a tab, or invites to become one. */
export class VipTips extends Area<Props> {
  /**
   * An action in neither table does nothing. The label is joined to sensorsName as it is, so that
   * name must bring its own hyphen: 课程会员tab- and a button 立即开通 give 课程会员tab-立即开通.
   */
  private open = ({ button_action, button }: MemberBanner) => {
    const tier = tiers[button_action];
    const guide = guides[button_action];
    if (tier) {
      this.naviTo('VipHome', { ...tier, fromPage: this.props.sensorsName + button });
    } else if (guide) {
      // The query stands after the hash, so it belongs to the page's own route and isn't sent to
      // the server.
      this.naviTo('Browser', { url: `${H5_HOST}/#/personal-guid?type=${guide}` });
    }
  };

  /**
   * Buttons that don't invite, unknown actions included, get the pale style over the normal one.
   */
  override renderArea() {
    const { tips } = this.props;
    if (!tips) return null;
    const isInvitation = Boolean(tiers[tips.button_action]);
    return (
      <View style={styles.strip}>
        <View style={styles.card}>
          <View>
            <Avatar uri={tips.avatar} style={styles.avatar} />
            <CacheImage source={{ uri: tips.avatar_icon }} style={styles.badge} hideBackground />
          </View>
          <View style={styles.texts}>
            <Text style={styles.title} numberOfLines={1}>
              {tips.title}
            </Text>
            <Text style={styles.line} numberOfLines={1}>
              {tips.title_sub}
            </Text>
          </View>
          <Button
            small
            text={tips.button}
            style={[styles.button, !isInvitation && styles.paleButton]}
            textStyle={[styles.buttonText, !isInvitation && styles.paleText]}
            onPress={() => this.open(tips)}
          />
        </View>
      </View>
    );
  }
}

/**
 * The card is 64 points high and centred in a strip of BANNER_HEIGHT, so the space above and below
 * follows from that constant.
 */
const styles = StyleSheet.create({
  strip: { height: BANNER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: Variable.wWdith - 24,
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  badge: { position: 'absolute', right: -2, bottom: -2, width: 16, height: 16, borderRadius: 8 },
  texts: { flex: 1, marginHorizontal: 10, gap: 3 },
  title: { fontSize: Variable.font15, fontWeight: 'bold', color: Variable.black_five },
  line: { fontSize: Variable.font12, color: Variable.basalt_grey },
  button: { height: 26, paddingHorizontal: 12, borderRadius: 13 },
  paleButton: { backgroundColor: '#FFF0E6' },
  buttonText: { fontSize: Variable.font12 },
  paleText: { color: Variable.light_oragge },
});
