import { NavigationContext } from '@react-navigation/native';
import { createRef, type ContextType, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView, type Edges } from 'react-native-safe-area-context';

import { Event } from '@/core/Event';
import { Net, type NetType } from '@/core/Net';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { VideoProcess } from '@/core/stores/VideoProcess';
import { Wifi } from '@/core/stores/Wifi';
import { keepAwake, letSleep } from '@/platform/screen';
import { VideoView } from '@/platform/VideoView';

import type { CourseDetailData } from '../course/records';
import { VideoControl } from './bars/VideoControl';
import { VideoTopControl } from './bars/VideoTopControl';
import { VideoLoadError, VideoNoWifi } from './overlays/covers';
import { FavoriteToast } from './overlays/FavoriteToast';
import { VideoLock } from './overlays/VideoLock';
import { VideoStatus } from './overlays/VideoStatus';
import { VideoToasts } from './overlays/VideoToasts';
import { Playback } from './Playback';
import { onNetwork } from './rules';
import type { PlayerProps } from './PlayerScreen';
import { VideoSheets } from './sheets/VideoSheets';

/** A network that is gone for a moment, as in a lift, is no reason to stop. */
const NETWORK_GAP_MS = 3000;
/** In full screen the phone's camera is at one of the sides. */
const BESIDE_THE_CAMERA: Edges = ['left', 'right'];

/**
 * The video player that screens embed: the picture with all that lies over it, and what the phone
 * allows it to do. `PlayerScreen` is its place on the screen, `Playback` how it plays.
 */
export class VideoPlayer<Props extends PlayerProps = PlayerProps> extends Playback<Props> {
  static override contextType = NavigationContext;

  /** The user lets this player go on over mobile data. */
  private notifyNetMobile = false;
  private netTimer?: ReturnType<typeof setTimeout>;
  private readonly awakeKey = `VideoPlayer${Date.now()}`;

  private noWifi = createRef<VideoNoWifi>();
  private favorite = createRef<FavoriteToast>();
  private sheets = createRef<VideoSheets>();

  protected override didMount() {
    super.didMount();
    this.listen<boolean>(Event.APP_ACTIVE, (isActive) => this.onAppActive(isActive));
    if (this.hearsNetwork()) this.listen(Event.NET_CHANGE, this.onNetChange);
    if (this.screen) this.whenLeaving(this.screen.addListener('blur', this.onCovered));
    keepAwake(this.awakeKey);
  }

  private get screen() {
    return this.context as ContextType<typeof NavigationContext>;
  }

  /** Android's navigation bar makes room for the picture, too. */
  protected override takeScreen(): void {
    super.takeScreen();
    this.screen?.setOptions({ navigationBarHidden: this.fullScreen });
  }

  /** As far as the player knows, a picture moves. */
  protected get isRunning(): boolean {
    return this.playing && !this.refreshByError;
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

  protected onAppActive(isActive: boolean): void {
    if (!isActive && !this.playsInBackground()) this.pause();
  }

  /** Another screen has come up over this one, as when a link arrives: it stands upright and is quiet. */
  private onCovered = () => {
    this.onBackAndroid();
    if (!this.playsInBackground()) this.pause();
  };

  private playsInBackground = () => this.addPlaybackListener() && PlayBackground.playInBack;

  private onNetChange = (type: NetType) => {
    clearTimeout(this.netTimer);
    if (type === Net.NONE) this.netTimer = setTimeout(() => this.takeNetwork(type), NETWORK_GAP_MS);
    else this.takeNetwork(type);
  };

  private takeNetwork(type: NetType) {
    const mustAsk = type === Net.MOBILE && !this.mayUseMobile();
    const next = onNetwork(type, this, !mustAsk);
    if (type === Net.NONE) this.showError();
    else if (this.refreshByError) this.reload();
    if (!mustAsk) this.noWifi.current?.hide();
    this.setPlaying(next.playing);
    this.heldByNetwork = next.heldByNetwork;
    if (mustAsk) this.askForMobile();
    if (type === Net.MOBILE && next.playing && !this.notifyNetMobile)
      this.showVideoToast('正在运营商网络下播放', this.fullScreen);
  }

  private mayUseMobile = () => this.notifyNetMobile || !Wifi.isShow();

  private askForMobile() {
    this.position.interrupt(this.currentTime);
    this.hideControls();
    this.noWifi.current?.show();
  }

  /** The user may press play now; from the next load on the stream spares the data plan. */
  agreeToMobile(): void {
    this.notifyNetMobile = true;
    if (this.getVideoMessage()?.hasLowQuality) this.defi = 'LD';
  }

  /** The first picture is there: the last moment to ask before mobile data is used up. */
  private onReadyForDisplay = () => {
    if (!this.playing) this.status.current?.hide();
    if (Net.getNet() === Net.MOBILE && !this.mayUseMobile()) this.takeNetwork(Net.MOBILE);
  };

  /** The retry of the error view. */
  refreshError(): void {
    if (Net.getNet() === Net.NONE) this.showMsg('当前网络不可用，请检查网络');
    else this.reload();
  }

  chooseRate(): void {
    this.sheets.current?.chooseRate();
  }

  chooseDefi(): void {
    this.sheets.current?.chooseDefi();
  }

  showFavorite(isFavorite: boolean): void {
    this.favorite.current?.show(isFavorite);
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
          {this.videoEnd && this.renderVideoMask()}
        </Pressable>
        <SafeAreaView
          pointerEvents="box-none"
          mode="margin"
          edges={this.fullScreen ? BESIDE_THE_CAMERA : []}
          style={styles.fill}
        >
          {this.renderControls()}
        </SafeAreaView>
      </>
    );
  }

  private renderControls() {
    return (
      <>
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
        playInBackground={this.playsInBackground()}
        progressInterval={this.props.progressUpdateInterval}
        onLoadStart={() => this.status.current?.show()}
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

  /** Covers the picture once the video has ended. */
  protected renderVideoMask(): ReactNode {
    return null;
  }

  // What subclasses say about their videos

  /** The megabytes of the whole stream, and whether it comes in a quality that needs fewer. */
  getVideoMessage(): { size: number; hasLowQuality?: boolean } | undefined {
    return undefined;
  }
  /** The course that the star in full screen makes a favourite. */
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
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: '#000' },
  fill: StyleSheet.absoluteFill,
});
