import { MINI_APP_KEY, WECHAT_APPKEY } from '@/core/AppConfig';
import type { ShareTarget } from '@/core/stores/ShareTargetStore';
import { InvokeMiniApp } from '@/platform/miniProgram';
import { WeChatSdk, type WeChatResult } from '@/platform/wechat';

export const SHARE_TARGET = {
  /** The photo album. */
  SAVE: 'SAVE',
  /** A WeChat chat. */
  WEIXIN: 'WEIXIN',
  /** WeChat Moments. */
  WEIXIN_CIRCLE: 'WEIXIN_CIRCLE',
} as const;
export type ShareTargetID = (typeof SHARE_TARGET)[keyof typeof SHARE_TARGET];

/** What is shared: a web page as a card, a picture or, to a chat, a card that opens a mini program. */
export type SharePayload = {
  type?: 'news' | 'imageFile';
  title?: string;
  description?: string;
  thumbImage?: string;
  /** A temporary picture. The share sheet deletes it once the share has ended. */
  imageUrl?: string;
  webpageUrl?: string;
  /** Names the share, as in "CourseShareSuccess". */
  action?: string;
  /** What the share earns. */
  extra?: ShareTarget['extra'];
  /** Page and query inside the mini program. */
  path?: string;
  /** The picture of the mini program's card. */
  miniThumb?: string;
};

/** errCode: 0 sent, 1 a mini program's card was sent, -2 cancelled by the user, others failed. */
export type ShareResult = WeChatResult;

export const CANCELLED = -2;

/** The ways to WeChat. */
export class Share {
  static isInstall = (_target?: ShareTargetID): Promise<boolean> => WeChatSdk.isInstalled();

  static share(target: ShareTargetID, payload: SharePayload): Promise<ShareResult> {
    const { type, title = '', description = '', thumbImage = '' } = payload;
    const { imageUrl = '', webpageUrl = '' } = payload;
    return WeChatSdk.share(
      target === SHARE_TARGET.WEIXIN_CIRCLE ? 'timeline' : 'session',
      type === 'imageFile'
        ? { kind: 'image', imageUrl }
        : { kind: 'web', title, description, thumbUrl: thumbImage, webpageUrl },
    );
  }

  /** Sends a card that opens the mini program to a chat. Its `msg` is empty when the user cancelled. */
  static async shareMiniCard(payload: SharePayload): Promise<ShareResult> {
    const { title = '', description = '', path = '', miniThumb = '', webpageUrl = '' } = payload;
    try {
      await InvokeMiniApp.shareMiniImage({
        appID: WECHAT_APPKEY,
        miniappID: MINI_APP_KEY,
        title,
        desc: description,
        path,
        thumbImage: miniThumb,
        hdImage: miniThumb,
        webpageUrl,
      });
      return { errCode: 1, msg: '分享成功' };
    } catch (failure) {
      const errCode = Number((failure as { code?: string }).code);
      return { errCode, msg: errCode === CANCELLED ? '' : '请确保微信为最新版本' };
    }
  }

  static openWX = (): Promise<boolean> => WeChatSdk.openApp();
}
