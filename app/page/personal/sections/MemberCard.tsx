/*
 * Draws the membership card, whose texts and icon come from the service. The membership level in
 * the same data picks the colours of the button and the names under which a press is passed on.
 * The whole card is one button and leads to the membership page through the page's `enter`.
 */
import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { MembershipLevel } from '@/core/types';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { SectionProps } from './SectionProps';

/**
 * Has a name of its own because it serves twice: for users without a membership and as the
 * fallback for levels that aren't in the table.
 */
const join = { button: '开通会员', fromPage: '我的-立即加入' };

/**
 * Typed with `undefined` so that a lookup must deal with a level that has no entry.
 */
const levels: Record<number, typeof join | undefined> = {
  [MembershipLevel.none]: join,
  [MembershipLevel.camp]: { button: '续费会员', fromPage: '我的-续费会员' },
  [MembershipLevel.course]: { button: '续费会员', fromPage: '我的-升级高级会员' },
};

/** Invites to a membership, or to prolong it. */
export function MemberCard({ parent, summary }: SectionProps) {
  // Without this part of the summary there is no card at all.
  const tips = summary.member_tips;
  if (!tips) return null;
  // This `button` is only the name given to `enter`; the text that the user reads is
  // `tips.button`.
  const { button, fromPage } = levels[tips.vip_type] ?? join;
  const isMember = tips.vip_type !== MembershipLevel.none;
  return (
    <TouchableOpacity
      style={styles.place}
      activeOpacity={0.9}
      accessibilityRole="button"
      accessibilityLabel={tips.button}
      onPress={() => parent.enter(button, 'VipHome', { showCourseVip1: true, fromPage })}
    >
      <ImageBackground source={Images.pic_personal_member} style={styles.card}>
        <CacheImage source={{ uri: tips.avatar_icon }} style={styles.icon} hideBackground />
        <View style={styles.texts}>
          <Text style={styles.title} numberOfLines={1}>
            {tips.title}
          </Text>
          <Text style={styles.line} numberOfLines={1}>
            {tips.title_sub}
          </Text>
        </View>
        <View style={[styles.button, isMember && styles.memberButton]}>
          <Text style={[styles.buttonText, isMember && styles.memberText]}>{tips.button}</Text>
        </View>
      </ImageBackground>
    </TouchableOpacity>
  );
}

/**
 * The automatic margin pushes the card to the lower end of its parent when there is room to spare.
 * Its width leaves 12 on either side when centred: 351 on a screen of 375.
 */
const styles = StyleSheet.create({
  place: { marginTop: 'auto', borderRadius: 10, overflow: 'hidden' },
  card: {
    width: Variable.wWdith - 24,
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
  },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, marginHorizontal: 10 },
  title: { fontSize: Variable.font15, fontWeight: '600', color: Colour.gold },
  line: { marginTop: 3, fontSize: Variable.font11, color: 'rgba(255,255,255,0.75)' },
  button: {
    paddingVertical: 7,
    paddingHorizontal: 14,
    borderRadius: 15,
    backgroundColor: Colour.gold,
  },
  memberButton: { backgroundColor: '#7364BD' },
  buttonText: { fontSize: Variable.font12, fontWeight: '600', color: Variable.black_five },
  memberText: { color: Colour.gold },
});
