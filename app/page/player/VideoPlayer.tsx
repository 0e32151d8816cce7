import { NavigationContext } from '@react-navigation/native';
import { createRef, type ContextType, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, type Edges } from 'react-native-safe-area-context';

import { Event } from '@/core/Event';
import { Net, type NetType } from '@/core/Net';
import { Wifi } from '@/core/stores/Wifi';
import { onAppState, type AppState } from '@/platform/appLife';
import { keepAwake, letSleep } from '@/platform/screen';

import { VideoControl } from './bars/VideoControl';
import { VideoPlayBack } from './bars/VideoPlayBack';
import { VideoShare } from './bars/VideoShare';
import { VideoTopControl } from './bars/VideoTopControl';
import { VideoGesture } from './gestures/VideoGesture';
import { VideoLoadError, VideoNoWifi } from './overlays/covers';
import { VideoLock } from './overlays/VideoLock';
import { VideoStatus } from './overlays/VideoStatus';
import { VideoToasts } from './overlays/VideoToasts';
import type { PlayerProps } from './PlayerScreen';
import { VideoType } from './records';
import { onNetwork, type MobileConsent } from './rules';
import { VideoDefi } from './sheets/VideoDefi';
import { VideoRateNew } from './sheets/VideoRateNew';
import { VideoRates } from './sheets/VideoRates';
import { WatchedPlayback } from './WatchedPlayback';

/** A network that is gone for a moment, as in a lift, is no reason to stop. */
const NETWORK_GAP_MS = 3000;
/** In full screen the phone's camera is at one of the sides. */
const BESIDE_THE_CAMERA: Edges = ['left', 'right'];

/**
 * The video player that screens embed: the picture with all that lies over it, and what the phone
 * allows it to do. `PlayerScreen` is its place on the screen, `Playback` how it plays and
 * `WatchedPlayback` what is reported of it.
 */
export class VideoPlayer<Props extends PlayerProps = PlayerProps> extends WatchedPlayback<Props> {
  static override contextType = NavigationContext;

  /** The user lets this player go on over mobile data. */
  private notifyNetMobile = false;
  private netTimer?: ReturnType<typeof setTimeout>;
  private readonly awakeKey = `VideoPlayer${Date.now()}`;

  /** What hears the touches of the picture. */
  protected Gesture = VideoGesture;
  private noWifi = createRef<VideoNoWifi>();
  private defiSheet = createRef<VideoDefi>();
  private rateSheet = createRef<VideoRates>();
  private rateRow = createRef<VideoRateNew>();

  protected override didMount() {
    super.didMount();
    this.whenLeaving(onAppState((state) => this.onAppState(state)));
    this.listen(Event.NET_CHANGE, this.onNetChange);
    if (this.screen) this.whenLeaving(this.screen.addListener('blur', this.onCovered));
    keepAwake(this.awakeKey);
  }

  protected get screen() {
    return this.context as ContextType<typeof NavigationContext>;
  }

  /** Android's navigation bar makes room for the picture, too. */
  protected override takeScreen(): void {
    super.takeScreen();
    this.screen?.setOptions({ navigationBarHidden: this.fullScreen });
  }

  override componentDidUpdate() {
    super.componentDidUpdate();
    if (this.isRunning) keepAwake(this.awakeKey);
    else letSleep(this.awakeKey);
  }

  protected override willUnmount() {
    super.willUnmount();
    clearTimeout(this.netTimer);
    letSleep(this.awakeKey);
  }

  // What the phone allows

  protected onAppState(state: AppState): void {
    if (state !== 'active' && !this.playsInBackground()) this.pause();
  }

  /** Another screen has come up over this one, as when a link arrives: it stands upright and is quiet. */
  private onCovered = () => {
    if (this.handsOver) return;
    this.leaveFullScreen();
    if (!this.playsInBackground()) this.pause();
  };

  private onNetChange = (type: NetType) => {
    if (!this.heedsNetwork(type)) return;
    clearTimeout(this.netTimer);
    if (type === Net.NONE) this.netTimer = setTimeout(() => this.takeNetwork(type), NETWORK_GAP_MS);
    else this.takeNetwork(type);
  };

  private takeNetwork(type: NetType) {
    const consent = this.mobileConsent();
    const mustAsk = type === Net.MOBILE && !consent;
    const next = onNetwork(type, this, consent);
    if (type === Net.NONE) this.showError();
    else if (this.refreshByError) this.reload();
    if (!mustAsk) this.noWifi.current?.hide();
    this.setPlaying(next.playing);
    this.heldByNetwork = next.heldByNetwork;
    if (mustAsk) this.askForMobile();
    if (type === Net.MOBILE && next.playing && !this.notifyNetMobile)
      this.showVideoToast('正在运营商网络下播放', this.fullScreen);
  }

  protected mobileConsent(): MobileConsent {
    if (!Wifi.isShow()) return 'today';
    return this.notifyNetMobile ? 'video' : undefined;
  }

  protected askForMobile(): void {
    this.position.interrupt(this.currentTime);
    this.hideControls();
    this.noWifi.current?.show();
  }

  /** The user may press play now, for a stream that spares the data plan. */
  private agreeToMobile = () => {
    this.notifyNetMobile = true;
    if (this.getVideoMessage()?.hasLowQuality) this.loadQuality('LD');
  };

  /** The last moment to ask before mobile data is used up. */
  protected override onReadyForDisplay() {
    if (!this.playing) this.status.current?.hide();
    if (Net.getNet() === Net.MOBILE && !this.mobileConsent()) this.takeNetwork(Net.MOBILE);
  }

  /** The retry of the error view. */
  protected refreshError(): void {
    if (Net.getNet() === Net.NONE) this.showMsg('当前网络不可用，请检查网络');
    else this.playAnew();
  }

  // What is drawn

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
        <VideoLoadError
          parent={this}
          show
          isNoNet={Net.getNet() === Net.NONE}
          onRetry={() => this.refreshError()}
        />
        {this.beside(this.renderTopBar())}
      </>
    );
  }

  /** Later ones lie above earlier ones: whatever covers the picture, the way back works. */
  private renderPlayer() {
    const { Gesture } = this;
    return (
      <>
        <Gesture parent={this}>
          {this.renderVideo()}
          <VideoStatus ref={this.status} parent={this} />
        </Gesture>
        {this.beside(this.renderControls())}
        {this.videoEnd && this.renderVideoMask()}
        <VideoNoWifi
          ref={this.noWifi}
          parent={this}
          size={this.getVideoMessage()?.size}
          onAgree={this.agreeToMobile}
        />
        {this.beside(
          <>
            {this.renderTopBar(this.topControl, this.renderButtons())}
            {this.renderSheets()}
            <VideoToasts ref={this.toasts} />
          </>,
        )}
      </>
    );
  }

  private beside = (controls: ReactNode) => (
    <SafeAreaView
      pointerEvents="box-none"
      mode="margin"
      edges={this.fullScreen ? BESIDE_THE_CAMERA : []}
      style={styles.fill}
    >
      {controls}
    </SafeAreaView>
  );

  /** With the way back; after a failure that is all it has. */
  protected renderTopBar(bar?: RefObject<VideoTopControl | null>, buttons?: ReactNode): ReactNode {
    return (
      <VideoTopControl ref={bar} parent={this}>
        {buttons}
      </VideoTopControl>
    );
  }

  protected renderControls(): ReactNode {
    const hasQualities = this.getVideoType() === VideoType.M3U8;
    return (
      <>
        <VideoControl
          ref={this.control}
          parent={this}
          onRate={() => (this.fullScreen ? this.rateSheet : this.rateRow).current?.show()}
          onDefi={hasQualities ? () => this.defiSheet.current?.show() : undefined}
          onScene={this.chooseScene}
        />
        <VideoLock ref={this.videoLock} parent={this} />
      </>
    );
  }

  /** At the right end of the top bar. */
  protected renderButtons(): ReactNode {
    return (
      <>
        <VideoPlayBack parent={this} />
        <VideoShare host={this.host} />
      </>
    );
  }

  protected renderSheets(): ReactNode {
    return (
      <>
        <VideoDefi ref={this.defiSheet} parent={this} />
        <VideoRates ref={this.rateSheet} parent={this} />
        <VideoRateNew ref={this.rateRow} parent={this} />
      </>
    );
  }

  /** Covers the picture once the video has ended. */
  protected renderVideoMask(): ReactNode {
    return null;
  }

  // What subclasses say about their videos

  /** The megabytes of the whole stream, and whether it comes in a quality that needs fewer. */
  protected getVideoMessage(): { size: number; hasLowQuality?: boolean } | undefined {
    return undefined;
  }
  /** Opens the list of lessons, for players that have one. */
  protected chooseScene?: () => void;
  /** Whether a change to that network matters here. */
  protected heedsNetwork(_type: NetType): boolean {
    return true;
  }
}

const styles = StyleSheet.create({
  /** What a swipe changes is shown over the page below the picture. */
  box: { zIndex: 1, backgroundColor: '#000' },
  fill: StyleSheet.absoluteFill,
});
