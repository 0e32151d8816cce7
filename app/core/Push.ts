import { on } from '@/platform/events';
import { JPush, type PushEvent } from '@/platform/push';
import { isAndroid, isIOS } from '@/platform/system';

import { PushData } from './PushData';
import { PushToken } from './stores/PushToken';

type Handler = (event: PushEvent | null) => void;

const OPENED = 'notificationOpened';

/** Carries notifications and the phone makers' push tokens into the app. */
export class Push {
  private static notificationListener: (() => void) | undefined;

  /** iPhones: any notification that comes while the app starts is opened once the Home tab is there. */
  static addOpenNotifiLaunchAppListener(): void {
    if (!isIOS) return;
    PushToken.startJPush();
    this.notificationListener = JPush.onNotification(keepTarget);
  }

  static removeNotifiListener(): void {
    this.notificationListener?.();
    this.notificationListener = undefined;
  }

  /**
   * Names who handles notifications, which is the Home tab; returns the way to stop. While nobody
   * does, the target of a tapped one waits in PushData.
   */
  static addReceiveOpenNotifiListener(handler: Handler): () => void {
    homeHandler = handler;
    return () => {
      if (homeHandler === handler) homeHandler = undefined;
    };
  }

  static handleResult(event: PushEvent | null): PushEvent | null {
    PushData.saveData('');
    if (event) this.reduceBadge();
    return event;
  }

  static reduceBadge(): void {
    if (isIOS) JPush.setBadge(0);
  }

  static saveHuaweiToken(): void {
    if (isAndroid) on('getHuaweiToken', ({ token }) => PushToken.setHuaweiToken(token));
  }

  static saveOppoToken(): void {
    if (isAndroid) on('getOppoToken', ({ token }) => PushToken.setOppoToken(token));
  }

  /** Huawei's notifications come on a way of their own, and only once they were tapped. */
  static addHuaweiReceiveOpenNotifiListener(): void {
    if (!isAndroid) return;
    on('pushhuawei', (text) => {
      const extras = huaweiExtras(text);
      if (extras) deliver({ notificationEventType: OPENED, extras });
    });
  }
}

let homeHandler: Handler | undefined;

function deliver(event: PushEvent) {
  if (homeHandler) homeHandler(Push.handleResult(event));
  else if (event.notificationEventType === OPENED) keepTarget(event);
}

// From the start on: Android tells of the notification that started the app before Home is there.
JPush.onNotification(deliver);

function keepTarget({ extras }: PushEvent) {
  if (extras?.action) PushData.savePushData({ action: String(extras.action) });
}

function huaweiExtras(text: string): PushEvent['extras'] | null {
  try {
    const extras = JSON.parse(text);
    return extras.action ? { ...extras, action: decodeURIComponent(extras.action) } : null;
  } catch {
    return null;
  }
}
