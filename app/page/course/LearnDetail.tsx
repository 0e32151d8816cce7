import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { AutoPlay } from '@/core/stores/AutoPlay';
import { LoginState } from '@/core/stores/LoginState';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { VideoProcess } from '@/core/stores/VideoProcess';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { DetailVideo, DetailVideo2 } from '../player/DetailVideo';
import type { CoursePlayerHost } from '../player/PlayerHost';
import type { DetailPressEvent } from './pressEvent';
import type { CourseDetailData, CourseScene } from './records';
import {
  courseProperties,
  isOnTrial,
  lessonOf,
  MAIN_VIDEO,
  mayWatch,
  offerFor,
  openingTab,
  refusalOf,
  tabsOf,
  type CourseTab,
} from './rules';
import { Brief } from './sections/Brief';
import { CourseListTab } from './sections/CourseListTab';
import { CoursePoster, NoAccessPoster, PosterFrame } from './sections/CoursePoster';
import { CourseTabHeader } from './sections/CourseTabHeader';

type Params = {
  /** A text when a link has opened the page. */
  courseID: number | string;
  /** Where the course was opened, as the analytics name it. */
  fromPage?: string;
  /** The player is drawn. A page that is opened with it begins to play by itself. */
  playing?: boolean;
  /** Opens in full screen. */
  isFullScreen?: boolean;
  /** Leaves the switch for playing in the background as it is. */
  playBackground?: boolean;
  /** The kind of course list that opened the page. */
  courseType?: string;
  /** The course has just been bought. */
  isPay?: boolean;
};

/** They tell how far courses were learned. */
const SCREENS_WITH_PROGRESS = [
  'LearnHome',
  'Home',
  'PersonalMyFavorite',
  'CourseBagDetail',
  'ZezOdudovHome',
  'ChallengeDetail',
  'TrainerLearnHome',
  'CounselorLearnHome',
];

/** A course: its player above, its lessons and what belongs to them below. */
export class LearnDetail extends Page<Params, CourseDetailData> implements CoursePlayerHost {
  static override navigationOptions = Page.NoneNaviHeader();

  /** The lesson that plays or will play. */
  sceneID = MAIN_VIDEO;
  sceneVideos: CourseScene[] = [];
  /** Megabytes of that lesson. */
  videoSize = 0;
  fullScreen = false;
  detailVideoReload = 0;
  private titleBarChecked: CourseTab = 'CourseList';
  /** Play was pressed by somebody who may not watch. */
  private isClickPlay = false;
  /** The course that the page was made ready for. */
  private openedCourse?: Params['courseID'];

  private detailVideo = createRef<DetailVideo>();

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
    if (this.param.courseID !== this.openedCourse) this.openCourse();
    if (this.param.isPay) {
      this.param.isPay = false;
      this.showMsg('课程购买成功');
      this.noticePageRefresh('ColumnDetail');
    }
  }

  /** Once for every course: a link may bring another one to the page that is open. */
  private openCourse() {
    const { courseID, playing, isFullScreen } = this.param;
    this.openedCourse = courseID;
    this.sceneID = MAIN_VIDEO;
    this.titleBarChecked = openingTab(this.data.info);
    this.isClickPlay = false;
    this.fullScreen = Boolean(isFullScreen) && mayWatch(this.data);
    this._mergeParam({ playing: false, isFullScreen: false });
    this.track('view_course_page');
    if (playing) this.onPressPoster();
  }

  override refresh(param: Partial<Params> = {}, callback?: () => void, quiet?: boolean): true {
    const isOther = param.courseID !== undefined && param.courseID !== this.openedCourse;
    // What plays is the last course: the next one waits for its own press.
    return super.refresh(isOther ? { playing: false, ...param } : param, callback, quiet);
  }

  protected override didMount() {
    const { playBackground, courseType } = this.param;
    SCREENS_WITH_PROGRESS.forEach((screen) => this.noticePageRefresh(screen));
    this.noticePageRefresh('SpecialDetail', { tab: 2 });
    if (courseType) {
      this.noticePageRefresh(courseType === 'target' ? 'LearnListTarget' : 'LearnListDev');
    }
    if (!playBackground) PlayBackground.update(false);
    this.listenBack(this.onBack);
    this.listen(Event.PRESS, this.disposeEvent, 'detailPress');
    AutoPlay.update(Math.min(AutoPlay.get('number') + 1, 10));
  }

  // What it draws

  override renderPage() {
    this.statusBarBlackWhite();
    const { info } = this.data;
    const tabs = tabsOf(info);
    const hasTabRow = tabs.length > 1;
    return (
      <View style={styles.page}>
        {!this.fullScreen && <View style={styles.statusBar} />}
        {this.param.playing ? this.getDetailVideo() : this.renderVideoPoster()}
        <ScrollView stickyHeaderIndices={hasTabRow ? [0] : []} contentContainerStyle={styles.body}>
          {hasTabRow && (
            <CourseTabHeader
              tabs={tabs}
              checked={this.titleBarChecked}
              onPress={this.onPressHeader}
            />
          )}
          {this.titleBarChecked === 'Brief' ? (
            <Brief parent={this} />
          ) : (
            <CourseListTab parent={this} />
          )}
        </ScrollView>
      </View>
    );
  }

  /** A player of the other type takes the place of the last one and so starts afresh. */
  private getDetailVideo() {
    const Player = this.detailVideoReload % 2 ? DetailVideo2 : DetailVideo;
    return (
      <Player
        ref={this.detailVideo}
        parent={this}
        video={this.data.video}
        courseID={this.param.courseID}
        sceneID={this.sceneID}
        isFullScreen={this.fullScreen}
        onPlay={this.onPlay}
        naviBuyVip={this.naviBuyVip}
      />
    );
  }

  private renderVideoPoster() {
    const { info } = this.data;
    if (this.isClickPlay && !mayWatch(this.data)) {
      return <NoAccessPoster thumb={info.thumb} {...refusalOf(info)} onPress={this.naviBuyVip} />;
    }
    return <CoursePoster thumb={info.thumb} onPress={this.onPressPoster} />;
  }

  /** The way back stays where it will be, however long the course takes to come. */
  override renderLoading() {
    return this.renderWithoutCourse(super.renderLoading());
  }

  override renderErr() {
    return this.renderWithoutCourse(super.renderErr());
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

  // What a press does

  private onPressHeader = (tab: CourseTab) => {
    this.titleBarChecked = tab;
    this._refresh();
  };

  private onPressPoster = () => {
    if (LoginState.getVisitorState()) this.showLogin();
    else if (mayWatch(this.data)) this.onStartLearn(MAIN_VIDEO);
    else {
      this.isClickPlay = true;
      this._refresh();
    }
  };

  /** Lesson rows and players ask for lessons over the bus. */
  private disposeEvent = (event: DetailPressEvent): void => {
    if ('that' in event && event.that !== this) return;
    switch (event.type) {
      case 'onStartLearn':
        return this.onStartLearn(event.sceneID);
      case 'changeScene':
        return this.detailVideo.current?.changeScene(event.sceneID);
      case 'statusUpdate':
        return this.onStatusUpdate(event.sceneVideos, event.num);
      case 'playMainVideo':
        return this.onPlayMainVideo();
      case 'stopPlay':
        return this.stopPlay();
    }
  };

  onStartLearn(sceneID: number): void {
    VideoProcess.setRate('1X');
    this.sceneID = sceneID;
    if (sceneID === MAIN_VIDEO) this.onPlayMainVideo();
    this.refreshNoData({ playing: true });
    this.onPlay(sceneID);
  }

  private onStatusUpdate(sceneVideos: CourseScene[], num: number) {
    this.sceneVideos = sceneVideos;
    this.videoSize = sceneVideos[num]?.size ?? this.videoSize;
    this._refresh();
  }

  private onPlayMainVideo() {
    this.videoSize = this.data.video.size;
  }

  /** Takes the player away, which reports what was watched. */
  stopPlay(): void {
    if (this.param.playing) this.refreshNoData({ playing: false });
  }

  /** In full screen the press leads out of it and no further. */
  private onBack = () => this.fullScreen && Boolean(this.detailVideo.current?.onBackAndroid());

  naviBuyVip = (): void => {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    this.track('click_unlock_course', { button_name: '视频播放区-立即解锁' });
    this.stopPlay();
    this.noticePageRefresh(LearnDetail); // who comes back may have joined
    this.naviTo('VipHome', { courseID: this.param.courseID, ...offerFor(this.data.info) });
  };

  private track(event: string, more: object = {}) {
    const course = courseProperties(this.data, this.sceneID, this.param.fromPage);
    Analytics.track(event, { ...course, ...more });
  }

  // What the player tells

  chooseScene(sceneID: number): void {
    this.sceneID = sceneID;
  }

  /** A lesson starts, or starts again. The service learns of the first time. */
  onPlay = (sceneID: number): void => {
    const { info, video } = this.data;
    const lesson = lessonOf(video, sceneID);
    if (isOnTrial(info) || lesson?.status !== -1) return;
    lesson.status = 1;
    void this.query('/newlearn/course', {
      action: 'sync_video',
      course_id: this.param.courseID,
      scene_id: sceneID,
    });
  };

  showHeader(): void {
    this._refresh();
  }

  hideHeader(): void {
    this._refresh();
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  statusBar: { height: Variable.barHeight },
  body: { paddingBottom: 40 },
});
