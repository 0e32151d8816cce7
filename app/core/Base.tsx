import { Component } from 'react';

import { Variable } from '@/design/Variable';
import { exitApp, onBackPress } from '@/platform/appLife';
import { on } from '@/platform/events';
import { hasNotch, isAndroid } from '@/platform/system';

import { LOGIN_PATH } from './AppConfig';
import { md5 } from './cipher';
import { Event } from './Event';
import { Http, type ApiCall } from './Http';
import * as navigation from './navigation';
import { promiseRetry } from './promiseRetry';
import { RedDot } from './RedDot';
import { NaviRefresh, PageRefresh, VipNaviRefresh } from './refreshRegistries';
import { dropWebToken, convertBrowserLink, fillWebToken, parseSchemeLink } from './schemeLink';
import { routeNameOf, type ScreenRef } from './screenClasses';
import { StatusBarFixed } from './StatusBarFixed';
import { LoginState } from './stores/LoginState';
import { LoginToken } from './stores/LoginToken';
import { switchUser } from './stores/switchUser';
import type { Params, ResponseEnvelope } from './types';
import { UploadFile } from './UploadFile';

/** A toast at a place of its own; `positionValue` is the distance from that edge. */
export type PlacedToast = {
  msg: string;
  position: 'top' | 'center' | 'bottom';
  positionValue?: number;
  time?: number;
};

export type BaseProps = { parent?: Base<object> };

const TOO_OFTEN = '请求过于频繁，请稍后重试';
const retry = promiseRetry({ times: 3, delay: 0 });

/**
 * What every screen, section and pop-up shares: requests, navigation, scheme links, toasts and the
 * signals to the app-wide pop-ups. Subclasses extend `willMount`, `didMount` and `willUnmount`.
 */
export class Base<
  Param extends object = Params,
  Data = unknown,
  Props extends object = object,
> extends Component<Props & BaseProps, { refreshNum: number }> {
  /** The app's navigator. */
  static readonly Navi = navigation.Navi;
  /** While true the hardware back key does nothing, whatever screen is shown. */
  static __disableBack = false;
  /** When the first of two back presses came, in seconds. */
  static lastAndroidBackTime = 0;

  param = {} as Param;
  data = {} as Data;
  readonly parent: Base<object> | undefined = this.props.parent;

  /** Submissions of this object that are on their way or have succeeded. */
  private reqIDs = new Set<string>();
  /** Keeps equal submissions of two objects apart. */
  private solt = String(Date.now() + 10 * Math.random());
  private __refreshNum = 0;
  private __mounted: boolean | undefined;
  private __redrawMissed = false;
  private __leaving: (() => void)[] = [];

  // The first draw must already know whether a load is pending, so the load starts before it.
  override UNSAFE_componentWillMount(): void {
    this.willMount();
  }

  override componentDidMount(): void {
    this.__mounted = true;
    this.didMount();
    if (this.__redrawMissed) this._refresh();
  }

  override componentWillUnmount(): void {
    this.__mounted = false;
    this.willUnmount();
    this.__leaving.forEach((leave) => leave());
  }

  /** True once this object was unmounted: a reply that comes now is no longer waited for. */
  protected get hasLeft(): boolean {
    return this.__mounted === false;
  }

  protected willMount(): void {}
  protected didMount(): void {}
  protected willUnmount(): void {}

  /** Hears a bus event until this object is unmounted. */
  protected listen<T = unknown>(name: string, handler: (payload: T) => void, key = name): void {
    Event.addListener(key, name, handler);
    this.whenLeaving(() => Event.removeListener(key, handler));
  }

  /** Hears a named device event until this object is unmounted. */
  protected listenDevice<T = unknown>(name: string, handler: (payload: T) => void): void {
    this.whenLeaving(on(name, handler));
  }

  /** Hears the back key while this object's screen is the one on top; true uses the press up. */
  protected listenBack(handler: () => boolean): void {
    this.whenLeaving(onBackPress(() => this.isOnTop() && handler()));
  }

  /** Ends a timer, listener or player together with this object. */
  protected whenLeaving(leave: () => void): void {
    this.__leaving.push(leave);
  }

  lock(): void {
    Base.__disableBack = true;
  }

  unlock(): void {
    Base.__disableBack = false;
  }

  /** The portrait width, whatever the orientation. */
  width(): number {
    return Math.min(Variable.wWdith, Variable.wHeight);
  }

  height(): number {
    return Math.max(Variable.wWdith, Variable.wHeight);
  }

  /** A read: tried up to 4 times when the service can't be reached. */
  query<T = unknown>(path: string, params: object = {}, timeout?: number) {
    return this.readOrToast<T>(path, params, timeout, retry);
  }

  /** As `query`, but sent once: for orders, payouts, posts and toggles that must not run twice. */
  queryOnce<T = unknown>(path: string, params: object = {}, timeout?: number) {
    return this.readOrToast<T>(path, params, timeout, (send) => send());
  }

  /** A change on the server. The same one from the same object is refused while it runs and once it succeeded. */
  async submit<T = unknown>(
    path: string,
    params: object = {},
    timeout?: number,
  ): Promise<ResponseEnvelope<T>> {
    const reply = await this.readOrToast<T>(path, this.withReqID(path, params), timeout, retry);
    if (reply.result?.error === 1003) this.showMsg(TOO_OFTEN);
    return reply;
  }

  /** As `submit`, for requests that carry files; sent once. */
  async upload<T = unknown>(
    path: string,
    params: object = {},
    timeout?: number,
  ): Promise<ResponseEnvelope<T>> {
    const call = Http.prepare(path, this.withReqID(path, params), timeout, true);
    const reply = await this._request<T>(call);
    if (reply.result?.error === 1003) this.showMsg(TOO_OFTEN);
    return reply;
  }

  /** A picked picture as a part of a request. */
  createUploadFile(uri: string, name = ''): UploadFile {
    const fileName = name || !isAndroid ? name : uri.slice(uri.lastIndexOf('/') + 1);
    return new UploadFile(uri, fileName, 'multipart/form-data');
  }

  showMsg(msg: string | PlacedToast | undefined, time = 2): void {
    if (msg) Event.trigger(Event.SHOW_APP_TOAST, { msg, time });
  }

  noticePageRefresh(screen: ScreenRef, param: Params = {}, noData = false): void {
    PageRefresh.noticeRefresh(routeNameOf(screen), param, noData);
  }

  noticeVipPageRefresh(screen: ScreenRef, param: Params = {}, noData = false): void {
    VipNaviRefresh.noticeRefresh(routeNameOf(screen), param, noData);
  }

  noticeAskAnswerPageRefresh(screen: ScreenRef, param: Params = {}, noData = false): void {
    NaviRefresh.noticeRefresh(routeNameOf(screen), param, noData);
  }

  /** The navigator, once it is there. */
  navi() {
    return Base.Navi.isReady() ? Base.Navi : undefined;
  }

  replaceScreen(screen: ScreenRef, params: Params = {}): void {
    navigation.replaceWith(routeNameOf(screen), params);
  }

  /** Opens the target of a scheme text; the extra parameters win over its own. */
  naviByScheme(link: string, extra: Params = {}): void {
    const target = parseSchemeLink(String(link), LoginToken.getWebUS());
    if (!target) {
      this.showMsg('Scheme格式错误');
      return;
    }
    const params = { ...target.params, ...extra };
    if ('needLogin' in params && LoginState.getVisitorState()) {
      this.showLogin({ name: target.name, params });
    } else {
      this.naviTo(target.name, params);
    }
  }

  convertBrowser(link: string): string {
    return convertBrowserLink(link);
  }

  clearUrlOfUs(address: string): string {
    return dropWebToken(address);
  }

  buildUrl(address: string): string {
    return fillWebToken(address, LoginToken.getWebUS());
  }

  naviTo(screen: ScreenRef, params: Params = {}): void {
    const name = routeNameOf(screen);
    if (name === 'Home') this.naviAndResetTo('Main', params);
    else navigation.navigateTo(name, params);
  }

  naviToPush(screen: ScreenRef, params: Params = {}): void {
    navigation.navigateTo(routeNameOf(screen), params);
  }

  naviBack(count = 1): void {
    navigation.goBack(count);
  }

  naviAndResetTo1(screen: ScreenRef, params: Params = {}): void {
    navigation.resetTo(['Main', routeNameOf(screen)], params);
  }

  naviAndResetTo2(screen: ScreenRef, params: Params = {}): void {
    navigation.resetTo(['Main', 'MyConsultation', routeNameOf(screen)], params);
  }

  naviAndResetTo3(screen: ScreenRef, params: Params = {}): void {
    navigation.resetTo(['Main', 'VipHome', routeNameOf(screen)], params);
  }

  naviAndResetTo(screen: ScreenRef, params: Params = {}): void {
    navigation.resetTo(routeNameOf(screen), params);
  }

  /** Redraws this object if it is mounted, then calls back at once. */
  _refresh(callback?: unknown): void {
    if (this.__mounted) this.setState({ refreshNum: ++this.__refreshNum });
    else this.__redrawMissed = this.__mounted === undefined;
    if (typeof callback === 'function') callback();
  }

  /** Tells the user of a newer version, if there is one. */
  async checkUpgrade(): Promise<void> {
    const { result, data } = await this.query<{ update?: boolean }>('/version/check');
    if (result?.error === 0 && data?.update) Event.trigger(Event.UPGRADE, { data, limit: false });
  }

  clearAllRedDot(): void {
    RedDot.redDot = {};
  }

  /** Moves every per-user store to the user who has just signed in. */
  saveUniqueCode(code: string): Promise<void> {
    return switchUser(code);
  }

  showVipExpire(data: unknown): void {
    Event.trigger(Event.VIP_EXPIRE, { data });
  }

  showCoupon(): void {
    Event.trigger(Event.COUPON);
  }

  showNewCoupon(): void {
    Event.trigger(Event.NEWCOUPON);
  }

  showActivity(data: unknown): void {
    Event.trigger(Event.ACTIVITY, { data });
  }

  showCourse(): void {
    Event.trigger(Event.COURSE);
  }

  showOneDayVip(): void {
    Event.trigger(Event.ONE_DAY_VIP);
  }

  /** Asks a visitor to sign in; afterwards the target opens, or the screen that is open now. */
  showLogin(target?: { name: string; params?: Params }): void {
    Event.trigger(Event.PRESS, { type: 'stopPlay' });
    // Several refused requests may ask at once: the first has remembered where the user was.
    if (navigation.isOpen('AccountLogin')) return;
    const { name, params } = target ?? navigation.currentRoute() ?? { name: 'Home' };
    LoginState.setLoginNaviRoute({ routeName: name, params });
    Event.trigger(Event.LOGIN);
  }

  statusBarHide(): void {
    StatusBarFixed.hide(this.ownRoute());
  }

  statusBarDark(): void {
    StatusBarFixed.dark(this.ownRoute());
  }

  statusBarLight(): void {
    StatusBarFixed.light(this.ownRoute());
  }

  statusBarBlackWhite(): void {
    StatusBarFixed.blackTextWithWhiteBackground(this.ownRoute());
  }

  isIPhoneX(): boolean {
    return hasNotch();
  }

  /** The route under which this object's screen is shown; none for what belongs to no screen. */
  protected ownRoute(): string | undefined {
    return this.parent?.ownRoute();
  }

  protected isOnTop(): boolean {
    return this.parent?.isOnTop() ?? true;
  }

  private async readOrToast<T>(
    path: string,
    params: object,
    timeout: number | undefined,
    attempts: (send: () => Promise<ResponseEnvelope<T>>) => Promise<ResponseEnvelope<T>>,
  ): Promise<ResponseEnvelope<T>> {
    const call = Http.prepare(path, params, timeout);
    try {
      return await attempts(() => this._request<T>(call));
    } catch (failure) {
      const envelope = failure as ResponseEnvelope<T>;
      this.showMsg(envelope.result.msg);
      return envelope;
    }
  }

  /** One attempt: the visitor gate, the guard against duplicates, then the request. */
  private async _request<T>(call: ApiCall): Promise<ResponseEnvelope<T>> {
    const isOutside = call.path.startsWith('http');
    if (LoginState.getVisitorState() && !isOutside && !LOGIN_PATH.includes(call.path)) {
      this.showLogin();
      return { result: { error: 9999 } };
    }
    const { reqID } = call;
    if (reqID) {
      if (this.reqIDs.has(reqID)) return { result: { error: 1003, msg: TOO_OFTEN } };
      this.reqIDs.add(reqID);
    }
    try {
      const reply = await call.send<T>();
      const { error } = reply.result ?? { error: 0 };
      if (reqID && error !== 0 && error !== 1003) this.reqIDs.delete(reqID);
      return reply;
    } catch (failure) {
      if (reqID) this.reqIDs.delete(reqID);
      throw failure;
    }
  }

  private withReqID(path: string, params: object): object {
    return { ...params, req_id: md5(JSON.stringify({ ...params, url: path, solt: this.solt })) };
  }
}

/** The double-press rule: true when the app was left. */
export function pressBackToLeave(): boolean {
  const now = Date.now() / 1000;
  if (now - Base.lastAndroidBackTime > 2) {
    Base.lastAndroidBackTime = now;
    Event.trigger(Event.SHOW_APP_TOAST, { msg: '再按一次退出', time: 2 });
    return false;
  }
  Base.lastAndroidBackTime = 0;
  exitApp();
  return true;
}

// The newest listener is asked first, so closing a screen comes after the lock and every screen's own.
onBackPress(navigation.stepBack);
onBackPress(() => {
  if (Base.__disableBack) return true;
  if (Base.Navi.isReady()) return false;
  pressBackToLeave();
  return true;
});
