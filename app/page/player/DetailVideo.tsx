import type { Base } from '@/core/Base';
import { SERVER_HOST } from '@/core/AppConfig';
import { Http } from '@/core/Http';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { VideoProcess } from '@/core/stores/VideoProcess';
import { Analytics } from '@/platform/analytics';
import { isAndroid } from '@/platform/system';

import { courseProperties, isOnTrial, lessonOf, trialEndOf } from '../course/rules';
import { JoinPrompt } from '../course/sections/JoinPrompt';
import { qualitiesOf, trialNotice } from './rules';
import type { CoursePlayerHost, CoursePlayerProps } from './PlayerHost';
import type { PositionKey } from './ResumePoint';
import { VideoPlayer } from './VideoPlayer';

type Props = CoursePlayerProps & { parent: Base<object> & CoursePlayerHost };

/** Plays one lesson of a course. For another lesson the course page draws a new player. */
export class DetailVideo extends VideoPlayer<Props> {
  protected override courseID = this.props.courseID;
  protected override sceneID = this.props.sceneID || -1;
  private course = this.host.data;
  private lesson = lessonOf(this.props.video, this.sceneID);
  override videoName = this.lesson?.name ?? '';
  override defis = qualitiesOf(this.course.info, this.lesson);
  /** Which of the page's players this is. */
  private videoId = this.host.detailVideoReload;
  /** Nobody has said yet how long the trial lasts. */
  private showOnceToast = isOnTrial(this.course.info);

  constructor(props: Props) {
    super(props);
    this.refreshM3u8();
  }

  override get host(): CoursePlayerHost {
    return this.props.parent;
  }

  protected override didMount() {
    super.didMount();
    this.listenBack(this.onVideoBack);
    this.track('start_watch_course_video');
  }

  override componentDidUpdate() {
    super.componentDidUpdate();
    this.syncLearnTime(!this.isRunning, this.isRunning);
  }

  protected override willUnmount() {
    this.syncLearnTime(true, false);
    super.willUnmount();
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

  onStop(): void {
    this.pause();
  }

  // Reports

  /** Closes and reports the open watch stretch, opens the next one, or both. */
  syncLearnTime(close: boolean, restart = true): void {
    if (close) this._reportTime();
    if (restart) this.stretch.open();
  }

  protected override onReported(seconds: number) {
    this.track('finish_watch_course_video', { course_view_length: `${seconds}秒` });
  }

  private track(event: string, more: object = {}) {
    const course = courseProperties(this.course, this.sceneID, this.host.param.fromPage);
    Analytics.track(event, { ...course, ...more });
  }

  protected override async isNeedUpload(): Promise<boolean> {
    if (this.course.info.is_show_sell || this.lesson?.status === 0) return false;
    return !(await VideoProcess.getFinish(this.courseID, this.sceneID));
  }

  /** Counts as finished once the service knows; else the next play tells it again. */
  protected override async uploadCreditsSubmit(total: number, position: number) {
    const { result } = await this.query('/video/v1/seen', {
      t_id: this.courseID,
      type: 1,
      v_id: Math.max(this.sceneID, 0),
      total,
      duration: position,
    });
    if (result.error !== 0) return;
    VideoProcess.updateFinish(this.courseID, this.sceneID, true);
    if (this.lesson) this.lesson.status = 0;
    this.host.refreshNoData();
  }

  /** The page leaves full screen; it is asked after this player, which only reports. */
  private onVideoBack = () => {
    if (this.fullScreen && this.videoId === this.host.detailVideoReload) this.syncLearnTime(true);
    return false;
  };

  protected override onAppActive(isActive: boolean) {
    if (!isActive) this.position.interrupt(this.currentTime); // the system may end the app there
    if (!this.playing || PlayBackground.playInBack) return;
    if (!isActive && isAndroid) this.pause();
    this.syncLearnTime(!isActive, isActive);
  }

  // What the base player asks

  protected override positionKey(): PositionKey {
    return [this.courseID, this.sceneID];
  }
  protected override defiSelf() {
    return isOnTrial(this.host.data.info) ? 'SD' : '';
  }
  override getVideoMessage() {
    return { size: this.host.videoSize, hasLowQuality: !isOnTrial(this.course.info) };
  }
  override getInfo() {
    return { courseID: this.courseID, data: this.course };
  }
  override isShowDonate() {
    return this.course.vip_give.c_lave !== -1;
  }
  protected override addPlaybackListener() {
    return true;
  }
  /** A lesson that plays is not interrupted when wifi is lost. */
  protected override hearsNetwork() {
    return false;
  }

  protected override renderVideoMask() {
    const { info } = this.course;
    return isOnTrial(info) && <JoinPrompt {...trialEndOf(info)} onPress={this.props.naviBuyVip} />;
  }

  protected override showToast() {
    if (this.showOnceToast) this.showVideoToast(trialNotice(this.duration), this.fullScreen);
    this.showOnceToast = false;
  }
}

/** The same player as another type: drawn in the other's place, it starts afresh. */
export class DetailVideo2 extends DetailVideo {}
