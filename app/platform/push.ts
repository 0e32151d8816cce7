import { PermissionsAndroid } from 'react-native';

import { emit, on } from './events';
import { moduleOrStandIn, phone, record } from './standIns';
import { apiLevel, isIOS } from './system';

export type PushEvent = {
  /** "notificationOpened" when the user tapped it. */
  notificationEventType: string;
  extras?: Record<string, unknown>;
};

type PushOptions = { appKey: string; channel: string; production: 1 | 0 };

/** JPush's native module. */
type JPushSdk = {
  /** Android. */
  init(options: PushOptions): void;
  /** iOS. */
  setupWithConfig(options: PushOptions): void;
  getRegistrationID(answer: (result: { registerID?: string }) => void): void;
  clearAllNotifications(): void;
  stopPush(): void;
  setBadge(badge: { badge: number; appBadge: number }): void;
  isNotificationEnabled(answer: (enabled: boolean) => void): void;
};

export const jpushSdk = moduleOrStandIn<JPushSdk>('JPushModule', {
  init: (options) => record('startPush', options),
  setupWithConfig: (options) => record('startPush', options),
  getRegistrationID: (answer) => answer({ registerID: phone.registrationId }),
  clearAllNotifications: () => record('clearNotifications'),
  stopPush: () => record('stopPush'),
  setBadge: ({ badge }) => record('setBadge', { badge }),
  isNotificationEnabled: (answer) => answer(phone.notificationsAllowed),
});

/**
 * The push service. Huawei and Oppo tokens arrive as events "getHuaweiToken" and "getOppoToken" of
 * events.ts. In a build without the service nothing arrives and no id is ever answered.
 */
export const JPush = {
  start(options: PushOptions): void {
    if (isIOS) jpushSdk?.setupWithConfig(options);
    else jpushSdk?.init(options);
    // iPhones ask by themselves; Android shows no notification since 13 unless the app has asked.
    if (jpushSdk && apiLevel() >= 33) {
      void PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS);
    }
  },
  getRegistrationID: (answer: (id: string) => void): void =>
    jpushSdk?.getRegistrationID(({ registerID }) => answer(registerID ?? '')),
  onNotification: (listener: (event: PushEvent) => void): (() => void) =>
    on('NotificationEvent', listener),
  /** Takes this app's notifications off the phone's list. */
  clearShown: (): void => jpushSdk?.clearAllNotifications(),
  stopService: (): void => jpushSdk?.stopPush(),
  setBadge: (count: number): void => jpushSdk?.setBadge({ badge: count, appBadge: count }),
};

type HuaweiPush = { setAutoInitEnabled(on: boolean): void };

const huaweiPush = moduleOrStandIn<HuaweiPush>('HuaweiPushModule', {
  setAutoInitEnabled: () => setTimeout(() => emit('getHuaweiToken', { token: phone.huaweiToken })),
});

export const HuaweiPushModule: HuaweiPush = {
  setAutoInitEnabled: (on) => huaweiPush?.setAutoInitEnabled(on),
};
