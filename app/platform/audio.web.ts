/*
 * Plays a sound through the browser's audio element behind the same interface as on the phone.
 * Loading applies the current volume and follows its changes, then waits until the element can
 * play or fails. The volume subscription lasts until `release`.
 */
import type { AudioPlayer } from './audio';
import { getVolume, onVolume } from './screen';

export async function loadAudio(uri: string): Promise<AudioPlayer> {
  const sound = new Audio(uri);
  const setVolume = (volume: number) => void (sound.volume = volume);
  setVolume(await getVolume());
  const stopVolume = onVolume(setVolume);
  const release = () => {
    stopVolume();
    // Dropping the source and loading again makes the element let go of its media.
    sound.removeAttribute('src');
    sound.load();
  };

  await new Promise<void>((resolve, reject) => {
    sound.oncanplay = () => resolve();
    sound.onerror = () => {
      // The caller gets no player to release when loading fails.
      release();
      reject(new Error('The sound could not be loaded'));
    };
  });

  return {
    // The browser rejects a play that it blocks or that a pause interrupts.
    play: () => void sound.play().catch(() => undefined),
    pause: () => sound.pause(),
    seek: (seconds) => void (sound.currentTime = seconds),
    position: () => sound.currentTime,
    duration: () => sound.duration,
    setRate: (rate) => void (sound.playbackRate = rate),
    onEnd(listener) {
      sound.addEventListener('ended', listener);
      return () => sound.removeEventListener('ended', listener);
    },
    onPlaying(listener) {
      const tell = () => listener(!sound.paused);
      const events = ['play', 'pause'];
      events.forEach((event) => sound.addEventListener(event, tell));
      return () => events.forEach((event) => sound.removeEventListener(event, tell));
    },
    release,
  };
}
