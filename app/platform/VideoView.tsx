import { createVideoPlayer, VideoView as SystemVideo, type VideoPlayer } from 'expo-video';
import { Component } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { onAppState } from './appLife';
import { playbackError, type PlaybackError } from './playbackError';
import { followPlaybackNotification, PLAYBACK_TITLE } from './playbackNotification';
import { isAndroid } from './system';

export type { PlaybackError };
/** Without a kind the player finds out itself. The name is for the playback notification. */
type VideoSource = { uri: string; kind?: 'm3u8' | 'mp4'; name?: string };
/** Seconds. */
export type VideoProgress = { currentTime: number; playableDuration: number; duration: number };

export type VideoViewProps = {
  source: VideoSource;
  paused: boolean;
  rate?: number;
  volume?: number;
  muted?: boolean;
  fit?: 'contain' | 'cover' | 'stretch';
  repeat?: boolean;
  /** Goes on playing when the app leaves the foreground; otherwise it waits for the app's return. */
  playInBackground?: boolean;
  /** Milliseconds between two reports of progress, 300 unless told otherwise. */
  progressInterval?: number;
  style?: StyleProp<ViewStyle>;
  onLoadStart?: () => void;
  onLoad?: (info: { duration: number; width: number; height: number }) => void;
  /** The first picture is there. */
  onReady?: () => void;
  /** Only while the picture moves. */
  onProgress?: (progress: VideoProgress) => void;
  /** A seek has begun; the next progress tells that it plays from there. */
  onSeek?: () => void;
  /** Playback waits for data, and goes on again. */
  onStalled?: () => void;
  onResumed?: () => void;
  /** The same two moments as one event. */
  onBuffer?: (buffering: boolean) => void;
  onEnd?: () => void;
  onError?: (error: PlaybackError) => void;
};

export interface VideoControls {
  /** Seconds from the start. */
  seek(seconds: number): void;
  /** Stops and frees the player before the view goes. It loads again when it is next to play. */
  release(): void;
}

/**
 * Plays HLS and MP4 streams. It has no controls and no full screen of its own: whoever shows it draws
 * them around and over it, and for full screen turns the phone and gives it the whole window. Touches
 * go to what lies behind it.
 */
export class VideoView
  extends Component<VideoViewProps, { player: VideoPlayer | null }>
  implements VideoControls
{
  override state: { player: VideoPlayer | null } = { player: null };
  private stopListening?: () => void;
  private stopNotification?: () => void;
  private ready = false;
  private waiting = false;

  override componentDidMount() {
    this.load();
    // The system pauses players in the background, but leaves it to the app to go on.
    this.stopListening = onAppState((state) => state === 'active' && this.applyProps());
  }

  override componentDidUpdate(before: VideoViewProps) {
    const { source, paused } = this.props;
    const again = !this.state.player && before.paused && !paused;
    if (again || source.uri !== before.source.uri) this.load();
    else this.applyProps();
  }

  override componentWillUnmount() {
    this.stopListening?.();
    this.stopNotification?.();
    this.state.player?.release();
  }

  seek(seconds: number) {
    if (!this.state.player) return;
    this.state.player.currentTime = seconds;
    this.props.onSeek?.();
  }

  release() {
    const { player } = this.state;
    this.stopNotification?.();
    this.setState({ player: null }, () => player?.release());
  }

  private load() {
    const { uri, kind, name } = this.props.source;
    const contentType = kind === 'm3u8' ? 'hls' : kind === 'mp4' ? 'progressive' : 'auto';
    const metadata = { title: PLAYBACK_TITLE, artist: name };
    // iOS can't cache HLS streams.
    const player = createVideoPlayer({ uri, contentType, metadata, useCaching: isAndroid });
    this.ready = this.waiting = false;
    this.listen(player);
    this.stopNotification?.();
    this.stopNotification = followPlaybackNotification((wanted) => {
      player.showNowPlayingNotification = wanted !== null;
    });
    const old = this.state.player;
    this.setState({ player }, () => old?.release());
    this.props.onLoadStart?.();
  }

  private applyProps() {
    const { player } = this.state;
    if (!player) return;
    const { paused, rate = 1, volume = 1, muted = false, repeat = false } = this.props;
    player.playbackRate = rate;
    player.volume = volume;
    player.muted = muted;
    player.loop = repeat;
    player.staysActiveInBackground = this.props.playInBackground ?? false;
    player.timeUpdateEventInterval = (this.props.progressInterval ?? 300) / 1000;
    if (paused) player.pause();
    else player.play();
  }

  private listen(player: VideoPlayer) {
    player.addListener('sourceLoad', ({ duration, availableVideoTracks: [track] }) =>
      this.props.onLoad?.({ duration, ...(track?.size ?? { width: 0, height: 0 }) }),
    );
    player.addListener('timeUpdate', ({ currentTime, bufferedPosition }) => {
      if (!player.playing || this.waiting) return;
      const playableDuration = Math.max(bufferedPosition, currentTime);
      this.props.onProgress?.({ currentTime, playableDuration, duration: player.duration });
    });
    player.addListener('playToEnd', () => this.props.onEnd?.());
    player.addListener('statusChange', ({ status, error }) => {
      if (status === 'error') this.props.onError?.(playbackError(error?.message));
      else this.setWaiting(status === 'loading' && this.ready);
    });
  }

  private setWaiting(waiting: boolean) {
    if (waiting === this.waiting) return;
    this.waiting = waiting;
    this.props.onBuffer?.(waiting);
    if (waiting) this.props.onStalled?.();
    else this.props.onResumed?.();
  }

  /** The system tells it again whenever the picture's quality changes. */
  private firstPicture = () => {
    if (this.ready) return;
    this.ready = true;
    this.props.onReady?.();
  };

  override render() {
    const { fit = 'contain', style } = this.props;
    return (
      <View style={style} pointerEvents="none">
        <SystemVideo
          player={this.state.player}
          style={StyleSheet.absoluteFill}
          contentFit={fit === 'stretch' ? 'fill' : fit}
          nativeControls={false}
          onFirstFrameRender={this.firstPicture}
        />
      </View>
    );
  }
}
