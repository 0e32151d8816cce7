import { PlayBackground } from '@/core/stores/PlayBackground';
import { VideoProcess } from '@/core/stores/VideoProcess';

import type { PlayerProps } from './PlayerScreen';
import type { PositionKey } from './ResumePoint';
import { VideoPlayer } from './VideoPlayer';

/** Plays what parents learn from: every stretch of watching is reported, and what was seen to its end. */
export abstract class LearningPlayer<
  Props extends PlayerProps = PlayerProps,
> extends VideoPlayer<Props> {
  override componentDidUpdate() {
    super.componentDidUpdate();
    this.syncLearnTime(!this.isRunning);
  }

  protected override willUnmount() {
    this._reportTime();
    super.willUnmount();
  }

  /** Reports the open watch stretch, if that is to be closed, and opens one while a picture moves. */
  syncLearnTime(close: boolean): void {
    if (close) this._reportTime();
    if (this.isRunning) this.stretch.open();
  }

  /** Something else comes up. */
  onStop(): void {
    this.leaveFullScreen();
    this.pause();
  }

  protected override async isNeedUpload(): Promise<boolean> {
    return !this.isSeen() && !(await VideoProcess.getFinish(...this.positionKey()));
  }

  /** Counts as finished once the service knows; else the next play tells it again. */
  protected override async uploadCreditsSubmit(total: number, position: number) {
    const seen = { ...this.reported(), total, duration: position };
    const { result } = await this.query('/video/v1/seen', seen);
    if (result.error !== 0) return;
    VideoProcess.updateFinish(...this.positionKey(), true);
    this.onSeen();
  }

  protected override onAppActive(isActive: boolean) {
    if (!isActive) this.position.interrupt(this.currentTime); // the system may end the app there
    this.isAway = !isActive && !PlayBackground.playInBack;
    this._refresh(); // the stretch, and the patience with the stream, end or begin
  }

  protected override addPlaybackListener() {
    return true;
  }
  /** What plays is not interrupted when wifi is lost. */
  protected override hearsNetwork() {
    return false;
  }

  // What subclasses say about their videos

  protected abstract override positionKey(): PositionKey;
  /** The service knows already, or isn't to be told. */
  protected abstract isSeen(): boolean;
  /** The service has just learned of it. */
  protected abstract onSeen(): void;
}
