import { createRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Empty } from '@/common/widgets/parts/Empty';
import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import { Variable } from '@/design/Variable';
import { LiveHome } from '@/page/live/LiveHome';
import { Analytics } from '@/platform/analytics';
import { isIOS } from '@/platform/system';

import { ClassSidebar } from './member/ClassSidebar';
import { CourseHeader } from './member/CourseHeader';
import { LegacyPage } from './member/LegacyPage';
import { MemberCourseList } from './member/MemberCourseList';
import { MyTabBar } from './member/MyTabBar';
import type { MemberClassify } from './member/records';
import { BANNER_HEIGHT, choose, sidebarOf, type SideClass } from './member/rules';

type Params = {
  /** With the lectures as a second tab. What belongs to neither member tab gives none. */
  vip?: boolean | string;
  /** The lists may slide the catalogue over what stands above it, … */
  hideTip?: boolean | string;
  /** … and up as well as down. */
  alone?: boolean;
};

type Props = Params & {
  /** How far up it slides; without it by the banner of a member tab. */
  hideHei?: number;
  /** The web page with the lectures of the year, without a query. */
  schedule?: string;
};

/** What stands beside a list. */
type Side = { scrollToTop(): void } | null;

/**
 * The course packs for members by class: a screen of its own, and the page of both member tabs. There it
 * slides over the tab's head while the parent reads on: each list tells by its `follow` where it was left.
 */
export class CourseBag extends LegacyPage<Params, MemberClassify, Props> {
  static override navigationOptions = LegacyPage.SubNaviHeader('课程');

  /** The top margin by which the catalogue lies over its host's head. */
  securetyTipViewY = new Animated.Value(0);
  /** It has slid up. */
  showRadius = false;
  private slidBy = 0;
  private sidebar = createRef<ClassSidebar>();
  private lectures = createRef<LiveHome>();
  private courseListRef = createRef<MemberCourseList>();
  /** The classes as the sidebar shows them. */
  private newData: SideClass[] = [];

  override loadRemoteData() {
    return {
      req: this.query<MemberClassify>('/course/v2/memberClassify?methodGet=get'),
      callback: () => {
        this.newData = sidebarOf(this.data?.list ?? []);
      },
    };
  }

  /** The host's head may change its height while the catalogue lies over it. */
  override componentDidUpdate() {
    if (this.showRadius && this.slidBy !== this.hideHei) this._hiddenTipView();
  }

  private get hideHei() {
    return this.props.hideHei || BANNER_HEIGHT;
  }

  get hideTip(): boolean {
    return String(this.param.hideTip) === 'true';
  }

  private get sourcePage() {
    if (this.param.vip === true) return '专栏列表页-高级';
    return this.param.vip === false ? '专栏列表页-课程' : '专栏列表页';
  }

  private followPacks = (offset: number) => this._setHide(offset >= 1, this.sidebar.current);
  private followLectures = (offset: number) => this._setHide(offset >= 1, this.lectures.current);

  /** Covers the tab's head while the parent reads on, and shows it again at the top of the list. */
  _setHide(isHidden: boolean, side: Side): void {
    if (!this.hideTip) return;
    if (!isHidden) this._showTipView(side);
    else if (!this.showRadius) this._hiddenTipView();
  }

  /** Slides the catalogue up. */
  _hiddenTipView(): void {
    if (!this.param.alone) return;
    this.slidBy = this.hideHei;
    this.slide(true, { toValue: -this.slidBy, bounciness: 8 });
  }

  /** Slides it down. What stands beside the list goes to its top as well. */
  _showTipView(side: Side): void {
    side?.scrollToTop();
    this.slide(false, { toValue: 0, speed: 12 });
  }

  private slide(isUp: boolean, spring: { toValue: number; bounciness?: number; speed?: number }) {
    Animated.spring(this.securetyTipViewY, { ...spring, useNativeDriver: false }).start();
    if (this.showRadius === isUp) return;
    this.showRadius = isUp;
    this._refresh();
  }

  /** A class was tapped: it opens, and the list goes to its first packs. */
  _parentShowOrHide = (category: SideClass): void => {
    this._hiddenTipView();
    if (!category.hide) return;
    const [first] = category.child;
    this.select(category.id, first?.ids, (ids) => ids === first?.ids);
  };

  /** A class within another one was tapped. */
  _childShowOrHide = (category: SideClass, { ids, name }: SideClass['child'][number]): void => {
    Analytics.track('click_member_course_tab_name', {
      member_course_list_level_name: `${category.name}-${name}`,
      course_classify_source_location: this.param.vip ? '家庭教育陪跑营tab页面' : '课程会员tab页面',
    });
    this._hiddenTipView();
    this.select(category.id, ids, (place) => place === ids);
  };

  private select(mainID: number, section: number | undefined, isChosen: (ids: number) => boolean) {
    this.newData = choose(this.newData, mainID, ({ ids }) => isChosen(ids));
    if (section !== undefined) this.courseListRef.current?.jumpTo(section);
    this._refresh();
  }

  /** The list has come to another section, which the sidebar shows from now on. */
  _childShowOrHide1 = (name: string, mainID: number): void => {
    this.newData = choose(this.newData, mainID, (child) => child.name === name);
    this._refresh();
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <Animated.View style={[styles.page, { marginTop: this.securetyTipViewY }]}>
        {this.param.vip ? (
          <SwipeTabs
            tabs={[
              { name: '育儿课程', page: this._vipCourseView() },
              {
                name: '直播讲座',
                page: (
                  <LiveHome
                    ref={this.lectures}
                    parent={this}
                    hideTitle
                    follow={this.followLectures}
                  />
                ),
              },
            ]}
            isStill={isIOS}
            isInner
            renderTabBar={(bar) => (
              <MyTabBar
                parent={this}
                isSquare={this.showRadius}
                schedule={this.props.schedule}
                {...bar}
              />
            )}
          />
        ) : (
          <>
            <CourseHeader parent={this} isSquare={this.showRadius} />
            {this._vipCourseView()}
          </>
        )}
      </Animated.View>
    );
  }

  /** The classes beside their packs. */
  _vipCourseView() {
    if (!this.newData.length) return <Empty desc="暂无课程" />;
    return (
      <View style={styles.catalogue}>
        <ClassSidebar
          ref={this.sidebar}
          classes={this.newData}
          onPressClass={this._parentShowOrHide}
          onPressChild={this._childShowOrHide}
        />
        <View style={styles.packs}>
          <MemberCourseList
            ref={this.courseListRef}
            parent={this}
            fromPage={this.sourcePage}
            isShowTip={!this.showRadius}
            hideTip={this.hideTip}
            follow={this.followPacks}
            onSection={this._childShowOrHide1}
          />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  packs: { flex: 1, overflow: 'hidden' },
  catalogue: { flex: 1, flexDirection: 'row', backgroundColor: Variable.white },
});
