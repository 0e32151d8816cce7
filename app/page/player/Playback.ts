import { createRef } from 'react';

import { LoginState } from '@/core/stores/LoginState';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { VideoProcess } from '@/core/stores/VideoProcess';
import { Analytics } from '@/platform/analytics';
import {
  hidePlaybackNotification,
  showPlaybackNotification,
} from '@/platform/playbackNotification';
import type { PlaybackError, VideoProgress, VideoView } from '@/platform/VideoView';

import type { VideoStatus } from './overlays/VideoStatus';
import type { VideoToasts } from './overlays/VideoToasts';
import { answerToError, isWatched, watchedPart } from './rules';
import { PlayerScreen, type PlayerProps } from './PlayerScreen';
import { VideoType, type DefinitionOption } from './records';
import { ResumePoint, type PositionKey } from './ResumePoint';
import { WatchStretch } from './WatchStretch';

/**
 * How a player plays: what the user wants of the stream, and what follows from what the stream does.
 * A subclass says which video it is in the hooks at the end.
 */
export abstract class Playback<Props extends PlayerProps> extends PlayerScreen<Props> {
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
  /** The stream is loaded in another quality, and the user was watching a moment ago. */
  private isOtherQuality = false;
  protected videoEnd = false;
  /** Whether this play was a whole one has been settled. */
  private isCredited = false;
  /** The error view stands in the player's place. */
  protected refreshByError = false;
  /** The network has taken away what the user was watching. */
  heldByNetwork = false;

  protected video = createRef<VideoView>();
  protected status = createRef<VideoStatus>();
  protected toasts = createRef<VideoToasts>();

  protected override didMount() {
    super.didMount();
    this.notify();
  }

  protected override willUnmount() {
    super.willUnmount();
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
    this.video.current?.seek(seconds);
    if (resume) this.setPlaying(true);
  }

  protected setPlaying(playing: boolean): void {
    if (playing === this.playing) return;
    if (!playing) this.host._sensorEnd?.(this.currentTime);
    this.playing = playing;
    this.notify();
    if (playing) this.autoHide(7);
    else {
      this.status.current?.hide();
      this.autoShow();
    }
    this._refresh();
  }

  /** Android lets a video play on in the background while a notification tells of it. */
  private notify(): void {
    if (this.playing && PlayBackground.playInBack) void showPlaybackNotification();
    else void hidePlaybackNotification();
  }

  changeRate(id: string): void {
    VideoProcess.setRate(id);
    if (!this.playing) this.changePlay();
    this.showControls();
    this._refresh();
  }

  changeDefi(id: string): void {
    this.defi = id;
    VideoProcess.setDefi(id);
    this.reload();
    this.isOtherQuality = true;
  }

  /** Loads the stream again and goes on where it was. */
  reload(): void {
    this.playing = true;
    this.refreshByError = false;
    this.videoEnd = false;
    this.isPlaced = false;
    this.refreshM3u8();
    this._refresh();
  }

  // What the stream does

  protected onLoadMetaData = async ({ duration }: { duration: number }): Promise<void> => {
    this.duration = duration;
    this.control.current?.updateDuration(duration);
    this.autoHide(7);
    this.showToast();
    const seconds = await this.position.find(this.currentTime);
    if (seconds) this.seekTo(seconds, false);
    if (seconds && this.positionKey() && !this.isOtherQuality)
      this.showVideoToast('已为您继续上次播放');
    this.isOtherQuality = false;
    this.control.current?.updateProcess(seconds);
    this.isPlaced = true;
  };

  protected onProgress = ({ currentTime, duration }: VideoProgress): void => {
    if (!this.isPlaced || this.videoEnd) return;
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

  protected onStalled = (): void => {
    this.position.interrupt(this.currentTime);
    this.status.current?.showStall();
  };

  protected onEnd = (): void => {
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

  protected onError = (error: PlaybackError): void => {
    Analytics.track('video_playing', {
      video_error_logs: `报错信息：${JSON.stringify(error)}`,
      err_phone_info: '',
    });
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
  /** Whether it matters that the video has now been seen to its end. */
  protected isNeedUpload(): boolean | Promise<boolean> {
    return false;
  }

  // What subclasses do when something has happened

  /** The stream has been loaded. */
  protected showToast(): void {}
  protected onFinish(): void {}
  protected uploadCreditsSubmit(_total: number, _position: number): void {}
  /** So many seconds of watching have been reported. */
  protected onReported(_seconds: number): void {}
  /** This player can't go on, but a new one can. */
  protected resumeOnError(): void {}
}
