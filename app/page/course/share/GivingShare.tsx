/*
 * Shows the card of a gift course together with a share sheet. Opening the popup asks the service
 * for the gift; once it is there, the card is drawn and the sheet raised over it. The sheet calls
 * shareData for the chosen channel and shareCallback with the outcome, which closes the popup. The
 * card itself is drawn by plain functions below the class, which need nothing but the gift.
 */
import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { SHARE_TARGET, type ShareResult, type ShareTargetID } from '@/common/share/Share';
import { ShareModal } from '@/common/share/ShareModal';
import { describeCourse } from '@/common/util/courseEntry';
import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Popup } from '@/common/widgets/popups/Popup';
import { GA } from '@/core/GA';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { GiftShareInfo } from '../records';
import type { SectionProps } from '../sections/SectionProps';

/** By the giver's role. Others have none. */
const badges: Record<number, keyof typeof Images> = {
  1: 'sns_office',
  2: 'sns_professor',
  3: 'sns_vip',
};

/** The card of a gift course: a new user who gets it learns for free, and so does the giver. */
export class GivingShare extends Popup<SectionProps> {
  /**
   * Empty until the first good answer, and kept for later openings. The card is drawn only when it
   * is set.
   */
  private gift?: GiftShareInfo;
  private shareModal = createRef<ShareModal>();

  override selfProps() {
    return { ...super.selfProps(), position: 'top' as const, coverScreen: true };
  }

  /**
   * Runs at each opening and asks anew. A failed answer leaves an earlier gift in place; if there
   * is none, neither card nor sheet comes up.
   */
  override async onOpen(): Promise<void> {
    const { result, data } = await this.query<GiftShareInfo>('/newshare/coursegift', {
      course_id: this.courseID,
    });
    if (result.error === 0 && data) this.gift = data;
    // The gift is an ordinary field and not React state, so the card appears only through this
    // refresh.
    this._refresh();
    if (this.gift) this.shareModal.current?.raise();
  }

  private get courseID() {
    return this.props.parent.data.info.course_id;
  }

  /**
   * The gift can be taken for granted here, since the sheet is raised only after it has been
   * stored. Every target other than the chat is counted under the second event name.
   */
  private shareData = (target: ShareTargetID) => {
    const { info } = this.gift!;
    const isChat = target === SHARE_TARGET.WEIXIN;
    GA.event(
      GA.CATE_GIFT,
      isChat ? 'ClickSendingtoFriends' : 'ClickSendingtoFriendsgap',
      `${this.courseID}_${this.props.parent.data.video.name}`,
    );
    // The link, title and picture come from the gift's answer, while the success report names the
    // course by the id of the page's own record.
    return {
      type: 'news' as const,
      title: `5分钟get一个育儿技巧，好友赠你成长课《${info.name}》`,
      description: '和Venlora一起，让孩子更好更强大',
      thumbImage: info.thumb,
      webpageUrl: info.url,
      action: 'GiftCourseShareSuccess',
      extra: {
        url: '/newshare/course',
        param: { action: 'success', course_id: this.courseID },
      },
    };
  };

  /**
   * The popup closes whatever the outcome. Only a failure leaves a message behind, which is the
   * text that came with the result.
   */
  private shareCallback = ({ errCode, msg }: ShareResult) => {
    this.hide();
    if (errCode !== 0) this.showMsg(msg);
  };

  override renderBody() {
    return (
      <View style={styles.page}>
        {this.gift && renderCard(this.gift)}
        <ShareModal
          ref={this.shareModal}
          parent={this}
          shareData={this.shareData}
          shareCallback={this.shareCallback}
        />
      </View>
    );
  }
}

/**
 * Strictly wider than 360: a window of exactly 360 gets the smaller portrait and a greeting
 * without the forced line break.
 */
const isWide = Variable.wWdith > 360;

const renderCard = (gift: GiftShareInfo) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scroll}>
    <View style={styles.card}>
      {renderGiver(gift)}
      {renderCourse(gift)}
    </View>
    <Text style={styles.promise}>新用户领取并注册成功后你将免费获得此课程</Text>
  </ScrollView>
);

/**
 * A role that is not in the table gives undefined, and the avatar stays without a badge. The badge
 * is placed from the row's corner: starting at 30 and 25 wide, it reaches 5 beyond the avatar's
 * 50.
 */
const renderGiver = ({ user_info: { avatar, role } }: GiftShareInfo) => {
  const badge = badges[role];
  return (
    <View style={styles.giver}>
      <Avatar uri={avatar} style={styles.avatar} />
      {badge && <Image source={Images[badge]} style={styles.badge} />}
      <Text style={styles.greeting}>
        Hi,送你一节成长课，5分钟get一个育儿技巧，{isWide && '\n'}手快有手慢无哦~
      </Text>
    </View>
  );
};

/**
 * The portrait is positioned against the box and not the text, so the text has to keep clear by
 * its right margin. On a wide window the box's padding of 12 and the margin of 146 free 158 for a
 * portrait of 151; on a narrow one 12 + 100 = 112 are free for 105. The minimum height of the text
 * does the same for the course's row above: 190 + 12 exceeds the portrait's 194, and 150 + 12
 * exceeds 135.
 */
const renderCourse = ({ info }: GiftShareInfo) => (
  <View style={styles.box}>
    <View style={styles.course}>
      <CacheImage source={{ uri: info.thumb }} resizeMode="stretch" style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2}>
          {info.name}
        </Text>
        <Text style={styles.line}>{describeCourse(info)}</Text>
      </View>
    </View>
    <View style={styles.about}>
      <Text style={styles.expert}>Orlesk</Text>
      <Text style={styles.title} numberOfLines={1}>
        家庭教育专家
      </Text>
      <View style={styles.years}>
        <Text style={styles.figure}>15</Text>
        <Text style={styles.growth}>{'年陪伴\n30000个家庭成长'}</Text>
      </View>
      <Image source={Images.course_share_logo} resizeMode="contain" style={styles.logo} />
    </View>
    <Image source={Images.pic_gift_expert} style={styles.portrait} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  scroll: { paddingTop: 85, paddingBottom: 145, paddingHorizontal: 10 },
  card: { padding: 12, borderRadius: 5, backgroundColor: Variable.clear_blue_two },
  giver: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  badge: { position: 'absolute', left: 30, top: 28, width: 25, height: 25 },
  greeting: {
    flex: 1,
    marginLeft: 12,
    fontSize: Variable.font13,
    lineHeight: 20,
    color: Variable.white,
  },
  box: {
    overflow: 'hidden',
    padding: 12,
    borderRadius: 5,
    backgroundColor: Variable.white_three,
  },
  course: { flexDirection: 'row' },
  picture: { width: 143, height: 87, borderRadius: 3 },
  texts: { flex: 1, marginLeft: 10 },
  name: {
    fontSize: Variable.font15,
    lineHeight: 21,
    fontWeight: '600',
    color: Variable.black_five,
  },
  line: { marginTop: 6, fontSize: Variable.font12, lineHeight: 18, color: Variable.basalt_grey },
  about: { minHeight: isWide ? 190 : 150, marginRight: isWide ? 146 : 100, paddingTop: 20 },
  expert: { fontSize: Variable.font18, fontWeight: '600', color: Variable.black_five },
  title: { marginTop: 4, fontSize: Variable.font12, color: Variable.dark_grey },
  years: { flexDirection: 'row', alignItems: 'center', marginTop: 16 },
  figure: { fontSize: Variable.font40, fontWeight: 'bold', color: Variable.light_oragge },
  growth: {
    marginLeft: 6,
    fontSize: Variable.font12,
    lineHeight: 18,
    color: Variable.black_five,
  },
  logo: { width: 100, height: 27, marginTop: 16 },
  portrait: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: isWide ? 151 : 105,
    height: isWide ? 194 : 135,
  },
  promise: {
    marginTop: 14,
    fontSize: Variable.font13,
    textAlign: 'center',
    color: Variable.dark_grey,
  },
});
