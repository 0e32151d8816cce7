/*
 * Drives the browser's video element from the props and turns its events into the callbacks.
 * `load` sets the source; `applyProps` then brings the element in line with the props, and runs
 * again after updates, changes of the phone's volume, the app's return and changes of `silenced`.
 * `loaded` tells whether a source is set, while `ready` and `waiting` hold back reports of
 * progress and stalls that would make no sense yet.
 */
import { Component, createRef } from 'react';
import { View } from 'react-native';

import { onAppState } from './appLife';
import { playbackError } from './playbackError';
import { getVolume, onVolume } from './screen';
import type { VideoControls, VideoViewProps } from './VideoView';

const FITS = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** The browser's own player; Chromium and Safari play HLS themselves. */
export class VideoView extends Component<VideoViewProps> implements VideoControls {
  private element = createRef<HTMLVideoElement>();
  private loaded = false;
  private ready = false;
  private waiting = false;
  private phoneVolume = 1;
  /** Browsers allow sound only after the first touch; until then the picture plays without it. */
  private silenced = false;
  private progressTimer?: ReturnType<typeof setInterval>;
  private stopListening: (() => void)[] = [];

  override componentDidMount() {
    const setPhoneVolume = (volume: number) => {
      this.phoneVolume = volume;
      this.applyProps();
    };
    this.stopListening = [onVolume(setPhoneVolume), onAppState(this.followApp)];
    // If the answer comes after unmounting, `loaded` is already false and applyProps does nothing.
    getVolume().then(setPhoneVolume);
    this.load();
  }

  override componentDidUpdate(before: VideoViewProps) {
    const { source, paused } = this.props;
    // After a release the source comes back only on the step from paused to playing or with a new
    // address; other updates leave the element empty.
    const again = !this.loaded && before.paused && !paused;
    if (again || source.uri !== before.source.uri) this.load();
    else this.applyProps();
  }

  override componentWillUnmount() {
    this.stopListening.forEach((stop) => stop());
    document.removeEventListener('pointerup', this.giveSound);
    this.release();
  }

  seek(seconds: number) {
    // onSeek isn't called here, because the element's own seeking event leads to it.
    if (this.loaded && this.element.current) this.element.current.currentTime = seconds;
  }

  release() {
    this.stopProgress();
    // Cleared before the source goes, so that a load start or an error told from here on isn't
    // passed on. Removing the attribute alone would not make the element let go of its data;
    // load() does.
    this.loaded = false;
    const video = this.element.current;
    video?.removeAttribute('src');
    video?.load();
  }

  private load() {
    const video = this.element.current;
    if (!video) return;
    // Set directly and not through setWaiting: a stall of the old source ends without onResumed.
    this.ready = this.waiting = false;
    this.loaded = true;
    video.src = this.props.source.uri;
    this.applyProps();
  }

  private applyProps() {
    const video = this.element.current;
    if (!this.loaded || !video) return;
    const { paused, rate = 1, volume = 1, muted = false, repeat = false } = this.props;
    // Each new source starts at the default rate.
    video.defaultPlaybackRate = video.playbackRate = rate;
    // A volume of 0.5 with the phone at 0.6 plays at 0.3.
    video.volume = volume * this.phoneVolume;
    video.muted = muted || this.silenced;
    video.loop = repeat;
    // A video that has ended is left alone, since play() would start it from the beginning at the
    // next redraw.
    if (paused) video.pause();
    else if (video.paused && !video.ended) video.play().catch(this.playSilently);
  }

  private playSilently = (refusal: DOMException) => {
    // Only a refusal for want of a touch is answered, by one more try without sound. Other
    // refusals, such as a play() interrupted by a new source, end here, and `silenced` keeps a
    // second refusal from going round in circles.
    if (refusal.name !== 'NotAllowedError' || this.silenced) return;
    this.silenced = true;
    document.addEventListener('pointerup', this.giveSound, { once: true });
    this.applyProps();
  };

  private giveSound = () => {
    this.silenced = false;
    this.applyProps();
  };

  private followApp = (state: string) => {
    // The pause in the background leaves the props as they are, so on return applyProps plays on
    // unless `paused` is set.
    if (state === 'active') this.applyProps();
    else if (state === 'background' && !this.props.playInBackground) this.element.current?.pause();
  };

  private startProgress = () => {
    // onPlay can come again while a timer runs, and a second one would double the reports. A
    // changed interval counts from the next start.
    this.stopProgress();
    this.progressTimer = setInterval(this.tellProgress, this.props.progressInterval ?? 300);
  };

  private stopProgress = () => clearInterval(this.progressTimer);

  private tellProgress = () => {
    const { currentTime, duration, buffered, seeking } = this.element.current!;
    if (seeking || this.waiting || !this.ready) return;
    // Seeking can leave several buffered ranges. At 12 s with 0 to 5, 10 to 30 and 40 to 50 the
    // result is 30: the first ends too early and the last begins too late.
    let playableDuration = currentTime;
    for (let part = 0; part < buffered.length; part++)
      if (buffered.start(part) <= currentTime)
        playableDuration = Math.max(playableDuration, buffered.end(part));
    this.props.onProgress?.({ currentTime, playableDuration, duration });
  };

  private setWaiting(waiting: boolean) {
    // canplay also comes without a stall before it, and must not be told as onResumed then.
    // Waiting before the first picture arrives here as false and so counts as loading, not as a
    // stall.
    if (waiting === this.waiting) return;
    this.waiting = waiting;
    this.props.onBuffer?.(waiting);
    if (waiting) this.props.onStalled?.();
    else this.props.onResumed?.();
  }

  private tellLoad = () => {
    const { duration, videoWidth, videoHeight } = this.element.current!;
    this.props.onLoad?.({ duration, width: videoWidth, height: videoHeight });
  };

  private tellReady = () => {
    this.ready = true;
    this.props.onReady?.();
  };

  private tellError = () => {
    const error = this.element.current?.error;
    if (this.loaded && error) this.props.onError?.(playbackError(error.message, error.code));
  };

  override render() {
    const { fit = 'contain', style } = this.props;
    return (
      <View style={style}>
        <video
          ref={this.element}
          playsInline
          style={{ position: 'absolute', width: '100%', height: '100%', objectFit: FITS[fit] }}
          onLoadStart={() => this.loaded && this.props.onLoadStart?.()}
          onLoadedMetadata={this.tellLoad}
          onLoadedData={this.tellReady}
          onPlay={this.startProgress}
          onPause={this.stopProgress}
          onSeeking={() => this.props.onSeek?.()}
          onWaiting={() => this.setWaiting(this.ready)}
          onCanPlay={() => this.setWaiting(false)}
          onEnded={() => this.props.onEnd?.()}
          onError={this.tellError}
        />
      </View>
    );
  }
}
