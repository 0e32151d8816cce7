import type { Base } from '@/core/Base';
import { alert } from '@/platform/alert';
import { WeChatSdk } from '@/platform/wechat';

/** Asks WeChat who the user is. Answers with a code that is good once, or says why there is none. */
export async function askWeChatCode(
  screen: Pick<Base, 'showMsg'>,
  texts: { missing: string; failed: string },
): Promise<string | undefined> {
  if (!(await WeChatSdk.isInstalled())) {
    alert(texts.missing);
    return undefined;
  }
  const { errCode, code } = await WeChatSdk.authorize('snsapi_userinfo', 'login');
  if (errCode === 0 && code) return code;
  screen.showMsg(texts.failed);
  return undefined;
}
