import { LoginState } from '@/core/stores/LoginState';
import type { VideoProgress } from '@/platform/VideoView';

import { Playback } from './Playback';
import type { PlayerProps } from './PlayerScreen';
import { isWatched, watchedPart } from './rules';
import { WatchStretch } from './WatchStretch';

/** What the service learns of the watching: for how long, how far, and whether it was to the end. */
export abstract class WatchedPlayback<
  Props extends PlayerProps = PlayerProps,
> extends Playback<Props> {
  /** Set for videos whose watching is reported. */
  protected courseID?: number | string;
  /** The lesson; the main video is -1. */
  protected sceneID = -1;
  /** What kind of video the reports are about: 1 a lesson. */
  protected reportType = 1;
  /** The part from which on a video counts as seen; what is left are the closing words. */
  protected watchedFrom = 0.98;

  protected stretch = new WatchStretch();
  /** Whether this play was a whole one has been settled. */
  private isCredited = false;

  protected override onProgress(progress: VideoProgress): void {
    super.onProgress(progress);
    const { currentTime, duration } = this;
    if (!this.isCredited && isWatched(currentTime, duration, this.watchedFrom))
      void this.uploadCredits(duration, currentTime);
  }

  private async uploadCredits(total: number, position: number) {
    this.isCredited = true;
    if (await this.isNeedUpload()) this.uploadCreditsSubmit(total, position);
  }

  protected override onEnd(): void {
    this._reportTime();
    this.isCredited = false;
    super.onEnd();
  }

  /** Closes the open watch stretch and reports it. */
  _reportTime(): void {
    const second = this.stretch.close();
    if (!second || !this.courseID || LoginState.getVisitorState()) return;
    const rate = watchedPart(this.currentTime, this.duration);
    void this.sendReport('/video/v1/report', { ...this.reported(), rate, second });
    this.onReported(second);
  }

  /** The video as the service's reports name it: the main video goes by 0 there. */
  protected reported() {
    return { t_id: this.courseID, v_id: Math.max(this.sceneID, 0), type: this.reportType };
  }

  // What subclasses say and do

  /** Whether it matters that the video has now been seen to its end. */
  protected isNeedUpload(): boolean | Promise<boolean> {
    return false;
  }
  protected uploadCreditsSubmit(_total: number, _position: number): void {}
  /** So many seconds of watching have been reported. */
  protected onReported(_seconds: number): void {}
}
