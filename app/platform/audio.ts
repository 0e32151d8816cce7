import { createAudioPlayer, setAudioModeAsync, type AudioStatus } from 'expo-audio';

import { followPlaybackNotification, PLAYBACK_TITLE } from './playbackNotification';

/** One sound: an answer, an audio lesson. */
export interface AudioPlayer {
  play(): void;
  pause(): void;
  seek(seconds: number): void;
  /** Seconds. */
  position(): number;
  duration(): number;
  setRate(rate: number): void;
  /** The sound has played to its end; it stays there until it is moved. */
  onEnd(listener: () => void): () => void;
  /** Not only the app stops a sound: the lock screen does, and so does a call. */
  onPlaying(listener: (isPlaying: boolean) => void): () => void;
  release(): void;
}

let modeSet: Promise<void> | undefined;

/** Resolves when the sound can be played; fails when it can't be loaded. */
export async function loadAudio(uri: string): Promise<AudioPlayer> {
  // A parent who listens has asked for it: neither the silent switch nor another app ends it.
  modeSet ??= setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: 'doNotMix', // or the phone shows no notification
  }).catch(() => undefined);
  await modeSet;
  const player = createAudioPlayer(uri);
  const onStatus = (listener: (status: AudioStatus) => void) => {
    const subscription = player.addListener('playbackStatusUpdate', listener);
    return () => subscription.remove();
  };

  if (!player.isLoaded)
    await new Promise<void>((resolve, reject) => {
      const stop = onStatus(({ isLoaded, error }) => {
        if (!isLoaded && !error) return;
        stop();
        if (!error) return resolve();
        player.remove();
        reject(new Error('The sound could not be loaded'));
      });
    });

  const stopNotification = followPlaybackNotification((name) =>
    player.setActiveForLockScreen(name !== null, { title: PLAYBACK_TITLE, artist: name ?? '' }),
  );
  return {
    play: () => player.play(),
    pause: () => player.pause(),
    seek: (seconds) => void player.seekTo(seconds),
    position: () => player.currentTime,
    duration: () => player.duration,
    setRate: (rate) => player.setPlaybackRate(rate),
    onEnd: (listener) => onStatus(({ didJustFinish }) => didJustFinish && listener()),
    onPlaying: (listener) =>
      onStatus(({ playing, isBuffering }) => listener(playing || isBuffering)),
    release() {
      stopNotification();
      player.clearLockScreenControls();
      player.remove();
    },
  };
}
