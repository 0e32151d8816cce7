import { emit, on } from './events';
import { record } from './standIns';

/** What the notification says. */
export const PLAYBACK_TITLE = '正在后台播放中...';

const WANTED = 'phone:playbackNotification';
/** The name of what plays; null while no notification is wanted. */
let wanted: string | null = null;

function want(name: string | null) {
  if (name === wanted) return;
  wanted = name;
  record('playbackNotification', { name });
  emit(WANTED, name);
}

/**
 * Android ends playback in the background unless a foreground service with a notification holds on
 * to it. The phone's players bring that service, so every video and sound shows it while it is wanted.
 */
export const showPlaybackNotification = async (name: string): Promise<void> => want(name);
export const hidePlaybackNotification = async (): Promise<void> => want(null);

/** Tells at once and after each change which name the notification is to show, if it is wanted. */
export function followPlaybackNotification(listener: (name: string | null) => void): () => void {
  listener(wanted);
  return on(WANTED, listener);
}
