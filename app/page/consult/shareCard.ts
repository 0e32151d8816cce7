import { Share, SHARE_TARGET } from '@/common/share/Share';
import { WAP_HOST } from '@/core/AppConfig';
import { ShareTargetStore } from '@/core/stores/ShareTargetStore';
import { WeChat } from '@/core/WeChat';

type Card = { title: string; path: string; picture: string };

/** Sends a card of the mini program to a chat; no reward hangs on it. Answers with what to tell the user, if anything. */
export async function shareCard({ title, path, picture }: Card): Promise<string | undefined> {
  WeChat.init();
  if (!(await Share.isInstall(SHARE_TARGET.WEIXIN))) return '尚未安装应用';
  ShareTargetStore.updateShareTarget({ action: '', extra: {}, platform: SHARE_TARGET.WEIXIN });
  const card = { title, path, miniThumb: picture, webpageUrl: WAP_HOST };
  const { msg } = await Share.shareMiniCard(card);
  ShareTargetStore.updateShareTarget('');
  return msg;
}
