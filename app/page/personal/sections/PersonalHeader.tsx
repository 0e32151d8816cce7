/*
 * Draws the top of the personal tab over a background picture: who the user is, three figures on
 * learning, and the membership card. All parts get the same page and summary as props; the page
 * does the navigating, the login and the tracking. The login state, read at each render, decides
 * between the sign-in prompt and the user's own data, and hides the figures from visitors. The
 * sizes exported near the end tie the header's height to the place where the scrolling starts.
 */
import { Image, ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { LoginState } from '@/core/stores/LoginState';
import { MembershipLevel } from '@/core/types';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { hasNotch, isAndroid } from '@/platform/system';
import { Images } from '@/res/images';

import { MemberCard } from './MemberCard';
import type { SectionProps } from './SectionProps';

/**
 * Levels without an entry, such as no membership, get no badge.
 */
const badges: Record<number, typeof Images.pic_member_camp | undefined> = {
  [MembershipLevel.camp]: Images.pic_member_camp,
  [MembershipLevel.course]: Images.pic_member_course,
};

/** The user, how much was learned lately, and the membership. */
export function PersonalHeader(props: SectionProps) {
  return (
    <ImageBackground
      source={Images.pic_personal_header}
      resizeMode="stretch"
      style={styles.header}
      imageStyle={styles.ground}
    >
      {LoginState.getVisitorState() ? <SignIn {...props} /> : <User {...props} />}
      <Study {...props} />
      <MemberCard {...props} />
    </ImageBackground>
  );
}

function SignIn({ parent }: SectionProps) {
  // The press is tracked before the login opens, so it counts even when the user then gives up.
  const signIn = () => {
    parent.trackButton('登录注册');
    parent.showLogin();
  };
  return (
    <TouchableOpacity
      style={styles.person}
      activeOpacity={0.8}
      accessibilityRole="button"
      accessibilityLabel="登录 / 注册"
      onPress={signIn}
    >
      <Image source={Images.default_avatar} style={styles.avatar} />
      <View style={styles.who}>
        <View style={styles.signIn}>
          <Text style={styles.signInText}>登录 / 注册</Text>
        </View>
        <Text style={styles.gift}>首次登录领取新人礼包</Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The avatar, the name and the link to complete the profile all open the same page. The medals
 * have a way of their own, which appears only from one medal up.
 */
function User({ parent, summary }: SectionProps) {
  // Parts of the summary may be missing: without `user_info` the name stays empty and the level
  // falls back to 0, and the row is still drawn.
  const { avatar, name, vip_type = 0 } = summary.user_info ?? {};
  const badge = badges[vip_type];
  const medals = summary.medal_num ?? 0;
  const openProfile = () => parent.naviTo('PersonalAndChildInfo');
  return (
    <View style={styles.person}>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="头像" onPress={openProfile}>
        <Avatar uri={avatar} style={styles.avatar} />
      </TouchableOpacity>
      <View style={styles.who}>
        <TouchableOpacity style={styles.line} accessibilityRole="button" onPress={openProfile}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          {badge && <Image source={badge} style={styles.badge} />}
        </TouchableOpacity>
        <View style={styles.below}>
          {medals > 0 && (
            <TouchableOpacity
              style={styles.medals}
              hitSlop={6}
              accessibilityRole="button"
              onPress={() => parent.naviTo('PersonalMedal')}
            >
              <Image source={Images.icon_medal} style={styles.medal} />
              <Text style={styles.medalText}>{medals}枚勋章</Text>
            </TouchableOpacity>
          )}
          <TouchableOpacity
            style={styles.complete}
            hitSlop={12}
            accessibilityRole="button"
            onPress={openProfile}
          >
            {Boolean(summary.report_tip) && <View style={styles.dot} />}
            <Text style={styles.completeText}>完善个人信息</Text>
            <IconFont name="RightArrow" size={12} color={Variable.dark_grey} />
          </TouchableOpacity>
        </View>
      </View>
    </View>
  );
}

/**
 * Three columns of equal width. For a visitor each figure is an asterisk without a unit, so that a
 * 0 isn't taken for a real result.
 */
function Study({ summary }: SectionProps) {
  // The defaults step in for missing values, so a signed-in user without `learn_info` sees 0 in
  // all three columns.
  const { today = 0, week = 0, week_count = 0 } = summary.learn_info ?? {};
  // The captions also serve as keys: they differ, while the unit 分钟 occurs twice and figures may
  // be equal.
  const figures = [
    [today, '分钟', '今日学习时长'],
    [week, '分钟', '本周学习时长'],
    [week_count, '节', '本周观看课数'],
  ] as const;
  const isVisitor = LoginState.getVisitorState();
  return (
    <View style={styles.study}>
      {figures.map(([figure, unit, caption]) => (
        <View key={caption} style={styles.column}>
          <Text style={styles.figure}>
            {isVisitor ? '*' : figure}
            {!isVisitor && <Text style={styles.unit}> {unit}</Text>}
          </Text>
          <Text style={styles.caption}>{caption}</Text>
        </View>
      ))}
    </View>
  );
}

/** The tab scrolls below the status bar and half of the title bar, which its spinner so leaves free. */
export const SCROLL_TOP = Variable.barHeight + 24;
/** The colour of the picture's upper edge. */
export const SKY = '#FFE0C4';

/**
 * Follows the proportions of a picture 1125 wide, 900 high on Android and phones with a notch and
 * 780 on others. A screen 375 wide gives 375 * 900 / 1125 = 300 or 375 * 780 / 1125 = 260. It is
 * worked out once, when the module loads.
 */
export const HEADER_HEIGHT = (Variable.wWdith * (isAndroid || hasNotch() ? 900 : 780)) / 1125;
/**
 * Grows with the screen's scale. The radius in `avatar` is half of it, which keeps the picture
 * round at any scale.
 */
const AVATAR = 60 * Variable.scaleW;

/**
 * `header` takes `SCROLL_TOP` off its height because the scrolling starts that much lower: with a
 * bar of 24, 300 - (24 + 24) = 252. It is a minimum, so taller content stretches the header, and
 * `ground` stretches the picture along with it. In `complete` the automatic left margin keeps the
 * profile link at the right edge, with or without medals beside it.
 */
const styles = StyleSheet.create({
  /** Small phones need more than the picture's height. */
  header: {
    width: Variable.wWdith,
    minHeight: HEADER_HEIGHT - SCROLL_TOP,
    alignItems: 'center',
    paddingTop: 32,
  },
  ground: { height: '100%' },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingHorizontal: 20,
  },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    borderWidth: 2,
    borderRadius: AVATAR / 2,
    borderColor: Variable.white,
  },
  who: { flex: 1, alignItems: 'flex-start', marginLeft: 12, gap: 6 },
  signIn: {
    paddingVertical: 7,
    paddingHorizontal: 18,
    borderRadius: 17,
    backgroundColor: Variable.light_oragge,
  },
  signInText: { fontSize: Variable.font15, fontWeight: '600', color: Variable.white },
  gift: { fontSize: Variable.font12, color: Variable.light_oragge },
  line: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  name: {
    flexShrink: 1,
    fontSize: Variable.font19,
    fontWeight: '600',
    color: Variable.black_five,
  },
  /** A long nickname has the line above for itself. */
  below: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  badge: { width: 24, height: 24, marginLeft: 4 },
  medals: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 3,
    paddingLeft: 5,
    paddingRight: 8,
    borderRadius: 11,
    backgroundColor: 'rgba(255,255,255,0.75)',
  },
  medal: { width: 16, height: 16, marginRight: 3 },
  medalText: { fontSize: Variable.font11, color: '#B2713F' },
  dot: { width: 6, height: 6, marginRight: 5, borderRadius: 3, backgroundColor: Colour.alert },
  complete: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  completeText: { marginRight: 2, fontSize: Variable.font12, color: Variable.dark_grey },
  study: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    marginTop: 22,
    marginBottom: 16,
    paddingHorizontal: 12,
  },
  column: { flex: 1, alignItems: 'center' },
  figure: { fontSize: Variable.font20, fontWeight: '600', color: Variable.black_five },
  unit: { fontSize: Variable.font11, fontWeight: '400' },
  caption: { marginTop: 4, fontSize: Variable.font12, color: Variable.dark_grey },
});
