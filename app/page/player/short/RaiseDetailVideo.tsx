import type { ReactNode, RefObject } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Base } from '@/core/Base';
import { Http } from '@/core/Http';
import type { AppState } from '@/platform/appLife';
import { Images } from '@/res/images';

import { VideoControl } from '../bars/VideoControl';
import { VideoTopControl } from '../bars/VideoTopControl';
import { FinishButton, finishCover } from '../course/VideoFinish';
import { LearningPlayer } from '../LearningPlayer';
import type { PositionKey } from '../ResumePoint';
import { RaiseVideoGesture } from './RaiseVideoGesture';
import type { KnowledgeTip, ShortVideoHost } from './records';

type Props = {
  parent: Base<object> & ShortVideoHost;
  video: KnowledgeTip;
  /** Another player has just played it. */
  playsOn?: boolean;
};

/** Beside a card of the feed. */
const MARGIN = 16;

/**
 * Plays a short video: in a card of the feed, or in full screen, which has a page and so a player of
 * its own. Each goes on where the other has stopped.
 */
export class RaiseDetailVideo extends LearningPlayer<Props> {
  private tip = this.props.video;
  protected override courseID = this.tip.id;
  protected override reportType = 11;
  protected override watchedFrom = 0.9;
  override videoName = this.tip.name;
  protected override Gesture = RaiseVideoGesture;
  /** The full-screen page has the video now. */
  private isElsewhere = false;

  constructor(props: Props) {
    super(props);
    this.refreshM3u8();
  }

  override get host(): ShortVideoHost {
    return this.props.parent;
  }

  protected override didMount() {
    super.didMount();
    if (this.screen) this.whenLeaving(this.screen.addListener('focus', this.onFocus));
  }

  protected override refreshM3u8() {
    const { id, video, version } = this.tip;
    this.m3u8 = Http.buildGetUrl(video, { tid: id, version });
  }

  // Full screen

  override onPressFullScreen(): void {
    if (this.fullScreen) {
      this.leave();
      return;
    }
    const { playing } = this;
    this.pause();
    this.isElsewhere = true;
    this.host.changeScreenNewPage?.(playing);
  }

  /** The page is there for full screen only. */
  override onBackAndroid(): boolean {
    if (!this.fullScreen) return false;
    this.onStop();
    this.naviBack();
    return true;
  }

  /** Nothing lies over the screen any more. */
  private onFocus = () => {
    if (this.isElsewhere) void this.takeOver();
    else if (!this.host.changeScreenNewPage && !this.fullScreen) this.changeScreen();
  };

  private async takeOver() {
    this.isElsewhere = false;
    this.seekTo(await this.position.find(0, this.duration), false);
  }

  protected override onAppState(state: AppState) {
    if (!this.isElsewhere) super.onAppState(state);
  }

  // Playing

  protected override setPlaying(playing: boolean) {
    if (!playing) this.position.leave(this.currentTime);
    super.setPlaying(playing);
  }

  private replay = () => {
    this.seekTo(0);
    this.host.replay?.();
  };

  /** What played in its card plays on in full screen. */
  protected override mobileConsent() {
    return super.mobileConsent() ?? (this.props.playsOn ? 'video' : undefined);
  }

  /** The play button over the picture asks. */
  protected override askForMobile() {}

  protected override refreshError() {
    this.playAnew();
  }

  protected override resumeOnError() {
    this.showError();
  }

  // Reports

  protected override positionKey(): PositionKey {
    return [`raiseVideo${this.tip.id}`, this.sceneID];
  }
  protected override isSeen() {
    return this.tip.status === 1;
  }
  protected override onSeen() {
    this.tip.status = 0;
  }
  protected override onReported(seconds: number) {
    this.host.onWatched?.(seconds);
  }
  protected override reportError() {}

  // What is drawn

  override size() {
    if (this.fullScreen) return super.size();
    const width = this.width() - 2 * MARGIN;
    return { width, height: (width / 16) * 9 };
  }

  override renderArea() {
    return <View style={!this.fullScreen && styles.card}>{super.renderArea()}</View>;
  }

  protected override renderTopBar(bar?: RefObject<VideoTopControl | null>): ReactNode {
    return this.fullScreen && <VideoTopControl ref={bar} parent={this} title={this.videoName} />;
  }

  protected override renderControls() {
    return (
      <>
        <VideoControl ref={this.control} parent={this} />
        {!this.playing && !this.videoEnd && this.renderPlayBtn()}
      </>
    );
  }

  private renderPlayBtn() {
    const { height } = this.size();
    const top = this.fullScreen ? height / 2 - 17 : 62;
    return (
      <View pointerEvents="box-none" style={[styles.play, { top }]}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="继续播放"
          onPress={() => this.changePlay()}
        >
          <Image source={Images.icon_audio_bigpaly} style={styles.playIcon} />
        </TouchableOpacity>
      </View>
    );
  }

  protected override renderVideoMask() {
    return (
      <View style={finishCover}>
        <FinishButton text="重新播放" icon="ReplyNew" onPress={this.replay} />
      </View>
    );
  }

  protected override renderSheets() {
    return null;
  }

  /** There is no room for notes over a small picture. */
  override showVideoToast() {}
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  play: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  playIcon: { width: 54, height: 54 },
});
