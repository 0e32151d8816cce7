import { createRef } from 'react';

import { Toggle } from '@/common/util/Toggle';
import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { VideoProcess } from '@/core/stores/VideoProcess';
import type { ScreenParams } from '@/core/types';
import { DetailVideo, DetailVideo2 } from '@/page/player/DetailVideo';
import type { CoursePlayerHost } from '@/page/player/PlayerHost';
import { Analytics } from '@/platform/analytics';
import { lockOrientation } from '@/platform/screen';

import type { DetailPressEvent } from './pressEvent';
import type { CourseDetailData, CourseScene } from './records';
import { courseProperties, isOnTrial, lessonOf, MAIN_VIDEO, offerFor } from './rules';

export type CourseParams = {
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
  /** Leaves out for whom the course is. */
  isHideAge?: boolean;
  /** The kind of course list that opened the page. */
  courseType?: string;
  /** The course has just been bought. */
  isPay?: boolean;
  /** The gift sheet comes up again: the user returns from the gifts made so far. */
  showDonate?: boolean;
  /** The section of the course pack that the course was opened from. */
  index?: number | string;
};

/** What has played for less gives way to the poster when something else comes up. */
const HARDLY_BEGUN_SECONDS = 2;

/** The half of the course page that plays: lessons start here, change and stop, or are unlocked. */
export abstract class LessonPage
  extends Page<CourseParams, CourseDetailData>
  implements CoursePlayerHost
{
  /** The lesson that plays or will play. */
  sceneID = MAIN_VIDEO;
  sceneVideos: CourseScene[] = [];
  fullScreen = false;
  detailVideoReload = 0;
  private detailVideo = createRef<DetailVideo>();

  protected override didMount() {
    this.listenBack(this.onBack);
    this.listen(Event.PRESS, this.disposeEvent, 'detailPress');
  }

  protected override willUnmount() {
    this.standUpright(); // it was left before its record came
  }

  /**
   * A player of the other type takes the place of the last one and so starts afresh. Trial and course are two
   * streams: who has paid meanwhile gets a player for the whole, which goes on from there.
   */
  protected getDetailVideo() {
    const Player = this.detailVideoReload % 2 ? DetailVideo2 : DetailVideo;
    return (
      <Player
        key={String(isOnTrial(this.data.info))}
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

  /** What lesson rows, players and the sign-in prompt ask for over the bus. */
  private disposeEvent = (event: DetailPressEvent): void => {
    if ('that' in event && event.that !== this) return;
    switch (event.type) {
      case 'onStartLearn':
        return this.onStartLearn(event.sceneID);
      case 'changeScene':
        return this.detailVideo.current?.changeScene(event.sceneID);
      case 'stopPlay':
        return this.stopPlay();
    }
  };

  onStartLearn(sceneID = MAIN_VIDEO): void {
    VideoProcess.setRate('1X');
    this.chooseScene(sceneID);
    this.refreshNoData({ playing: true });
    this.onPlay(sceneID);
  }

  /** Takes the player away, which reports what was watched. */
  stopPlay(): void {
    if (this.param.playing) this.refreshNoData({ playing: false });
  }

  /** In full screen the back key leads out of it and no further. */
  private onBack = () => this.fullScreen && Boolean(this.detailVideo.current?.onBackAndroid());

  /** Pauses for a sheet of the page, in full screen after leaving that. */
  holdPlay(): void {
    const player = this.detailVideo.current;
    if (!player) return;
    player.onStop();
    if (player.currentTime < HARDLY_BEGUN_SECONDS) this.stopPlay();
  }

  /** Leads to the membership that opens the course. */
  naviBuyVip = (): void => {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    this.openMembership('视频播放区-立即解锁', offerFor(this.data.info));
  };

  protected openMembership(button_name: string, offer: ScreenParams['VipHome']) {
    this.track('click_unlock_course', { button_name });
    this.stopPlay();
    this.naviTo('VipHome', offer);
  }

  /** A page that is to open in full screen comes up on a phone that may lie already. */
  protected standUpright(): void {
    if (this.param.isFullScreen) lockOrientation('portrait');
    this._mergeParam({ isFullScreen: false });
  }

  protected track(event: string, more: object = {}) {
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

  private favorite = new Toggle({
    owner: this,
    of: () => this.data?.info.course_id,
    send: (isWanted) =>
      this.queryOnce('/collect/done', {
        target_id: this.data.info.course_id,
        type: 1,
        status: isWanted ? -1 : 1, // what it was before the tap
      }),
    show: (isFavorite) => {
      this.data.collect_status = isFavorite ? 1 : -1;
    },
  });

  /** For the stars of the page and of its player. */
  changeFavorite = () => this.favorite.turn(this.data.collect_status === -1);

  abstract onShare: () => void;
  abstract onShareDonate: () => void;

  showHeader(): void {
    this._refresh();
  }

  hideHeader(): void {
    this._refresh();
  }
}
