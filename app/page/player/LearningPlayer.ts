import { Net, type NetType } from '@/core/Net';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { VideoProcess } from '@/core/stores/VideoProcess';
import type { AppState } from '@/platform/appLife';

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

  protected override onAppState(state: AppState) {
    // An iPhone that is merely inactive, as under its control centre, still shows the picture.
    if (state === 'inactive') return;
    const isActive = state === 'active';
    if (!isActive) this.position.interrupt(this.currentTime); // the system may end the app there
    this.isAway = !isActive && !PlayBackground.playInBack;
    this._refresh(); // the stretch, and the patience with the stream, end or begin
  }

  protected override addPlaybackListener() {
    return true;
  }
  /** What plays is not interrupted when wifi is lost. What has stopped for want of it hears of its return. */
  protected override heedsNetwork(type: NetType) {
    return type === Net.WIFI;
  }

  // What subclasses say about their videos

  protected abstract override positionKey(): PositionKey;
  /** The service knows already, or isn't to be told. */
  protected abstract isSeen(): boolean;
  /** The service has just learned of it. */
  protected abstract onSeen(): void;
}
