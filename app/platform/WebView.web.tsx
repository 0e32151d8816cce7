import { Component } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { isWebAddress } from './webAddress';
import type { WebControls, WebNavigation, WebViewProps } from './WebView';

/** The window of a page of this site, which the app may reach into. */
type OwnPage = Window &
  typeof globalThis & {
    ReactNativeWebView?: { postMessage: (text: string) => void };
    navigation?: EventTarget & { canGoBack: boolean; back(): void };
  };
type NavigateEvent = Event & { destination: { url: string } };

type State = {
  /** What the frame was opened with; its pages lead on from there. */
  start: WebViewProps['source'];
  /** Counts the frames: a page that failed is tried again in a fresh one. */
  attempt: number;
  loading: boolean;
  failed: boolean;
};

/**
 * A page in a frame. Pages of this site get what a phone's web view gives them: the message channel,
 * the user agent and the start-up script. Pages of other hosts can't be reached into; they may post
 * texts with `window.parent.postMessage(text)`.
 */
export class WebView extends Component<WebViewProps, State> implements WebControls {
  override state: State = { attempt: 0, ...opening(this.props.source) };
  private frame: HTMLIFrameElement | null = null;
  /** Where the frame was last seen or sent. */
  private address = '';
  /** Pages of other hosts since the last one of this site. */
  private strangers = -1;

  override componentDidMount() {
    window.addEventListener('message', this.hear);
  }

  override componentDidUpdate({ source }: WebViewProps) {
    if (JSON.stringify(source) !== JSON.stringify(this.props.source)) this.open(this.props.source);
  }

  override componentWillUnmount() {
    window.removeEventListener('message', this.hear);
  }

  goBack() {
    const { page } = this;
    if (!page) this.strangers -= 2;
    if (page?.navigation) page.navigation.back();
    else (page ?? window).history.back();
  }

  reload() {
    const { page, frame } = this;
    if (page) page.location.reload();
    else this.open(frame ? this.state.start : { uri: this.address });
  }

  injectJavaScript(script: string) {
    const { page } = this;
    if (!page) return;
    const element = page.document.createElement('script');
    element.textContent = script;
    page.document.documentElement.append(element);
    element.remove();
  }

  private open(source: WebViewProps['source']) {
    this.setState(({ attempt }) => ({ attempt: attempt + 1, ...opening(source) }));
  }

  /** The page's window, or null while a page of another host or the browser's own error page shows. */
  private get page(): OwnPage | null {
    try {
      const page = this.frame?.contentWindow as OwnPage | null | undefined;
      return page?.document ? page : null;
    } catch {
      return null;
    }
  }

  private mount = (frame: HTMLIFrameElement | null) => {
    this.frame = frame;
    const { start } = this.state;
    this.address = 'uri' in start ? start.uri : '';
    this.strangers = -1;
    this.adopt();
  };

  /**
   * Furnishes a page before its own scripts run. The first page takes over the window of the empty one
   * that a frame begins with; each later window is there one turn after the end of the page before.
   */
  private adopt = () => {
    const { page } = this;
    if (!page || page.ReactNativeWebView) return;
    page.ReactNativeWebView = { postMessage: (text) => this.tell(String(text), stateOf(page)) };
    const { userAgent } = this.props;
    if (userAgent) Object.defineProperty(page.navigator, 'userAgent', { value: userAgent });
    page.navigation?.addEventListener('navigate', this.guard);
    page.navigation?.addEventListener('currententrychange', this.tellNavigation);
    page.addEventListener('DOMContentLoaded', this.furnish);
    page.addEventListener('pagehide', () => {
      this.props.onLoadStart?.();
      this.props.onProgress?.(0);
      setTimeout(this.adopt);
    });
    const late = page.location.href !== 'about:blank' && page.document.readyState !== 'loading';
    if (late) this.furnish();
  };

  private furnish = () => {
    if (this.props.startScript) this.injectJavaScript(this.props.startScript);
    this.props.onProgress?.(0.5);
    this.tellNavigation();
  };

  private guard = (event: Event) => {
    const { url } = (event as NavigateEvent).destination;
    if (!isWebAddress(url) || this.props.shouldLoad?.(url) === false) event.preventDefault();
    else this.address = url;
  };

  private tellNavigation = () => {
    const { page } = this;
    if (page) this.props.onNavigation?.(stateOf(page));
    else this.props.onNavigation?.(this.strangerState(this.address));
  };

  private strangerState = (url: string): WebNavigation => ({
    url,
    title: '',
    canGoBack: this.strangers > 0,
    loading: this.state.loading,
  });

  /** Only the browser's word counts for who has posted. */
  private hear = ({ source, origin, data }: MessageEvent) => {
    if (!this.frame || source !== this.frame.contentWindow || typeof data !== 'string') return;
    const { page } = this;
    this.tell(data, page ? stateOf(page) : this.strangerState(origin));
  };

  /** As on a phone, the page doesn't wait for the app. */
  private tell(data: string, state: WebNavigation) {
    setTimeout(() => this.frame && this.props.onMessage?.({ data, ...state }));
  }

  private loaded = async () => {
    this.adopt();
    const { page, frame } = this;
    this.strangers = page ? 0 : this.strangers + 1;
    if (page) this.address = page.location.href;
    const failed = page ? statusOf(page) >= 400 : !(await answers(this.address));
    if (frame !== this.frame) return;
    this.setState({ loading: false, failed }, () => {
      this.props.onProgress?.(1);
      this.props.onLoadEnd?.();
      if (!failed) this.tellNavigation();
    });
  };

  override render() {
    const { fullScreenVideo, showLoading = true, transparent, renderError, style } = this.props;
    const { start, attempt, loading, failed } = this.state;
    const page =
      'uri' in start
        ? { src: start.uri, sandbox: 'allow-scripts allow-same-origin allow-forms allow-popups' }
        : { srcDoc: start.html, sandbox: 'allow-popups' };
    return (
      <View style={[styles.fill, !transparent && styles.white, style]}>
        {failed && renderError?.()}
        {!failed && (
          <iframe
            key={attempt}
            ref={this.mount}
            {...page}
            allow={fullScreenVideo ? 'autoplay; fullscreen' : 'autoplay'}
            style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
            onLoad={this.loaded}
          />
        )}
        {loading && showLoading && <ActivityIndicator style={StyleSheet.absoluteFill} />}
      </View>
    );
  }
}

function opening(start: WebViewProps['source']) {
  const failed = 'uri' in start && !isWebAddress(start.uri);
  return { start, failed, loading: !failed };
}

const stateOf = (page: OwnPage): WebNavigation => ({
  url: page.location.href,
  title: page.document.title,
  canGoBack: page.navigation?.canGoBack ?? false,
  loading: page.document.readyState !== 'complete',
});

function statusOf(page: OwnPage): number {
  const [entry] = page.performance.getEntriesByType('navigation');
  return (entry as PerformanceNavigationTiming | undefined)?.responseStatus ?? 0;
}

/**
 * Whether a page comes at all. A browser puts its own error page into the frame and tells nobody, so
 * the address is asked once more. Of other hosts only that there is an answer can be known.
 */
async function answers(url: string): Promise<boolean> {
  if (!url) return true;
  const own = new URL(url).origin === window.location.origin;
  try {
    const how: RequestInit = own ? { redirect: 'manual' } : { mode: 'no-cors' };
    return (await fetch(url, { method: 'HEAD', ...how })).status < 400;
  } catch {
    return false;
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 }, white: { backgroundColor: 'white' } });
