/*
 * Loads one summary and hands it to the sections that need it, stacked in a scroll view that can
 * be pulled to refresh. The sections get the page as `parent`, through which they can use `enter`
 * or `follow` to track a tap and navigate. Scrolling is passed straight to the title bar through a
 * ref, so it needs no state on the page.
 */
import { createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { Page } from '@/core/Page';
import type { RouteName } from '@/core/routes';
import { LoginState } from '@/core/stores/LoginState';
import type { Opening, Params } from '@/core/types';
import { tellUserType } from '@/core/userType';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import type { PersonalHomeSummary } from './records';
import { InvitePage, WeekShareBanner } from './sections/banners';
import { MoreServer, MyServer, MyStudy } from './sections/grids';
import { HEADER_HEIGHT, PersonalHeader, SCROLL_TOP, SKY } from './sections/PersonalHeader';
import { PersonalSkeleton } from './sections/PersonalSkeleton';
import { PersonalTitleBar } from './sections/PersonalTitleBar';
import { TopContentNew } from './sections/TopContentNew';

/** The tab "我的": who the user is and the ways to all that is theirs. */
export class PersonalHome extends Page<Params, Partial<PersonalHomeSummary> | undefined> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  /**
   * Null until the bar is mounted, hence the optional call in `onScroll`.
   */
  private titleBar = createRef<PersonalTitleBar>();

  override loadRemoteData() {
    return {
      req: this.query<Partial<PersonalHomeSummary>>('/newpersonal/home'),
      // Runs on the loaded data and passes the account's type on; without `user_info` it passes
      // undefined.
      callback: () => tellUserType(this.data?.user_info?.vip_type),
    };
  }

  /** Leads on from a control that needs an account; `button` is what the analytics call it. */
  enter<Screen extends RouteName>(button: string | undefined, ...target: Opening<Screen>): void {
    // A visitor gets the login instead: the tap is neither tracked nor remembered here, so the
    // target is not opened afterwards by this method.
    if (LoginState.getVisitorState()) this.showLogin();
    else this.follow(button, ...target);
  }

  /** The same for controls that serve visitors as well. */
  follow<Screen extends RouteName>(button: string | undefined, ...target: Opening<Screen>): void {
    // Without a name the tap is not tracked, but still leads on.
    if (button) this.trackButton(button);
    this.naviTo(...target);
  }

  /**
   * One event serves all buttons, which are told apart by `my_button_name` alone.
   */
  trackButton(button: string): void {
    Analytics.track('click_my_related_button', { my_button_name: button });
  }

  /**
   * Hands the scroll view's `done` on to the reload, as nothing else here tells it that the
   * refresh has ended.
   */
  private onPullRefresh = (done: () => void) => this.refreshNoLoading({}, done);

  override renderLoading() {
    return <PersonalSkeleton />;
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // The sections receive an empty object rather than undefined, so they must cope with absent
    // fields but not with an absent summary.
    const summary = this.data ?? {};
    // The order sets the layers: the sky lies behind, the scrolling content over it, and the title
    // bar comes last so that it is drawn above both where they overlap.
    return (
      <View style={styles.page}>
        <View style={styles.sky} />
        <View style={styles.scroll}>
          <PullRefreshScrollView
            contentContainerStyle={styles.content}
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={(event) => this.titleBar.current?.follow(event)}
            onRefresh={this.onPullRefresh}
          >
            <PersonalHeader parent={this} summary={summary} />
            <TopContentNew parent={this} summary={summary} />
            <InvitePage parent={this} summary={summary} />
            <WeekShareBanner parent={this} />
            <MyStudy title="我的学习" parent={this} />
            <MyServer title="我的服务" parent={this} summary={summary} />
            <MoreServer title="教育者服务" parent={this} />
            <Text style={styles.slogan}>—— 父母进步一小步 孩子成长一大步 ——</Text>
          </PullRefreshScrollView>
        </View>
        <PersonalTitleBar ref={this.titleBar} parent={this} />
      </View>
    );
  }
}

/**
 * The sky is positioned absolutely and takes up no room, so the scroll view's own top margin,
 * `SCROLL_TOP`, decides where the content starts.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  sky: { position: 'absolute', left: 0, right: 0, height: HEADER_HEIGHT, backgroundColor: SKY },
  scroll: { flex: 1, marginTop: SCROLL_TOP },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    paddingBottom: 60,
    backgroundColor: Variable.background_new,
  },
  slogan: { marginTop: 24, fontSize: Variable.font11, color: 'rgba(0,0,0,0.15)' },
});
