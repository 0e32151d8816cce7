import type { ContextType, ReactNode } from 'react';

import { ageGroupLabel } from './ageGroupLabel';
import { Base, type BaseProps } from './Base';
import { encryptField } from './cipher';
import * as headers from './headers';
import { goBack, replaceWith } from './navigation';
import { loadWhenShown, PageRefresh, type Refreshable } from './refreshRegistries';
import type { ScreenRef } from './screenClasses';
import type { RouteName } from './routes';
import { isRecord } from './stores/StoredValue';
import { TabInView } from './TabInView';
import type { Opening, Params, ReplyResult, ResponseEnvelope } from './types';
import { ErrorView } from './views/ErrorView';
import { Loading } from './views/Loading';

/** The one load of a screen. */
export type PageLoadHook<Data = unknown> = {
  req: Promise<ResponseEnvelope<Data>>;
  /** An empty reply shows the error view. Unless this is set, `data` may be missing at a drawing. */
  need?: boolean;
  /** What comes is added to what is shown, and replaces none of it. */
  adds?: boolean;
  /** Runs after the data was stored and before the redraw; not when needed data is missing. */
  callback?: () => void;
};

export type RouteProps = {
  route?: { key?: string; name: string; params?: object };
  navigation?: { isFocused(): boolean; setParams(params: object): void };
};
type Callback = (() => void) | undefined;
type Load = {
  withLoading?: boolean;
  quiet?: boolean;
  /** The screen was opened, or the parent has asked. */
  isAwaited?: boolean;
  callback?: Callback;
};

const NO_ERROR: ReplyResult = { error: 0, msg: '' };
const FAILED: ReplyResult = { error: -1, msg: '' };
const NO_CONNECTION = -1000;
const SIGNED_IN_ELSEWHERE = 1050;

/** Some replies hold an empty record where there is nothing. */
const isEmptyRecord = (data: unknown) => isRecord(data) && Object.keys(data).length === 0;

/**
 * A screen. It names its load in `loadRemoteData` and draws in `renderPage`; until the data is there
 * the loading view stands in its place, and after a failure the error view with its retry.
 */
export class Page<Param extends object = Params, Data = unknown, Props extends object = object>
  extends Base<Param, Data, Props & RouteProps>
  implements Refreshable
{
  static LoginNaviHeader = headers.LoginNaviHeader;
  static LoginNaviBindHeader = headers.LoginNaviBindHeader;
  static SubNaviHeader = headers.SubNaviHeader;
  static NoneNaviHeader = headers.NoneNaviHeader;
  static NoneNaviHeaderHasTabBar = headers.NoneNaviHeaderHasTabBar;
  static CustomIconNaviHeader = headers.CustomIconNaviHeader;
  static CustomNaviHeader = headers.CustomNaviHeader;
  static ChildInfoNaviHeader = headers.ChildInfoNaviHeader;

  static override contextType = TabInView;

  /** The result of one of the header factories above. */
  static navigationOptions?: headers.HeaderFactory;

  /** How often any screen has loaded: what couldn't be had before is asked for again. */
  static loads = 0;

  /** What the user is asked before a link closes this screen with something begun on it. */
  readonly leavingQuestion: string = '你确定退出此次编辑？';

  /** Without these there is nothing to show: a screen whose link lacks one closes again. */
  protected readonly neededParams: readonly string[] = [];
  result: ReplyResult = NO_ERROR;
  protected need = false;
  protected __loading = false;
  protected __loaded = false;
  /** Draws the loading and error views narrow: for screens inside a tab of another one. */
  protected useStyle = false;
  private latestLoad = 0;
  /** The load under way whose reply takes the place of what is shown. */
  private replacing?: Promise<void>;

  constructor(props: Props & RouteProps & BaseProps) {
    super(props);
    this.param = { ...props, ...props.route?.params } as unknown as Param;
  }

  /** The route that this screen was opened as; none when another screen shows it inside itself. */
  protected override ownRoute(): string | undefined {
    return this.props.route?.name ?? super.ownRoute();
  }

  override isOnTop(): boolean {
    const isTabInView = this.context as ContextType<typeof TabInView>;
    return isTabInView() && (this.props.navigation?.isFocused() ?? super.isOnTop());
  }

  protected override willMount(): void {
    PageRefresh.enable(this.props.route?.name, this);
    if (this.lacksParams()) this.result = FAILED;
    else this.refresh({}, undefined, true);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    if (!this.lacksParams()) return;
    this.showMsg('内容不存在');
    this.naviBack();
  }

  /** Links bring texts: a screen that needs a record refuses them here. */
  protected lacksParams(): boolean {
    const given = this.param as Params;
    return this.neededParams.some((name) => [undefined, null, ''].includes(given[name] as string));
  }

  override componentWillUnmount(): void {
    super.componentWillUnmount();
    PageRefresh.disable(this.props.route?.name, this);
    this.unlock();
  }

  /** The user would lose something with this screen: a text, a form half filled in, a test. */
  get hasBegun(): boolean {
    return false;
  }

  /** Closes this screen, also when another one was opened over it meanwhile. */
  protected closeScreen(): void {
    if (!this.hasLeft) goBack(1, this.props.route?.key);
  }

  /**
   * Takes the reply to what the screen is for. Once that is done, the parent is told, and the screen closes. Who
   * shows it loads anew in any case: without an answer nobody knows what became of it.
   */
  protected finish(
    { result }: ResponseEnvelope,
    message: string | undefined,
    ...shownOn: ScreenRef[]
  ): void {
    for (const screen of shownOn) this.noticePageRefresh(screen);
    if (result?.error !== 0) return;
    this.showMsg(message);
    this.closeScreen();
  }

  /** Puts another one in this screen's place, also when a further one was opened over it meanwhile. */
  protected giveWayTo<Name extends RouteName>(...[screen, params]: Opening<Name>): void {
    if (!this.hasLeft) replaceWith(screen, params, this.props.route?.key);
  }

  /** Changes the title, or the button of a `CustomIconNaviHeader`; from `didMount` on. */
  protected setHeader(params: headers.HeaderParams): void {
    this.props.navigation?.setParams(params);
  }

  _getGroup(code: unknown): string {
    return ageGroupLabel(code);
  }

  /** The screen's load, or false when it needs none. */
  loadRemoteData(): PageLoadHook<Data> | false {
    return false;
  }

  renderPage(): ReactNode {
    return null;
  }

  /** Redraws with new parameters, without a load. */
  refreshNoData(param: Partial<Param> | Params = {}, callback?: Callback): true {
    this._mergeParam(param);
    this._refresh(callback);
    return true;
  }

  /** The parent wants it anew, by a pull-down for example: what is on screen stays until the reply. */
  refreshNoLoading(param: Partial<Param> | Params = {}, callback?: Callback): true {
    this._mergeParam(param);
    this._prepareData({ callback });
    return true;
  }

  /**
   * Something has changed, and nobody waits for this load: what it can't replace stays, and the next showing
   * of the screen loads again. Screens that hold others pass it on to them.
   */
  renew(param: Partial<Param> | Params = {}): void {
    if (this.namesOther(param)) {
      this.refresh(param);
      return;
    }
    this._mergeParam(param);
    this._prepareData({ isAwaited: false });
  }

  override renewScreen(isKnown = false): void {
    if (!this.hasLeft && (!isKnown || this.replacing)) this.renew();
  }

  /** What is shown is about to be replaced: ends when it has been. */
  async comesToRest(): Promise<void> {
    while (this.replacing) await this.replacing;
  }

  /** Loads again behind the loading view. The callback runs when that is shown and after the reply. */
  refresh(param: Partial<Param> | Params = {}, callback?: Callback, quiet = false): true {
    this._mergeParam(param);
    this._prepareData({ withLoading: true, callback, quiet });
    return true;
  }

  /** Whether these parameters, a link's for example, bring another record to the open screen. */
  protected namesOther(param: Partial<Param> | Params): boolean {
    const [given, own] = [param, this.param] as Params[];
    // An `id` says what to show also where a screen can do without.
    return [...this.neededParams, 'id'].some(
      (name) => given![name] !== undefined && String(given![name]) !== String(own![name]),
    );
  }

  _mergeParam(param: Partial<Param> | Params = {}): void {
    if (this.namesOther(param)) this.__loaded = false; // the last record must not pass for it
    this.param = { ...this.param, ...param };
  }

  private _prepareData({ withLoading = false, quiet = false, isAwaited = true, callback }: Load) {
    const asked = this.param as { replaceScreen?: unknown; reload?: unknown };
    const load = ++this.latestLoad;
    this.__loading ||= withLoading;
    // One inside another screen covers only a part of it, which the user may not even see.
    if (withLoading && this.props.route) this.lock();
    const hook = asked.replaceScreen === 'replaceScreen' ? false : this.startLoad();
    this.replacing = undefined;
    if (hook) {
      this.need = hook.need ?? false;
      const done = hook.req.catch(console.error).then((reply) => {
        if (load === this.latestLoad) this.takeReply(reply, hook, isAwaited, callback);
        else callback?.(); // overtaken by a newer load, but somebody's spinner waits for the end
      });
      if (!hook.adds) this.replacing = done;
    } else {
      this.__loading = false;
      this.result = NO_ERROR;
      this.data = {} as Data;
    }
    // Without a load there is no reply that would draw the screen.
    if ((withLoading || !hook) && !quiet) this._refresh(callback);
    if (asked.reload) this._refresh();
  }

  /** A load that throws has failed: it ends in the error view. */
  private startLoad(): PageLoadHook<Data> | false {
    try {
      return this.loadRemoteData();
    } catch (error) {
      return { req: Promise.reject(error) };
    }
  }

  private takeReply(
    reply: ResponseEnvelope<Data> | void,
    hook: PageLoadHook<Data>,
    isAwaited: boolean,
    callback: Callback,
  ): void {
    Page.loads++;
    this.replacing = undefined;
    // A body without a result is none of the service's replies.
    const result = reply?.result ?? FAILED;
    if (result.error !== 0 && !isAwaited) loadWhenShown(this);
    if (!this.outlives(result, isAwaited)) {
      this.__loading = false;
      this.result = result;
      if (result.error === 0) this.takeData(reply?.data, hook);
    }
    this._refresh(result.error === SIGNED_IN_ELSEWHERE ? undefined : callback);
  }

  private takeData(data: Data | undefined, hook: PageLoadHook<Data>) {
    const isMissing = hook.need && isEmptyRecord(data);
    this.data = (isMissing ? undefined : data) as Data;
    if (this.data || !hook.need) this.runCallback(hook);
  }

  /** Whether a failed load leaves what is drawn: when nobody waits for one that wasn't answered. */
  protected outlives({ error }: ReplyResult, isAwaited: boolean): boolean {
    return error < 0 && !isAwaited && this.__loaded && !this.__loading;
  }

  /** A record that its screen can't use is a failed load, not one that never ends. */
  private runCallback({ callback }: PageLoadHook<Data>) {
    try {
      callback?.();
    } catch (error) {
      console.error(error);
      this.result = FAILED;
    }
  }

  renderErr(): ReactNode {
    const { error, msg } = this.result;
    return (
      <ErrorView
        useStyle={this.useStyle}
        reason={error > 0 ? msg : undefined}
        refresh={() => this.refresh()}
      />
    );
  }

  renderLoading(): ReactNode {
    return <Loading useStyle={this.useStyle} />;
  }

  /** For screens without a title bar. One whose loading view has an arrow of its own draws nothing here. */
  protected renderWayBack(): ReactNode {
    const { navigationOptions } = this.constructor as typeof Page;
    return <headers.WayBack screen={this.props.route?.name} header={navigationOptions?.() ?? {}} />;
  }

  private hasFailed(): boolean {
    const { error } = this.result;
    // Without a connection a screen that was drawn once keeps its data; only the toast tells.
    if (error === NO_CONNECTION) return !this.__loaded || (this.need && !this.data);
    return error !== 0 || (this.need && !this.data);
  }

  override render(): ReactNode {
    if (this.__loading) return this.withWayBack(this.renderLoading());
    this.unlock();
    if (this.hasFailed()) return this.withWayBack(this.renderErr());
    this.__loaded = true;
    return this.renderPage();
  }

  private withWayBack(view: ReactNode) {
    return (
      <>
        {view}
        {this.renderWayBack()}
      </>
    );
  }

  /** A phone number or password as the service reads it. */
  _encrypt(text: string | number): string {
    return encryptField(text);
  }
}
