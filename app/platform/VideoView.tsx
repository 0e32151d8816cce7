import { Component } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoSource = { uri: string; kind?: 'm3u8' | 'mp4' };
export type VideoProgress = { currentTime: number; playableDuration: number; duration: number };

export type VideoViewProps = {
  source: VideoSource;
  paused: boolean;
  rate?: number;
  volume?: number;
  muted?: boolean;
  fit?: 'contain' | 'cover' | 'stretch';
  repeat?: boolean;
  /** Goes on playing when the app leaves the foreground. */
  playInBackground?: boolean;
  style?: StyleProp<ViewStyle>;
  onLoad?: (info: { duration: number; width: number; height: number }) => void;
  /** Every 300 ms while playing. */
  onProgress?: (progress: VideoProgress) => void;
  onReady?: () => void;
  onEnd?: () => void;
  onError?: (error: { code: string; message: string }) => void;
  onStalled?: () => void;
  onResumed?: () => void;
  onBuffer?: (buffering: boolean) => void;
};

/** Plays HLS and MP4 streams. */
export declare class VideoView extends Component<VideoViewProps> {
  /** Seconds from the start. */
  seek(seconds: number): void;
  enterFullScreen(): void;
  exitFullScreen(): void;
  /** Stops and frees the player before the view goes. */
  release(): void;
}
