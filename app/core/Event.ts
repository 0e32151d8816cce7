import { emit, on, type Handler, type Payload, type Signal } from '@/platform/events';

type Subscription = { handler: unknown; remove: () => void };

/**
 * The app's event bus. A subscription is filed under a key of the subscriber's choosing, as a rule
 * the event's name. Screens and sections subscribe with `listen` of Base, which also unsubscribes.
 */
export class Event {
  static readonly SHOW_APP_TOAST = 'showAppToast';
  static readonly APP_ACTIVE = 'appActive';
  static readonly NET_CHANGE = 'netChange';
  static readonly UPGRADE = 'upgrade';
  static readonly ACTIVITY = 'activity';
  static readonly COUPON = 'coupon';
  static readonly NEWCOUPON = 'newCoupon';
  static readonly VIP_EXPIRE = 'vipExpire';
  static readonly SHARE = 'share';
  static readonly COURSE = 'course';
  static readonly PRESS = 'press';
  static readonly EXPERT_QUESTION = 'expertQuestion';
  static readonly ONE_DAY_VIP = 'oneDayVip';
  static readonly LOGIN = 'login';
  static readonly EXPERT = 'expert';
  static readonly CLASSPACKAGE = 'classPackage';
  static readonly STUDYPLAN = 'studyPlan';
  static readonly SUCCESSPLAN = 'successPlan';
  static readonly STOPVOICE = 'stopVoice';
  static readonly ZIXUN = 'zixun';
  static readonly PRIVACY = 'privacy';

  private static subscriptions = new Map<string, Subscription[]>();

  static addListener<Name extends Signal>(key: string, name: Name, handler: Handler<Name>): void {
    const filed = this.subscriptions.get(key) ?? [];
    this.subscriptions.set(key, [...filed, { handler, remove: on(name, handler) }]);
  }

  /**
   * Ends the subscriptions under the key. Two open screens of one class share their keys, so
   * whoever names its handler ends only its own.
   */
  static removeListener(key: string, handler?: unknown): void {
    const filed = this.subscriptions.get(key) ?? [];
    const ends = (one: Subscription) => !handler || one.handler === handler;
    filed.filter(ends).forEach((one) => one.remove());
    const left = filed.filter((one) => !ends(one));
    if (left.length) this.subscriptions.set(key, left);
    else this.subscriptions.delete(key);
  }

  /** Every handler has run when this returns. */
  static trigger<Name extends Signal>(name: Name, ...payload: Payload<Name>): void {
    emit(name, ...payload);
  }
}
