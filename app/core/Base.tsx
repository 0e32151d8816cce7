import { Component } from 'react';

import { Variable } from '@/design/Variable';
import { exitApp, onBackPress } from '@/platform/appLife';
import type { Handler, Signal, Signals } from '@/platform/events';
import { hasNotch, isAndroid } from '@/platform/system';

import { SERVER_REQUEST_TIMEOUT_MILLS } from './AppConfig';
import { Event } from './Event';
import { TOO_OFTEN } from './firstAnswer';
import { Http } from './Http';
import * as navigation from './navigation';
import { RedDot } from './RedDot';
import { NaviRefresh, PageRefresh } from './refreshRegistries';
import { announceGranted, isUnanswered } from './replies';
import { opensByLink, type RouteName } from './routes';
import { dropWebToken, convertBrowserLink, fillWebToken, parseSchemeLink } from './schemeLink';
import { routeNameOf, type ScreenRef } from './screenClasses';
import { StatusBarFixed } from './StatusBarFixed';
import { LoginState } from './stores/LoginState';
import { LoginToken } from './stores/LoginToken';
import { switchUser } from './stores/switchUser';
import { submissionId } from './submissionId';
import type { Opening, Params, ParamsOf, ResponseEnvelope } from './types';
import { UploadFile } from './UploadFile';
import { LOGIN_PATH } from './visitorPaths';

/** A toast at a place of its own; `positionValue` is the distance from that edge. */
export type PlacedToast = {
  msg: string;
  position: 'top' | 'center' | 'bottom';
  positionValue?: number;
  time?: number;
};

export type BaseProps = { parent?: Base<object> };

type Sending = {
  tries: number;
  /** Milliseconds for each try; without it as `patienceFor` says. */
  timeout?: number;
  isUpload?: boolean;
  /** Nobody waits for it: that it wasn't answered isn't told. */
  isReport?: boolean;
};

const TOO_OFTEN_TEXT = '请求过于频繁，请稍后重试';
const TRIES = 4;
const FILES_TRIES = 2;
const FILES_TIMEOUT_MILLS = 60_000;

/** What is sent once may take as long as all tries of a read together, and files travel for longer still. */
function patienceFor(params: object, { tries, timeout }: Sending) {
  return Object.values(params).some(UploadFile.isUploadFile)
    ? { tries: Math.min(tries, FILES_TRIES), timeout: timeout ?? FILES_TIMEOUT_MILLS }
    : { tries, timeout: timeout ?? (TRIES / tries) * SERVER_REQUEST_TIMEOUT_MILLS };
}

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
  /** Screens that show nothing but their loading view. */
  private static locks = new Set<Base<object>>();
  /** When the first of two back presses came, in seconds. */
  static lastAndroidBackTime = 0;

  /** While true the hardware back key does nothing. */
  static get __disableBack(): boolean {
    return [...Base.locks].some((one) => one.__mounted && one.isOnTop());
  }

  param = {} as Param;
  data = {} as Data;
  readonly parent: Base<object> | undefined = this.props.parent;

  /**
   * Submissions that the service hasn't answered, by what they ask for. Pressing again sends the same id, by
   * which it knows them; after an answer the same words are a new submission.
   */
  private reqIDs = new Map<string, { req_id: string; isRunning: boolean }>();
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

  /** Hears a signal until this object is unmounted. */
  protected listen<Name extends Signal>(name: Name, handler: Handler<Name>, key: string = name) {
    Event.addListener(key, name, handler);
    this.whenLeaving(() => Event.removeListener(key, handler));
  }

  /** Hears the back key while this object's screen is the one on top; true uses the press up. */
  protected listenBack(handler: () => boolean): void {
    this.whenLeaving(onBackPress(() => this.isOnTop() && handler()));
  }

  /** Ends a timer, listener or player together with this object: at once when that has gone already. */
  whenLeaving(leave: () => void): void {
    if (this.hasLeft) leave();
    else this.__leaving.push(leave);
  }

  lock(): void {
    if (!this.hasLeft) Base.locks.add(this);
  }

  unlock(): void {
    Base.locks.delete(this);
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
    return this._request<T>(path, params, { tries: TRIES, timeout });
  }

  /** As `query`, but sent once: for what each tap asks for anew, as an order, a code by SMS or a `Toggle`. */
  queryOnce<T = unknown>(path: string, params: object = {}, timeout?: number) {
    return this._request<T>(path, params, { tries: 1, timeout });
  }

  /** What the service counts, as the time of watching: each report once. Nobody is told when it is lost. */
  sendReport(path: string, params: object = {}) {
    const report = { ...params, req_id: submissionId() };
    return this._request(path, report, { tries: TRIES, isReport: true });
  }

  /**
   * A change on the server that runs once, however often it is tried or pressed: forms, posts, deletions. When the
   * answer was lost but the change is known to have arrived, the reply is a success without `data`. What brings a new
   * `req_id` is a change of its own, whatever became of the last one like it.
   */
  submit<T = unknown>(path: string, params: object = {}, timeout?: number) {
    return this.guarded<T>(path, params, { tries: TRIES, timeout });
  }

  /** As `submit`, for requests that carry files. */
  upload<T = unknown>(path: string, params: object = {}, timeout?: number) {
    return this.guarded<T>(path, params, { tries: TRIES, timeout, isUpload: true });
  }

  /** A picked picture as a part of a request. */
  createUploadFile(uri: string, name = ''): UploadFile {
    const fileName = name || !isAndroid ? name : uri.slice(uri.lastIndexOf('/') + 1);
    return new UploadFile(uri, fileName, 'multipart/form-data');
  }

  showMsg(msg: string | PlacedToast | undefined, time = 2): void {
    if (msg) Event.trigger(Event.SHOW_APP_TOAST, { msg, time });
  }

  noticePageRefresh<Screen extends ScreenRef>(
    screen: Screen,
    param: Partial<ParamsOf<Screen>> = {},
    noData = false,
  ): void {
    PageRefresh.noticeRefresh(routeNameOf(screen), param, noData);
  }

  noticeAskAnswerPageRefresh<Screen extends ScreenRef>(
    screen: Screen,
    param: Partial<ParamsOf<Screen>> = {},
    noData = false,
  ): void {
    NaviRefresh.noticeRefresh(routeNameOf(screen), param, noData);
  }

  /** The navigator, once it is there. */
  navi() {
    return Base.Navi.isReady() ? Base.Navi : undefined;
  }

  replaceScreen<Screen extends ScreenRef | 'Main'>(...[screen, params]: Opening<Screen>): void {
    navigation.replaceWith(routeNameOf(screen), params);
  }

  /** Opens the target of a scheme text; the extra parameters win over its own. */
  naviByScheme(link: string, extra: Params = {}): void {
    const target = parseSchemeLink(String(link), LoginToken.getWebUS());
    if (!target) {
      this.showMsg('Scheme格式错误');
      return;
    }
    const { name } = target;
    if (!opensByLink(name)) return;
    const params = { ...target.params, ...extra };
    if ('needLogin' in params && LoginState.getVisitorState()) this.showLogin({ name, params });
    else navigation.askToLeave(name, () => this.naviTo(name, params));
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

  naviTo<Screen extends ScreenRef>(...[screen, params]: Opening<Screen>): void {
    const name = routeNameOf(screen);
    if (name === 'Home') this.naviAndResetTo('Main', { screen: 'Home', params });
    else navigation.navigateTo(name, params);
  }

  naviToPush<Screen extends ScreenRef>(...[screen, params]: Opening<Screen>): void {
    navigation.navigateTo(routeNameOf(screen), params);
  }

  naviBack(count = 1): void {
    navigation.goBack(count);
  }

  /** Shows it right over the tabs. The other screens close, except those on which something was begun. */
  naviAndResetTo1<Screen extends ScreenRef>(...[screen, params]: Opening<Screen>): void {
    navigation.resetTo(['Main', routeNameOf(screen)], params);
  }

  /** The same with `MyConsultation` beneath it, to which the back key leads. */
  naviAndResetTo2<Screen extends ScreenRef>(...[screen, params]: Opening<Screen>): void {
    navigation.resetTo(['Main', 'MyConsultation', routeNameOf(screen)], params);
  }

  /** The same with `VipHome` beneath it. */
  naviAndResetTo3<Screen extends ScreenRef>(...[screen, params]: Opening<Screen>): void {
    navigation.resetTo(['Main', 'VipHome', routeNameOf(screen)], params);
  }

  /** Shows it alone: all other screens close. */
  naviAndResetTo<Screen extends ScreenRef | 'Main'>(...[screen, params]: Opening<Screen>): void {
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
    const { result, data } = await this.query<Signals['upgrade']['data']>('/version/check');
    if (result?.error === 0 && data?.update) Event.trigger(Event.UPGRADE, { data, limit: false });
  }

  clearAllRedDot(): void {
    RedDot.redDot = {};
  }

  /** Moves every per-user store to the user who has just signed in. */
  async saveUniqueCode(code: string): Promise<void> {
    await switchUser(code);
    announceGranted();
  }

  showVipExpire(data: number): void {
    Event.trigger(Event.VIP_EXPIRE, { data });
  }

  showCoupon(): void {
    Event.trigger(Event.COUPON);
  }

  showNewCoupon(): void {
    Event.trigger(Event.NEWCOUPON);
  }

  showActivity(data: Signals['activity']['data']): void {
    Event.trigger(Event.ACTIVITY, { data });
  }

  showCourse(): void {
    Event.trigger(Event.COURSE);
  }

  showOneDayVip(): void {
    Event.trigger(Event.ONE_DAY_VIP);
  }

  /** Asks a visitor to sign in; afterwards the target opens, or the screen that is open now. */
  showLogin<Name extends RouteName>(target?: { name: Name; params?: ParamsOf<Name> }): void {
    Event.trigger(Event.PRESS, { type: 'stopPlay' });
    const shown = navigation.currentRoute();
    // Several refused requests may ask at once: the first has remembered where the user was. Only what
    // a link opened over the sign-in screen leads back to it.
    const isUnderLogin = navigation.isOpen('AccountLogin') && this.ownRoute() !== shown?.name;
    if (isUnderLogin && !target) return;
    const { name, params } = target ?? shown ?? { name: 'Home' };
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

  /** Whether this object's screen is the one that the user sees. */
  isOnTop(): boolean {
    return this.parent?.isOnTop() ?? true;
  }

  /**
   * Something was changed here: the screen or list around this loads anew. When it `isKnown`, the caller shows the
   * change itself, and only a load under way is begun again, as it may still bring what was there before. A row that
   * has left can't show anything: for that one everything loads.
   */
  renewScreen(isKnown = false): void {
    this.parent?.renewScreen(isKnown && !this.hasLeft);
  }

  private async guarded<T>(path: string, params: { req_id?: string }, sending: Sending) {
    const wish = JSON.stringify({ ...params, url: path });
    const known = this.reqIDs.get(wish);
    if (known?.isRunning) {
      this.showMsg(TOO_OFTEN_TEXT);
      return { result: { error: TOO_OFTEN, msg: TOO_OFTEN_TEXT } };
    }
    const req_id = params.req_id ?? known?.req_id ?? submissionId();
    this.reqIDs.set(wish, { req_id, isRunning: true });
    const reply = await this._request<T>(path, { ...params, req_id }, sending);
    if (isUnanswered(reply.result?.error)) this.reqIDs.set(wish, { req_id, isRunning: false });
    else this.reqIDs.delete(wish);
    return reply;
  }

  /** The visitor gate, once for all tries of a request. */
  private async _request<T>(
    path: string,
    params: object,
    sending: Sending,
  ): Promise<ResponseEnvelope<T>> {
    if (LoginState.getVisitorState() && !this.isOpenToVisitors(path)) {
      this.showLogin();
      return { result: { error: 9999, msg: '请先登录' } };
    }
    return this.sendOrToast(path, params, sending);
  }

  protected isOpenToVisitors(path: string): boolean {
    return path.startsWith('http') || LOGIN_PATH.includes(path);
  }

  private async sendOrToast<T>(path: string, params: object, sending: Sending) {
    const { tries, timeout } = patienceFor(params, sending);
    try {
      return await Http.prepare(path, params, timeout, sending.isUpload).send<T>(tries);
    } catch (failure) {
      const envelope = failure as ResponseEnvelope<T>;
      if (!sending.isReport) this.showMsg(envelope.result.msg);
      return envelope;
    }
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
