import { requestForegroundPermissionsAsync } from 'expo-location';

import { startWatching } from './positionSource';

export type Position = { latitude: number; longitude: number };

export async function askPositionPermission(): Promise<boolean> {
  const { granted } = await requestForegroundPermissionsAsync();
  return granted;
}

/**
 * Reports each new position until stopped, and nothing where there is none to be had. Asks for the
 * permission if need be.
 */
export function watchPosition(listener: (position: Position) => void): () => void {
  let isStopped = false;
  const watch = async () => {
    if (!(await askPositionPermission()) || isStopped) return undefined;
    return startWatching((position) => !isStopped && listener(position));
  };
  const watching = watch().catch(() => undefined);
  return () => {
    isStopped = true;
    void watching.then((stop) => stop?.());
  };
}
