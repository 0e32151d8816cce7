import { createRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Event } from '@/core/Event';
import { Net, type NetType } from '@/core/Net';
import { LoginState } from '@/core/stores/LoginState';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { VideoProcess } from '@/core/stores/VideoProcess';
import { Wifi } from '@/core/stores/Wifi';
import { Analytics } from '@/platform/analytics';
import {
  hidePlaybackNotification,
  showPlaybackNotification,
} from '@/platform/playbackNotification';
import { keepAwake, letSleep } from '@/platform/screen';
import { VideoView, type PlaybackError, type VideoProgress } from '@/platform/VideoView';

import type { CourseDetailData } from '../course/records';
import { VideoControl } from './bars/VideoControl';
import { VideoTopControl } from './bars/VideoTopControl';
import { VideoLoadError, VideoNoWifi } from './overlays/covers';
import { FavoriteToast } from './overlays/FavoriteToast';
import { VideoLock } from './overlays/VideoLock';
import { VideoStatus } from './overlays/VideoStatus';
import { VideoToasts } from './overlays/VideoToasts';
import { answerToError, isWatched, onNetwork, watchedPart } from './playerRules';
import { PlayerScreen, type PlayerProps } from './PlayerScreen';
import { VideoType, type DefinitionOption } from './records';
import { ResumePoint, type PositionKey } from './ResumePoint';
import { VideoSheets } from './sheets/VideoSheets';
import { WatchStretch } from './WatchStretch';

/** A network that is gone for a moment, as in a lift, is no reason to stop. */
const NETWORK_GAP_MS = 3000;

/**
 * The video player that screens embed. A subclass says what to play, in `refreshM3u8`, and what
 * follows from it, in the hooks at the end; the screen that shows it is its `host`.
 */
export class VideoPlayer<Props extends PlayerProps = PlayerProps> extends PlayerScreen<Props> {
  /** Playback is wanted: it begins as soon as the stream is ready. */
  playing = true;
  videoName = '';
  defi = this.defiSelf() || 'SD';
  defis: DefinitionOption[] = [
    { id: 'HD', name: '高清' },
    { id: 'SD', name: '标清' },
    { id: 'LD', name: '流畅' },
  ];
  /** The stream's address, whatever its kind. */
  protected m3u8 = '';
  /** Set for courses, whose watching is reported. */
  protected courseID?: number | string;
  /** The lesson; the main video is -1. */
  protected sceneID = -1;

  /** Seconds. */
  duration = 0;
  currentTime = 0;
  protected position = new ResumePoint(() => this.positionKey());
  protected stretch = new WatchStretch();
  /** The stream plays from where it goes on. What it reports before says nothing. */
  private isPlaced = false;
  private videoEnd = false;
  /** Whether this play was a whole one has been settled. */
  private isCredited = false;
  /** The error view stands in the player's place. */
  private refreshByError = false;
  /** The user lets this player go on over mobile data. */
  private notifyNetMobile = false;
  heldByNetwork = false;
  private netTimer?: ReturnType<typeof setTimeout>;
  private readonly awakeKey = `VideoPlayer${Date.now()}`;

  private video = createRef<VideoView>();
  private status = createRef<VideoStatus>();
  private noWifi = createRef<VideoNoWifi>();
  private favorite = createRef<FavoriteToast>();
  private toasts = createRef<VideoToasts>();
  private sheets = createRef<VideoSheets>();

  protected override didMount() {
    super.didMount();
    this.listen<boolean>(Event.APP_ACTIVE, (isActive) => this.onAppActive(isActive));
    if (this.hearsNetwork()) this.listen(Event.NET_CHANGE, this.onNetChange);
    keepAwake(this.awakeKey);
  }

  /** As far as the player knows, a picture moves. */
  protected get isRunning(): boolean {
    return this.playing && !this.refreshByError;
  }

  override componentDidUpdate() {
    if (this.isRunning) keepAwake(this.awakeKey);
    else letSleep(this.awakeKey);
  }

  protected override willUnmount() {
    super.willUnmount();
    clearTimeout(this.netTimer);
    letSleep(this.awakeKey);
    void hidePlaybackNotification();
    this.position.leave(this.currentTime);
  }

  // What the user wants

  /** Plays or pauses; after the end it plays from the start. */
  changePlay(): void {
    this.heldByNetwork = false;
    if (this.videoEnd) this.seekTo(0);
    else this.setPlaying(!this.playing);
  }

  pause(): void {
    this.setPlaying(false);
  }

  /** Goes to that second, and plays unless told otherwise. */
  seekTo(seconds: number, resume = true): void {
    this.videoEnd = false;
    this.currentTime = seconds;
    this.video.current?.seek(seconds);
    if (resume) this.setPlaying(true);
  }

  private setPlaying(playing: boolean) {
    if (playing === this.playing) return;
    if (!playing) this.host._sensorEnd?.(this.currentTime);
    this.playing = playing;
    if (playing && PlayBackground.playInBack) void showPlaybackNotification();
    else void hidePlaybackNotification();
    if (playing) this.autoHide(7);
    else {
      this.status.current?.hide();
      this.autoShow();
    }
    this._refresh();
  }

  chooseRate(): void {
    this.sheets.current?.chooseRate();
  }

  changeRate(id: string): void {
    VideoProcess.setRate(id);
    if (!this.playing) this.changePlay();
    this.showControls();
    this._refresh();
  }

  chooseDefi(): void {
    this.sheets.current?.chooseDefi();
  }

  changeDefi(id: string): void {
    this.defi = id;
    VideoProcess.setDefi(id);
    this.reload();
  }

  /** Loads the stream again and goes on where it was. */
  reload(): void {
    this.position.reload(this.currentTime);
    this.load();
  }

  /** The retry of the error view. */
  refreshError(): void {
    if (Net.getNet() === Net.NONE) this.showMsg('当前网络不可用，请检查网络');
    else this.load();
  }

  private load() {
    this.playing = true;
    this.noWifi.current?.hide();
    this.leaveError();
  }

  private leaveError() {
    this.refreshByError = false;
    this.refreshM3u8();
    this._refresh();
  }

  /** The user may press play now; from the next load on the stream spares the data plan. */
  agreeToMobile(): void {
    this.notifyNetMobile = true;
    if (this.getVideoMessage()?.hasLowQuality) this.defi = 'LD';
    this.autoShow();
  }

  // What the stream does

  private onLoadStart = () => {
    this.isPlaced = false;
    this.status.current?.show();
  };

  private onLoadMetaData = async ({ duration }: { duration: number }) => {
    this.duration = duration;
    this.control.current?.updateDuration(duration);
    this.autoHide(7);
    this.showToast();
    const seconds = await this.position.take();
    if (seconds) this.seekTo(seconds, false);
    if (seconds && this.positionKey()) this.showVideoToast('已为您继续上次播放');
    this.isPlaced = true;
  };

  /** The first picture is there: the last moment to ask before mobile data is used up. */
  private onReadyForDisplay = () => {
    if (Net.getNet() === Net.MOBILE && !this.mayUseMobile()) this.takeNetwork(Net.MOBILE);
  };

  private onProgress = ({ currentTime, duration }: VideoProgress) => {
    if (!this.isPlaced) return;
    this.currentTime = currentTime;
    this.duration = duration;
    this.control.current?.updateDuration(duration);
    this.control.current?.updateProcess(currentTime);
    this.status.current?.hide();
    if (!this.isCredited && isWatched(currentTime, duration)) void this.uploadCredits();
  };

  private async uploadCredits() {
    this.isCredited = true;
    if (await this.isNeedUpload()) this.uploadCreditsSubmit(this.duration, this.currentTime);
  }

  private onStalled = () => {
    this.position.interrupt(this.currentTime);
    this.status.current?.showInTime();
  };

  private onEnd = () => {
    this._reportTime();
    this.currentTime = 0;
    this.position.finish();
    this.playing = false;
    this.videoEnd = true;
    this.isCredited = false;
    this.status.current?.hide();
    this.hideControls();
    this.topControl.current?.show();
    this.onFinish();
    this._refresh();
  };

  /** Closes the open watch stretch and reports it. */
  _reportTime(): void {
    const second = this.stretch.close();
    if (!second || !this.courseID || LoginState.getVisitorState()) return;
    void this.query('/video/v1/report', {
      t_id: this.courseID,
      v_id: Math.max(this.sceneID, 0), // the main video goes by 0 here
      type: 1,
      rate: watchedPart(this.currentTime, this.duration),
      second,
    });
    this.onReported(second);
  }

  private onError = (error: PlaybackError) => {
    Analytics.track('video_playing', {
      video_error_logs: `报错信息：${JSON.stringify(error)}`,
      err_phone_info: '',
    });
    const answer = answerToError(error);
    if (answer === 'newPlayer') this.resumeOnError();
    else if (answer === 'tell') this.showError();
  };

  private showError() {
    this.position.interrupt(this.currentTime);
    this.refreshByError = true;
    this._refresh();
  }

  // What the phone does

  protected onAppActive(isActive: boolean): void {
    const mayGoOn = this.addPlaybackListener() && PlayBackground.playInBack;
    if (!isActive && !mayGoOn) this.pause();
  }

  private onNetChange = (type: NetType) => {
    clearTimeout(this.netTimer);
    if (type === Net.NONE) this.netTimer = setTimeout(() => this.takeNetwork(type), NETWORK_GAP_MS);
    else this.takeNetwork(type);
  };

  private mayUseMobile = () => this.notifyNetMobile || !Wifi.isShow();

  private takeNetwork(type: NetType) {
    const mayUseMobile = this.mayUseMobile();
    const next = onNetwork(type, this, mayUseMobile);
    this.setPlaying(next.playing);
    this.heldByNetwork = next.heldByNetwork;
    if (type === Net.NONE) this.showError();
    else if (this.refreshByError) this.leaveError();
    if (type === Net.MOBILE && !mayUseMobile) this.askForMobile();
    else this.noWifi.current?.hide();
    if (type === Net.MOBILE && next.playing && !this.notifyNetMobile)
      this.showVideoToast('正在运营商网络下播放', this.fullScreen);
  }

  private askForMobile() {
    this.position.interrupt(this.currentTime);
    this.autoHide();
    this.noWifi.current?.show();
  }

  // What is drawn

  showVideoToast(text: string, fullScreen = false): void {
    this.toasts.current?.showVideoToast(text, fullScreen);
  }

  showFavorite(isFavorite: boolean): void {
    this.favorite.current?.show(isFavorite);
  }

  override renderArea() {
    return (
      <View style={[styles.box, this.size()]}>
        {this.refreshByError ? this.renderError() : this.renderPlayer()}
      </View>
    );
  }

  private renderError() {
    return (
      <>
        <VideoLoadError parent={this} show isNoNet={Net.getNet() === Net.NONE} />
        <VideoTopControl parent={this} hideOther />
      </>
    );
  }

  /** Later ones lie above earlier ones. */
  private renderPlayer() {
    return (
      <>
        <Pressable accessible={false} style={styles.fill} onPress={() => this.onScreenPress()}>
          {this.renderVideo()}
          <VideoStatus ref={this.status} parent={this} />
        </Pressable>
        <FavoriteToast ref={this.favorite} parent={this} />
        <VideoControl ref={this.control} parent={this} />
        <VideoLock ref={this.videoLock} parent={this} />
        <VideoNoWifi ref={this.noWifi} parent={this} />
        <VideoTopControl ref={this.topControl} parent={this} />
        <VideoSheets ref={this.sheets} parent={this} />
        <VideoToasts ref={this.toasts} />
      </>
    );
  }

  private renderVideo() {
    return (
      <VideoView
        ref={this.video}
        style={styles.fill}
        source={{ uri: this.m3u8, kind: this.getVideoType() }}
        paused={!this.playing}
        rate={VideoProcess.getRateValue()}
        volume={this.props.volume || 1}
        muted={this.props.muted}
        fit={this.fullScreen ? 'contain' : 'stretch'}
        playInBackground={this.addPlaybackListener() && PlayBackground.playInBack}
        progressInterval={this.props.progressUpdateInterval}
        onLoadStart={this.onLoadStart}
        onLoad={this.onLoadMetaData}
        onReady={this.onReadyForDisplay}
        onProgress={this.onProgress}
        onSeek={() => this.status.current?.show()}
        onStalled={this.onStalled}
        onResumed={() => this.status.current?.hide()}
        onEnd={this.onEnd}
        onError={this.onError}
      />
    );
  }

  // What subclasses say about their videos

  /** Builds the stream's address: when the player is made and whenever it loads again. */
  protected refreshM3u8(): void {}
  /** Videos with a key go on where they were left the last time. */
  protected positionKey(): PositionKey | null {
    return null;
  }
  getVideoType(): 'm3u8' | 'mp4' {
    return VideoType.M3U8;
  }
  /** The quality to start with; '' leaves it to the player. */
  protected defiSelf(): string {
    return '';
  }
  /** The megabytes of the whole stream, and whether it comes in a quality that needs fewer. */
  getVideoMessage(): { size: number; hasLowQuality?: boolean } | undefined {
    return undefined;
  }
  /** The course that the heart in full screen makes a favourite. */
  getInfo(): { courseID: number | string; data: CourseDetailData } | undefined {
    return undefined;
  }
  isShowDonate(): boolean {
    return false;
  }
  /** May play on in the background, if the user wants that. */
  protected addPlaybackListener(): boolean {
    return false;
  }
  protected hearsNetwork(): boolean {
    return true;
  }

  // What subclasses do when something has happened

  /** The stream has been loaded. */
  protected showToast(): void {}
  protected onFinish(): void {}
  /** This player can't go on, but a new one can. */
  protected resumeOnError(): void {}
  /** Whether it matters that the video has now been seen to its end. */
  protected isNeedUpload(): boolean | Promise<boolean> {
    return false;
  }
  protected uploadCreditsSubmit(_total: number, _position: number): void {}
  /** So many seconds of watching have been reported. */
  protected onReported(_seconds: number): void {}
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: '#000' },
  fill: StyleSheet.absoluteFill,
});
