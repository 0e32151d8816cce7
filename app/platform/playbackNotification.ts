import { emit, on } from './events';
import { record } from './standIns';

/** What the notification says. */
export const PLAYBACK_TITLE = '正在后台播放中...';

const WANTED = 'phone:playbackNotification';
let wanted = false;

function want(shown: boolean) {
  if (shown === wanted) return;
  wanted = shown;
  record('playbackNotification', { shown });
  emit(WANTED, shown);
}

/**
 * Android ends playback in the background unless a foreground service with a notification holds on
 * to it. The phone's players bring that service, so every video and sound shows it while it is wanted.
 */
export const showPlaybackNotification = async (): Promise<void> => want(true);
export const hidePlaybackNotification = async (): Promise<void> => want(false);

/** Tells at once and after each change whether the notification is wanted. */
export function followPlaybackNotification(listener: (shown: boolean) => void): () => void {
  listener(wanted);
  return on(WANTED, listener);
}
