/*
 * Starts one of the configured WeChat mini programs from the route's `type` and `path`. Mounting
 * begins the launch without waiting for it and leaves the screen at once, so the launch goes on
 * without this page.
 */
import { Share, SHARE_TARGET } from '@/common/share/Share';
import { MINI, WECHAT_APPKEY } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { alert } from '@/platform/alert';
import { InvokeMiniApp } from '@/platform/miniProgram';

type Params = { type?: keyof typeof MINI; path?: string };

/** Opens a mini program of WeChat and is gone again at once. */
export class MiniApp extends Page<Params> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override didMount(): void {
    void this.open();
    this.naviBack();
  }

  private async open() {
    // A route without parameters opens `MINI.mini_card` with an empty path.
    const { type = 'mini_card', path = '' } = this.param;
    if (!(await Share.isInstall(SHARE_TARGET.WEIXIN))) return alert('尚未安装微信');
    return InvokeMiniApp.startMiniApp({
      appID: WECHAT_APPKEY,
      miniappID: MINI[type],
      path,
    }).catch(() => undefined); // Home tells of it
  }
}
