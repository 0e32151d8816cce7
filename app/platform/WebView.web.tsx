import { Component } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { isAppLink, isWebAddress } from './webAddress';
import type { WebControls, WebNavigation, WebViewProps } from './WebView';

/** The window of a page of this site, which the app may reach into. */
type OwnPage = Window &
  typeof globalThis & {
    ReactNativeWebView?: { postMessage: (text: string) => void };
    navigation?: EventTarget & { canGoBack: boolean; back(): void };
  };
type NavigateEvent = Event & { destination: { url: string } };

type State = { loading: boolean; failed: boolean };

/**
 * A page in a frame. Pages of this site get what a phone's web view gives them: the message channel,
 * the user agent and the start-up script. Pages of other hosts can't be reached into; they may post
 * texts with `window.parent.postMessage(text)`.
 */
export class WebView extends Component<WebViewProps, State> implements WebControls {
  override state: State = openingState(this.props.source);
  private frame: HTMLIFrameElement | null = null;
  /** Where the frame was last seen or sent. */
  private address = addressOf(this.props.source);
  /** How many pages of other hosts lie behind the one that shows, the last page of this site included. */
  private strangers = -1;

  override componentDidMount() {
    window.addEventListener('message', this.hear);
  }

  override componentDidUpdate(before: WebViewProps) {
    const { source } = this.props;
    if (JSON.stringify(source) === JSON.stringify(before.source)) return;
    this.address = addressOf(source);
    this.setState(openingState(source));
  }

  override componentWillUnmount() {
    window.removeEventListener('message', this.hear);
  }

  goBack() {
    if (!this.canGoBack) return;
    this.clearError();
    if (this.page) this.page.navigation?.back();
    else {
      this.strangers -= 2;
      window.history.back();
    }
  }

  reload() {
    this.clearError();
    if (this.page) this.page.location.reload();
    else if (this.address) {
      this.strangers--;
      this.frame?.contentWindow?.location.replace(this.address);
    }
  }

  injectJavaScript(script: string) {
    const { page } = this;
    if (!page) return;
    const element = page.document.createElement('script');
    element.textContent = script;
    page.document.documentElement.append(element);
    element.remove();
  }

  private clearError() {
    if (this.state.failed && this.frame) this.setState({ failed: false, loading: true });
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

  private get canGoBack(): boolean {
    return this.page ? (this.page.navigation?.canGoBack ?? false) : this.strangers > 0;
  }

  private mount = (frame: HTMLIFrameElement | null) => {
    this.frame = frame;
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
    // The phone's back key is the app's, whatever has the focus.
    page.addEventListener('keydown', ({ key, isComposing }) => {
      if (key === 'Escape')
        window.dispatchEvent(new KeyboardEvent('keydown', { key, isComposing }));
    });
    page.addEventListener('pagehide', () => {
      if (!this.frame) return;
      this.props.onLoadStart?.();
      setTimeout(this.adopt);
    });
    const late = page.location.href !== 'about:blank' && page.document.readyState !== 'loading';
    if (late) this.furnish();
  };

  private furnish = () => {
    if (this.props.startScript) this.injectJavaScript(this.props.startScript);
    this.tellNavigation();
  };

  private guard = (event: Event) => {
    const { url } = (event as NavigateEvent).destination;
    if (isWebAddress(url)) this.address = url;
    else event.preventDefault();
    if (isAppLink(url)) this.props.onAppLink?.(url, this.address);
  };

  private tellNavigation = () => {
    const { page } = this;
    if (page) this.props.onNavigation?.(stateOf(page));
    else this.props.onNavigation?.(this.strangerState(this.address));
  };

  private strangerState = (url: string): WebNavigation => ({
    url,
    title: '',
    canGoBack: this.canGoBack,
    loading: this.state.loading,
  });

  /** Only the browser's word counts for who has posted. */
  private hear = ({ source, origin, data }: MessageEvent) => {
    if (!this.frame || source !== this.frame.contentWindow || typeof data !== 'string') return;
    // The frame may have moved on since the page has posted.
    const page = origin === window.location.origin && this.page;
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
      this.props.onLoadEnd?.();
      this.tellNavigation();
    });
  };

  override render() {
    const { source, fullScreenVideo, showLoading = true, transparent } = this.props;
    const { loading, failed } = this.state;
    const page =
      'uri' in source ? isWebAddress(source.uri) && { src: source.uri } : { srcDoc: source.html };
    return (
      <View style={[styles.fill, !transparent && styles.white, this.props.style]}>
        {page && (
          <iframe
            ref={this.mount}
            {...page}
            // Binds whatever the frame comes to show: also the pages behind the links of a text of our own.
            sandbox="allow-scripts allow-same-origin allow-forms allow-modals allow-popups"
            allow={fullScreenVideo ? 'autoplay; fullscreen' : 'autoplay'}
            style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
            onLoad={this.loaded}
          />
        )}
        {failed && (
          <View style={[StyleSheet.absoluteFill, styles.white]}>{this.props.renderError?.()}</View>
        )}
        {loading && showLoading && <ActivityIndicator style={StyleSheet.absoluteFill} />}
      </View>
    );
  }
}

const addressOf = (source: WebViewProps['source']) => ('uri' in source ? source.uri : '');

function openingState(source: WebViewProps['source']): State {
  const failed = 'uri' in source && !isWebAddress(source.uri);
  return { failed, loading: !failed };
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
