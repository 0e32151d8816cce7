import { DeviceEventEmitter } from 'react-native';

/**
 * The app-wide event channel that the phone's own modules speak on too.
 * Handlers run in the order of subscription before `emit` returns.
 */
export function on<T = unknown>(name: string, handler: (payload: T) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(name, handler);
  return () => subscription.remove();
}

export function emit(name: string, payload?: unknown): void {
  DeviceEventEmitter.emit(name, payload);
}
