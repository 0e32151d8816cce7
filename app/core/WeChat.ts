import { isIOS } from '@/platform/system';
import { WeChatSdk } from '@/platform/wechat';

import { DEEP_LINK_WECHAT, WECHAT_APPKEY } from './AppConfig';

/** Registers the app with WeChat; may run several times. */
export class WeChat {
  static init(): void {
    void WeChatSdk.registerApp(WECHAT_APPKEY, isIOS ? DEEP_LINK_WECHAT : undefined);
  }
}
