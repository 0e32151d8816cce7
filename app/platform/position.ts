import { requestForegroundPermissionsAsync } from 'expo-location';

import { startWatching } from './positionSource';

export type Position = { latitude: number; longitude: number };

export async function askPositionPermission(): Promise<boolean> {
  const { granted } = await requestForegroundPermissionsAsync();
  return granted;
}

/** Reports each new position, or a failure, until stopped. Asks for the permission if need be. */
export function watchPosition(
  listener: (position: Position) => void,
  failed: (message: string) => void = () => undefined,
): () => void {
  let stopped = false;
  const watch = async () => {
    if (!(await askPositionPermission())) throw new Error('The user keeps the position private');
    return startWatching(
      ({ latitude, longitude }) => !stopped && listener({ latitude, longitude }),
      failed,
    );
  };
  const watching = watch();
  watching.catch((failure: Error) => !stopped && failed(failure.message));
  return () => {
    stopped = true;
    watching.then(
      (stop) => stop(),
      () => undefined,
    );
  };
}
