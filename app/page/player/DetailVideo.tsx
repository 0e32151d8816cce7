import { createRef } from 'react';

import { SERVER_HOST } from '@/core/AppConfig';
import type { Base } from '@/core/Base';
import { GA } from '@/core/GA';
import { Http } from '@/core/Http';
import { LoginState } from '@/core/stores/LoginState';
import { VideoProcess } from '@/core/stores/VideoProcess';
import {
  courseProperties,
  isOnTrial,
  lessonAfter,
  lessonOf,
  MAIN_VIDEO,
  trialEndOf,
} from '@/page/course/rules';
import { JoinPrompt } from '@/page/course/sections/JoinPrompt';
import { Analytics } from '@/platform/analytics';
import type { AppState } from '@/platform/appLife';
import { isAndroid } from '@/platform/system';

import { VideoPlayBack } from './bars/VideoPlayBack';
import { VideoShare } from './bars/VideoShare';
import { VideoAutoPlay, VideoDonate, VideoLike } from './course/buttons';
import { FavoriteToast } from './course/FavoriteToast';
import { VideoFinish } from './course/VideoFinish';
import { VideoSceneList } from './course/VideoSceneList';
import { LearningPlayer } from './LearningPlayer';
import type { CoursePlayer, CoursePlayerHost, CoursePlayerProps } from './PlayerHost';
import type { PositionKey } from './ResumePoint';
import { qualitiesOf, trialNotice } from './rules';

type Props = CoursePlayerProps & { parent: Base<object> & CoursePlayerHost };

/** Plays one lesson of a course. For another lesson the course page draws a new player. */
export class DetailVideo extends LearningPlayer<Props> implements CoursePlayer {
  protected override courseID = this.props.courseID;
  protected override sceneID = this.props.sceneID || -1;
  /** What reports say of the course: the last one is sent when the page may have lost its record. */
  private course = this.host.data;
  override videoName = this.lesson?.name ?? '';
  override defis = qualitiesOf(this.course.info, this.lesson);
  /** Which of the page's players this is. */
  private videoId = this.host.detailVideoReload;
  /** Nobody has said yet how long the trial lasts. */
  private showOnceToast = isOnTrial(this.course.info);

  private favorite = createRef<FavoriteToast>();
  private sceneList = createRef<VideoSceneList>();

  constructor(props: Props) {
    super(props);
    this.refreshM3u8();
  }

  override get host(): CoursePlayerHost {
    return this.props.parent;
  }

  /** In the page's present record, which comes anew when the course was given to a friend, for example. */
  private get lesson() {
    return lessonOf(this.props.video, this.sceneID);
  }

  protected override didMount() {
    super.didMount();
    this.listenBack(this.onVideoBack);
    this.track('start_watch_course_video');
  }

  protected override refreshM3u8() {
    this.m3u8 = Http.buildGetUrl(`${SERVER_HOST}/newres/downloadm3u8`, {
      course_id: this.courseID,
      scene_id: this.sceneID,
      defi: this.defi,
    });
  }

  override reload(): void {
    super.reload();
    this.props.onPlay(this.sceneID);
  }

  /** Another lesson: the page is asked for a new player. */
  changeScene(sceneID: number): void {
    const { host } = this;
    const isOther = sceneID !== host.sceneID;
    if (isOther) {
      VideoProcess.setRate('1X');
      host.chooseScene(sceneID);
    }
    this.props.onPlay(sceneID);
    if (isOther) this.replace({});
  }

  protected override resumeOnError() {
    this.replace({ playing: false });
  }

  private replace(param: { playing?: boolean }) {
    this.host.detailVideoReload++;
    this.host.refreshNoData(param);
  }

  // After the lesson

  private onNext = () => {
    const next = lessonAfter(this.props.video, this.sceneID);
    if (next) this.changeScene(next.id);
    else this.openNextCourse();
  };

  /** In full screen the phone stays as it lies. */
  private openNextCourse() {
    this.handsOver = true;
    this.replaceScreen('LearnDetail', {
      courseID: this.host.data.next_course.id,
      playing: true,
      playBackground: true,
      isFullScreen: this.fullScreen,
      fromPage: '首页家长都在看',
    });
  }

  /** Neither another screen nor something of the page lies over the end of the lesson. */
  private isAttended = () => this.isOnTop() && !this.isAway;

  // Reports

  protected override onReported(seconds: number) {
    this.track('finish_watch_course_video', { course_view_length: `${seconds}秒` });
  }

  private track(event: string, more: object = {}) {
    const course = courseProperties(this.course, this.sceneID, this.host.param.fromPage);
    Analytics.track(event, { ...course, ...more });
  }

  protected override isSeen() {
    return Boolean(this.host.data.info.is_show_sell) || this.lesson?.status === 0;
  }

  protected override onSeen() {
    if (this.lesson) this.lesson.status = 0;
    this.host.refreshNoData();
  }

  /** The page leaves full screen; it is asked after this player, which only reports. */
  private onVideoBack = () => {
    if (this.fullScreen && this.videoId === this.host.detailVideoReload) this.syncLearnTime(true);
    return false;
  };

  protected override onAppState(state: AppState) {
    super.onAppState(state);
    if (this.isAway && isAndroid) this.pause();
  }

  // What the base player asks

  protected override positionKey(): PositionKey {
    return [this.courseID, this.sceneID];
  }
  protected override defiSelf() {
    return isOnTrial(this.host.data.info) ? 'SD' : '';
  }
  protected override getVideoMessage() {
    return { size: this.lesson?.size ?? 0, hasLowQuality: !isOnTrial(this.course.info) };
  }

  /** The main video and the lessons after it. */
  lessons() {
    const { video } = this.props;
    return [{ ...video, id: MAIN_VIDEO }, ...(video.scene_video ?? [])];
  }
  protected override chooseScene = () => this.sceneList.current?.show();

  // What is drawn

  protected override renderVideoMask() {
    const { info } = this.host.data;
    if (isOnTrial(info)) return <JoinPrompt {...trialEndOf(info)} onPress={this.onJoin} />;
    return (
      !info.is_show_sell && (
        <VideoFinish
          hasLesson={lessonAfter(this.props.video, this.sceneID) !== undefined}
          hasCourse={this.hasNextCourse()}
          isAttended={this.isAttended}
          onNext={this.onNext}
          onReply={() => this.seekTo(0)}
        />
      )
    );
  }

  private onJoin = () => {
    GA.event('EVENT_CLICK_COURSE_VIPJOIN_BOTTOM', 'course', this.course.info.name);
    this.props.naviBuyVip();
  };

  private hasNextCourse = () => this.host.data.next_course?.id > 0;

  protected override renderButtons() {
    const { host } = this;
    const canGive = (host.data.vip_give?.c_lave ?? -1) !== -1;
    return (
      <>
        {this.fullScreen && !LoginState.getVisitorState() && (
          <VideoLike isFavorite={this.isFavorite()} onPress={this.onLike} />
        )}
        {canGive && <VideoDonate onPress={() => host.onShareDonate()} />}
        <VideoPlayBack parent={this} />
        {this.hasNextCourse() && <VideoAutoPlay player={this} />}
        <VideoShare host={host} />
      </>
    );
  }

  private isFavorite = () => this.host.data.collect_status !== -1;

  private onLike = async () => {
    const before = this.isFavorite();
    await this.host.changeFavorite();
    if (this.isFavorite() !== before) this.favorite.current?.show(!before);
  };

  protected override renderSheets() {
    return (
      <>
        {super.renderSheets()}
        <VideoSceneList ref={this.sceneList} parent={this} />
        <FavoriteToast ref={this.favorite} parent={this} />
      </>
    );
  }

  protected override showToast() {
    if (this.showOnceToast) this.showVideoToast(trialNotice(this.duration), this.fullScreen);
    this.showOnceToast = false;
  }
}

/** The same player as another type: drawn in the other's place, it starts afresh. */
export class DetailVideo2 extends DetailVideo {}
