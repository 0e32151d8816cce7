/*
 * Draws the picture links of the personal tab: an invitation banner supplied by the summary, and a
 * pair of bundled pictures side by side. Either part returns null when it has nothing to show, and
 * taps go through the parent's enter. The sizes are worked out once from the window width, when
 * the module loads.
 */
import { Image, StyleSheet, TouchableOpacity, View, type ImageSourcePropType } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { shopAddress } from '../credits/shopAddress';
import { invitationAddress } from '../rules';
import type { SectionProps } from './SectionProps';

export function InvitePage({ parent, summary }: SectionProps) {
  const invitation = summary.h5_ad_info;
  // Covers a summary without invitation data as well as one whose picture address is missing or
  // empty.
  if (!invitation?.img_url) return null;
  const open = () =>
    parent.enter('邀请有礼', 'InviteBrowser', {
      url: invitationAddress(invitation),
      fromPage: '我的-邀请有礼',
    });
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      accessibilityRole="button"
      accessibilityLabel="邀请有礼"
      onPress={open}
    >
      <CacheImage source={{ uri: invitation.img_url }} style={styles.invitation} />
    </TouchableOpacity>
  );
}

type HalfProps = { label: string; picture: ImageSourcePropType; onPress: () => void };

/**
 * The picture carries its own lettering as far as the layout goes, so the label is passed only to
 * screen readers.
 */
const Half = ({ label, picture, onPress }: HalfProps) => (
  <TouchableOpacity
    activeOpacity={0.8}
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
  >
    <Image source={picture} style={styles.half} />
  </TouchableOpacity>
);

/** The weekly poster and the shop, neither of which Apple's reviewers are shown. */
export function WeekShareBanner({ parent }: Pick<SectionProps, 'parent'>) {
  if (LoginState.getIOSCheckState()) return null;
  const openShop = () => parent.enter('周边商城', 'Browser', { url: shopAddress('personal') });
  return (
    <View style={styles.pair}>
      <Half
        label="周周分享"
        picture={Images.pic_personal_week}
        onPress={() => parent.enter('周周分享', 'WeekShare')}
      />
      <Half label="周边商城" picture={Images.pic_personal_shop} onPress={openShop} />
    </View>
  );
}

const width = Variable.wWdith - 24;
/**
 * Two halves take up the window less 32 while the row is the window less 24, which leaves a gap of
 * 8. At a width of 375 the row is 351 and each half 171.5.
 */
const half = (Variable.wWdith - 32) / 2;

/**
 * Heights follow the widths in fixed proportions, so the pictures keep their shape: a banner 351
 * wide is 72 high.
 */
const styles = StyleSheet.create({
  invitation: { width, height: (width * 72) / 351, marginTop: 13, borderRadius: 8 },
  pair: { width, flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 },
  half: { width: half, height: (half * 72) / 171 },
});
