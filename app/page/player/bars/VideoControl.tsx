/*
 * Draws the playback controls as one row in portrait and two in full screen. Length and position
 * are pushed in through updateDuration and updateProcess and kept in plain fields, so nothing
 * changes on screen until _refresh runs. What the user does goes out through the parent (play,
 * seek, full screen) or through the callbacks in the props. The length has to arrive before the
 * positions, because the slider works with their quotient.
 */
import Slider from '@react-native-community/slider';
import { LinearGradient } from 'expo-linear-gradient';
import { createRef } from 'react';
import { StyleSheet, Text, View, type ImageURISource } from 'react-native';

import { Format } from '@/common/util/Format';
import { Area } from '@/core/Area';
import { VideoProcess } from '@/core/stores/VideoProcess';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { VideoAnimated } from '../overlays/VideoAnimated';
import type { Playback } from '../Playback';
import { rateLabel } from '../rules';
import { VideoButton } from './VideoButton';

type Props = {
  parent: Playback;
  /** What each opens. Without it there is no such button; the last two are for full screen. */
  onRate?: () => void;
  onDefi?: () => void;
  onScene?: () => void;
};

/**
 * Keyed by the parent's defi. A key that is not listed gives a button without text, since only a
 * missing onDefi removes the button.
 */
const defiList: Record<string, string> = { BD: '超清', HD: '高清', SD: '标清', LD: '流畅' };

/** The bar along the picture's lower edge: play, position, speed, quality, lessons, full screen. */
export class VideoControl extends Area<Props> {
  private fade = createRef<VideoAnimated>();
  /** Seconds; 0 until the length is known. */
  private originalDuration = 0;
  /**
   * Seconds, kept apart from the slider's fraction: the time label follows playback even during a
   * drag.
   */
  private curTime = 0;
  /** What the slider shows, 0 to 1. */
  private process = 0;
  /** The slider stays under the finger while the video plays on. */
  private dragging = false;
  /** The second that a swipe over the picture has reached. */
  private target?: number;

  /** What nobody sees is not redrawn with every progress report. */
  private isShown = true;

  /**
   * While hidden, the bar takes in progress without drawing it, so it is redrawn before it fades
   * in; otherwise it would come up with an old position.
   */
  show(): void {
    this.isShown = true;
    this._refresh();
    this.fade.current?.show();
  }

  hide(): void {
    this.isShown = false;
    this.fade.current?.hide();
  }

  /**
   * Only stores the length; the next redraw shows it.
   */
  updateDuration(seconds: number): void {
    this.originalDuration = seconds;
  }

  updateProcess(seconds: number): void {
    this.curTime = seconds;
    // At 30 of 120 seconds the slider gets 0.25. An unknown length gives 0 instead of a division
    // by zero.
    if (!this.dragging) this.process = this.originalDuration ? seconds / this.originalDuration : 0;
    if (this.isShown) this._refresh();
  }

  /** Shows where a swipe would lead, whatever the video reports; without a second the position again. */
  showTarget(seconds?: number): void {
    this.target = seconds;
    this._refresh();
  }

  private onDragging = () => {
    this.dragging = true;
    this.props.parent.autoShow();
  };

  /**
   * The slider reports a fraction, the parent seeks in seconds: 0.25 of a 200-second video is
   * second 50. Clearing the flag lets progress reports move the slider again.
   */
  private onDragProcess = (process: number) => {
    this.dragging = false;
    this.props.parent.seekTo(this.originalDuration * process);
    this.props.parent.autoHide(7);
  };

  override renderArea() {
    const { fullScreen } = this.props.parent;
    return (
      <VideoAnimated ref={this.fade} style={styles.place}>
        <LinearGradient
          pointerEvents="none"
          colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.75)']}
          style={[StyleSheet.absoluteFill, styles.shade]}
        />
        {fullScreen ? this.renderFullScreen() : this.renderPortrait()}
      </VideoAnimated>
    );
  }

  private renderPortrait() {
    return (
      <View style={styles.row}>
        {this.renderPlay()}
        {this.renderProcess()}
        {this.renderRate()}
        {this.renderZoom()}
      </View>
    );
  }

  /**
   * Quality and lessons are offered in this layout only. The empty gap takes the spare width and
   * pushes them to the right, away from the play button.
   */
  private renderFullScreen() {
    return (
      <View style={styles.rows}>
        <View style={[styles.row, styles.processRow]}>{this.renderProcess()}</View>
        <View style={styles.row}>
          {this.renderPlay()}
          <View style={styles.gap} />
          {this.renderRate()}
          {this.renderChoice(defiList[this.props.parent.defi], '清晰度', this.props.onDefi)}
          {this.renderChoice('选集', '选集', this.props.onScene)}
          {this.renderZoom()}
        </View>
      </View>
    );
  }

  private renderPlay() {
    const { parent } = this.props;
    const { playing } = parent;
    return (
      <VideoButton
        label={playing ? '暂停' : '播放'}
        icon={playing ? 'Puase' : 'Play'}
        onPress={() => parent.changePlay()}
      />
    );
  }

  /**
   * A target of 0 is a real one, a swipe back to the start, so the checks are for undefined and
   * not for a falsy value. With a target of 60 in a 240-second video the label shows second 60 and
   * the slider stands at 0.25. Until the length is known the slider is disabled.
   */
  private renderProcess() {
    const { target, originalDuration } = this;
    return (
      <>
        <Text style={styles.time}>{formatTime(target ?? this.curTime)}</Text>
        <Slider
          {...browserThumb}
          accessibilityLabel="播放进度"
          style={styles.slider}
          disabled={!originalDuration}
          value={target === undefined ? this.process : target / originalDuration}
          minimumTrackTintColor={Variable.light_oragge}
          maximumTrackTintColor="rgba(255,255,255,0.4)"
          thumbTintColor={Variable.light_oragge}
          thumbImage={Images.icon_radio_new as ImageURISource}
          thumbSize={THUMB}
          tapToSeek
          onSlidingStart={this.onDragging}
          onSlidingComplete={this.onDragProcess}
        />
        <Text style={styles.time}>{formatTime(originalDuration)}</Text>
      </>
    );
  }

  /**
   * The speed is read from the store at each drawing, so a new one appears with the next redraw.
   */
  private renderRate = () =>
    this.renderChoice(rateLabel(VideoProcess.getRate()), '播放速度', this.props.onRate);

  /**
   * Without a callback this returns undefined, and React draws nothing in its place.
   */
  private renderChoice = (text: string | undefined, label: string, onPress?: () => void) =>
    onPress && (
      <VideoButton label={label} onPress={onPress}>
        <Text style={styles.text}>{text}</Text>
      </VideoButton>
    );

  private renderZoom() {
    const { parent } = this.props;
    // hideFullScreen only bars the way in. Once in full screen the button stays, as it also leads
    // out.
    if (parent.hideFullScreen && !parent.fullScreen) return null;
    return (
      <VideoButton
        label={parent.fullScreen ? '退出全屏' : '全屏'}
        icon="Zoom"
        size={16}
        onPress={() => parent.onPressFullScreen()}
      />
    );
  }
}

/**
 * Rounds to whole seconds first, so 59.6 is formatted as 60.
 */
export const formatTime = (seconds: number) => Format.formatTime(Math.round(seconds));

/**
 * Shared by the slider's own property and the browser style, which keeps both thumbs equal in
 * size.
 */
const THUMB = 12;
/** In the browser the slider takes its thumb's size as a style. */
const browserThumb = { thumbStyle: { width: THUMB, height: THUMB } } as object;

/**
 * The shade's top overrides that of absoluteFill, so the gradient begins 20 above the bar.
 * Fixed-width digits and a minimum width keep the slider from shifting as the time label changes.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  shade: { top: -20 },
  rows: { paddingHorizontal: 16 },
  row: { height: 50, flexDirection: 'row', alignItems: 'center' },
  processRow: { height: 40, paddingHorizontal: 12 },
  gap: { flex: 1 },
  time: {
    minWidth: 36,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    fontSize: Variable.font12,
    color: Variable.white,
  },
  slider: { flex: 1, height: 40, marginHorizontal: 6 },
  text: { paddingHorizontal: 6, fontSize: Variable.font13, color: Variable.white },
});
