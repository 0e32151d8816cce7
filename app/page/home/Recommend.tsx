import { LinearGradient } from 'expo-linear-gradient';
import { createRef, memo, useDeferredValue, type ComponentType } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { Fence } from '@/common/widgets/parts/Fence';
import { offersSharing, withWebToken } from '@/core/schemeLink';
import { AgeGroup } from '@/core/stores/AgeGroup';
import { Common } from '@/core/stores/Common';
import { LoginState } from '@/core/stores/LoginState';
import { LoginToken } from '@/core/stores/LoginToken';
import { NewCoupon } from '@/core/stores/NewCoupon';
import { VipExpire } from '@/core/stores/VipExpire';
import { MembershipLevel } from '@/core/types';
import { tellUserType } from '@/core/userType';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { emit } from '@/platform/events';
import { Storage } from '@/platform/storage';

import { CouponListener } from './popups/CouponListener';
import { CourseGiftListener } from './popups/CourseGiftListener';
import type { HomeBannerEntry, HomeFeed, RequiredCourseGift } from './records';
import {
  lastWatchedAfter,
  remindersDue,
  sectionOrder,
  type Reminder,
  type SectionName,
} from './rules';
import { FeedSkeleton } from './sections/FeedSkeleton';
import { HomeAdBar } from './sections/HomeAdBar';
import { HomeBanner } from './sections/HomeBanner';
import { HomeCate } from './sections/HomeCate';
import { HomeCourseBag } from './sections/HomeCourseBag';
import { HomeDay } from './sections/HomeDay';
import { HomeFaceLive } from './sections/HomeFaceLive';
import { HomeFreeCourse } from './sections/HomeFreeCourse';
import { HomeGift } from './sections/HomeGift';
import { HomeHotCourse } from './sections/HomeHotCourse';
import { HomeLive } from './sections/HomeLive';
import { HomeParentGroup } from './sections/HomeParentGroup';
import { HomePlay } from './sections/HomePlay';
import { HomeRaise } from './sections/HomeRaise';
import { HomeSpecialCourse } from './sections/HomeSpecialCourse';
import { HomeVipRenew } from './sections/HomeVipRenew';
import { ParentingTips } from './sections/ParentingTips';
import type { SectionProps } from './sections/SectionProps';
import { StartUpPage } from './StartUpPage';

const sections: Record<SectionName, ComponentType<SectionProps>> = {
  HomeBanner,
  HomeCate,
  HomeGift,
  HomeVipRenew,
  HomeLive,
  HomeDay,
  HomeHotCourse,
  HomeCourseBag: (props) => <HomeCourseBag {...props} />, // its props are wider: the course home has it too
  HomeAdBar,
  HomeFreeCourse,
  HomeSpecialCourse,
  HomeFaceLive,
  HomeRaise,
  ParentingTips,
  HomeParentGroup,
};

type DrawnSectionProps = SectionProps & { name: SectionName };

/** A section is drawn again with a new feed, not whenever the page around it is. */
const DrawnSection = memo(({ name, ...props }: DrawnSectionProps) => {
  const Section = sections[name];
  return <Fence record={props.feed}>{() => <Section {...props} />}</Fence>;
});

/** One and the same, so that redraws while the feed is awaited cost nothing. */
const skeleton = <FeedSkeleton />;

/** They fill the screen: the others are drawn when the user sees these. */
const FIRST_SECTIONS = 4;

type SectionsProps = SectionProps & { names: SectionName[] };

function Sections({ names, newPeopleGift, ...props }: SectionsProps) {
  const count = useDeferredValue(names.length, FIRST_SECTIONS);
  return names
    .slice(0, count)
    .map((name) => (
      <DrawnSection
        key={name}
        name={name}
        newPeopleGift={name === 'HomeGift' ? newPeopleGift : undefined}
        {...props}
      />
    ));
}

type Props = {
  /** Hears of every load but that of the start. */
  onLoad?: () => void;
};

/** Home's first top tab: the feed that the service fills for this user and the children's age. */
export class Recommend extends StartUpPage<HomeFeed, Props> {
  /** How far the user has come in the campaign for new parents. */
  newPeopleGift: RequiredCourseGift | null = null;
  private play = createRef<HomePlay>();
  /** How far the feed was scrolled at the last scroll event. */
  private oldY = 0;
  private hasStarted = false;
  /** The feed that the bell has heard of: later the user may have opened the messages. */
  private toldFeed?: HomeFeed;

  override loadRemoteData() {
    this.props.onLoad?.();
    const isStart = !this.hasStarted;
    this.hasStarted = true;
    const req = this.askFeed().then((reply) => {
      const isSecond = isStart && this.__loaded;
      return isSecond ? { result: this.result, data: this.data } : reply;
    });
    return { req, need: true };
  }

  private askFeed = async () => {
    const reply = await this.query<HomeFeed>('/home/v2/home?methodGet=get', {
      age_group: AgeGroup.getAgeGroupID(),
    });
    // What a feed shows depends on its user: without one it is none.
    return reply.data?.user_info ? reply : { ...reply, data: undefined };
  };

  override initJuguangAndSensors(): void {
    super.initJuguangAndSensors();
    void this.query('/course/v1/ccate'); // the answer isn't needed here
    void this.loadAtStart();
    void this.requiredCourse();
    if (LoginState.getVisitorState()) void this._getIOSCheckState();
  }

  /** The start asks for the feed beside the page's own load: whichever answers first is shown, alone. */
  private async loadAtStart() {
    const { result, data } = await this.askFeed();
    if (this.__loaded || result?.error !== 0 || !data) return;
    this.__loading = false;
    this.result = result;
    this.data = data;
    this._refresh();
  }

  async requiredCourse(): Promise<void> {
    const { result, data } = await this.query<RequiredCourseGift>('/course/v1/required_course', {
      id: this.param.id,
    });
    if (result?.error !== 0 || !data?.status) return;
    this.newPeopleGift = data;
    this._refresh();
  }

  override renderLoading() {
    return skeleton;
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const feed = this.data;
    return (
      <View style={styles.page}>
        <PullRefreshScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={this.onScroll}
          onRefresh={this.onPullRefresh}
        >
          <View style={styles.strip} />
          <LinearGradient
            colors={[Variable.white, Variable.background_new]}
            style={styles.transition}
          />
          <Sections
            names={sectionOrder(feed.user_info)}
            parent={this}
            feed={feed}
            newPeopleGift={this.newPeopleGift}
          />
          <View style={styles.end} />
          <CouponListener parent={this} />
          <CourseGiftListener parent={this} />
        </PullRefreshScrollView>
        <HomePlay ref={this.play} parent={this} feed={feed} />
      </View>
    );
  }

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    const lastWatched = lastWatchedAfter(this.oldY, y);
    if (lastWatched === 'shown') this.play.current?._showTipView();
    if (lastWatched === 'hidden') this.play.current?._hiddenTipView();
    this.oldY = y;
  };

  private onPullRefresh = (done: () => void) => this.refreshNoLoading({}, done);

  handleClickItem = ({ id, action }: HomeBannerEntry): void =>
    this.naviByScheme(withWebToken(action, LoginToken.getWebUS()), {
      showShare: offersSharing(action),
      shareID: id,
      fromPage: '首页banner',
    });

  override componentDidUpdate(): void {
    // After a failed load the feed is an old one, and after a sign-out it is somebody else's.
    const isSignedOut = !LoginToken.getToken() && !LoginState.getVisitorState();
    if (isSignedOut || this.result.error !== 0 || !this.data?.user_info) return;
    this.takeUser();
    this.remind();
  }

  /** Hands on what the feed tells about the user. */
  private takeUser() {
    const { user_nick, has_msg, wap_us, vip } = this.data.user_info;
    Storage.saveOrUpdate('user_nick', user_nick).catch(() => undefined);
    tellUserType(vip);
    if (LoginState.getVisitorState()) return;
    if (this.data !== this.toldFeed) emit('HOMETIPS', has_msg);
    this.toldFeed = this.data;
    if (wap_us && wap_us !== LoginToken.getWebUS()) LoginToken.updateWebUS(wap_us);
    if (this.newPeopleGift) {
      const isReceived = this.newPeopleGift.status.status !== 0;
      Analytics.track('view_learning_bag', { is_get_learning_bag: isReceived ? '领取' : '未领取' });
    }
  }

  /** Raises the pop-ups that are due. They open while this runs, and must not redraw the feed. */
  private remind() {
    const isInCamp = this.data.user_info.vip === MembershipLevel.camp;
    if (isInCamp && !Common.get('naviExpert')) Common.record('naviExpert', true);
    const due = remindersDue(this.data, {
      coupon: Common.get('coupon'),
      hadCouponToday: !Common.isShow(),
      course: Common.get('course'),
      hadExpiry: VipExpire.showed,
    });
    due.forEach((reminder) => this.raise[reminder](this.data));
  }

  private raise: Record<Reminder, (feed: HomeFeed) => void> = {
    activity: ({ window }) => this.showActivity(window!),
    coupon: ({ coupon_window }) => {
      Common.record('coupon', coupon_window!);
      this.showCoupon();
    },
    newCoupon: ({ coupon_window }) => {
      Common.record('coupon', coupon_window!);
      NewCoupon.record('coupon', coupon_window!);
      Common.update();
      this.showNewCoupon();
    },
    course: () => this.showCourse(),
    vipExpire: ({ user_info }) => this.showVipExpire(user_info.vip_exp_rem!),
    vipRenewed: () => VipExpire.update(false),
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Variable.background_new },
  strip: { height: 6, backgroundColor: Variable.white },
  /** From the white of the bars above to the page's own ground. */
  transition: { position: 'absolute', top: 6, left: 0, right: 0, height: 160 },
  end: { height: 30 },
});
