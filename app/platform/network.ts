import * as Network from 'expo-network';

import { emit, on } from './events';

let current: string | undefined;
on('phone:network', (type) => (current = type));

/** Starts the phone's network monitor. Not to be called before consent. */
export function startNetworkMonitor(): void {
  if (current) return;
  const tell = ({ isConnected, type }: Network.NetworkState) =>
    emit('phone:network', typeText(isConnected, type));
  Network.addNetworkStateListener(tell);
  // A change that was told meanwhile is newer than this answer.
  void Network.getNetworkStateAsync().then((state) => current ?? tell(state));
}

/** Whoever is online by cable or VPN has as little to fear for a data plan as on wifi. */
function typeText(isConnected?: boolean, type?: Network.NetworkStateType): string {
  if (!isConnected) return 'none';
  return type === Network.NetworkStateType.CELLULAR ? 'cellular' : 'wifi';
}

/** "wifi", "cellular" or "none": once soon after subscribing, then at every report. */
export function onNetworkType(listener: (type: string) => void): () => void {
  const known = current;
  const timer = known && setTimeout(() => listener(known));
  const stop = on('phone:network', listener);
  return () => {
    clearTimeout(timer || undefined);
    stop();
  };
}
