import { createRef } from 'react';

import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { VideoProcess } from '@/core/stores/VideoProcess';
import { VideoPage, type VideoParams } from '@/page/player/VideoPage';
import { Analytics } from '@/platform/analytics';

import { LectureShare } from './LectureShare';
import type { LiveLecture } from './records';
import { lectureProperties, liveStatusLabel, mayWatch, wayToWatch } from './rules';
import { LiveComment } from './sections/LiveComment';
import { LiveDetailVideo } from './sections/LiveDetailVideo';
import { LivePoster } from './sections/LivePoster';

type Params = VideoParams & {
  /** A text when a link has opened the page. */
  liveID: number | string;
  /** Where the lecture was opened, as the analytics name it. */
  fromPage?: string;
};

/** What of the recording the service streams. */
const WHOLE = 0;
const TRIAL = 9999;

const FROM_LOCK = '直播详情页-播放区-加入家庭教育陪跑营';

/** A lecture: to be reserved, watched live or played back, with earlier ones below. */
export class LiveDetail extends VideoPage<Params, LiveLecture> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['liveID'];
  scene_id = WHOLE;
  /** The user has learned that the lecture, or the rest of it, is for camp members. */
  private isShowLock = false;
  protected override player = createRef<LiveDetailVideo>();
  private shares = createRef<LectureShare>();

  override loadRemoteData() {
    const request = this.query<LiveLecture>('/live/live_detail_v2', { id: this.param.liveID });
    return { req: request, need: true, callback: this.takeLecture };
  }

  private takeLecture = () => {
    this.takeVideo(this.data.id);
    if (mayWatch(this.data)) this.openWhole(); // maybe since a moment ago
  };

  private openWhole() {
    this.scene_id = WHOLE;
    this.isShowLock = false;
  }

  protected override onOther() {
    this.openWhole();
    this.track('view_live_page', { live_source_page: this.param.fromPage });
  }

  protected override didMount() {
    super.didMount();
    this.noticePageRefresh('LiveHome');
  }

  protected override willUnmount() {
    this._sensorEnd(this.player.current?.currentTime ?? 0);
  }

  override renderPage() {
    const { id, is_vip } = this.data;
    return this.renderBelowBar(
      <>
        {this.param.playing ? this.getDetailVideo() : this.renderVideoPoster()}
        {/* Anew for who has just become a member: its rows and materials depend on that. */}
        <LiveComment key={`${id} ${is_vip}`} parent={this} />
        <LectureShare ref={this.shares} parent={this} page="讲座详情页" />
      </>,
    );
  }

  /** The trial and the whole are two streams, so each has a player of its own. */
  private getDetailVideo() {
    return (
      <LiveDetailVideo
        key={this.scene_id}
        ref={this.player}
        parent={this}
        liveID={this.data.id}
        scene_id={this.scene_id}
        onPlay={this.onPlay}
      />
    );
  }

  private renderVideoPoster() {
    return (
      <LivePoster
        parent={this}
        lecture={this.data}
        lock={this.isShowLock ? (this.scene_id === TRIAL ? 'afterTrial' : 'members') : undefined}
        onPlay={this.onPlay}
        onJoin={this.onJoin}
        onShare={this.onShare}
      />
    );
  }

  // Watching

  /** Play was pressed, or the player loads its stream again. */
  onPlay = (): void => {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    const way = wayToWatch(this.data);
    if (!way) return;
    this.track('start_watch_live_video', {
      live_status: liveStatusLabel(this.data.status),
      is_live_have_permission: mayWatch(this.data) ? '有权限' : '无权限',
    });
    if (way === 'page') this.naviTo('BackButtonBrowser', { url: this.data.address });
    else if (way === 'lock') this.onShowAddVip();
    else this.play(way === 'trial' ? TRIAL : WHOLE);
  };

  private onShowAddVip() {
    this.isShowLock = true;
    this._refresh();
  }

  private play(scene: number) {
    if (!this.param.playing) VideoProcess.setRate('1X');
    this.scene_id = scene;
    this.startPlay();
  }

  /** The player has come to the end of its stream. */
  _finish(): void {
    this.isShowLock = this.scene_id === TRIAL;
    this.stopPlay();
    this.renew();
  }

  _sensorEnd(seconds: number): void {
    if (this.data?.status !== 3) return;
    this.track('finish_watch_live_video', {
      live_status: '回放',
      live_view_length: `${Math.ceil(seconds)}秒`,
    });
  }

  /** From the lock to the membership. */
  private onJoin = () => {
    this.track('click_unlock_live_button', {
      live_status: liveStatusLabel(this.data.status),
      unlock_live_button_source_page: '讲座详情播放区-试看结束-加入家庭教育陪跑营',
    });
    this.naviTo('VipHome', { showCourseVip1: true, fromPage: FROM_LOCK });
  };

  private track(event: string, more: object) {
    Analytics.track(event, { ...lectureProperties(this.data), ...more });
  }

  // Sharing

  onShare = (): void => {
    this.player.current?.leaveFullScreen();
    this.shareLecture();
  };

  /** The page's lecture, or an earlier one from its list. */
  shareLecture(id?: number): void {
    void this.shares.current?.share(this.data, id);
  }
}

/** The same page as another route, which most rows open. */
export class LiveDetailHome extends LiveDetail {}
