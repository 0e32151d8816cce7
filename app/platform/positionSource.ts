import { Accuracy, watchPositionAsync } from 'expo-location';

import type { Position } from './position';

/** Reports positions once the permission is there; answers how to stop. */
export async function startWatching(listener: (position: Position) => void): Promise<() => void> {
  const subscription = await watchPositionAsync({ accuracy: Accuracy.Balanced }, ({ coords }) =>
    listener(coords),
  );
  return () => subscription.remove();
}
