/*
 * Draws the course page and decides when its player may appear. Each load ends in
 * `loadRemoteCallback`, which sets the page up anew if the course has changed, fetches notes and
 * then honours a wish to play. That wish waits in `isToPlay`, because only the loaded record tells
 * whether the user may watch. Starting and stopping are inherited from LessonPage, and the
 * `playing` parameter decides between player and poster. Redraws go through `_refresh`, as the
 * fields here are plain ones.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import type { RouteName } from '@/core/routes';
import { AutoPlay } from '@/core/stores/AutoPlay';
import { LoginState } from '@/core/stores/LoginState';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';
import { isIOS } from '@/platform/system';

import { CourseNotes } from './CourseNotes';
import { LessonPage, type CourseParams } from './LessonPage';
import type { CourseDetailData } from './records';
import {
  isForParents,
  MAIN_VIDEO,
  mayGive,
  mayWatch,
  offerFor,
  openingTab,
  refusalOf,
  type CourseTab,
} from './rules';
import { CourseBody } from './sections/CourseBody';
import { CourseJoinFooter } from './sections/CourseJoinFooter';
import { CoursePoster, PosterFrame } from './sections/CoursePoster';
import { CourseSkeleton } from './sections/CourseSkeleton';
import { CourseStickyBar } from './sections/CourseStickyBar';
import { JoinPrompt } from './sections/JoinPrompt';
import { CourseShares } from './share/CourseShares';

/** They tell how far courses were learned. */
const SCREENS_WITH_PROGRESS: RouteName[] = [
  'LearnHome',
  'Home',
  'PersonalMyFavorite',
  'CourseBagDetail',
  'CollegeHome',
  'CollegeDetail',
  'LearnRecord',
  'PersonalHome',
  'ZezOdudovHome',
  'ChallengeDetail',
  'TrainerLearnHome',
  'CounselorLearnHome',
  'SubjectDetailNew',
];

/**
 * Serves both as the button name in the analytics and as the `fromPage` handed to the membership
 * page.
 */
const FROM_FOOT = '课程详情页底部-加入陪跑营免费学';

/** A course: its player above, its lessons and what belongs to them below. */
export class LearnDetail extends LessonPage {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['courseID'];
  titleBarChecked: CourseTab = 'CourseList';
  /**
   * Assigned in `openCourse`, so it must not be read before the first record has been taken in.
   */
  notes!: CourseNotes;
  /** Play was pressed by somebody who may not watch. */
  private isClickPlay = false;
  /** The course that the page was made ready for. */
  private openedCourse?: number;
  /** Whoever opened the page wants it to play, if the user may watch. */
  private isToPlay = Boolean(this.param.playing);
  private shares = createRef<CourseShares>();

  override loadRemoteData() {
    const { courseID } = this.param;
    return {
      req: this.query<CourseDetailData>('/newcourse/detail', { course_id: courseID }),
      need: true,
      callback: () => this.loadRemoteCallback(),
    };
  }

  /**
   * The order matters. `openCourse` replaces the notes and sets `playing` to false, so it has to
   * come before the notes are asked for and before play begins. Notes are requested again on a
   * reload as long as there are none; `loadMore` itself turns down a request that is under way or
   * needless. `isPay` is cleared before the message, so a later reload doesn't repeat it.
   */
  private loadRemoteCallback() {
    this.sceneVideos = this.data.video.scene_video ?? [];
    if (this.data.info.course_id !== this.openedCourse) this.openCourse();
    if (!this.notes.list.length) void this.notes.loadMore();
    if (this.isToPlay) this.onPressPoster();
    this.isToPlay = false;
    if (this.param.isPay) {
      this._mergeParam({ isPay: false });
      this.showMsg('课程购买成功');
      this.noticePageRefresh('ColumnDetail');
    }
  }

  /** Once for every course: a link may bring another one to the page that is open. */
  private openCourse() {
    // `isFullScreen` is read before the parameters are cleared at the end, and so is it in
    // `standUpright`, which turns the phone back only while it is set. The view is tracked last,
    // when the chosen lesson is already that of the new course.
    const { info } = this.data;
    this.openedCourse = info.course_id;
    this.notes = new CourseNotes(this, info.course_id);
    this.chooseScene(MAIN_VIDEO);
    this.titleBarChecked = openingTab(info);
    this.isClickPlay = false;
    this.fullScreen = Boolean(this.param.isFullScreen) && mayWatch(this.data);
    if (!this.fullScreen) this.standUpright();
    this._mergeParam({ playing: false, isFullScreen: false });
    this.track('view_course_page');
  }

  override refresh(param: Partial<CourseParams> = {}, callback?: () => void, quiet?: boolean) {
    // A link brings the number as text, so "7" has to equal 7. Before the first load no course is
    // open, and any number that is given counts as another one.
    const isOther = param.courseID !== undefined && Number(param.courseID) !== this.openedCourse;
    // `||=` keeps an earlier wish to play when a second refresh without one arrives before the
    // record does.
    this.isToPlay ||= Boolean(param.playing);
    // What plays is the last course; and who may watch the next one is known when it is there.
    const isToStop = isOther || param.playing;
    return super.refresh(isToStop ? { ...param, playing: false } : param, callback, quiet);
  }

  protected override didMount() {
    // Registers the back key and the bus messages; without it lesson rows could not start the
    // player.
    super.didMount();
    const { playBackground, courseType } = this.param;
    if (!playBackground) PlayBackground.update(false);
    // Counts the opened course pages and stays at 10: 9 becomes 10, and 10 remains.
    AutoPlay.update(Math.min(AutoPlay.get('number') + 1, 10));
    SCREENS_WITH_PROGRESS.forEach((screen) => this.noticePageRefresh(screen));
    this.noticePageRefresh('SpecialDetail', { tab: 2 });
    // Every type other than "target" refreshes the second list; without a type neither is told.
    if (courseType) {
      this.noticePageRefresh(courseType === 'target' ? 'LearnListTarget' : 'LearnListDev');
    }
  }

  /**
   * Runs after every redraw, so the flag is cleared before the sheet opens; otherwise the next
   * redraw would open it again.
   */
  override componentDidUpdate() {
    if (!this.param.showDonate) return;
    this._mergeParam({ showDonate: false });
    this.onShareDonate();
  }

  override renderPage() {
    if (isIOS) this.statusBarLight();
    else this.statusBarBlackWhite();
    const { playing } = this.param;
    const { info } = this.data;
    // `is_show_sell` may come as 0. Without `Boolean` that 0 would end up among the children of
    // the view as bare text, which React Native refuses outside a Text.
    const isOnSale = Boolean(info.is_show_sell) && isForParents(info);
    // The strip under the status bar gives way only to a player in full screen. The key on the
    // sheets gives another course a fresh set, so nothing that was open for the last one remains.
    return (
      <View style={styles.page}>
        {!(playing && this.fullScreen) && <View style={styles.statusBar} />}
        {playing ? this.getDetailVideo() : this.renderVideoPoster()}
        <CourseBody parent={this} />
        {isOnSale && !this.fullScreen && (
          <CourseJoinFooter data={this.data} onPress={this.naviBuyCourse} />
        )}
        <CourseStickyBar
          parent={this}
          onStartLearn={this.onPressPoster}
          onShare={this.onShare}
          onShareDonate={mayGive(this.data) ? this.onShareDonate : undefined}
        />
        <CourseShares key={info.course_id} ref={this.shares} parent={this} />
      </View>
    );
  }

  private renderVideoPoster() {
    const { info } = this.data;
    // Access is checked again on each redraw: once a reload grants it, the ordinary poster returns
    // although `isClickPlay` is still set.
    if (this.isClickPlay && !mayWatch(this.data)) {
      return (
        <PosterFrame thumb={info.thumb}>
          <JoinPrompt {...refusalOf(info)} onPress={this.naviBuyVip} />
        </PosterFrame>
      );
    }
    return <CoursePoster thumb={info.thumb} onPress={this.onPressPoster} />;
  }

  /**
   * There is no record yet, so the parameter alone decides. A page meant for full screen waits on
   * black instead of flashing the skeleton first.
   */
  override renderLoading() {
    if (this.param.isFullScreen) {
      return (
        <View style={styles.cinema}>
          <BackButton style={styles.back} size={24} />
          {super.renderLoading()}
        </View>
      );
    }
    return this.renderWithoutCourse(<CourseSkeleton />);
  }

  override renderErr() {
    // The player that would have used full screen won't come. This also clears the parameter, so
    // another attempt loads with the skeleton.
    this.standUpright();
    return this.renderWithoutCourse(super.renderErr());
  }

  /** It stands where the player has it. */
  protected override renderWayBack() {
    return null;
  }

  /**
   * Shared by loading and failure: the frame without a picture keeps the player's place and
   * carries the way back.
   */
  private renderWithoutCourse(body: ReactNode) {
    return (
      <View style={styles.page}>
        <View style={styles.statusBar} />
        <PosterFrame>
          <BackButton style={styles.back} size={24} />
        </PosterFrame>
        {body}
      </View>
    );
  }

  onPressHeader = (tab: CourseTab) => {
    this.titleBarChecked = tab;
    this._refresh();
  };

  /**
   * Visitors are sent to sign in before access is looked at, so they don't meet the refusal.
   * `loadRemoteCallback` comes through here too, which puts a link that wants to play under the
   * same checks as a tap.
   */
  private onPressPoster = () => {
    if (LoginState.getVisitorState()) this.showLogin();
    else if (mayWatch(this.data)) this.onStartLearn();
    else {
      this.isClickPlay = true;
      this._refresh();
    }
  };

  /** Leads to the membership from the foot of the page, visitors included. */
  private naviBuyCourse = () => {
    // The message names no page, so every open course page stops its player, not just this one.
    Event.trigger(Event.PRESS, { type: 'stopPlay' });
    this.openMembership(FROM_FOOT, { ...offerFor(this.data.info), fromPage: FROM_FOOT });
  };

  /**
   * Before the sheets are mounted the ref is null and the call does nothing.
   */
  override onShare = () => this.shares.current?.share();
  override onShareDonate = () => this.shares.current?.donate();
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  statusBar: { height: Variable.barHeight, backgroundColor: isIOS ? '#000' : Variable.white },
  cinema: { flex: 1, backgroundColor: '#000' },
  back: { marginTop: 5 },
});
