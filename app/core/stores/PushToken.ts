import { ChannelModule } from '@/platform/channel';
import { uniqueId } from '@/platform/device';
import { HuaweiPushModule, JPush } from '@/platform/push';
import { isAndroid } from '@/platform/system';

import { JPUSH_APPKEY } from '../AppConfig';
import { md5 } from '../cipher';

/** Tells the server that a token is JPush's. */
const JIGUANG = 'jiguang_#_';
const SECOND_TRY_MS = 2000;

/** Under what names the push services and our own server know this phone. */
export class PushToken {
  private static token = '';
  private static huaweiToken = '';
  static oppoToken = '';
  /** A hash of the phone's own name, if it has one: every request tells it. */
  private static cuid = '';
  private static isStarted = false;

  /** Only after consent. */
  static init(): void {
    if (!isAndroid) {
      this.startJPush();
      JPush.getRegistrationID((id) => this.takeRegistrationID(id));
      uniqueId().then(
        (id) => (this.cuid = id && md5(id)),
        () => undefined,
      );
      return;
    }
    ChannelModule.isHuaWei((isHuaWei) => {
      if (isHuaWei) HuaweiPushModule.setAutoInitEnabled(true);
      else this.registerWithJPush();
    });
    ChannelModule.getAndroidId((id) => {
      if (id) this.cuid = md5(id);
    });
  }

  static startJPush(): void {
    if (this.isStarted) return;
    this.isStarted = true;
    JPush.start({ appKey: JPUSH_APPKEY, channel: 'developer-default', production: 1 });
  }

  /** A phone maker's own service reaches its phones better. */
  static getToken = (): string => this.huaweiToken || this.oppoToken || this.token;
  static getCuid = (): string => this.cuid;

  static setHuaweiToken(token: string): void {
    this.huaweiToken = token;
  }

  static setOppoToken(token: string): void {
    this.oppoToken = token;
  }

  private static registerWithJPush(): void {
    this.startJPush();
    JPush.getRegistrationID((id) => {
      this.takeRegistrationID(id);
      // The first start needs a moment to get one.
      if (!id) setTimeout(() => JPush.getRegistrationID(this.takeRegistrationID), SECOND_TRY_MS);
    });
  }

  private static takeRegistrationID = (id: string): void => {
    if (id) this.token = JIGUANG + id;
  };
}
