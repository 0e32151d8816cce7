/*
 * Loads a counsellor's profile and guides the user through day, time slot and way of consulting to
 * the pre-order page. The choices are plain fields: a handler sets them and calls _refresh, and
 * the submit step reads them back. Each profile section reports its layout, from which the places
 * of all sections are worked out; scrolling uses these to light the right tab, and a tab uses them
 * to jump. The submit step jumps the same way, to the dates.
 */
import { createRef, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { StickyBar } from '@/common/web/StickyBar';
import { Button } from '@/common/widgets/parts/Button';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { HtmlView } from '@/platform/HtmlView';

import { patternText } from './codes';
import { BookingNotes } from './profile/BookingNotes';
import { DayGrid, SlotGrid } from './profile/DateChoice';
import { PatternChoice } from './profile/PatternChoice';
import { ProfileHead } from './profile/ProfileHead';
import { offsetOf, placesOf, sectionAt, type Sections } from './profile/rules';
import { SectionTabs } from './profile/SectionTabs';
import { Timeline } from './profile/Timeline';
import type { ConsultantProfile, ConsultantRecord, ConsultDate, ConsultSlot } from './records';
import { ASSISTANT_PAGE } from './rules';
import { shareCard } from './shareCard';

/**
 * The number of the dates section. Drawing and jumping both use it, and it must agree with the
 * order of the tabs.
 */
const DATES = 3;

/** A counsellor, and the way to book a consultation. */
export class ConsultantDetail extends Page<{ id?: number | string }, ConsultantProfile> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['id'];
  /**
   * Day, slot and pattern build on one another. A pattern of 0 means that none was chosen.
   */
  private day?: ConsultDate;
  private slot?: ConsultSlot;
  private pattern = 0;
  private sections: Sections = [];
  private top = 0;
  /**
   * Indexed by section number and filled as layouts come in, so there may be gaps.
   */
  private heights: number[] = [];
  /** A tab was tapped: the jump isn't to light others on its way. */
  private isJumping = false;
  private scroll = createRef<ScrollView>();
  private tabs = createRef<SectionTabs>();

  protected override didMount() {
    // A visit is reported when it has lasted half a second and the counsellor is there by then.
    // Leaving earlier clears the timer.
    const telling = setTimeout(() => {
      if (this.data?.info) Analytics.track('browse_the_consultant_details_page', this.facts);
    }, 500);
    this.whenLeaving(() => clearTimeout(telling));
  }

  override loadRemoteData() {
    return {
      req: this.query<ConsultantProfile>('/consult/v1/detail', { consult_id: this.param.id }),
      need: true,
      // Preselects the first day that has something free: with num missing, 0 and 2 it is the
      // third. If there is none, day stays undefined. Slot and pattern are dropped at every load,
      // since they may not fit the new dates.
      callback: () => {
        this.day = this.data.date?.find(({ num = 0 }) => num > 0);
        this.slot = undefined;
        this.pattern = 0;
      },
    };
  }

  /** What all reports of this page tell. */
  private get facts() {
    // Needs a loaded counsellor. Callers either check info first or hang on buttons that appear
    // only with it.
    const { id, name, level_name, tag_name = [] } = this.data.info!;
    return {
      consultant_id: id,
      consultant_name: name,
      consultant_level: level_name,
      consultants_are_good_at_types: tag_name.join(','),
    };
  }

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (this.isJumping) return;
    // Undefined means that no section fits the position; the tab lit last then stays lit.
    const section = sectionAt(nativeEvent.contentOffset.y, this.sections);
    if (section !== undefined) this.tabs.current?.light(section);
  };

  _goToPage = (section: number): void => {
    const y = offsetOf(section, this.sections);
    // A section that has no known place yet can't be jumped to. This returns before the flag is
    // set, so tab lighting goes on as usual.
    if (y === undefined) return;
    // Set before scrollTo, whose scroll events would otherwise light a tab by position. Near the
    // end of the page the target may not reach the top, and the position would then name another
    // section than the one tapped.
    this.isJumping = true;
    const landing = setTimeout(() => (this.isJumping = false), 500);
    this.whenLeaving(() => clearTimeout(landing));
    this.scroll.current?.scrollTo({ y, animated: false });
    this.tabs.current?.light(section);
  };

  private onDay = (day: ConsultDate) => {
    this.day = day;
    // Slots belong to a day, so a new day drops the slot and the pattern with it. Choosing another
    // slot keeps the pattern.
    this.slot = undefined;
    this.pattern = 0;
    this._refresh();
  };

  private onSlot = (slot: ConsultSlot) => {
    this.slot = slot;
    this._refresh();
  };

  private onPattern = (pattern: number) => {
    this.pattern = pattern;
    this._refresh();
  };

  /**
   * Names the first gap in the order of choosing, or gives an empty text when all is chosen. With
   * a day but neither slot nor pattern, it asks for the slot.
   */
  private get missing() {
    if (!this.day) return '请选择您的预约日期';
    if (!this.slot) return '请选择预约时段';
    return this.pattern ? '' : '请选择咨询方式';
  }

  private _submit = () => {
    // Comes before all else: a visitor is sent to the login with this page's name and id, and
    // nothing is checked or reported.
    if (LoginState.getVisitorState()) {
      this.showLogin({ name: 'ConsultantDetail', params: { id: this.param.id } });
      return;
    }
    // Brings the choices into view on every attempt, so that the message about a missing one
    // appears where it can be made.
    this._goToPage(DATES);
    const { day, slot, pattern, missing } = this;
    // `missing` already covers day and slot; the two further checks let TypeScript know that both
    // are set below.
    if (missing || !day || !slot) {
      this.showMsg({ msg: missing, position: 'center', time: 1 });
      return;
    }
    const { id, name, level_name, level_price, tag_name = [] } = this.data.info!;
    // Start and end joined by a hyphen: 10:00 and 11:00 become 10:00-11:00. The report and the
    // order use the same text.
    const selectTimeText = `${slot.s_time}-${slot.e_time}`;
    Analytics.track('chick_consultant_details_page_booking_button', {
      ...this.facts,
      appointment_time: day.name,
      consultantion_period: selectTimeText,
      consultantion_way: patternText(pattern),
    });
    // Carries the ids of day and slot beside the readable time. The tags travel as one text joined
    // by commas, empty when there are none.
    const data = {
      ...{ id, name, level_name, level_price, pattern, selectTimeText },
      selectDateID: day.id,
      selectTimeID: slot.id,
      duration: slot.duration,
      tags: tag_name.join(','),
    };
    this.naviTo('PreOrder', { data });
  };

  private onShare = async () => {
    const { id, name, profile_img = '' } = this.data.info!;
    // Both reports go out before the card is opened, so they count taps on the button and not
    // finished shares.
    Analytics.track('click_share', {
      share_content_type: '咨询师',
      share_page_name: '咨询服务咨询师详情页',
      share_content_name: name,
      share_content_age: '',
      share_content_id: id,
    });
    Analytics.track('chick_consultant_page_share_button', this.facts);
    this.showMsg(
      await shareCard({
        title: `推荐Orlesk团队家庭咨询师：${name}`,
        path: `page/PKA/pages/consult/detail/detail?id=${id}`,
        picture: profile_img,
      }),
    );
  };

  override renderPage() {
    this.statusBarBlackWhite();
    // Without info there is neither share button nor footer, which is why onShare and _submit may
    // take it for granted.
    const { info } = this.data;
    return (
      <View style={styles.page}>
        <StickyBar
          hideShare={!info}
          onPress={() => this.naviBack()}
          onPressShare={() => void this.onShare()}
        />
        {info ? this.renderProfile(info) : <Empty desc="暂无该咨询师" />}
      </View>
    );
  }

  private renderProfile(info: ConsultantRecord) {
    const { certificate_name, training_name, introduction = '' } = info;
    // One of the two lists is enough for the section. Without both, an empty View takes its place
    // and no layout reports for section 1. The sticky index of 1 means the tabs, the second child
    // of the scroll view; a child put before them would shift it.
    const isTrained = !!certificate_name || !!training_name;
    return (
      <>
        <ScrollView
          ref={this.scroll}
          stickyHeaderIndices={[1]}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={10}
          onScroll={this.onScroll}
        >
          <ProfileHead info={info} />
          <SectionTabs ref={this.tabs} parent={this} onPress={this._goToPage} />
          {this.renderSection(
            0,
            '个人简介',
            <HtmlView html={introduction} width={Variable.wWdith - 32} textStyle={INTRODUCTION} />,
          )}
          {isTrained ? (
            this.renderSection(
              1,
              '我的专业受训',
              <>
                {certificate_name && <Timeline label="资质" texts={certificate_name} />}
                {training_name && <Timeline label="培训" texts={training_name} />}
              </>,
            )
          ) : (
            <View />
          )}
          {this.renderSection(2, '咨询须知', <BookingNotes />)}
          {this.renderSection(DATES, '可约日期', this.renderDates(), '（北京时间）')}
          <View style={styles.end} />
        </ScrollView>
        <View style={[styles.footer, this.isIPhoneX() && styles.notch]}>
          <Button text="立即预约" onPress={this._submit} />
        </View>
      </>
    );
  }

  private renderSection(section: number, title: string, body: ReactNode, hint = '') {
    return (
      <View
        key={section}
        style={styles.section}
        onLayout={({ nativeEvent }) => {
          const { y, height } = nativeEvent.layout;
          // Only the first section's y is used, as the top of the stack; the others follow from
          // the heights. Layouts arrive one by one and again whenever a size changes, for instance
          // when slots appear, so the places are worked out anew each time.
          if (section === 0) this.top = y;
          this.heights[section] = height;
          this.sections = placesOf(this.top, this.heights);
        }}
      >
        <Text style={styles.title}>
          {title}
          <Text style={styles.hint}>{hint}</Text>
        </Text>
        {body}
      </View>
    );
  }

  private renderDates() {
    // The grids get 0 as the id for nothing chosen. Slots and patterns appear only for a day that
    // has slots; for other days the submit step stops at the missing slot.
    const { day, slot, pattern } = this;
    const { date = [], info } = this.data;
    return (
      <>
        <DayGrid days={date} chosen={day?.id ?? 0} onChoose={this.onDay} />
        <Text style={styles.help}>
          时间不吻合？联系
          <Text
            style={styles.link}
            accessibilityRole="link"
            onPress={() => this.naviTo('Browser', { url: ASSISTANT_PAGE })}
          >
            咨询助理
          </Text>
          为您协调时间吧～
        </Text>
        {!!day?.list?.length && (
          <>
            <Text style={styles.title}>咨询时段</Text>
            <SlotGrid slots={day.list} chosen={slot?.id ?? 0} onChoose={this.onSlot} />
            <Text style={styles.title}>咨询方式</Text>
            <PatternChoice offered={info?.pattern} chosen={pattern} onChoose={this.onPattern} />
          </>
        )}
      </>
    );
  }
}

/**
 * Kept outside the class so that HtmlView gets the same object at every render.
 */
const INTRODUCTION = { fontSize: Variable.font14, lineHeight: 24, color: Variable.black_five };

/**
 * The footer floats over the scroll view, so the end piece of 150 lets the last section scroll
 * clear of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  section: { paddingHorizontal: 16, paddingBottom: 14 },
  title: {
    fontSize: Variable.font16,
    lineHeight: 48,
    fontWeight: '500',
    color: Variable.black_five,
  },
  hint: { fontSize: Variable.font12, fontWeight: '400', color: Variable.basalt_grey },
  help: { marginTop: 16, fontSize: Variable.font12, color: Variable.dark_grey },
  link: { color: Colour.link },
  end: { height: 150 },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: Variable.white,
    boxShadow: '0 -2px 10px rgba(40,37,37,0.06)',
  },
  notch: { paddingBottom: 28 },
});
