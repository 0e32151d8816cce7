import { createRef } from 'react';

import { Area } from '@/core/Area';
import type { Base } from '@/core/Base';
import { VideoProcess } from '@/core/stores/VideoProcess';
import { lockOrientation, StatusBar } from '@/platform/screen';
import { isIOS, onWindowChange, windowSize } from '@/platform/system';

import type { VideoControl } from './bars/VideoControl';
import type { VideoTopControl } from './bars/VideoTopControl';
import type { VideoLock } from './overlays/VideoLock';
import type { PlayerHost } from './PlayerHost';

export type PlayerProps = {
  parent: Base<object> & PlayerHost;
  /** Starts in full screen, as the player did whose place it takes. */
  isFullScreen?: boolean;
  volume?: number;
  muted?: boolean;
  /** Milliseconds between two progress reports. */
  progressUpdateInterval?: number;
};

/** The player that each screen made last: it takes over the phone as its predecessor leaves it. */
const newest = new WeakMap<PlayerHost, object>();

/**
 * The half of a player that is the same whatever it plays: its place on the screen, a box of 16:9 or
 * the whole window, and the controls that come and go over the picture.
 */
export abstract class PlayerScreen<Props extends PlayerProps = PlayerProps> extends Area<Props> {
  abstract playing: boolean;

  fullScreen = this.host.fullScreen || Boolean(this.props.isFullScreen);
  /** Draws no button that leads into full screen. */
  hideFullScreen = false;
  /** Full screen: the picture hears no touches. */
  isLockScreen = false;
  /** Another screen takes this one's place and keeps the phone as it lies. */
  protected handsOver = false;
  /** The controls are hidden. */
  private hideAll = false;
  /** When the video is paused for the first time, the controls stay: somebody may look for "play". */
  private isHideControl = true;
  private hideTimer?: ReturnType<typeof setTimeout>;

  protected control = createRef<VideoControl>();
  protected topControl = createRef<VideoTopControl>();
  protected videoLock = createRef<VideoLock>();

  constructor(props: Props) {
    super(props);
    newest.set(this.host, this);
  }

  get host(): PlayerHost {
    return this.props.parent;
  }

  protected override didMount() {
    if (this.fullScreen) this.takeScreen();
    this.whenLeaving(onWindowChange(() => this._refresh()));
  }

  /** The screen around has just set the bar to go with its own light colours. */
  override componentDidUpdate() {
    if (this.fullScreen) StatusBar.setStyle('light-content');
  }

  protected override willUnmount() {
    clearTimeout(this.hideTimer);
    if (newest.get(this.host) !== this || this.handsOver || !this.fullScreen) return;
    this.fullScreen = false;
    this.takeScreen();
  }

  /** Into full screen and back. */
  changeScreen(): void {
    this.fullScreen = !this.fullScreen;
    this.isLockScreen = false;
    this.takeScreen();
    this._refresh();
    this.showControls();
  }

  /** The button of the bottom bar. */
  onPressFullScreen(): void {
    this.changeScreen();
  }

  /** Turns the phone and tells the screen that shows this player. */
  protected takeScreen(): void {
    const { fullScreen, host } = this;
    host.fullScreen = fullScreen;
    if (fullScreen) host.hideHeader?.();
    else host.showHeader?.();
    if (isIOS) VideoProcess.fakeFullScreen = fullScreen;
    lockOrientation(fullScreen ? 'landscape' : 'portrait');
    StatusBar.setHidden(false);
  }

  /** The phone stands upright again, and the screen shows what else it has. */
  leaveFullScreen(): void {
    if (this.fullScreen) this.changeScreen();
  }

  /** The back key: true when it has left full screen. */
  onBackAndroid(): boolean {
    const isUsed = this.fullScreen;
    this.leaveFullScreen();
    return isUsed;
  }

  /** Before the screen closes from within the player. */
  onBack(): void {}

  /** The arrow in the corner: out of full screen, else out of the screen. */
  leave(): void {
    if (this.onBackAndroid()) return;
    this.onBack();
    this.naviBack();
  }

  /** Locked, the picture only brings back the button that unlocks it. */
  get isLocked(): boolean {
    return this.fullScreen && this.isLockScreen;
  }

  onScreenPress(): void {
    if (this.isLocked) this.videoLock.current?.showAutoHide();
    else if (this.hideAll) this.showControls();
    else this.autoHide();
  }

  /** Shows the controls for a while. */
  showControls(): void {
    this.autoShow();
    this.autoHide(7);
  }

  /** Hides the controls, now or after so many seconds. */
  autoHide(seconds = 0): void {
    clearTimeout(this.hideTimer);
    if (!this.playing && !this.isLocked && this.isHideControl) this.isHideControl = false;
    else if (seconds) this.hideTimer = setTimeout(() => this.hideControls(), seconds * 1000);
    else this.hideControls();
  }

  /** Shows the controls until they are hidden. */
  autoShow(): void {
    if (this.fullScreen) StatusBar.setHidden(false);
    if (this.isLocked) return;
    clearTimeout(this.hideTimer);
    this.control.current?.show();
    this.topControl.current?.show();
    this.videoLock.current?.show();
    this.hideAll = false;
  }

  protected hideControls(): void {
    clearTimeout(this.hideTimer);
    if (this.fullScreen) StatusBar.setHidden(true);
    this.control.current?.hide();
    this.topControl.current?.hide();
    this.videoLock.current?.hide();
    this.hideAll = true;
  }

  /** The whole window, or 16:9 across the screen. */
  size() {
    const width = this.width();
    return this.fullScreen ? windowSize() : { width, height: (width / 16) * 9 };
  }
}
