/*
 * Loads one course and shows it as a scrolling page with three tabs, where `checked` decides which
 * tab is drawn. The scroll position drives the title bar, the floating copy of the tabs and the
 * loading of further notes. Popups stay mounted and are opened through refs. The course's
 * `button_status` splits the page in two: who has joined sees contacts, others see the offer with
 * its price bar. A reload sets the tab again from the page's parameters where they name one.
 */
import { createRef } from 'react';
import {
  Image,
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { SharePopup } from '@/common/share/SharePopup';
import { PortraitOnFocus } from '@/common/widgets/media/PortraitOnFocus';
import { FloatingTabs } from '@/common/widgets/tabs/FloatingTabs';
import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

import { StudyFeelings } from './feelings/StudyFeelings';
import { StudyFellNew } from './feelings/StudyFellNew';
import { ExamResultPopup } from './order/ExamResultPopup';
import { ButtonStatus } from './order/rules';
import { SpecialCouponTag, SpecialFooter } from './order/SpecialFooter';
import { StartDateModal } from './order/StartDateModal';
import { TeacherQrPopup } from './order/TeacherQrPopup';
import type { CourseClass, SpecialCourseRecord } from './records';
import { openingTab, scheduleClass, type SpecialTab } from './rules';
import { NoLessons, SpecialCateLog } from './schedule/SpecialCateLog';
import { SpecialContacts } from './sections/SpecialContacts';
import { SpecialHeader } from './sections/SpecialHeader';
import { SpecialIntro } from './sections/SpecialIntro';
import { SpecialStickyBar } from './sections/SpecialStickyBar';
import { SpecialTabs } from './sections/SpecialTabs';

type Param = {
  id: number | string;
  /** The class whose lessons are shown, when an order has led here. */
  class_id?: number | string;
  /** The tab that is shown after each load: see `SpecialTab`. */
  tab?: number | string;
  /** Where the course was opened, as the analytics name it. */
  fromPage?: string;
};

/**
 * The number of the tab with the learners' notes, as `checked` holds it.
 */
const FEELINGS = 3;
/** The next notes are asked for before the last ones are in view. */
const AHEAD = 200;

/** A course that is sold by classes: what it is about, its lessons, and what learners feel about it. */
export class SpecialDetail extends Page<Param, SpecialCourseRecord> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['id'];
  private checked: SpecialTab = 1;
  /**
   * Holds the notes outside the tab that draws them, so they outlast a change of tab. It is
   * replaced as a whole when another course comes in.
   */
  private feelings = new StudyFeelings(this);
  /** How far the page scrolls until the names of the tabs reach the title bar. */
  private titleHeight = Infinity;
  private scroll = createRef<ScrollView>();
  private titleBar = createRef<SpecialStickyBar>();
  private floatTabs = createRef<FloatingTabs>();
  private classes = createRef<StartDateModal>();
  private teacher = createRef<TeacherQrPopup>();
  private exam = createRef<ExamResultPopup>();
  private sharing = createRef<SharePopup>();

  /** A link may bring another course to the open page: nothing of the last one stays. */
  override _mergeParam(param: Partial<Param> = {}) {
    // Asked before the merge below, while `param` still describes the course that is open.
    const isOther = this.namesOther(param);
    if (isOther) {
      this.checked = 1;
      this.feelings = new StudyFeelings(this);
    }
    // The old optional values are blanked first and the new ones laid over them. From `{ id: 1,
    // class_id: 7, tab: 2 }`, a link with just `id: 5` ends with no class and no tab. For the same
    // course this is `false`, which spreads to nothing, so the old values stay.
    const ofCourse = isOther && { class_id: undefined, tab: undefined, fromPage: undefined };
    super._mergeParam({ ...ofCourse, ...param });
  }

  override loadRemoteData() {
    const { id } = this.param;
    const path = '/course_pack/v2/specialCourseDetail?methodGet=get';
    // The notes load beside the course and are not waited for. A reload of the page skips this
    // once they are there.
    if (!this.feelings.dataArray) void this.feelings.show();
    return {
      req: this.query<SpecialCourseRecord>(path, { id }),
      need: true,
      callback: () => this.onLoaded(),
    };
  }

  private onLoaded() {
    const { title, id } = this.data;
    Analytics.track('view_special_course_page', {
      special_course_name: title,
      special_course_id: id,
      special_course_source_page: this.param.fromPage ?? '专项课列表页',
    });
    // The tab from the parameters wins after each load. Where `openingTab` gives nothing, the tab
    // the user last chose stays.
    this.checked = openingTab(this.param.tab, this.data) ?? this.checked;
  }

  protected override didMount() {
    // Sent when a new note has been posted, with 1 as its value, which is passed on to `show`.
    // `this.feelings` is looked up when the event comes, so a replaced object is not a problem.
    this.listen('RefreshStudyFell', (self) => void this.feelings.show(self));
  }

  private get isJoined(): boolean {
    return this.data.button_status === ButtonStatus.joined;
  }

  /** The price bar was tapped. */
  onSubmit = (): void => {
    // A visitor has to log in before the status counts. Sale by class asks for a class first, and
    // `atOnce` goes to the order without one. Any other status does nothing.
    const { button_status } = this.data;
    if (LoginState.getVisitorState()) this.showLogin();
    else if (button_status === ButtonStatus.byClass) this.classes.current?.show();
    else if (button_status === ButtonStatus.atOnce) this._goPreOrderZXK();
  };

  /** Opens the order, for a class where one was chosen. */
  _goPreOrderZXK = (date?: CourseClass): void => {
    // The order page gets an empty string as `date` when no class was chosen.
    this.naviTo('PreOrderZXK', { data: this.data, date: date ?? '' });
  };

  onShare = (): void => {
    const { id, title, sub_title, desc, url, url_img_list_o } = this.data;
    Analytics.track('click_share', {
      share_content_type: '专项课',
      share_page_name: '专项课详情页',
      share_content_name: title,
      share_content_age: '',
      share_content_id: id,
    });
    this.sharing.current?.show({
      title: `${title}-${sub_title}`,
      image: url_img_list_o,
      url,
      desc,
      backdropPressToClose: true,
    });
  };

  /**
   * `checked` is a plain field, so the refresh is what redraws the tab and both rows of tab names.
   */
  private choose = (tab: SpecialTab): void => {
    this.checked = tab;
    this._refresh();
  };

  private scrollTo = (y: number) => this.scroll.current?.scrollTo({ y, animated: true });

  private onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement, contentSize } = event.nativeEvent;
    const { y } = contentOffset;
    this.titleBar.current?.follow(event);
    // `titleHeight` starts at Infinity, so the floating tabs stay hidden until the layout is
    // known. `y > 0` also keeps them hidden at the very top.
    this.floatTabs.current?.show(y > 0 && y >= this.titleHeight);
    // With a view 800 high and 3000 of content, this turns true from y = 2000, since 2000 + 800 +
    // 200 = 3000. It stays true for every scroll event beyond that, so `loadMore` may be called
    // many times in a row.
    const isNearEnd = y + layoutMeasurement.height + AHEAD >= contentSize.height;
    if (this.checked === FEELINGS && isNearEnd && !this.feelings.hasMissedPage)
      void this.feelings.loadMore();
  };

  private placeTabs = ({ nativeEvent }: LayoutChangeEvent) => {
    // The layout's y counts from the parent, so the tabs must stay a direct child of the scrolled
    // content. With tabs at 500 and a title bar of 88, the floating copy appears from 412.
    this.titleHeight = nativeEvent.layout.y - TAB_HEADER_HEIGHT;
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // One set of props feeds both the tabs in the page and their floating copy, so the two cannot
    // disagree. The trial mark needs a course that is not joined and has at least one `child`.
    const { is_trial, child, title, coupon } = this.data;
    const tabs = {
      checked: this.checked,
      hasTrial: !this.isJoined && Boolean(is_trial) && Boolean(child?.length),
      onPress: this.choose,
    };
    return (
      <View style={styles.page}>
        <PortraitOnFocus />
        <ScrollView
          ref={this.scroll}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={this.onScroll}
        >
          <SpecialHeader course={this.data} />
          {this.isJoined && (
            <SpecialContacts
              course={this.data}
              onTeacher={() => this.teacher.current?.show('tc')}
              onResult={() => this.exam.current?.show()}
            />
          )}
          <View style={styles.gap} />
          <View onLayout={this.placeTabs}>
            <SpecialTabs {...tabs} />
          </View>
          <View style={styles.tab}>{this.renderTab()}</View>
        </ScrollView>
        <SpecialStickyBar ref={this.titleBar} title={title} onShare={this.onShare} />
        <FloatingTabs
          ref={this.floatTabs}
          top={TAB_HEADER_HEIGHT}
          renderTabs={() => <SpecialTabs {...tabs} />}
        />
        {coupon && <SpecialCouponTag parent={this} />}
        {!this.isJoined && this.renderOffer()}
        <TeacherQrPopup ref={this.teacher} parent={this} />
        <ExamResultPopup ref={this.exam} parent={this} />
        <SharePopup ref={this.sharing} parent={this} />
      </View>
    );
  }

  private renderTab() {
    if (this.checked === 1) return <SpecialIntro pictures={this.data.url_imgs} />;
    if (this.checked === FEELINGS)
      return (
        <StudyFellNew
          parent={this}
          feelings={this.feelings}
          course={this.data}
          isJoined={this.isJoined}
        />
      );
    // Any tab other than 1 and `FEELINGS` ends here, with the lessons of one class.
    const { id, class_id } = this.param;
    const shown = scheduleClass(class_id, this.data);
    // Compared with undefined and not tested for truth, so a class id of 0 would still be shown.
    if (shown === undefined) return <NoLessons />;
    // The key joins course and class, such as "12 7", so a change of either mounts a fresh list
    // instead of reusing the state of the last one.
    return (
      <SpecialCateLog
        key={`${id} ${shown}`}
        parent={this}
        id={id}
        class_id={shown}
        onScrollTo={this.scrollTo}
      />
    );
  }

  /** For who may still join. */
  private renderOffer() {
    // `StartDateModal` is mounted here and so exists just for those who have not joined. The
    // adviser's button needs its QR code.
    return (
      <>
        {this.data.qr_code_zx ? (
          <TouchableOpacity
            style={styles.adviser}
            activeOpacity={0.8}
            accessibilityRole="button"
            accessibilityLabel="咨询课程老师"
            onPress={() => this.teacher.current?.show('zx')}
          >
            <Image source={Images.icon_special_adviser} style={styles.adviserPicture} />
          </TouchableOpacity>
        ) : null}
        <SpecialFooter parent={this} />
        <StartDateModal ref={this.classes} parent={this} />
      </>
    );
  }
}

/** What the price bar covers. */
const PRICE_BAR = 87;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  gap: { height: 8, backgroundColor: Variable.background_new },
  /** Another tab leaves the page where it was scrolled to. */
  tab: { minHeight: Variable.wHeight, paddingBottom: PRICE_BAR },
  adviser: { position: 'absolute', right: 0, bottom: 218 },
  adviserPicture: { width: 50, height: 44 },
});
