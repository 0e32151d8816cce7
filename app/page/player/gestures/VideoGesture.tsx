import { createRef, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { Area } from '@/core/Area';
import {
  getBrightness,
  getVolume,
  onVolume,
  restoreBrightness,
  setBrightness,
  setVolume,
} from '@/platform/screen';
import { isIOS, windowSize } from '@/platform/system';

import type { Playback } from '../Playback';
import { swipeOf } from '../rules';
import { VideoLevel } from './VideoLevel';
import { VideoSeek } from './VideoSeek';

type Props = { parent: Playback; children: ReactNode };
type Level = 'brightness' | 'volume';
type Point = { pageX: number; pageY: number };

/** How far the finger goes sideways for one second. */
const SEEK_TRAVEL = 1.5;

/** A finger that wavers by this much still makes a browser click. */
const TAP_TRAVEL = 15;
const DOUBLE_TAP_MS = 500;
/** What a swipe has shown stays for a moment. */
const LINGER_MS = 500;

const setLevel = { brightness: setBrightness, volume: setVolume };

/**
 * What a finger does to the picture: up and down it changes the brightness on the left half and the
 * volume on the right one, sideways it seeks; a tap brings the controls, two taps play or pause.
 */
export class VideoGesture extends Area<Props> {
  /** How far the finger goes up or down for one step, and what a step changes, in parts of 1. */
  protected levelTravel = 5;
  protected levelSteps = { brightness: 0.1, volume: 0.1 };

  private swipe?: Level | 'seek';
  private start: Point = { pageX: 0, pageY: 0 };
  private last = this.start;
  private levels = { brightness: 1, volume: 1 };
  /** The second that a swipe leads to. */
  private target = 0;
  private lastTap = 0;
  private isDimmed = false;
  private hideTimer?: ReturnType<typeof setTimeout>;

  private shown = { brightness: createRef<VideoLevel>(), volume: createRef<VideoLevel>() };
  private seek = createRef<VideoSeek>();

  protected override didMount() {
    this.readLevels();
    if (isIOS) this.whenLeaving(onVolume(this.onVolumeKey));
  }

  protected override willUnmount() {
    clearTimeout(this.hideTimer);
  }

  /** The user may have changed them elsewhere since the last swipe. */
  private readLevels() {
    const keep = (level: Level) => (value: number) => {
      if (this.swipe !== level) this.levels[level] = value;
    };
    getBrightness()
      .then(keep('brightness'))
      .catch(() => undefined);
    getVolume()
      .then(keep('volume'))
      .catch(() => undefined);
  }

  private onVolumeKey = (value: number) => {
    if (this.swipe === 'volume') return; // tells late what the swipe has done
    this.levels.volume = value;
    this.shown.volume.current?.update(value);
    this.hideSoon();
  };

  /** Where it doesn't, every touch is a tap, and the page may scroll under the finger. */
  protected hearsSwipes(): boolean {
    return !this.props.parent.isLocked;
  }

  private onTouchStart = ({ nativeEvent }: GestureResponderEvent) => {
    this.swipe = undefined;
    this.start = this.last = nativeEvent;
    this.readLevels();
  };

  private onTouchMove = ({ nativeEvent }: GestureResponderEvent) => {
    if (!this.hearsSwipes()) return;
    if (!this.swipe) {
      this.swipe = this.recognise(nativeEvent);
      if (!this.swipe) return;
      this.hide(); // what the last swipe has left
    }
    if (this.swipe === 'seek') this.moveTarget(nativeEvent);
    else this.changeLevel(this.swipe, nativeEvent);
  };

  private recognise({ pageX, pageY }: Point) {
    const { parent } = this.props;
    const direction = swipeOf(pageX - this.start.pageX, pageY - this.start.pageY);
    if (direction === 'upDown')
      return this.start.pageX < windowSize().width / 2 ? 'brightness' : 'volume';
    if (!direction || !parent.duration) return undefined;
    this.target = parent.currentTime;
    return 'seek';
  }

  private changeLevel(level: Level, now: Point) {
    const up = this.last.pageY - now.pageY;
    if (Math.abs(up) < this.levelTravel) return;
    this.last = now;
    const value = within(1, this.levels[level] + Math.sign(up) * this.levelSteps[level]);
    this.levels[level] = Math.round(value * 100) / 100;
    if (level === 'brightness') this.giveBackBrightness();
    setLevel[level](this.levels[level]);
    this.shown[level].current?.update(this.levels[level]);
  }

  /** To the user when the page closes, not between two lessons. */
  private giveBackBrightness() {
    if (!this.isDimmed) this.props.parent.props.parent.whenLeaving(restoreBrightness);
    this.isDimmed = true;
  }

  private moveTarget(now: Point) {
    const { parent } = this.props;
    const forward = now.pageX - this.last.pageX;
    if (Math.abs(forward) < SEEK_TRAVEL) return;
    this.last = now;
    this.target = within(parent.duration, this.target + Math.sign(forward));
    parent.showTarget(this.target);
    this.seek.current?.update(this.target, parent.duration, forward > 0);
  }

  private onTouchEnd = (event: GestureResponderEvent) => {
    const { parent } = this.props;
    if (this.swipe === 'seek') parent.seekTo(this.target);
    else if (!this.swipe) this.onTap(event);
    this.finish();
  };

  /** Also when the phone takes the touch away, as for a call: then nothing is sought. */
  private finish = () => {
    if (this.swipe === 'seek') this.props.parent.showTarget();
    this.swipe = undefined;
    this.hideSoon();
  };

  private onTap(event: GestureResponderEvent) {
    const { pageX, pageY } = event.nativeEvent;
    const travel = Math.hypot(pageX - this.start.pageX, pageY - this.start.pageY);
    // The browser's click would hit the button that comes up under the finger. A swipe brings none.
    if (travel <= TAP_TRAVEL) event.preventDefault();
    const { parent } = this.props;
    const isSecond = Date.now() - this.lastTap < DOUBLE_TAP_MS;
    this.lastTap = isSecond ? 0 : Date.now();
    parent.onScreenPress();
    if (isSecond && !parent.isLocked) parent.changePlay();
  }

  private hideSoon() {
    clearTimeout(this.hideTimer);
    this.hideTimer = setTimeout(this.hide, LINGER_MS);
  }

  private hide = () => {
    clearTimeout(this.hideTimer);
    this.shown.brightness.current?.hide();
    this.shown.volume.current?.hide();
    this.seek.current?.hide();
  };

  override renderArea() {
    const { parent, children } = this.props;
    return (
      <View
        pointerEvents="box-only" // what lies on it comes and goes, and a touch would go with it
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => !this.hearsSwipes()}
        onResponderGrant={this.onTouchStart}
        onResponderMove={this.onTouchMove}
        onResponderRelease={this.onTouchEnd}
        onResponderTerminate={this.finish}
      >
        {children}
        <VideoLevel
          ref={this.shown.brightness}
          parent={parent}
          icon="VideoBrightness"
          name="亮度"
        />
        <VideoLevel ref={this.shown.volume} parent={parent} icon="VideoVolume" name="音量" />
        <VideoSeek ref={this.seek} parent={parent} />
      </View>
    );
  }
}

const within = (most: number, value: number) => Math.min(most, Math.max(0, value));
