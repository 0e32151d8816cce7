import { SENSORS_URL, DEBUG } from '@/core/AppConfig';
import { Base, pressBackToLeave } from '@/core/Base';
import { openLinksWith, takeWaitingLink } from '@/core/outsideLinks';
import { currentRoute } from '@/core/navigation';
import { Page } from '@/core/Page';
import { Push } from '@/core/Push';
import { PushData } from '@/core/PushData';
import { schemeOfAppLink, schemeOfClipboard } from '@/core/schemeLink';
import { LoginState } from '@/core/stores/LoginState';
import { LoginToken } from '@/core/stores/LoginToken';
import { Privacy } from '@/core/stores/Privacy';
import { PushToken } from '@/core/stores/PushToken';
import { UpgradeTip } from '@/core/stores/UpgradeTip';
import type { Params } from '@/core/types';
import { enterAsVisitor, type UserConfig } from '@/core/userConfig';
import { WeChat } from '@/core/WeChat';
import { alert } from '@/platform/alert';
import { Analytics } from '@/platform/analytics';
import { onAppState, onBackPress } from '@/platform/appLife';
import { ChannelModule } from '@/platform/channel';
import * as clipboard from '@/platform/clipboard';
import { JPush, type PushEvent } from '@/platform/push';
import { isAndroid, os } from '@/platform/system';

/**
 * The part of the app's start that waits for Home and for the user's consent: analytics and push
 * begin, and as long as this page lives, links, notifications and copied links lead to their screens.
 */
export class StartUpPage<Data, Props extends object = object> extends Page<Params, Data, Props> {
  protected override didMount(): void {
    this.initJuguangAndSensors();
    this.listen('MiniAppCallbak', ({ errCode }) => {
      if (errCode) alert(errCode === -5 ? '微信版本暂不支持' : '调起微信失败，请检查微信版本');
    });
    void this.getLinkUrl();
    this.redirect();
    if (!isAndroid) return;
    this.addEventApp();
    this.whenLeaving(onBackPress(this.handleBack));
  }

  protected override willUnmount(): void {
    JPush.clearShown();
  }

  initJuguangAndSensors(): void {
    this.whenLeaving(Push.addReceiveOpenNotifiListener(this.handleOpenNotify));
    void this.getCopyContent();
    WeChat.init();
    void UpgradeTip.init();
    this._sensorsInit();
    this._JPshInit();
  }

  _sensorsInit(): void {
    Analytics.start({ serverUrl: SENSORS_URL, showLog: DEBUG });
  }

  _JPshInit(): void {
    if (isAndroid) {
      // Oppo phones get their notifications through Oppo's own service.
      ChannelModule.isOppo((isOppo) => {
        if (isOppo && PushToken.oppoToken) JPush.stopService();
      });
    }
    Analytics.registerSuperProperties({ platform_type: isAndroid ? 'Android' : 'iOS' });
  }

  /** Opens what the user was doing when sign-in was asked for, and over it a tapped notification. */
  redirect(): void {
    const route = LoginState.getLoginNaviRoute();
    // Who turned back from sign-in is still a visitor and wants to stay here.
    if (route && !LoginState.getVisitorState()) {
      LoginState.setLoginNaviRoute(null);
      if (route.routeName !== 'Home') this.naviTo(route.routeName, this.signedIn(route.params));
    }
    const target = PushData.getPushData();
    PushData.savePushData('');
    if (target) this.naviByScheme(target.action);
  }

  /** A web page that sent its visitor to sign in must now hear who that is. */
  private signedIn(params: Params = {}): Params {
    const { url } = params;
    return typeof url === 'string' ? { ...params, url: this.buildUrl(url) } : params;
  }

  /** A visitor's notification waits until the user has signed in. */
  handleOpenNotify = (event: PushEvent | null): void => {
    const action = event?.extras?.action;
    if (event?.notificationEventType !== 'notificationOpened' || !action) return;
    if (!LoginToken.getToken()) {
      PushData.savePushData({ action: String(action) });
      return;
    }
    PushData.savePushData('');
    JPush.clearShown();
    this.naviByScheme(String(action));
  };

  async getLinkUrl(): Promise<void> {
    this.whenLeaving(openLinksWith(this.resetStackToProperRoute));
    const link = await takeWaitingLink();
    if (link) this.resetStackToProperRoute(link);
  }

  resetStackToProperRoute = (link: string): void => {
    const target = schemeOfAppLink(link, os);
    if (target) this.naviByScheme(target);
  };

  addEventApp(): void {
    this.whenLeaving(
      onAppState((state) => {
        if (state === 'active' && Privacy.getChecked('loginChecked')) void this.getCopyContent();
      }),
    );
  }

  /** Follows a copied link to one of the app's screens. */
  async getCopyContent(): Promise<void> {
    this._refresh();
    const target = schemeOfClipboard(await clipboard.getText());
    if (!target) return;
    this.naviByScheme(target);
    await clipboard.setText('').catch(() => undefined);
  }

  async _getIOSCheckState(): Promise<void> {
    const { result, data } = await this.query<UserConfig>('/user/v1/config');
    if (result?.error === 0) enterAsVisitor(data);
  }

  handleBack = (): boolean => {
    if (Base.__disableBack) return true;
    if (currentRoute()?.name !== 'Home') return false;
    pressBackToLeave();
    return true;
  };
}
