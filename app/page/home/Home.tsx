import { createRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { PortraitOnFocus } from '@/common/widgets/media/PortraitOnFocus';
import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { Privacy } from '@/core/stores/Privacy';
import { Variable } from '@/design/Variable';
import { CourseVip } from '@/page/catalogue/member/CourseVip';
import { SeniorVip } from '@/page/catalogue/member/SeniorVip';
import { SpecialCourse } from '@/page/special/SpecialCourse';
import { Analytics } from '@/platform/analytics';
import { onAppState } from '@/platform/appLife';
import { emit } from '@/platform/events';

import { Recommend } from './Recommend';
import type { HomeFrame, HomeTab } from './records';
import { topTabs } from './rules';
import { HomeSearchHeader } from './sections/HomeSearchHeader';
import { HomeTabBar } from './sections/HomeTabBar';

type Params = {
  /** The place of the top tab to show first. */
  initialPage?: number | string;
  /** A new value builds all top tabs anew. */
  refreshSub?: string;
};

/** The first bottom tab: search, messages and the pages that the service names as top tabs. */
export class Home extends Page<Params, HomeFrame> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  private feed = createRef<Recommend>();
  /** The top tab that is shown. It outlives the screen, which a sign-in builds anew. */
  private static shownTab = 0;

  protected override willMount() {
    const hasSignedIn = LoginState.getLoginNaviRoute() && !LoginState.getVisitorState();
    if (this.param.initialPage || !hasSignedIn) Home.shownTab = Number(this.param.initialPage) || 0;
    super.willMount();
  }

  override _mergeParam(param: Partial<Params> = {}) {
    if (param.initialPage !== undefined) Home.shownTab = Number(param.initialPage) || 0;
    super._mergeParam(param);
  }

  override loadRemoteData() {
    // Nothing is asked for before the user has agreed to the privacy policy.
    return (
      Privacy.getChecked('loginChecked') && {
        req: this.query<HomeFrame>('/home/v2/frame?methodGet=get'),
      }
    );
  }

  /** The feed can be left while the names of the tabs are awaited. */
  override lock() {}

  /** What is news to Home mostly stands in the feed. One that is built anew loads by itself. */
  override renew(param: Partial<Params> = {}) {
    super.renew(param);
    if (!param.refreshSub) this.feed.current?.renew();
  }

  protected override didMount() {
    this.listen('AGREEPRIVACY', () => this.refresh());
    this.listen('MembershipBegan', this.welcomeMember);
    this.whenLeaving(
      onAppState((state) => {
        if (state === 'active') emit('LoginRefreshData', Math.random());
      }),
    );
  }

  /** What the tabs show is not for members: they are built anew when Home is shown again. */
  private welcomeMember = () => {
    this._mergeParam({ refreshSub: `member since ${Date.now()}` });
    this.noticePageRefresh('Home');
  };

  /** The feed doesn't wait for the names of the tabs: links and the way back after sign-in live in it. */
  override renderLoading() {
    return this.renderPage();
  }

  /** Nor does it go when they don't come: they are asked for again together with it. */
  override renderErr() {
    return this.renderPage();
  }

  private askMissingTabs = () => {
    if (this.result.error !== 0) this.refreshNoLoading();
  };

  override renderPage() {
    this.statusBarBlackWhite();
    if (!Privacy.getChecked('loginChecked')) return this.renderBeforeConsent();
    const tabs = topTabs(this.data?.navigation);
    return (
      <View style={styles.page}>
        <PortraitOnFocus />
        <HomeSearchHeader parent={this} />
        <SwipeTabs
          key={this.param.refreshSub}
          tabs={tabs.map((tab) => this.renderTab(tab))}
          initialPage={Home.shownTab}
          renderTabBar={(bar) => (
            <HomeTabBar parent={this} tabNames={this.__loading ? [] : tabs} {...bar} />
          )}
          onChangeTab={(index) => this.onChangeTab(index, tabs[index]!)}
        />
      </View>
    );
  }

  /** Who closed the question about the privacy policy gets it again with a tap. */
  private renderBeforeConsent() {
    return (
      <Pressable
        style={styles.blank}
        accessibilityRole="button"
        onPress={() => Event.trigger(Event.PRIVACY, true)}
      >
        <Text style={styles.invitation}>阅读并同意隐私政策后，即可开始使用</Text>
      </Pressable>
    );
  }

  private renderTab({ redirect }: HomeTab) {
    return {
      name: redirect,
      page: this.renderTabPage(redirect),
      // Links and notifications need the feed, whichever tab is shown first.
      isBuiltAtOnce: redirect === 'home',
    };
  }

  private renderTabPage(redirect: string) {
    switch (redirect) {
      case 'senior_vip':
        return <SeniorVip parent={this} refreshNum={this.state?.refreshNum ?? 0} />;
      case 'course_vip':
        return <CourseVip parent={this} />;
      case 'additional_pay':
        return <SpecialCourse parent={this} />;
      default:
        return <Recommend ref={this.feed} parent={this} onLoad={this.askMissingTabs} />;
    }
  }

  private onChangeTab(index: number, { name, redirect }: HomeTab) {
    Home.shownTab = index;
    Analytics.track('click_home_horizontal_subnavigation', { home_son_tab_name: name });
    if (redirect === 'additional_pay') {
      Analytics.track('view_special_course_list', {
        special_course_page_source: '首页横向导航-专项课tab',
      });
    }
    // The camp's own tabs begin with the first one again.
    if (name === '家庭教育陪跑营') emit('CourseNewTab');
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  blank: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  invitation: { fontSize: Variable.font14, color: Variable.light_oragge },
});
