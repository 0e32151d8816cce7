/*
 * Shows one module of the study plan as a scrolling list of weeks and their days, and opens the
 * lesson behind a day. The page loads the module by the id it was given, and two events make it
 * load again. A newly made plan is marked by a flag, set from the page's parameter or by an event,
 * which componentDidUpdate turns into a single delayed greeting. Four popups are mounted beside
 * the list and are reached through refs.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { CampQaModal, PlanSuccessModal, SeeModal } from './popups/notices';
import { PlanModal } from './popups/PlanModal';
import type { PlanDay, PlanModuleDetail, PlanWeek } from './records';
import { dayTarget, qaLine } from './rules';

type Param = {
  /** The module; without one the service picks it. */
  id?: number | string;
  /** "success": the plan was made a moment ago. */
  tag?: string;
};

/**
 * The pause between the update that finds the popup mounted and the moment it is raised.
 */
const GREETING_MS = 500;

/** One module of the study plan, week by week. */
export class AllYearStudyPlan extends Page<Param, PlanModuleDetail> {
  /**
   * The page draws its own title bar, since the title is the module's name and comes with the
   * data.
   */
  static override navigationOptions = Page.NoneNaviHeader();

  /** A new plan is greeted as soon as it is drawn. */
  private isNew = this.param.tag === 'success';
  private introduction = createRef<PlanModal>();
  private locked = createRef<SeeModal>();
  private questions = createRef<CampQaModal>();
  private success = createRef<PlanSuccessModal>();

  /**
   * Both events reload the plan, but SUCCESSPLAN also asks for the greeting. It sets the flag
   * before refreshing, so that the update which follows finds it set.
   */
  protected override didMount() {
    this.listen(Event.STUDYPLAN, () => this.refresh());
    this.listen(Event.SUCCESSPLAN, () => {
      this.isNew = true;
      this._refresh();
    });
  }

  override loadRemoteData() {
    const { id } = this.param;
    // Compared with undefined and not merely tested, so an id of 0 is still sent as module_id.
    // With no id the parameters stay empty.
    const params = id === undefined ? {} : { module_id: id };
    const path = '/accompany/module?methodGet=get';
    return { req: this.query<PlanModuleDetail>(path, params), need: true };
  }

  /**
   * Runs after each update, so it first checks that a greeting is due and that the popup is
   * mounted; until then the flag stays set for a later update. Clearing the flag before the timer
   * starts keeps further updates within the half second from raising a second greeting.
   */
  override componentDidUpdate() {
    if (!this.isNew || !this.success.current) return;
    this.isNew = false;
    const greeting = setTimeout(() => this.success.current?.raise(), GREETING_MS);
    // Cancels a greeting still pending when the user leaves the page.
    this.whenLeaving(() => clearTimeout(greeting));
  }

  /**
   * Reloads through refreshNoLoading and passes on the callback that the scroll view supplied.
   */
  private onRefresh = (done: () => void) => {
    this.refreshNoLoading({}, done);
  };

  private onIntroduction = () => {
    Analytics.track('click_module_introduction', {
      the_location_of_the_page_source: '全年学习计划模块标题下方',
    });
    this.introduction.current?.show(this.data.module);
  };

  private onQuestions = () => {
    Analytics.track('click_vip_answer_tip', { answer_tip_name: '高级会员答疑问卷收集' });
    this.questions.current?.show();
  };

  /**
   * The lock is checked first, so a locked day shows the notice even if it has a target. An open
   * day without a target does nothing when tapped. The target is a list of arguments, spread into
   * naviToPush.
   */
  private openDay(day: PlanDay) {
    const target = dayTarget(day, this.data.module);
    if (day.lock) this.locked.current?.show();
    else if (target) this.naviToPush(...target);
  }

  override renderPage() {
    Analytics.track('view_plan_home_page', {});
    this.statusBarBlackWhite();
    // A missing vip_exp_rem counts as 0, which hides the expiry notice; any positive value shows
    // it.
    const { module, weeks, vip_exp_rem = 0 } = this.data;
    return (
      <View style={styles.page}>
        <PlainTitleBar title={module.name} />
        <PullRefreshScrollView
          parent={this}
          contentContainerStyle={styles.content}
          onRefresh={this.onRefresh}
        >
          {vip_exp_rem > 0 && (
            <View style={styles.expiry}>
              <IconFont name="Notification" size={16} color="#8A5A2B" />
              <Text style={styles.expiryText}>您的会员即将到期，到期后计划无法查看和更新哦</Text>
            </View>
          )}
          {weeks && !module.lock && this.renderModule()}
          {weeks?.map((week, place) => !week.lock && this.renderWeek(week, place))}
        </PullRefreshScrollView>
        <PlanModal ref={this.introduction} parent={this} />
        <SeeModal ref={this.locked} parent={this} />
        <CampQaModal ref={this.questions} parent={this} />
        <PlanSuccessModal ref={this.success} parent={this} />
      </View>
    );
  }

  /**
   * Drawn only when there is a list of weeks, even an empty one, and the module is not locked. The
   * link is a Text inside a Text, so it flows on the same line as the length.
   */
  private renderModule() {
    const { name, num_week } = this.data.module;
    return (
      <View style={styles.module}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.length}>
          {`预计学习${num_week}周　`}
          <Text style={styles.link} accessibilityRole="button" onPress={this.onIntroduction}>
            查看模块介绍
          </Text>
        </Text>
      </View>
    );
  }

  /**
   * The place is the position in the full list, locked weeks included. If the second of three
   * weeks is locked, the headings read "第1周" and "第3周", and the numbers do not close up.
   */
  private renderWeek({ title, days }: PlanWeek, place: number) {
    return (
      <View key={place} style={styles.week}>
        <Text style={styles.heading}>{`第${place + 1}周：${title}`}</Text>
        {days?.map((day, index) => this.renderDay(day, index > 0))}
      </View>
    );
  }

  /**
   * The caller passes true from the second day on, so lines fall between days and none lies under
   * the heading. Locked days stay in the list, greyed and with a lock for the arrow.
   */
  private renderDay(day: PlanDay, isRuled: boolean) {
    // Undefined means that the day has no question line, and the row with the help icon is left
    // out.
    const questions = qaLine(day);
    return (
      <View key={day.id} style={isRuled && styles.ruled}>
        <TouchableOpacity
          style={styles.day}
          activeOpacity={0.7}
          accessibilityRole="button"
          onPress={() => this.openDay(day)}
        >
          <Text style={styles.dayName}>{day.week_name}</Text>
          <Text style={[styles.title, day.lock && styles.lockedTitle]} numberOfLines={1}>
            {day.title}
          </Text>
          <IconFont
            name={day.lock ? 'Lock' : 'RightArrow'}
            size={day.lock ? 16 : 11}
            color={day.lock ? Variable.pinkish_grey : Variable.black_three}
          />
        </TouchableOpacity>
        {questions !== undefined && (
          <TouchableOpacity
            style={styles.questions}
            accessibilityRole="button"
            onPress={this.onQuestions}
          >
            <Text style={styles.questionsText}>{questions}</Text>
            <IconFont name="Help" size={12} color={Variable.light_oragge} />
          </TouchableOpacity>
        )}
      </View>
    );
  }
}

/**
 * The question row is pulled up by 6 towards its day, whose row has a fixed height of 50, so the
 * two read as one item.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colour.page },
  /** The room below lets the last week be scrolled up. */
  content: { padding: 16, paddingBottom: 450 },
  expiry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginBottom: 12,
    padding: 10,
    borderRadius: 8,
    backgroundColor: '#FFF3D0',
  },
  expiryText: { flex: 1, fontSize: Variable.font13, color: '#8A5A2B' },
  module: { marginBottom: 14, gap: 8 },
  name: { fontSize: Variable.font20, fontWeight: 'bold', color: Variable.black_three },
  length: { fontSize: Variable.font13, color: Variable.warm_grey },
  link: { color: Colour.link },
  week: {
    marginBottom: 14,
    paddingHorizontal: 14,
    paddingTop: 16,
    paddingBottom: 6,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  heading: {
    marginBottom: 6,
    fontSize: Variable.font16,
    lineHeight: 23,
    fontWeight: '600',
    color: Variable.black_three,
  },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colour.line },
  day: { height: 50, flexDirection: 'row', alignItems: 'center' },
  dayName: {
    width: 37,
    fontSize: Variable.font13,
    fontWeight: 'bold',
    color: Variable.pinkish_grey,
  },
  title: { flex: 1, marginRight: 10, fontSize: Variable.font15, color: Variable.black_five },
  lockedTitle: { color: Variable.warm_grey },
  questions: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginTop: -6,
    marginLeft: 31,
    paddingBottom: 12,
  },
  questionsText: { fontSize: Variable.font12, color: Variable.light_oragge },
});
