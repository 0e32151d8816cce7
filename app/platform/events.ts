import { DeviceEventEmitter } from 'react-native';

import type { AppState } from './appLife';
import type { PushEvent } from './push';

/** What the phone's signals carry. `app/root/signals.ts` adds the app's own. */
export interface Signals {
  'phone:appState': AppState;
  'phone:appStateChange': AppState;
  'phone:link': string;
  /** "wifi", "cellular", "none" … */
  'phone:network': string;
  'phone:playbackNotification': string | null;
  'backgroundTimer.timeout': number;
  NotificationEvent: PushEvent;
  getHuaweiToken: { token: string };
  getOppoToken: { token: string };
  pushhuawei: string;
  MiniAppCallbak: { errCode: number };
}

export type Signal = keyof Signals;
export type Handler<Name extends Signal> = (payload: Signals[Name]) => void;
/** May be left out where nobody needs it. */
export type Payload<Name extends Signal> = undefined extends Signals[Name]
  ? [payload?: Signals[Name]]
  : [payload: Signals[Name]];

/**
 * The app-wide event channel that the phone's own modules speak on too.
 * Handlers run in the order of subscription before `emit` returns.
 */
export function on<Name extends Signal>(name: Name, handler: Handler<Name>): () => void {
  const subscription = DeviceEventEmitter.addListener(name, handler);
  return () => subscription.remove();
}

export function emit<Name extends Signal>(name: Name, ...[payload]: Payload<Name>): void {
  DeviceEventEmitter.emit(name, payload);
}
