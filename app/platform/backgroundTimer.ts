import { on } from './events';
import { nativeModule } from './nativeModule';
import { isAndroid } from './system';

type TimerModule = { setTimeout(id: number, milliseconds: number): void };

/**
 * Android stops the script's own timers in the background; those of this module go on. A build
 * without it counts on when the app comes back, as a browser does.
 */
const phoneTimer = isAndroid ? nativeModule<TimerModule>('RNBackgroundTimer') : null;
let lastId = 0;

/** Like setTimeout, but goes on while the app is in the background. Returns the way to cancel. */
function after(milliseconds: number, then: () => void): () => void {
  if (!phoneTimer) {
    const timer = setTimeout(then, milliseconds);
    return () => clearTimeout(timer);
  }
  const id = ++lastId;
  const stop = on('backgroundTimer.timeout', (ended) => {
    if (ended !== id) return;
    stop();
    then();
  });
  phoneTimer.setTimeout(id, milliseconds);
  return stop;
}

/** Like setInterval, but goes on while the app is in the background. Returns the way to stop. */
export function every(milliseconds: number, tick: () => void): () => void {
  let stop: () => void;
  const next = () => {
    stop = after(milliseconds, () => {
      next();
      tick();
    });
  };
  next();
  return () => stop();
}
