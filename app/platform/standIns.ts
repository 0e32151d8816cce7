import { Platform } from 'react-native';

import type { AppState } from './appLife';
import { emit } from './events';
import { nativeModule } from './nativeModule';
import type { PushEvent } from './push';

/**
 * The phone and the vendors' services as the browser and development builds know them. Tests and
 * the console reach it as `__phone`: they set its facts, make things happen and read what the app
 * did. Facts that the app reads at once are given before it loads: `window.__phone = { maker: 'huawei' }`.
 */
export const phone = {
  maker: 'other' as 'huawei' | 'oppo' | 'other',
  brand: 'Venlora',
  model: 'Browser',
  systemVersion: '14',
  deviceId: '5f3c9a1be07d4826',
  channel: 'developer-default',
  /** JPush's registration id. */
  registrationId: '160a3797c8d2f41b6e0',
  huaweiToken: 'huawei-push-token',
  notificationsAllowed: true,
  cacheBytes: 3_355_443,
  hasWeChat: true,
  /** The sign-in code that WeChat gives; another one is another person. */
  weChatCode: 'wechat-code-1',

  /** The temporary pictures that the app has not deleted yet. */
  files: [] as string[],

  /** What the app handed to the phone or a vendor, oldest first, as in { what: 'track', event: … }. */
  deeds: [] as Deed[],

  setAppState: (state: AppState) => emit('phone:appState', state),
  /** A link from outside arrives. */
  openLink: (url: string) => emit('phone:link', url),
  /** "wifi", "cellular", "none" … */
  setNetwork: (type: string) => emit('phone:network', type),
  /** A push notification arrives or, as "notificationOpened", is tapped. */
  notify: (event: PushEvent) => emit('NotificationEvent', event),
  /** An event of the phone's own modules, such as "getOppoToken" or "pushhuawei". */
  send: emit,
};

type Deed = { what: string } & Record<string, unknown>;

export function record(what: string, facts: Record<string, unknown> = {}): void {
  phone.deeds.push({ what, ...facts });
}

/** Whether stand-ins may serve: a release for phones never pretends. */
export const standInsServe = Platform.OS === 'web' || __DEV__;

/** The native module; else its stand-in where stand-ins may serve; else null: not available. */
export const moduleOrStandIn = <T>(name: string, standIn: T): T | null =>
  nativeModule<T>(name) ?? (standInsServe ? standIn : null);

if (standInsServe) {
  const global = globalThis as { __phone?: Partial<typeof phone> };
  global.__phone = Object.assign(phone, global.__phone);
}
