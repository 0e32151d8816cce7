import { createRef } from 'react';
import { StyleSheet } from 'react-native';

import { PlayBackground } from '@/core/stores/PlayBackground';
import { VideoProcess } from '@/core/stores/VideoProcess';
import { Analytics } from '@/platform/analytics';
import {
  hidePlaybackNotification,
  showPlaybackNotification,
} from '@/platform/playbackNotification';
import { VideoView, type PlaybackError, type VideoProgress } from '@/platform/VideoView';

import type { VideoStatus } from './overlays/VideoStatus';
import type { VideoToasts } from './overlays/VideoToasts';
import { PlayerScreen, type PlayerProps } from './PlayerScreen';
import { VideoType, type DefinitionOption } from './records';
import { ResumePoint, type PositionKey } from './ResumePoint';
import { answerToError } from './rules';

/** A stream that sends nothing for so long has stopped answering. */
const PATIENCE_MS = 20_000;

/**
 * How a player plays: what the user wants of the stream, and what follows from what the stream does.
 * A subclass says which video it is in the hooks at the end.
 */
export abstract class Playback<
  Props extends PlayerProps = PlayerProps,
> extends PlayerScreen<Props> {
  /** The player that was started last. Only one is heard, whichever screens lie over each other. */
  private static latest?: Playback;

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

  /** Seconds. */
  duration = 0;
  currentTime = 0;
  protected position = new ResumePoint(() => this.positionKey());
  /** The stream plays from where it goes on. What it reports before says nothing. */
  private isPlaced = false;
  /** The stream is loaded in another quality, and the user was watching a moment ago. */
  private isOtherQuality = false;
  protected videoEnd = false;
  /** The error view stands in the player's place. */
  protected refreshByError = false;
  /** The network has taken away what the user was watching. */
  heldByNetwork = false;
  /** The app is out of sight, and the picture waits for its return. */
  protected isAway = false;
  /** The stream owes the next picture. */
  private isWaiting = false;
  private patience?: ReturnType<typeof setTimeout>;

  protected video = createRef<VideoView>();
  protected status = createRef<VideoStatus>();
  protected toasts = createRef<VideoToasts>();

  /** As far as the player knows, a picture moves. */
  protected get isRunning(): boolean {
    return this.playing && !this.refreshByError && !this.isAway;
  }

  protected override didMount() {
    super.didMount();
    this.tellPlaying();
  }

  override componentDidUpdate() {
    super.componentDidUpdate();
    this.watchStream();
  }

  protected override willUnmount() {
    super.willUnmount();
    clearTimeout(this.patience);
    if (Playback.latest === this) Playback.latest = undefined;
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
    this.heldByNetwork = false;
    this.setPlaying(false);
  }

  /** Goes to that second, and plays unless told otherwise. */
  seekTo(seconds: number, resume = true): void {
    this.videoEnd = false;
    this.currentTime = seconds;
    this.control.current?.updateProcess(seconds);
    this.video.current?.seek(seconds);
    if (resume) this.setPlaying(true);
  }

  /** A swipe over the picture has reached that second; without one it is over. */
  showTarget(seconds?: number): void {
    this.control.current?.showTarget(seconds);
  }

  protected setPlaying(playing: boolean): void {
    if (playing === this.playing) return;
    if (!playing) this.host._sensorEnd?.(this.currentTime);
    this.playing = playing;
    this.tellPlaying();
    if (playing) {
      this.autoHide(7);
      if (this.isWaiting) this.status.current?.show();
    } else {
      this.status.current?.hide();
      this.autoShow();
    }
    this._refresh();
  }

  /**
   * Another player falls silent for this one. Android lets a video play on in the background while a
   * notification tells of it.
   */
  private tellPlaying(): void {
    if (this.playing && Playback.latest !== this) {
      Playback.latest?.pause();
      Playback.latest = this;
    }
    if (this.playing && PlayBackground.playInBack) void showPlaybackNotification(this.videoName);
    else void hidePlaybackNotification();
  }

  changeRate(id: string): void {
    VideoProcess.setRate(id);
    if (!this.playing) this.changePlay();
    this.showControls();
    this._refresh();
  }

  changeDefi(id: string): void {
    VideoProcess.setDefi(id);
    this.loadQuality(id);
    this.setPlaying(true);
  }

  /** The stream goes on, or stays paused, where it was. */
  protected loadQuality(id: string): void {
    this.defi = id;
    this.isOtherQuality = true;
    this.reload();
  }

  protected playAnew(): void {
    this.reload();
    this.setPlaying(true);
  }

  /** Loads the stream again, to go on where it was. */
  reload(): void {
    this.refreshByError = false;
    this.videoEnd = false;
    this.isPlaced = false;
    this.refreshM3u8();
    this._refresh();
  }

  // What the stream does

  protected renderVideo() {
    return (
      <VideoView
        ref={this.video}
        style={StyleSheet.absoluteFill}
        source={{ uri: this.m3u8, kind: this.getVideoType(), name: this.videoName }}
        paused={!this.isRunning}
        rate={VideoProcess.getRateValue()}
        volume={this.props.volume || 1}
        muted={this.props.muted}
        fit={this.fullScreen ? 'contain' : 'stretch'}
        playInBackground={this.playsInBackground()}
        progressInterval={this.props.progressUpdateInterval}
        onLoadStart={this.onWaiting}
        onLoad={this.onLoadMetaData}
        onReady={() => this.onReadyForDisplay()}
        onProgress={(progress) => this.onProgress(progress)}
        onSeek={this.onWaiting}
        onStalled={this.onStalled}
        onResumed={this.onMoving}
        onEnd={() => this.onEnd()}
        onError={this.onError}
      />
    );
  }

  private onWaiting = (): void => {
    this.isWaiting = true;
    this.watchStream();
    this.status.current?.show();
  };

  private onStalled = (): void => {
    this.isWaiting = true;
    this.watchStream();
    this.position.interrupt(this.currentTime);
    this.status.current?.showStall();
  };

  private onMoving = (): void => {
    this.isWaiting = false;
    this.watchStream();
    this.status.current?.hide();
  };

  /** What has stopped answering would load for ever: the retry asks for it anew. */
  private watchStream() {
    if (this.isWaiting && this.isRunning) {
      this.patience ??= setTimeout(() => this.showError(), PATIENCE_MS);
    } else {
      clearTimeout(this.patience);
      this.patience = undefined;
    }
  }

  private onLoadMetaData = async ({ duration }: { duration: number }): Promise<void> => {
    this.duration = duration;
    this.control.current?.updateDuration(duration);
    this.autoHide(7);
    this.showToast();
    const seconds = await this.position.find(this.currentTime, duration);
    if (seconds) this.seekTo(seconds, false);
    if (seconds && this.positionKey() && !this.isOtherQuality)
      this.showVideoToast('已为您继续上次播放');
    this.isOtherQuality = false;
    this.control.current?.updateProcess(seconds);
    this.isPlaced = true;
  };

  protected onProgress({ currentTime, duration }: VideoProgress): void {
    if (!this.isPlaced || this.videoEnd) return;
    this.currentTime = currentTime;
    this.duration = duration;
    this.control.current?.updateDuration(duration);
    this.control.current?.updateProcess(currentTime);
    this.onMoving();
  }

  protected onEnd(): void {
    this.onFinish();
    this.currentTime = 0;
    this.position.finish();
    this.playing = false;
    this.videoEnd = true;
    this.status.current?.hide();
    this.hideControls();
    this.topControl.current?.show();
    this._refresh();
  }

  private onError = (error: PlaybackError): void => {
    this.reportError(error);
    const answer = answerToError(error);
    if (answer === 'newPlayer') this.resumeOnError();
    else if (answer === 'tell') this.showError();
  };

  protected showError(): void {
    this.position.interrupt(this.currentTime);
    this.refreshByError = true;
    this.autoShow(); // as the controls will be when they are drawn again
    this._refresh();
  }

  showVideoToast(text: string, fullScreen = false): void {
    this.toasts.current?.showVideoToast(text, fullScreen);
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
  /** May play on in the background, if the user wants that. */
  protected addPlaybackListener(): boolean {
    return false;
  }
  protected playsInBackground(): boolean {
    return this.addPlaybackListener() && PlayBackground.playInBack;
  }

  // What subclasses do when something has happened

  /** The stream has been loaded. */
  protected showToast(): void {}
  /** The first picture is there. */
  protected onReadyForDisplay(): void {}
  /** The stream has ended; `currentTime` still says where. */
  protected onFinish(): void {}
  /** This player can't go on, but a new one can. */
  protected resumeOnError(): void {}
  protected reportError(error: PlaybackError): void {
    Analytics.track('video_playing', {
      video_error_logs: `报错信息：${JSON.stringify(error)}`,
      err_phone_info: '',
    });
  }
}
