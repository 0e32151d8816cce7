import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Page } from '@/core/Page';
import type { RouteName } from '@/core/routes';
import { AutoPlay } from '@/core/stores/AutoPlay';
import { LoginState } from '@/core/stores/LoginState';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { Variable } from '@/design/Variable';

import { LessonPage, type CourseParams } from './LessonPage';
import type { CourseDetailData } from './records';
import { MAIN_VIDEO, mayWatch, openingTab, refusalOf, tabsOf, type CourseTab } from './rules';
import { Brief } from './sections/Brief';
import { CourseListTab } from './sections/CourseListTab';
import { CourseOverview } from './sections/CourseOverview';
import { CoursePoster, PosterFrame } from './sections/CoursePoster';
import { CourseSkeleton } from './sections/CourseSkeleton';
import { CourseTabHeader } from './sections/CourseTabHeader';
import { DataPage } from './sections/DataPage';
import { JoinPrompt } from './sections/JoinPrompt';

/** They tell how far courses were learned. */
const SCREENS_WITH_PROGRESS: RouteName[] = [
  'LearnHome',
  'Home',
  'PersonalMyFavorite',
  'CourseBagDetail',
  'ZezOdudovHome',
  'ChallengeDetail',
  'TrainerLearnHome',
  'CounselorLearnHome',
];

const bodies = { Brief, CourseList: CourseListTab, Data: DataPage };

/** A course: its player above, its lessons and what belongs to them below. */
export class LearnDetail extends LessonPage {
  static override navigationOptions = Page.NoneNaviHeader();

  private titleBarChecked: CourseTab = 'CourseList';
  /** Play was pressed by somebody who may not watch. */
  private isClickPlay = false;
  /** The course that the page was made ready for. */
  private openedCourse?: number;

  override loadRemoteData() {
    const { courseID } = this.param;
    return {
      req: this.query<CourseDetailData>('/newcourse/detail', { course_id: courseID }),
      need: true,
      callback: () => this.loadRemoteCallback(),
    };
  }

  private loadRemoteCallback() {
    this.sceneVideos = this.data.video.scene_video ?? [];
    if (this.data.info.course_id !== this.openedCourse) this.openCourse();
    if (this.param.isPay) {
      this._mergeParam({ isPay: false });
      this.showMsg('课程购买成功');
      this.noticePageRefresh('ColumnDetail');
    }
  }

  /** Once for every course: a link may bring another one to the page that is open. */
  private openCourse() {
    const { info } = this.data;
    const { playing, isFullScreen } = this.param;
    this.openedCourse = info.course_id;
    this.chooseScene(MAIN_VIDEO);
    this.titleBarChecked = openingTab(info);
    this.isClickPlay = false;
    this.fullScreen = Boolean(isFullScreen) && mayWatch(this.data);
    this._mergeParam({ playing: false, isFullScreen: false });
    this.track('view_course_page');
    if (playing) this.onPressPoster();
  }

  override refresh(param: Partial<CourseParams> = {}, callback?: () => void, quiet?: boolean) {
    const isOther = param.courseID !== undefined && Number(param.courseID) !== this.openedCourse;
    // What plays is the last course: the next one waits for its own press.
    return super.refresh(isOther ? { playing: false, ...param } : param, callback, quiet);
  }

  protected override didMount() {
    super.didMount();
    const { playBackground, courseType } = this.param;
    if (!playBackground) PlayBackground.update(false);
    AutoPlay.update(Math.min(AutoPlay.get('number') + 1, 10));
    SCREENS_WITH_PROGRESS.forEach((screen) => this.noticePageRefresh(screen));
    this.noticePageRefresh('SpecialDetail', { tab: 2 });
    if (courseType) {
      this.noticePageRefresh(courseType === 'target' ? 'LearnListTarget' : 'LearnListDev');
    }
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { playing } = this.param;
    const tabs = tabsOf(this.data.info);
    const hasTabRow = tabs.length > 1;
    return (
      <View style={styles.page}>
        {!(playing && this.fullScreen) && <View style={styles.statusBar} />}
        {playing ? this.getDetailVideo() : this.renderVideoPoster()}
        <ScrollView stickyHeaderIndices={hasTabRow ? [1] : []} contentContainerStyle={styles.body}>
          <CourseOverview parent={this} />
          {hasTabRow && (
            <CourseTabHeader
              tabs={tabs}
              checked={this.titleBarChecked}
              onPress={this.onPressHeader}
            />
          )}
          {this.renderTab()}
        </ScrollView>
      </View>
    );
  }

  private renderVideoPoster() {
    const { info } = this.data;
    if (this.isClickPlay && !mayWatch(this.data)) {
      return (
        <PosterFrame thumb={info.thumb}>
          <JoinPrompt {...refusalOf(info)} onPress={this.naviBuyVip} />
        </PosterFrame>
      );
    }
    return <CoursePoster thumb={info.thumb} onPress={this.onPressPoster} />;
  }

  private renderTab() {
    const Tab = bodies[this.titleBarChecked];
    return <Tab parent={this} />;
  }

  override renderLoading() {
    return this.renderWithoutCourse(<CourseSkeleton />);
  }

  override renderErr() {
    return this.renderWithoutCourse(super.renderErr());
  }

  /** It stands where the player has it. */
  protected override renderWayBack() {
    return null;
  }

  private renderWithoutCourse(body: ReactNode) {
    return (
      <View style={styles.page}>
        <View style={styles.statusBar} />
        <PosterFrame />
        {body}
      </View>
    );
  }

  private onPressHeader = (tab: CourseTab) => {
    this.titleBarChecked = tab;
    this._refresh();
  };

  private onPressPoster = () => {
    if (LoginState.getVisitorState()) this.showLogin();
    else if (mayWatch(this.data)) this.onStartLearn();
    else {
      this.isClickPlay = true;
      this._refresh();
    }
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  statusBar: { height: Variable.barHeight },
  body: { paddingBottom: 40 },
});
