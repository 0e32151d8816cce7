import { on } from '@/platform/events';
import { JPush, type PushEvent } from '@/platform/push';
import { isAndroid, isIOS } from '@/platform/system';

import { JPUSH_APPKEY } from './AppConfig';
import { PushData } from './PushData';
import { PushToken } from './stores/PushToken';

type Handler = (event: PushEvent | null) => void;
type TokenEvent = { token: string };

/** Carries push notifications and vendor tokens into the app. */
export class Push {
  private static notificationListener: (() => void) | undefined;
  private static opened: Handler | undefined;

  /** iOS: a notification that starts the app opens its target once the Home tab is there. */
  static addOpenNotifiLaunchAppListener(): void {
    if (!isIOS) return;
    JPush.start({ appKey: JPUSH_APPKEY, channel: 'developer-default', production: 1 });
    this.notificationListener = JPush.onNotification(({ extras }) => {
      if (extras?.action) PushData.savePushData(extras as { action: string });
    });
  }

  static removeNotifiListener(): void {
    this.notificationListener?.();
    this.notificationListener = undefined;
  }

  /** Hears every notification, Huawei's among them; returns the way to stop. */
  static addReceiveOpenNotifiListener(handler: Handler): () => void {
    const stop = JPush.onNotification((event) => handler(this.handleResult(event)));
    this.opened = handler;
    return () => {
      stop();
      if (this.opened === handler) this.opened = undefined;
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
    if (isAndroid) on<TokenEvent>('getHuaweiToken', ({ token }) => PushToken.setHuaweiToken(token));
  }

  static saveOppoToken(): void {
    if (isAndroid) on<TokenEvent>('getOppoToken', ({ token }) => PushToken.setOppoToken(token));
  }

  /** A tapped Huawei notification is handled like any other; one before the Home tab is there waits. */
  static addHuaweiReceiveOpenNotifiListener(): void {
    if (!isAndroid) return;
    on<string>('pushhuawei', (text) => {
      const extras = huaweiExtras(text);
      if (!extras) return;
      const event = { notificationEventType: 'notificationOpened', extras };
      if (this.opened) this.opened(this.handleResult(event));
      else PushData.savePushData(extras);
    });
  }
}

function huaweiExtras(text: string): { action: string } | null {
  try {
    const extras = JSON.parse(text) as { action: string };
    return { ...extras, action: decodeURIComponent(extras.action) };
  } catch {
    return null;
  }
}
