/*
 * Presents the experts' service to members as one long scroll of texts, pictures and three
 * swipers, with a fixed footer below. The member's record is loaded for the footer, whose two
 * buttons call back into the page: one fetches the share data and opens the poster, the other
 * opens the group dialog. Both popups sit outside the scroll view and are reached through refs.
 */
import { createRef } from 'react';
import { Image, ImageBackground, ScrollView, StyleSheet, Text, View } from 'react-native';

import { SERVICE_WECHAT } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import type { BlueShareInfo } from '@/page/referral/records';
import { Images } from '@/res/images';

import { AddGroupModal } from './promotion/AddGroupModal';
import { ExpertServiceFooter } from './promotion/ExpertServiceFooter';
import { ExpertShare } from './promotion/ExpertShare';
import { VipSwipe } from './promotion/VipSwipe';
import type { MemberInfo } from './records';

type Param = {
  /** Of the members' assistant in WeChat. */
  wx_account?: string;
};

/**
 * Used under both headings of the page, so a change here shows in two places.
 */
const ABOUT =
  '「专家陪伴服务」是「Venlora」年卡会员的一项特权服务，Calverin教育专家团队将入驻【年卡会员专属社群】，陪伴你的成长，学习碰到问题，找教育专家聊聊，教育专家在线回复大家的提问。';

/** What the experts do for members, and how to get it. */
export class HomeExpert extends Page<Param, MemberInfo | null> {
  static override navigationOptions = Page.SubNaviHeader('专家陪伴');

  private poster = createRef<ExpertShare>();
  private group = createRef<AddGroupModal>();

  /**
   * The page also renders without this record: `renderPage` gives the footer an empty object in
   * its place.
   */
  override loadRemoteData() {
    return { req: this.query<MemberInfo>('/newpersonal/info') };
  }

  /**
   * The share data is fetched anew at each press, and the poster opens only when the reply has
   * error 0 and carries data. On any other reply this method does nothing more, so the page stays
   * as it was.
   */
  private onShare = async () => {
    const { result, data } = await this.query<BlueShareInfo>('/newshare/blue');
    if (result?.error === 0 && data) this.poster.current?.show(data);
  };

  /**
   * Needs no request, since the account is already passed to the dialog as a prop.
   */
  private onAddGroup = () => this.group.current?.show();

  /**
   * The account falls back to `SERVICE_WECHAT` through `||`, so an empty `wx_account` is replaced
   * as well as a missing one.
   */
  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {renderHeading('什么是 「专家陪伴服务」？')}
          <Text style={styles.text}>{ABOUT}</Text>
          <Image source={Images.home_expert_title1} style={styles.title} />
          <ImageBackground source={Images.home_expert_bg1} style={styles.ground}>
            <VipSwipe parent={this} data={GROUP} />
          </ImageBackground>
          <Image source={Images.home_expert_title2} style={styles.title} />
          <ImageBackground source={Images.home_expert_bg2} style={styles.ground}>
            <VipSwipe parent={this} data={TOPICS} />
          </ImageBackground>
          {renderHeading('如何享受 「专家陪伴服务」？')}
          <Text style={styles.text}>{ABOUT}</Text>
          <View style={styles.members}>
            {renderHeading('往期会员评价')}
            <Image source={Images.icon_point_down} style={styles.finger} />
          </View>
          <Image source={Images.home_expert_chat} style={styles.chat} />
          <VipSwipe parent={this} data={EXAMPLES} />
        </ScrollView>
        <ExpertServiceFooter
          parent={this}
          data={this.data ?? {}}
          onShare={this.onShare}
          onAddGroup={this.onAddGroup}
        />
        <ExpertShare ref={this.poster} parent={this} />
        <AddGroupModal
          ref={this.group}
          parent={this}
          account={this.param.wx_account || SERVICE_WECHAT}
        />
      </View>
    );
  }
}

/**
 * The highlight comes first and is positioned absolutely, so the text is painted over it.
 * `alignSelf: 'flex-start'` in `heading` shrinks the box to the text, and the bar, pinned to both
 * sides, gets just as wide.
 */
const renderHeading = (text: string) => (
  <View style={styles.heading}>
    <View style={styles.highlight} />
    <Text style={styles.headingText}>{text}</Text>
  </View>
);

/**
 * The three sets live at module level, so every render hands the swipers the same arrays instead
 * of new ones.
 */
const GROUP = [Images.home_expert_slide1, Images.home_expert_slide2, Images.home_expert_slide3];
const TOPICS = [Images.home_expert_slide4, Images.home_expert_slide5, Images.home_expert_slide6];
const EXAMPLES = [Images.home_expert_slide7, Images.home_expert_slide8, Images.home_expert_slide9];

/**
 * Read once when the module loads; the styles below are computed from it then and don't follow a
 * later change of width.
 */
const WIDTH = Variable.wWdith;

/**
 * `ground` keeps a 375 to 470 ratio: a WIDTH of 375 gives a height of 470, one of 750 gives 940.
 * `chat` is 40 narrower than WIDTH, which leaves 20 on each side when centred.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  /** The footer hides nothing. */
  content: { paddingBottom: 130 },
  heading: { alignSelf: 'flex-start', marginTop: 24, marginLeft: 20 },
  highlight: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 1,
    height: 9,
    borderRadius: 5,
    backgroundColor: '#FFE08A',
  },
  headingText: {
    fontSize: Variable.font18,
    lineHeight: 26,
    fontWeight: '600',
    color: Variable.black_five,
  },
  text: {
    marginTop: 12,
    marginHorizontal: 20,
    fontSize: Variable.font15,
    lineHeight: 26,
    color: Variable.dark_grey,
  },
  title: { width: 260, height: 40, marginTop: 28, marginBottom: 14, alignSelf: 'center' },
  ground: { width: WIDTH, height: (WIDTH * 470) / 375, justifyContent: 'center' },
  members: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  finger: { width: 24, height: 24 },
  chat: { width: WIDTH - 40, height: 286, marginVertical: 16, alignSelf: 'center' },
});
