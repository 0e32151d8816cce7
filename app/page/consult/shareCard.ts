import { Share, SHARE_TARGET } from '@/common/share/Share';
import { MINI_APP_KEY, WAP_HOST, WECHAT_APPKEY } from '@/core/AppConfig';
import { ShareTargetStore } from '@/core/stores/ShareTargetStore';
import { WeChat } from '@/core/WeChat';
import { InvokeMiniApp } from '@/platform/miniProgram';

type Card = { title: string; path: string; picture: string };

/** Sends a card of the mini program to a chat; no reward hangs on it. Answers with what to tell the user. */
export async function shareCard({ title, path, picture }: Card): Promise<string> {
  WeChat.init();
  if (!(await Share.isInstall(SHARE_TARGET.WEIXIN))) return '尚未安装应用';
  ShareTargetStore.updateShareTarget({ action: '', extra: {}, platform: SHARE_TARGET.WEIXIN });
  try {
    await InvokeMiniApp.shareMiniImage({
      appID: WECHAT_APPKEY,
      miniappID: MINI_APP_KEY,
      title,
      desc: '',
      path,
      thumbImage: picture,
      hdImage: picture,
      webpageUrl: WAP_HOST,
    });
    ShareTargetStore.updateShareTarget('');
    return '分享成功';
  } catch {
    return '请确保微信为最新版本';
  }
}
