const DAY_MS = 86_400_000;

/** Days until a membership's end (Unix seconds), the begun one included; 0 when it is over. */
export function daysLeft(end: number, now = Date.now()): number {
  return Math.max(0, Math.floor((end * 1000 - now) / DAY_MS) + 1);
}
