import Geolocation from '@react-native-community/geolocation';

import type * as elsewhere from './positionSource';

/** The system's own position: expo-location needs Play services, which many phones in China lack. */
export const startWatching: typeof elsewhere.startWatching = async (listener) => {
  const watch = Geolocation.watchPosition(
    ({ coords }) => listener(coords),
    () => undefined,
  );
  return () => Geolocation.clearWatch(watch);
};
