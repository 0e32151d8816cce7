import { onAppState } from '@/platform/appLife';

/** Vendors take a moment to tell the service how a payment ended. */
const SETTLE_MS = 1500;

/** Follows the user into another app; `back` comes a moment after the return. */
export function followTrip() {
  const trip = { hasLeft: false, back: Promise.resolve() };
  trip.back = new Promise((resolve) => {
    let settling: ReturnType<typeof setTimeout> | undefined;
    const stop = onAppState((state) => {
      clearTimeout(settling);
      if (state === 'background') trip.hasLeft = true;
      if (state !== 'active' || !trip.hasLeft) return;
      settling = setTimeout(() => {
        stop();
        resolve();
      }, SETTLE_MS);
    });
  });
  return trip;
}
